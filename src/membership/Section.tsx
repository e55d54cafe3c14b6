import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/widgets/SectionTitle';

/** A title between the cards of a page. */
export function Section(props: ComponentProps<typeof SectionTitle>) {
  return (
    <View style={styles.section}>
      <SectionTitle {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginHorizontal: 12, marginTop: 8 } });
