import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../layout/Card';
import { SwipeRow } from './SwipeRow';

/** A card of a list that a swipe offers to delete. Its content brings its own padding. */
export const SwipeCard = ({ onDelete, children }: { onDelete: () => void; children: ReactNode }) => (
  <Card style={styles.card}>
    <SwipeRow actions={[{ text: '删除', onPress: onDelete }]}>{children}</SwipeRow>
  </Card>
);

const styles = StyleSheet.create({ card: { padding: 0, overflow: 'hidden' } });
