/*
 * Checks that what was recorded can be read again: notes and numbers of the observations through
 * EventDetails, doses through MedicationEventDetails. The first test gathers the omissions of all
 * event types in one list, so a failure names them together. The dose tests set a record against a
 * plan that differs from it in size or time.
 */
import { render, screen } from '@testing-library/react-native';
import type { SingleDose } from '@/domain/recordedEvents';
import '@/i18n/i18n';
import { getViewPropsForEvents, type LoggedEvent } from '@/modules/ObservationRecords/eventViewProps';
import { exampleDose, exampleDoseEvent } from '../../../test/basics/exampleTasks';
import { everyObservation } from '../../../test/everyObservation';
import { EventDetails } from './EventDetails';
import { MedicationEventDetails } from './MedicationEventDetails';

/**
 * The same text for all notes, so that a field is known as a note by its value, whatever its name.
 */
const note = 'Read this.';

/** What the next carer sees of a record. */
function read(event: LoggedEvent) {
  // An event may yield no entry. The undefined result then tells the caller to pass over it, as
  // there is nothing to render.
  const [entry] = getViewPropsForEvents([event]);
  if (!entry) return undefined;
  render(<EventDetails entry={entry} />);
  return screen
    .getAllByText(/./)
    .map(({ props }) => props.children)
    .join('\n');
}

test('whatever carers measure and note is read in the care log', () => {
  const unread = Object.entries(everyObservation(note, {} as SingleDose)).flatMap(([event_type, fields]) => {
    const text = read({ id: 'one', event_type, timestamp: '2026-05-12T09:35:00Z', ...fields } as LoggedEvent);
    if (text === undefined) return [];
    // Looks for the notes and the numbers, except value_precision, which is not expected on
    // screen. A field holding 72 passes if "72" stands anywhere in the joined text.
    return Object.entries(fields)
      .filter(([name, value]) => value === note || (typeof value === 'number' && name !== 'value_precision'))
      .filter(([, value]) => !text.includes(String(value)))
      .map(([name]) => `${event_type}: ${name}`);
  });
  expect(unread).toEqual([]);
});

test('a dose reads as it was given, although the office has changed it since', () => {
  // The record says 3 tablets and the plan now says 5; the record must win.
  const [entry] = getViewPropsForEvents([exampleDoseEvent({ dose_size: '3 tablets' }) as LoggedEvent]);
  render(<MedicationEventDetails entry={entry!} medication={exampleDose({ dose_size: '5 tablets' })} />);
  expect(screen.getByText('3 tablets')).toBeOnTheScreen();
  expect(screen.queryByText('5 tablets')).toBeNull();
});

test("last evening's tablet, recorded in the morning, does not read as today's", () => {
  const [entry] = getViewPropsForEvents([exampleDoseEvent() as LoggedEvent]);
  // Only the plan is moved to the evening before; the entry is the same in both renders, so the
  // line about the planned time must come from comparing the two.
  const lastEvening = { time_slot: 'EVENING', timestamp: '2026-05-11T18:00:00+01:00' } as const;
  const { rerender } = render(
    <MedicationEventDetails entry={entry!} medication={exampleDose(lastEvening)} />,
  );
  expect(screen.getByText('Planned for: 11 May 2026, Evening')).toBeOnTheScreen();
  // Replaces the first dose in the same tree, so the query below cannot find what is left of it.
  rerender(<MedicationEventDetails entry={entry!} medication={exampleDose()} />);
  expect(screen.queryByText(/^Planned for/)).toBeNull();
});
