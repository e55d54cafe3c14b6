import { Component, type ReactNode } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { navigationRef, NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { ScreenShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';

/** The error boundary around every screen. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => (
  <>
    <ScreenShield />
    <Breakdown>{children}</Breakdown>
  </>
);

class Breakdown extends Component<{ children: ReactNode }, { broken: boolean }> {
  override state = { broken: false };
  static getDerivedStateFromError = () => ({ broken: true });

  tried = false;

  /** A browser never fetches a failed script again: if the first retry hasn't helped, the second reloads the page. */
  retry = () => {
    if (this.tried && Platform.OS === 'web') location.reload();
    this.tried = true;
    this.setState({ broken: false });
  };

  override render() {
    if (!this.state.broken) return this.props.children;
    return (
      <View style={styles.center}>
        <Text style={styles.text}>页面出了点问题</Text>
        <Pressable role="button" style={styles.button} onPress={this.retry}>
          <Text style={styles.buttonText}>重试</Text>
        </Pressable>
        {/* The screen's own back button has gone with it, and not every screen has a header. */}
        {navigationRef.isReady() && navigationRef.canGoBack() && (
          <Pressable role="button" style={styles.back} onPress={NavigationService.goBack}>
            <Text style={styles.backText}>返回</Text>
          </Pressable>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 16, color: palette.textLight },
  button: {
    height: 40,
    paddingHorizontal: 32,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: palette.primaryText,
  },
  back: { height: 40, paddingHorizontal: 32, justifyContent: 'center' },
  backText: { fontSize: 14, color: palette.textLight },
  buttonText: { fontSize: 14, color: colors.inverse },
});
