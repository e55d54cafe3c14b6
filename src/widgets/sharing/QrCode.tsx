import { View } from 'react-native';
import { useLoad } from '../hooks';
import { Drawing } from '../icons/Drawing';

async function draw(value: string) {
  const { toQR } = await import('toqr');
  const modules = [...toQR(value)];
  const box = Math.sqrt(modules.length);
  const path = modules.map((dark, i) => (dark ? `M${i % box} ${Math.floor(i / box)}h1v1h-1z` : '')).join('');
  return { path, box };
}

/** A text as a QR code. It keeps its place while the encoder loads. */
export function QrCode({ value, size, color = '#000' }: { value: string; size: number; color?: string }) {
  const { value: code } = useLoad(() => draw(value), [value]);
  return (
    <View role="img" aria-label="二维码" style={{ width: size, height: size }}>
      {code && <Drawing {...code} size={size} color={color} />}
    </View>
  );
}
