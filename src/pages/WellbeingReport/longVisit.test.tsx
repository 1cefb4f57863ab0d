/*
 * Checks what a visit holds after several records of the same kind. One test deletes a single
 * toilet visit out of four and expects the other three in their old order. The other weighs three
 * times over two days and expects the second weight to replace the first and the third to be
 * added. Both work through the screens and then read the observations from the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { addObservations } from '@/state/visit/visitActions';
import { setTime } from '../../../test/basics/setTime';
import { openReportSection, press, pressText } from '../../../test/openReportSection';
import MultipleToiletNavigator from './ToiletVisits/MultipleToiletNavigator';
import WeightNavigator from './Weight/WeightNavigator';

// Runs after a failed test too, so a clock set by one does not leak into the next.
afterEach(() => jest.useRealTimers());

test('of four toilet visits of a night one is deleted, and no other with it', async () => {
  const store = openReportSection(() => (
    <>
      <MultipleToiletNavigator />
      <GenericPopup />
    </>
  ));
  // The hour follows a fixed 0, so only 0 to 9 make a valid timestamp; the test uses 0 to 3.
  const visit = (hour: number, note: string) => ({
    event_type: 'toilet_visit_recorded' as const,
    timestamp: `2026-05-12T0${hour}:00:00.000Z`,
    visit_type: 'urine' as const,
    visit_count: 1,
    observed: true,
    note,
  });
  const notes = ['', 'Blood in it', 'Entered twice', ''];
  act(() => void store.dispatch(addObservations(notes.map((note, hour) => visit(hour, note)))));
  await press('Navigate back');
  expect(screen.getByText('Blood in it')).toBeOnTheScreen();
  // Index 2 is the visit noted "Entered twice", as long as the list keeps the order of recording.
  await act(async () => fireEvent.press(screen.getAllByTestId('x-icon')[2]!));
  await pressText('Continue');
  const left = store.getState().visit.observations as RecordedEvent<'toilet_visit_recorded'>[];
  expect(left.map(({ note }) => note)).toEqual(['', 'Blood in it', '']);
});

test('a weight is corrected on its day; the next day another stands beside it', async () => {
  // Each press raises the key and so mounts the navigator afresh: the form starts from what the
  // store holds, not from what was typed last time. At 0 no form is shown.
  const store = openReportSection(() => {
    const [times, setTimes] = useState(0);
    return (
      <>
        <Button title="Weigh" onPress={() => setTimes(times + 1)} />
        {times ? <WeightNavigator key={times} /> : null}
      </>
    );
  });
  const weigh = async (time: string, kilograms: string) => {
    // The clock has to be set before the form is mounted, since the day decides which weight is
    // filled in.
    setTime(time);
    await pressText('Weigh');
    const field = screen.getByLabelText(/, kg$/);
    // Read before anything is typed, to see what the form was opened with.
    const shown = field.props.value;
    // Types the weight without its decimal point first, padded to three digits: "80.5" becomes
    // "805" and "81" becomes "810". Ten times too much has to bring up the warning, and the right
    // number then follows.
    fireEvent.changeText(field, kilograms.replace('.', '').padEnd(3, '0'));
    expect(screen.getByText('Please check this number')).toBeOnTheScreen();
    fireEvent.changeText(field, kilograms);
    await press('Submit weight observation');
    await press('Submit note');
    // There is no report to return to.
    await press('Navigate back');
    const weights = store.getState().visit.observations as RecordedEvent<'weight_observation'>[];
    return [shown, ...weights.map(({ weight_kg }) => weight_kg)];
  };
  expect(await weigh('2026-05-12T08:00:00Z', '80.5')).toEqual(['', 80.5]);
  // Later on the same day the form opens with the morning's 80.5, and 81 takes its place.
  expect(await weigh('2026-05-12T20:40:00Z', '81')).toEqual(['80.5', 81]);
  expect(await weigh('2026-05-13T08:00:00Z', '84')).toEqual(['', 81, 84]);
});
