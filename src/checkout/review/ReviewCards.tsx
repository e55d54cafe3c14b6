import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { VideoField } from '@/widgets/forms/VideoField';
import { StarRating } from '@/widgets/indicators/StarRating';
import { Card } from '@/widgets/layout/Card';
import { VideoPreview } from '@/widgets/media/VideoPreview';
import type { Line } from '../parts/handedLine';
import { LineBrief } from '../parts/LineBrief';
import { captionsOf, MOST_CHARACTERS, type ReviewForm } from './review';

interface Props {
  form: ReviewForm;
  edit: (change: Partial<ReviewForm>) => void;
}

export function RatingCard({
  form,
  edit,
  line,
  reply,
  localShop,
}: Props & { line: Line; reply?: string | null; localShop: boolean }) {
  const { pictures } = form;
  return (
    <Card style={[styles.card, styles.tiles]}>
      <LineBrief line={line} size={90} />
      {!!reply && <Text style={styles.reply}>{reply}</Text>}
      <View style={styles.ratings}>
        {captionsOf(localShop).map(([rating, caption]) => (
          <View key={rating} role="group" aria-label={caption} style={styles.rating}>
            <Text style={styles.caption}>{caption}</Text>
            <StarRating size={20} star={form[rating]} onPress={(stars) => edit({ [rating]: stars })} />
          </View>
        ))}
      </View>
      <Text style={styles.caption}>上传图片</Text>
      <ImageUploader
        max={3}
        imageList={pictures}
        onImageUpload={(urls) => edit({ pictures: [...pictures, ...urls] })}
        onDeleteImage={(index) => edit({ pictures: pictures.filter((_, other) => other !== index) })}
      />
    </Card>
  );
}

export const VideoCard = ({ form, edit }: Props) => (
  <Card style={[styles.card, styles.tiles]}>
    <Text style={styles.caption}>上传视频</Text>
    <View style={styles.video}>
      {form.video ? (
        <>
          <VideoPreview videoUrl={form.video} size={100} />
          <PillButton size="small" text="删除视频" onPress={() => edit({ video: '' })} />
        </>
      ) : (
        <VideoField onChange={(video = '') => edit({ video })} />
      )}
    </View>
  </Card>
);

export function TextCard({ form: { content, anonymous }, edit }: Props) {
  const toggle = () => edit({ anonymous: !anonymous });
  return (
    <Card style={styles.tiles}>
      <TextInput
        multiline
        aria-label="评价内容"
        placeholder="填写评价，从多个角度评价宝贝，可以帮助更多想买的人~"
        maxLength={MOST_CHARACTERS}
        style={styles.input}
        value={content}
        onChangeText={(text) => edit({ content: text })}
      />
      <Text style={styles.counter}>
        {content.length}/{MOST_CHARACTERS}
      </Text>
      <View style={styles.anonymous}>
        <RoundCheckBox size={24} aria-label="匿名发布" check={anonymous} onPress={toggle} />
        <Text style={styles.anonymousText} onPress={toggle}>
          匿名发布
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  // Tiles bring a margin of their own.
  tiles: { paddingBottom: 6 },
  reply: {
    padding: 12,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 20,
    color: colors.textSecondary,
    backgroundColor: palette.bgColor,
  },
  ratings: { paddingVertical: 4, borderTopWidth: 1, borderBottomWidth: 1, borderColor: palette.border },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  caption: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  video: { alignSelf: 'flex-start', gap: 4 },
  input: { height: 100, padding: 0, fontSize: 16, lineHeight: 22, textAlignVertical: 'top' },
  counter: { paddingVertical: 8, fontSize: 12, lineHeight: 16, textAlign: 'right', color: palette.textLight },
  anonymous: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 6,
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  anonymousText: { fontSize: 14, lineHeight: 40 },
});
