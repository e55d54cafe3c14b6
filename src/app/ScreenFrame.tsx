import { Component, type ReactNode } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

/** Around every screen: a way on when it breaks. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => <Breakdown>{children}</Breakdown>;

class Breakdown extends Component<{ children: ReactNode }, { broken: boolean }> {
  override state = { broken: false };
  static getDerivedStateFromError = () => ({ broken: true });

  tried = false;

  /** Code that a browser couldn't load once stays missing: when another try is no help, only a new page is. */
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
  buttonText: { fontSize: 14, color: '#fff' },
});
