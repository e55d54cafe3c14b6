import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { useTapShieldAfter } from '@/shell/TapShield';
import { renderEmptyState } from '../lists/renderEmptyState';
import { Retry } from './Retry';

interface Props {
  loading: boolean;
  failed: boolean;
  reload: () => unknown;
  /** Shown instead of the spinner. */
  skeleton?: ReactNode;
  emptyText?: string;
}

/**
 * Shown where a screen has no content: it is loading, couldn't be loaded, or the reply had none.
 *
 *     const { value, ...state } = useLoad(…);
 *     if (!value?.spu) return <Pending {...state} />;
 */
export function Pending({ loading, failed, reload, skeleton, emptyText }: Props) {
  if (failed) return <Retry onPress={() => void reload()} />;
  if (loading) return <Coming skeleton={skeleton} />;
  return renderEmptyState(false, { text: emptyText });
}

function Coming({ skeleton }: Pick<Props, 'skeleton'>) {
  useTapShieldAfter();
  return skeleton ?? <ActivityIndicator color={palette.primary} style={styles.wait} />;
}

const styles = StyleSheet.create({ wait: { marginTop: 200 } });
