import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ComboPackage } from '@/shell/api/app/product';
import { DecimalMath } from '@/shell/money';
import { Text } from '@/shell/text';

export const ORANGE = '#ff522c';

export const Tag = ({ children }: { children: ReactNode }) => <Text style={styles.tag}>{children}</Text>;

export const SavingTag = ({ offer }: { offer: ComboPackage }) => (
  <Tag>立省{DecimalMath.sub(offer.originalPrice, offer.packagePrice)}元</Tag>
);

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    lineHeight: 20,
    color: ORANGE,
    backgroundColor: '#FFF0E9',
  },
});
