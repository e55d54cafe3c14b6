import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CameraView, useCameraPermissions } from 'expo-camera';

export interface CodeScannerProps {
  /** Called with the text of a QR code, repeatedly while the code is in view. */
  onRead: (text: string) => void;
}

/** The back camera behind a screen, reading QR codes. Without permission it shows nothing. */
export function CodeScanner({ onRead }: CodeScannerProps) {
  const [permission, ask] = useCameraPermissions();
  useEffect(() => void ask(), [ask]);
  if (!permission?.granted) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      flash="auto"
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onRead(data)}
    />
  );
}
