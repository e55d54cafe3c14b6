import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { DirectTeamStyles as styles } from './DirectTeamStyles';

/** A title between the cards of a page. */
export function Section(props: ComponentProps<typeof SectionTitle>) {
  return (
    <View style={styles.section}>
      <SectionTitle {...props} />
    </View>
  );
}
