/*
 * Hands made-up results straight to the handler that the mocked camera received, and expects the
 * full content of the code each time.
 */
import { render } from '@testing-library/react-native';
import { CameraView, type BarcodeScanningResult } from 'expo-camera';
import { ScanningCamera } from './ScanningCamera';

jest.mock('expo-camera', () => ({ CameraView: jest.fn(() => null) }));

// Android's row carries two different texts, so reading `data` alone would fail there.
test.each<[string, Partial<BarcodeScanningResult>]>([
  ['Android', { data: 'Saltmere', raw: 'WIFI:S:Saltmere;T:WPA;P:quay;;' }],
  ['an iPhone', { data: 'WIFI:S:Saltmere;T:WPA;P:quay;;' }],
])('%s gives what stands in the code', (_, result) => {
  const onRead = jest.fn();
  render(<ScanningCamera onRead={onRead} />);
  jest.mocked(CameraView as unknown as jest.Mock).mock.lastCall[0].onBarcodeScanned(result);
  expect(onRead).toHaveBeenCalledWith('WIFI:S:Saltmere;T:WPA;P:quay;;');
});
