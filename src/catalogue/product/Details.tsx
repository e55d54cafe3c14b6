import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductDetailReply } from '@/shell/api/app/product';
import { fixArticle } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { FittedImage } from '@/widgets/media/FittedImage';
import { RichHtml } from '@/widgets/media/RichHtml';

export const Divider = ({ title }: { title: string }) => (
  <View style={styles.divider}>
    <View style={styles.line} />
    <Text role="heading" style={styles.dividerText}>
      {title}
    </Text>
    <View style={styles.line} />
  </View>
);

interface Props {
  detail: ProductDetailReply;
  preview: (urls: string[], index: number) => void;
}

/** The specification table, the long pictures, and the terms after the sale. */
export const Details = memo(function Details({ detail, preview }: Props) {
  const { spu, attributeList, afterSaleContent } = detail;
  return (
    <>
      <Divider title="商品详情" />
      <Card tight style={styles.table}>
        <SectionTitle title="规格参数" />
        {attributeList?.map(({ id, name, attributeValue }) => (
          <View key={id} style={styles.attribute}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.value}>{attributeValue}</Text>
          </View>
        ))}
      </Card>
      <Story content={spu.content} terms={afterSaleContent} preview={preview} />
    </>
  );
});

interface StoryProps extends Pick<Props, 'preview'> {
  /** URLs of pictures, joined by commas. */
  content?: string | null;
  /** HTML. */
  terms?: string | null;
}

/** The long pictures of a product or a package, and the terms after the sale. */
export function Story({ content, terms, preview }: StoryProps) {
  const { width } = useWindowDimensions();
  const pictures = splitList(content);
  return (
    <>
      <View style={styles.pictures}>
        {pictures.map((uri, index) => (
          <PlainTouchable key={index} aria-label={`查看图片${index + 1}`} onPress={() => preview(pictures, index)}>
            <FittedImage uri={uri} width={width} />
          </PlainTouchable>
        ))}
      </View>
      <Text style={styles.end}>已经到底啦</Text>
      <Divider title="售后保障" />
      <Card tight style={styles.terms}>
        <RichHtml html={fixArticle(terms)} />
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, height: 56 },
  line: { width: 40, height: 1, backgroundColor: '#d8d8d8' },
  dividerText: { fontSize: 16, fontWeight: '600' },
  table: { marginTop: 0, paddingBottom: 12 },
  attribute: { flexDirection: 'row', gap: 12, paddingVertical: 8, borderTopWidth: 1, borderColor: palette.border },
  name: { width: 80, fontSize: 14, lineHeight: 20, color: palette.textLight },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
  pictures: { marginTop: 8 },
  end: { marginTop: 16, fontSize: 12, lineHeight: 16, textAlign: 'center', color: palette.textLight },
  terms: { marginTop: 0, paddingVertical: 12 },
});
