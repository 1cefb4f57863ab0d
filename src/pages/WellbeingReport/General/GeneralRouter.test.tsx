/*
 * Tests the general notes section through its screens: text is typed, buttons are pressed, and the
 * outcome is read from the store behind open(). The camera is replaced by a button that hands over
 * addresses queued in mockTaken, and the phone's back button by a stub that keeps its handler for
 * the test to call. Spies and real timers are restored after each test, so a stubbed file step or
 * a set clock does not reach the next one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { navigationRef } from '@/navigation/navigationService';
import { files } from '@/services/disk/files';
import type { CameraProps } from '@/ui/media/Camera';
import { setTime } from '../../../../test/basics/setTime';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import GeneralRouter from './GeneralRouter';

/**
 * Jest moves jest.mock calls above the imports and lets their factories use outside variables only
 * if the name begins with "mock"; keep the prefix here and on mockBackButton.
 */
const mockTaken: string[] = [];
jest.mock('@/ui/media/Camera', () => ({
  Camera: ({ onSavePicture }: CameraProps) => {
    const { Button } = jest.requireActual('react-native');
    const { navigationRef: app } = jest.requireActual('@/navigation/navigationService');
    const take = () => {
      // Takes the queued addresses in order, so a test must queue one before each press of Take,
      // as takePhoto does.
      onSavePicture({ uri: mockTaken.shift()!, width: 4000, height: 3000 });
      app.goBack();
    };
    return <Button title="Take" onPress={take} />;
  },
}));

const mockBackButton: { press?(): boolean } = {};
jest.mock('@/services/phone/backButton', () => ({
  onBackButton(press: () => boolean) {
    // The latest registration wins, and remove leaves it in place.
    mockBackButton.press = press;
    return { remove: () => undefined };
  },
}));

function open() {
  const store = openReportSection(GeneralRouter);
  // Functions, not values, so each call reads the store as it is then.
  return {
    records: () => store.getState().visit.observations as RecordedEvent<'general_observation'>[],
    uploads: () => Object.values(store.getState().mediaSender).map(({ file_path }) => file_path),
    popup: () => store.getState().popup,
    confirm: () => act(async () => store.getState().popup.onConfirm(store.dispatch)),
  };
}

const write = (note: string) => fireEvent.changeText(screen.getByTestId('the note text input'), note);
async function takePhoto(uri: string) {
  mockTaken.push(uri);
  await press('Add another photo');
  await press('Ok, I understand');
  await pressText('Take');
}

const deletePhoto = () => act(async () => fireEvent.press(screen.getByTestId('x-icon')));

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('pictures that are still in work when the note is handed in go with it', async () => {
  const finish: (() => void)[] = [];
  // Each file stays pending until the test calls its entry in finish.
  jest
    .spyOn(files, 'keep')
    .mockImplementation((uri) => new Promise((resolve) => finish.push(() => resolve(`kept/${uri}`))));
  const { records, uploads } = open();
  await takePhoto('a.jpg');
  await takePhoto('b.jpg');
  await press('Submit note');
  // A second press while the first submit still waits must not lead to a second record.
  await press('Submit note');
  expect(records()).toEqual([]);
  // Ends b.jpg before a.jpg, yet the record must list them in the order they were taken.
  await act(async () => finish.reverse().forEach((end) => end()));
  expect(records()).toHaveLength(1);
  expect(records()[0]!.media?.map(({ local_src }) => local_src)).toEqual(['kept/a.jpg', 'kept/b.jpg']);
  expect(uploads()).toEqual(['kept/a.jpg', 'kept/b.jpg']);
});

test('a photo of a recorded note is only given up with the edited note', async () => {
  jest.spyOn(files, 'keep').mockImplementation(async (uri) => uri);
  const { records, uploads } = open();
  await takePhoto('a.jpg');
  write('Slept well');
  await press('Submit note');

  await press('Edit');
  await deletePhoto();
  write('');
  await press('Navigate back');
  // Leaving the form drops the edit, so the recorded photo still has its upload entry.
  expect(uploads()).toEqual(['a.jpg']);

  await press('Edit');
  await deletePhoto();
  await press('Submit note');
  // The note survives without photos, since this edit began again from the recorded text.
  expect(records().map(({ media }) => media)).toEqual([[]]);
  expect(uploads()).toEqual([]);
  // However often the form was opened from it, the list is there once.
  expect(navigationRef.canGoBack()).toBe(false);
});

test('a note that is opened again and left as it was keeps its time, without a question', async () => {
  const { records, popup } = open();
  write('Slept well');
  await press('Submit note');
  const before = records();
  await press('Edit');
  await press('Navigate back');
  expect(popup().title).toBeFalsy();
  expect(screen.getByText('Slept well')).toBeOnTheScreen();
  expect(records()).toEqual(before);
});

test("the phone's back button asks as well before a written note is left, which is recorded once", async () => {
  const { records, popup, confirm } = open();
  write('Slept well');
  act(() => void mockBackButton.press?.());
  expect(popup().title).toBe('Have you finished writing your notes?');
  // The note is handed in after the popup was raised, and the popup is confirmed as well; together
  // they must give one record.
  await press('Submit note');
  await confirm();
  expect(records()).toHaveLength(1);
});

test('a note is corrected as long as its visit runs, and keeps its time; what is added late is a note of its own', async () => {
  const { records } = open();
  const submitAt = async (time: string, note: string) => {
    setTime(Date.parse(time));
    write(note);
    await press('Submit note');
    return records().map((record) => `${record.timestamp.slice(11, 16)} ${record.note}`);
  };
  const edit = () => act(async () => fireEvent.press(screen.getAllByLabelText('Edit')[0]!));
  await submitAt('2026-05-12T22:58:00Z', 'Fell asleep at 3');
  await edit();
  // Two and a half hours later, but "3" became "30" within a word, so the record is replaced and
  // keeps 22:58.
  expect(await submitAt('2026-05-13T01:30:00Z', 'Fell asleep at 30')).toEqual(['22:58 Fell asleep at 30']);
  await edit();
  expect(await submitAt('2026-05-13T02:30:00Z', 'Fell asleep at 30. Awake')).toEqual([
    '22:58 Fell asleep at 30',
    '02:30 Awake',
  ]);
});
