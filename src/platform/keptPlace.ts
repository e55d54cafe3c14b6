import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

const props = { maintainVisibleContentPosition: { minIndexForVisible: 1 } };

/**
 * Props for a scroll view that gains rows between its head and its first row: the visible rows stay where they are.
 * `firstRow` is the key of the first row.
 */
export const useKeptPlace = (_list: RefObject<ScrollView | null>, _firstRow: unknown): ScrollViewProps => props;
