import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { ScanningCameraProps } from './ScanningCamera';

/** The picture alone: to read codes in a browser, the library would fetch code from elsewhere while it runs. */
export function ScanningCamera(_props: ScanningCameraProps) {
  return <CameraView style={StyleSheet.absoluteFill} />;
}
