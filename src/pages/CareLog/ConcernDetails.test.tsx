/*
 * Turns a raised concern into view props, renders it and compares the texts on screen, in order,
 * with the expected list. A heading too many fails as surely as a missing one. The cases are a
 * full accident, the same accident as family reads it, and a concern with hardly any answers.
 */
import { render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { type LoggedEvent, getViewPropsForEvents } from '@/modules/ObservationRecords/eventViewProps';
import { ConcernDetails } from './ConcernDetails';

const people = [
  { id: 'ivy', firstname: 'Ivy', lastname: 'Marlowe' },
  { id: 'mara', firstname: 'Mara', lastname: 'Ellison' },
];

/** Names and values, from top to bottom. */
function read(concern: object, isForFamily = false) {
  const event = {
    id: 'concern',
    event_type: 'concern_raised',
    timestamp: '2026-05-12T12:40:00Z',
    ...concern,
  } as LoggedEvent;
  render(
    <ConcernDetails entry={getViewPropsForEvents([event])[0]!} people={people} isForFamily={isForFamily} />,
  );
  // The pattern matches any text of at least one character. The screen object stands for the
  // latest render, so a test may call this function twice.
  return screen.getAllByText(/./).map(({ props }) => props.children);
}

test('an accident is read back with all that the next carer must know', () => {
  // The third person is not among the people above and must vanish without leaving a blank line.
  // Being public earns no privacy row.
  const accident = {
    concern_category: 'accident',
    concern_type: 'slip_trip_fall',
    severity: 'HIGH',
    privacy: 'public',
    individuals_involved: [
      { type: 'care_recipient', id: 'ivy' },
      { type: 'user', id: 'mara' },
      { type: 'user', id: 'somebody unknown' },
    ],
    other_individuals_involved: 'Her son-in-law, who pushed her.',
    concern_timestamp: '2026-05-12T02:10:00Z',
    location_description: 'Bathroom',
    before_concern_note: 'She got up alone.',
    note: 'Ivy fell.',
    after_concern_note: 'Her wrist hurts.',
    actions_taken: 'Called 999.',
  };
  // 02:10 UTC reads as 03:10, since the agency's clock is an hour ahead in May.
  expect(read(accident)).toEqual([
    ...['Concern type', 'Accident - Slip, trip, fall', 'Severity level', 'High'],
    'People involved',
    'Client (Ivy Marlowe)\nCarer (Mara Ellison)\nHer son-in-law, who pushed her.',
    ...['When', '12 May, 03:10', 'Where', 'Bathroom', 'What happened before', 'She got up alone.'],
    ...['Carer notes', 'Ivy fell.', 'What happened after', 'Her wrist hurts.', 'Actions', 'Called 999.'],
  ]);
  // The kind of accident is gone too: it is one of the answers kept from family.
  expect(read(accident, true)).toEqual(['Concern type', 'Accident', 'Carer notes', 'Ivy fell.']);
});

test('what was not asked has no heading', () => {
  // Null answers and absent ones, such as the location, must both leave out their headings.
  const concern = { concern_category: 'other', concern_category_description: 'Money', privacy: 'private' };
  expect(read({ ...concern, note: null, severity: null, actions_taken: null })).toEqual([
    ...['Concern type', 'Money', 'Privacy status', 'Private'],
  ]);
});
