import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { IconButton } from '../buttons/IconButton';
import { caretLeftIcon } from '../icons/caret-left';

/** The top row of a screen without a header: the back button, and beside it a search field. */
export function BackBar({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + 8 }]}>
      <IconButton
        icon={caretLeftIcon}
        size={18}
        color={palette.textLight}
        aria-label="返回"
        onPress={NavigationService.goBack}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    paddingBottom: 8,
    backgroundColor: colors.surface,
  },
});
