/*
 * Renders the notes for several, one and no carers and compares the order of names and texts on
 * screen. A single carer's notes keep their given order, with no name above them.
 */
import { render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import type { EventViewProps } from '@/modules/ObservationRecords/eventViewProps';
import { Notes } from './Notes';

const person = (firstname: string) => ({ id: firstname, firstname, lastname: 'Reed' });
/**
 * The text doubles as the id, which becomes the React key, so each note needs its own text.
 */
const note = (caregiverId: string, text: string) =>
  ({ id: text, caregiverId, note: text, timestamp: '2026-05-12T13:05:00Z' }) as EventViewProps;
const notes = [note('office', 'Called.'), note('Bob', 'Slept.'), note('Ann', 'Ate.')];

/**
 * The pattern finds surnames and texts that end in a full stop, which leaves out the date lines.
 */
const texts = (...names: string[]) => {
  render(<Notes notes={notes} caregivers={names.map(person)} />);
  return screen.getAllByText(/Reed|\.$/).map(({ props }) => props.children);
};

test('notes stand under the names of several carers, and those of nobody among them at the end', () => {
  expect(texts('Ann', 'Cy', 'Bob')).toEqual(['Ann Reed', 'Ate.', 'Bob Reed', 'Slept.', 'Called.']);
  expect(texts('Ann')).toEqual(['Called.', 'Slept.', 'Ate.']);
  expect(texts()).toEqual(['Called.', 'Slept.', 'Ate.']);
  expect(screen.getAllByText('12 May 26 at 2:05 pm')).toHaveLength(3);
});
