import { memo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { Card } from '@/widgets/layout/Card';
import { ActivityFormStyles } from '@/widgets/styles/ActivityFormStyles';

/** The band at the top of a form. */
export const Notice = ({ text, orange }: { text: string; orange?: boolean }) => (
  <Text style={[ActivityFormStyles.attention, orange && styles.orange]}>{text}</Text>
);

/** A card of form rows. */
export const Group = ({ title, children }: { title?: string } & Pick<ViewProps, 'children'>) => (
  <Card style={styles.group}>
    {!!title && <Text style={styles.heading}>{title}</Text>}
    {children}
  </Card>
);

interface PictureProps {
  title: string;
  note?: string;
  /** Under which name `edit` gets the changed list. */
  field: string;
  urls: string[];
  max?: number;
  edit: (change: Record<string, string[]>) => void;
}

export const PictureField = memo(function PictureField({ title, note, field, urls, max, edit }: PictureProps) {
  return (
    <View role="group" aria-label={title} style={styles.pictures}>
      <View style={styles.titleLine}>
        <Text style={styles.title}>{title}</Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
      <ImageUploader
        max={max}
        imageList={urls}
        onImageUpload={(more) => edit({ [field]: [...urls, ...more] })}
        onDeleteImage={(index) => edit({ [field]: urls.filter((_, at) => at !== index) })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  orange: { color: '#ED6A0C', backgroundColor: '#FFF3E8' },
  group: { padding: 0 },
  heading: { paddingHorizontal: 16, paddingTop: 16, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  pictures: { gap: 12, padding: 16, paddingBottom: 6 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 16, lineHeight: 22 },
  note: { fontSize: 12, color: palette.textLight },
});
