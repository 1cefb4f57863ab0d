/*
 * Checks what the events of a dose lead to: its label and icon, alone and in a pack, the event
 * that decides, and the page that opens. Doses and events come from the example builders, with
 * just the fields that matter to a test overridden.
 */
import { exampleDose, exampleDoseEvent } from '../../../test/basics/exampleTasks';
import { getDecidingRecord } from '@/domain/decidingRecord';
import { describePack } from './BlisterPackCardWithAmendmentDetails';
import { getBlisterPackLabelWithIcon, getMedicationLabelWithIcon } from './outcomeLabels';
import { getDetailsScreenForBlisterPack, getDetailsScreenForScheduledMedication } from './detailsScreens';

// A pack of one dose with one event must read just like the dose alone, so each row goes through
// both functions.
test.each([
  ['regular_medication_taken', 'Fully taken', 'taken'],
  ['regular_medication_maybe_taken', 'Partially taken', 'partiallyTaken'],
  ['regular_medication_not_taken', 'Not taken', 'notTaken'],
  ['regular_medication_not_observed', 'Not observed', 'notObserved'],
  ['no_medication_observation_received', 'Not recorded', 'notTaken'],
])('%s reads "%s"', (event_type, label, icon) => {
  expect(getMedicationLabelWithIcon(event_type)).toEqual({ label, icon });
  expect(getBlisterPackLabelWithIcon([exampleDoseEvent({ event_type })], [exampleDose()])).toEqual({
    label,
    icon,
  });
});

test('an additional dose has a label in a pack only', () => {
  const event_type = 'additional_medication_taken';
  expect(getMedicationLabelWithIcon(event_type)).toBeUndefined();
  expect(getBlisterPackLabelWithIcon([exampleDoseEvent({ event_type })], [exampleDose()])).toEqual({
    label: 'Additional taken',
    icon: 'warning',
  });
});

// The notice of 11:30 is later than the record of 07:40, yet the record wins. The notice decides
// only where it stands alone.
test('a dose whose record came late is not called "Not recorded"', () => {
  const taken = exampleDoseEvent({ timestamp: '2026-05-12T07:40:00Z' });
  const notice = exampleDoseEvent({
    event_type: 'no_medication_observation_received',
    timestamp: '2026-05-12T11:30:00Z',
  });
  expect([getDecidingRecord([taken, notice]), getDecidingRecord([notice])]).toEqual([taken, notice]);
});

const recorded = { events: [exampleDoseEvent()] };
const notRecorded = { events: [exampleDoseEvent({ event_type: 'no_medication_observation_received' })] };
const topical = { body_sites: [{ body_site: 'NOSE' }] };

// The first row has body sites too: a record outranks the body map. The last two rows differ in
// the right alone.
test.each([
  ['a recorded dose', 'TakenMedicationDetails', { ...recorded, ...topical }, true],
  ['a dose that nobody recorded', 'MedicationDetails', notRecorded, true],
  ['a recorded as-needed dose', 'MedicationDetails', { ...recorded, type: 'PRN' as const }, true],
  ['a topical medicine', 'BodyMapMedicationDetails', topical, true],
  ['a topical medicine without the right to see body maps', 'MedicationDetails', topical, false],
])('%s opens %s', (_, screen, fields, canViewBodyMaps) => {
  expect(getDetailsScreenForScheduledMedication(exampleDose(fields), canViewBodyMaps)).toBe(screen);
});

test('a pack is open as long as one of its medicines is', () => {
  const [taken, open] = [exampleDose(recorded), exampleDose(notRecorded)];
  // Both orders of a mixed pack are tried, as one open medicine must keep it open wherever it
  // stands. The empty pack counts as open.
  const packs = [[taken, taken], [taken, open], [open, taken], []];
  expect(packs.map((pack) => [getDetailsScreenForBlisterPack(pack), describePack(pack).label])).toEqual([
    ['TakenBlisterPackDetails', 'Fully taken'],
    ['BlisterPackDetails', undefined],
    ['BlisterPackDetails', undefined],
    ['BlisterPackDetails', undefined],
  ]);
  // The notice on the second medicine is an event but no record, hence one of two.
  expect(describePack([taken, open]).subtitle).toBe('1/2 recorded');
});
