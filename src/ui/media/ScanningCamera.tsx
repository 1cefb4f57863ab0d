import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

export interface ScanningCameraProps {
  /** Once for each code read, which may be many times a second. */
  onRead(content: string): void;
}

export function ScanningCamera({ onRead }: ScanningCameraProps) {
  return (
    <CameraView
      ratio="16:9"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      // Android's `data` is for reading: of a code with an address or a Wi-Fi it shows a part. An iPhone has no `raw`.
      onBarcodeScanned={({ data, raw }) => onRead(raw ?? data)}
      style={StyleSheet.absoluteFill}
    />
  );
}
