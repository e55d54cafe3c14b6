import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

interface Props {
  /** What it renders: with another record it tries again. */
  record: unknown;
  /** As a function when reading the record may itself fail. */
  children: ReactNode | (() => ReactNode);
}
interface State {
  record: unknown;
  broken: boolean;
}

const Drawn = ({ children }: Pick<Props, 'children'>) => (typeof children === 'function' ? children() : children);

/** A row or a card that fails to render from its record breaks only itself, not the screen. */
export class RowErrorBoundary extends Component<Props, State> {
  override state = { record: this.props.record, broken: false };
  static getDerivedStateFromError = () => ({ broken: true });
  static getDerivedStateFromProps = ({ record }: Props, state: State) =>
    Object.is(record, state.record) ? null : { record, broken: false };

  override render() {
    if (this.state.broken) return <Text style={styles.line}>这条内容暂时无法显示</Text>;
    return <Drawn>{this.props.children}</Drawn>;
  }
}

const styles = StyleSheet.create({
  line: { flexGrow: 1, padding: 16, fontSize: 12, textAlign: 'center', color: palette.textLight },
});
