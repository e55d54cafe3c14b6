import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import { Text } from '@/shell/text';
import { Badge } from './Badge';
import { Card } from './Card';
import { PlainTouchable } from './PlainTouchable';
import { SectionTitle } from './SectionTitle';

export interface Entry {
  label: string;
  /** Its file in the folder of the platform's pictures. */
  icon: string;
  width?: number;
  height?: number;
  badge?: number;
  onPress: () => void;
}

interface Props {
  title: string;
  link?: string;
  onPress?: () => void;
  /** Four stand in a row. */
  entries: Entry[];
  children?: ReactNode;
}

export function EntryCard({ title, link, onPress, entries, children }: Props) {
  return (
    <Card role="region" aria-label={title} style={styles.card}>
      <SectionTitle title={title} link={link} onPress={onPress} />
      <View style={styles.entries}>
        {entries.map(({ label, icon, width = 22, height = 22, badge, onPress: open }) => (
          <PlainTouchable key={label} style={styles.entry} onPress={open}>
            <View style={styles.icon}>
              <Image source={{ uri: picture(`resource/kivo/${icon}`) }} style={{ width, height }} />
              <Badge count={badge} />
            </View>
            <Text numberOfLines={1}>{label}</Text>
          </PlainTouchable>
        ))}
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, paddingTop: 4 },
  entries: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { width: '25%', minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { height: 28, justifyContent: 'center' },
});
