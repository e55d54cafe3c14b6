import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { Text } from '@/shell/text';
import { ShadowCard } from '@/widgets/layout/ShadowCard';
import type { Privilege } from './privileges';

function TitledCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ShadowCard shadowRadius={4} shadowOpacity={0.06} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </ShadowCard>
  );
}

export function PrivilegeCard({ privileges }: { privileges: Privilege[] }) {
  return (
    <TitledCard title="享有特权">
      <View style={styles.badges}>
        {privileges.map(({ label, image }) => (
          <View key={image} style={styles.badge}>
            <Image source={{ uri: picture(image) }} style={styles.picture} />
            <Text>{label}</Text>
          </View>
        ))}
      </View>
    </TitledCard>
  );
}

export function TextCard({ title, lines = [] }: { title: string; lines?: string[] }) {
  return (
    <TitledCard title={title}>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 14, marginTop: 12, padding: 16, gap: 8, borderRadius: 10 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  badges: { flexDirection: 'row', marginTop: 4, marginHorizontal: -8 },
  badge: { flex: 1, alignItems: 'center', gap: 8 },
  picture: { width: 44, height: 44 },
  line: { fontSize: 14, lineHeight: 20, color: colors.textSecondary },
});
