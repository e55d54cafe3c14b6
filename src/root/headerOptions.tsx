import type { StackNavigationOptions } from '@react-navigation/stack';
import { Pressable } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import type { Route } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';

/** Turns a row of the route table into the header of its screen; stack and tabs understand the same options. */
export function headerOptions({ title = '', header, background = colors.surface, tint, action }: Route) {
  const floating = header === 'transparent';
  return {
    title,
    headerShown: header !== 'hidden',
    headerTransparent: floating,
    headerStyle: { backgroundColor: floating ? 'transparent' : background },
    headerShadowVisible: false,
    headerTintColor: tint ?? palette.text,
    headerTitleAlign: 'center',
    headerTitleAllowFontScaling: false,
    headerTitleStyle: { fontSize: 18, fontWeight: '600' },
    ...(action && {
      headerRight: () => (
        <Pressable
          role="button"
          onPress={() => NavigationService.open(action.to)}
          style={{ paddingRight: 14, minHeight: 40, justifyContent: 'center' }}
        >
          <Text style={{ fontSize: 16, color: colors.textSecondary }}>{action.text}</Text>
        </Pressable>
      ),
    }),
  } satisfies StackNavigationOptions;
}
