import { FlatList, StyleSheet, type FlatListProps } from 'react-native';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The cards of a product's variants, with inputs; there may be hundreds. */
export const SkuList = <Row,>(props: Pick<FlatListProps<Row>, 'data' | 'renderItem' | 'ListHeaderComponent'>) => (
  <FlatList
    {...props}
    ListEmptyComponent={renderEmptyState(false)}
    windowSize={5}
    removeClippedSubviews={false}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
    style={CommonStyles.page}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: 12 } });
