import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Badge } from '../indicators/Badge';
import { Card } from './Card';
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
  entries: Entry[];
  /** How many stand in a row, where that isn't four. */
  perRow?: number;
  children?: ReactNode;
}

export function EntryCard({ title, link, onPress, entries, perRow = 4, children }: Props) {
  return (
    <Card role="region" aria-label={title} style={styles.card}>
      <SectionTitle title={title} link={link} onPress={onPress} />
      <View style={styles.entries}>
        {entries.map(({ label, icon, width = 22, height = 22, badge, onPress: open }) => (
          <PlainTouchable key={label} style={[styles.entry, { width: `${100 / perRow}%` }]} onPress={open}>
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
  entry: { minHeight: 64, paddingVertical: 6, alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { minHeight: 28, justifyContent: 'center' },
});
