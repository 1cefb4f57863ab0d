import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, type Ref } from 'react';
import { captureException } from '@/services/vendors/errorReporting';
import { Camera } from './Camera';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockGoBack = jest.fn();
const mockTake = jest.fn();

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ goBack: mockGoBack, isFocused: () => true }),
  useFocusEffect: jest.fn(),
}));
jest.mock('@/services/vendors/errorReporting', () => ({ captureException: jest.fn() }));
jest.mock('expo-camera', () => ({
  useCameraPermissions: () => [{ status: 'granted', granted: true }, jest.fn(), jest.fn()],
  CameraView: (props: MockCameraProps) => MockCameraView(props),
}));

interface MockCameraProps {
  ref: Ref<unknown>;
  onCameraReady(): void;
}

function MockCameraView({ ref, onCameraReady }: MockCameraProps) {
  useImperativeHandle(ref, () => ({ takePictureAsync: mockTake }));
  // Without this call the shutter would stay disabled and `shoot` would do nothing.
  useEffect(onCameraReady, [onCameraReady]);
  return null;
}

// Clears the recorded calls but keeps implementations, so each test sets its own result for
// `mockTake`.
beforeEach(() => jest.clearAllMocks());

const shoot = () => fireEvent.press(screen.getByRole('button', { name: 'Take picture' }));
const picture = { uri: 'file:///photo.jpg', width: 1200, height: 900 };

test('a picture is handed over once, then the screen goes back', async () => {
  const onSavePicture = jest.fn();
  mockTake.mockResolvedValue({ ...picture, format: 'jpg' });
  render(<Camera onSavePicture={onSavePicture} />);
  shoot();
  // The first press has already rendered the shutter as busy, so this one meets a disabled button.
  shoot();
  await act(async () => undefined);
  // The whole call list is compared: one call, and without the `format` that the camera added.
  expect(onSavePicture.mock.calls).toEqual([[picture]]);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('a failed shot is reported, told and leaves the screen open', async () => {
  const onSavePicture = jest.fn();
  const failure = new Error('No light');
  mockTake.mockRejectedValue(failure);
  render(<Camera onSavePicture={onSavePicture} />);
  shoot();
  await act(async () => undefined);
  expect(captureException).toHaveBeenCalledWith(failure);
  expect(onSavePicture).not.toHaveBeenCalled();
  expect(mockGoBack).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Take picture' })).toBeEnabled();
  expect(screen.getByText(/^The photo was not taken/)).toBeOnTheScreen();
});

test('who leaves while a picture is taken is taken back no further', async () => {
  const onSavePicture = jest.fn();
  let finish: (result: typeof picture) => void = () => undefined;
  // A promise runs its executor at once, so `finish` is the real resolve before the shutter is
  // pressed.
  mockTake.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  render(<Camera onSavePicture={onSavePicture} />);
  shoot();
  screen.unmount();
  finish(picture);
  await act(async () => undefined);
  expect(onSavePicture).not.toHaveBeenCalled();
  expect(mockGoBack).not.toHaveBeenCalled();
});
