/*
 * Checks which calendar days get a marking, and which marking wins where two fall on one day.
 * `toEqual` compares the whole record, so a day too many fails as surely as a missing one. The
 * colours are made-up words, so a failure shows which of them went where.
 */
import { DateTime } from 'luxon';
import { calculateMarkedDates } from './calculateMarkedDates';

const day = (text: string) => DateTime.fromISO(text);
const rangeColor = { backgroundColor: 'pale', textColor: 'dark' };
const startEndColour = { backgroundColor: 'strong', textColor: 'white' };
const end = { selected: true, color: 'strong', textColor: 'white' };
const between = { color: 'pale', textColor: 'dark' };

test('a range has two ends and the days between, across a change of the clocks', () => {
  // From 23:30, a step of 24 hours would land on 30 March at 00:30 in a zone where the 29th has
  // only 23 hours, and so skip a day.
  const marked = calculateMarkedDates({
    start: day('2026-03-28T23:30'),
    end: day('2026-03-31T00:10'),
    rangeColor,
    startEndColour,
  });
  expect(marked).toEqual({
    '2026-03-28': { startingDay: true, ...end },
    '2026-03-29': between,
    '2026-03-30': between,
    '2026-03-31': { endingDay: true, ...end },
  });
});

test('a range of one day is an end', () => {
  const only = day('2026-03-28');
  expect(calculateMarkedDates({ start: only, end: only, rangeColor, startEndColour })).toEqual({
    '2026-03-28': { endingDay: true, ...end },
  });
});

test('the days that can be chosen stand out, except the first and today, and a choice wins over them', () => {
  const marked = calculateMarkedDates({
    start: day('2026-06-12'),
    rangeColor,
    startEndColour,
    selectableRange: {
      selectableRangeStart: day('2026-06-10'),
      selectableRangeEnd: day('2026-06-14'),
      selectableDateColor: 'open',
      now: day('2026-06-14T15:00'),
    },
  });
  // The 10th is the first and the 14th is today, so neither is marked. The 12th is written twice,
  // last as the chosen start.
  expect(marked).toEqual({
    '2026-06-11': { textColor: 'open' },
    '2026-06-12': { startingDay: true, ...end },
    '2026-06-13': { textColor: 'open' },
  });
});
