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
      onBarcodeScanned={({ data }) => onRead(data)}
      style={StyleSheet.absoluteFill}
    />
  );
}
