/*
 * Pins down which shown texts are read after a label: those it lacks, whatever their case, and
 * none without a label.
 */
import { besideLabel } from './besideLabel';

test.each([
  ['Submit note', ['Ohne Notizen fortfahren'], 'Ohne Notizen fortfahren'],
  ['Navigate back', ['Back'], undefined],
  ['Select item', ['Type 1', undefined, 'Hard lumps'], 'Type 1, Hard lumps'],
  [undefined, ['Notes'], undefined],
])('beside "%s" %j is read as %s', (label, shown, expected) =>
  expect(besideLabel(label, ...shown)).toBe(expected),
);
