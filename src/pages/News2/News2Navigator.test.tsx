/*
 * Drives the score's pages as a carer would, then checks both the visit's state and what is on the
 * screen. open renders the navigator with a store and may put readings into it; openReading and
 * type find rows and fields by test id. A successful submit leads back to the list, which lets one
 * test open several readings in turn.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { News2Values } from '@/domain/news2';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { recordNews2VitalSigns } from '@/state/visit/visitActions';
import { openReportSection, press, pressText } from '../../../test/openReportSection';
import News2Navigator from './News2Navigator';

/** The score of a visit that holds these readings. */
function open(recorded?: News2Values) {
  // The popup stands beside the navigator, outside its screens, so that a question a page asks can
  // be answered in the test.
  const store = openReportSection(() => (
    <>
      <News2Navigator />
      <GenericPopup />
    </>
  ));
  // Dispatched after the first render, so the pages have to pick the readings up from the store.
  // act lets that update finish before the test goes on.
  if (recorded) act(() => void store.dispatch(recordNews2VitalSigns(recorded)));
  // Reads the state afresh at each call and takes the last score, so it can be called before and
  // after a submit. Without a score it gives undefined.
  return { recorded: () => store.getState().visit.news2?.at(-1)?.values, dispatch: store.dispatch };
}

const openReading = (key: string) =>
  act(async () => fireEvent.press(screen.getByTestId(`item_news2_${key}`)));
/**
 * Most readings have a single field, the default. Blood pressure has two, each with a test id of
 * its own.
 */
const type = (text: string, field = 'number-input') =>
  act(async () => fireEvent.changeText(screen.getByTestId(field), text));

// Edge cases that must be accepted: 0 is a reading and not an empty field, a decimal comma works,
// and 250 passes although the pulse range ends at 200, since only saturation and temperature are
// refused above their range. A saturation brings scale 1 along though nobody chose it.
test.each<[key: string, name: string, typed: string, recorded: News2Values]>([
  ['respiratory_rate', 'respiration rate', '0', { respiratory_rate: 0 }],
  ['o2_saturation', 'oxygen saturation', '96', { o2_saturation: 96, o2_scale: 'scale1' }],
  ['heart_rate', 'pulse rate', '250', { heart_rate: 250 }],
  ['body_temperature', 'temperature', '38,55', { body_temperature: 38.55 }],
  ['body_temperature', 'temperature', '45.1', { body_temperature: 45.1 }],
])('the %s that still stands in its field is recorded by the button', async (key, name, typed, recorded) => {
  const visit = open();
  await openReading(key);
  await type(typed);
  await press(`Submit ${name} observation`);
  expect(visit.recorded()).toEqual(recorded);
  expect(screen.getByText('1 of 7 observations completed')).toBeOnTheScreen();
});

test('both values of a blood pressure are recorded while they stand in their fields, and taken back together', async () => {
  const visit = open({ heart_rate: 70 });
  await openReading('systolic_bp');
  await type('120', 'systolic-rate');
  await type('80', 'diastolic-rate');
  await press('Submit blood pressure observation');
  expect(visit.recorded()).toEqual({ heart_rate: 70, systolic_bp: 120, diastolic_bp: 80 });

  // Clearing changes only the entries on the page, so 120 is still recorded until the submit. That
  // submit then takes back both pressures and leaves the pulse of 70 alone.
  await openReading('systolic_bp');
  await press('Clear observation');
  expect(visit.recorded()).toMatchObject({ systolic_bp: 120 });
  await press('Submit blood pressure observation');
  expect(visit.recorded()).toEqual({ heart_rate: 70 });
});

// A negative number is refused for each of these readings, and one above the range for saturation
// and temperature: 46.1 is over 46, where 45.1 passed above.
test.each([
  ['o2_saturation', 'oxygen saturation', '960', '0-100'],
  ['o2_saturation', 'oxygen saturation', '-1', '0-100'],
  ['heart_rate', 'pulse rate', '-70', '0-200'],
  ['respiratory_rate', 'respiration rate', '-1', '0-300'],
  ['body_temperature', 'temperature', '-36.5', '0-46'],
  ['body_temperature', 'temperature', '46.1', '0-46'],
])('a slip in the %s is refused', async (key, name, typed, range) => {
  const visit = open();
  await openReading(key);
  await type(typed);
  await press(`Submit ${name} observation`);
  // The visit started empty, so undefined shows that the refused submit recorded nothing.
  expect(visit.recorded()).toBeUndefined();
  expect(screen.getByText(`Please enter a value between ${range}`)).toBeOnTheScreen();
});

test.each([
  ['body_temperature', 'temperature', 'number-input', '38;5'],
  ['systolic_bp', 'blood pressure', 'systolic-rate', '120.80'],
  ['systolic_bp', 'blood pressure', 'diastolic-rate', '8*0'],
])('what stands in a field of the %s and is no number is not taken for nothing', async (...reading) => {
  const [key, name, field, typed] = reading;
  // Recorded beforehand so that a loss would show: unreadable text must not be treated like an
  // emptied field, which would take the reading back.
  const recorded = { body_temperature: 38.5, systolic_bp: 120, diastolic_bp: 80 };
  const visit = open(recorded);
  await openReading(key);
  await type(typed, field);
  await press(`Submit ${name} observation`);
  expect(visit.recorded()).toEqual(recorded);
  expect(screen.getByText('Please check this number')).toBeOnTheScreen();
  // The unreadable text is in the field but not among the entries, so resetting the entries alone
  // would leave it and its message standing.
  await press('Clear observation');
  expect(screen.queryByText('Please check this number')).toBeNull();
});

test('without a yes to the question about scale 2 the scale stays as it was', async () => {
  const visit = open({ o2_saturation: 90, o2_scale: 'scale2', inspired_oxygen: 'breathing_room_air' });
  expect(screen.getByText('90% (scale 2)')).toBeOnTheScreen();
  // Opens the reading, presses the given texts in order, submits, and returns the scale that is
  // then recorded.
  const submitAfter = async (...texts: string[]) => {
    await openReading('o2_saturation');
    for (const text of texts) await pressText(text);
    await press('Submit oxygen saturation observation');
    return visit.recorded()?.o2_scale;
  };
  // The visit starts on scale 2. Cancelling keeps whichever scale was there, first scale 2 and
  // later scale 1. In the last step the one confirmation also covers the second press on Scale 2,
  // which asks nothing.
  expect(await submitAfter('Scale 2', 'Cancel')).toBe('scale2');
  expect(await submitAfter('Scale 1')).toBe('scale1');
  expect(await submitAfter('Scale 2', 'Cancel')).toBe('scale1');
  expect(await submitAfter('Scale 2', 'Record using scale 2', 'Scale 1', 'Scale 2')).toBe('scale2');
});

// The total of 3 comes from the pulse of 135 alone. The saturation adds nothing yet, and its row
// has to say why instead of showing a badge.
test('a saturation that waits for air or oxygen says so, and hides nothing of the total', async () => {
  open({ o2_saturation: 97, o2_scale: 'scale2', heart_rate: 135 });
  expect(screen.getByLabelText('Current NEWS2 score')).toHaveAccessibilityValue({ text: '3' });
  expect(screen.getByText('97% (scale 2), scored once you enter air or oxygen')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Partial score for Oxygen saturation')).toBeNull();
});

// One grave reading is enough for the emergency text, even beside a normal pulse of 80. In the
// fourth row three readings of 3 points make 9, so the text for 7 or above takes its place.
// Confusion alone is no emergency, and the list page leaves out the milder advice.
test.each<[News2Values, advice: RegExp | undefined]>([
  [{ consciousness_level: 'unresponsive' }, /^If it's emergency .* ring 999/],
  [{ consciousness_level: 'pain', heart_rate: 80 }, /^If it's emergency .* ring 999/],
  [{ respiratory_rate: 0 }, /^If it's emergency .* ring 999/],
  [{ consciousness_level: 'unresponsive', heart_rate: 0, respiratory_rate: 0 }, /score of 7 .* ring 999/],
  [{ consciousness_level: 'confusion' }, undefined],
])('whoever has taken only %j reads at once whether to ring 999', (values, advice) => {
  open(values);
  if (advice) expect(screen.getByText(advice)).toBeOnTheScreen();
  else expect(screen.queryByText(/999/)).toBeNull();
});
