import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

export function Section({ children, ...title }: ComponentProps<typeof SectionTitle> & { children: ReactNode }) {
  return (
    <Card style={styles.card}>
      <SectionTitle {...title} />
      {children}
    </Card>
  );
}

interface Props {
  title: string;
  entries: { label: string; icon: string; onPress?: () => void }[];
}

export function Entries({ title, entries }: Props) {
  return (
    <Section title={title}>
      <View style={CommonStyles.between}>
        {entries.map(({ label, icon, onPress }) => (
          <PlainTouchable key={label} style={styles.entry} onPress={onPress}>
            <Image source={art(icon)} style={styles.icon} />
            <Text>{label}</Text>
          </PlainTouchable>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingTop: 4, gap: 8 },
  entry: { flex: 1, alignItems: 'center', gap: 8 },
  icon: { width: 36, height: 36 },
});
