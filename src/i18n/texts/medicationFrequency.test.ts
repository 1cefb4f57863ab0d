/*
 * Checks the English wording of recurrence rules, with and without the `RRULE:` prefix, and what
 * is said of rules that cannot be worded.
 */
import { getFrequencyForSchedule } from './medicationFrequency';

test.each([
  ['Twice daily', 'DTSTART:20240305T090000Z\nRRULE:FREQ=DAILY;BYHOUR=9,18;BYMINUTE=0'],
  ['Once every 2 days', 'FREQ=DAILY;INTERVAL=2;BYHOUR=9'],
  ['Once a day, 1 day every week', 'RRULE:INTERVAL=7;FREQ=DAILY;BYHOUR=9'],
  ['Once a day, 1 day every other week', 'FREQ=WEEKLY;INTERVAL=2;BYDAY=MO'],
  ['Twice a day on Monday, Thursday every 3 weeks', 'FREQ=WEEKLY;INTERVAL=3;BYDAY=TH,MO;BYHOUR=9,18'],
  ['3 times daily', 'RRULE:FREQ=DAILY;BYHOUR=9,12;BYMINUTE=0\nRRULE:FREQ=DAILY;BYHOUR=18;BYMINUTE=30'],
  ['Unparsable prescription', 'RRULE:FREQ=DAILY;BYHOUR=9\nRRULE:FREQ=WEEKLY;BYHOUR=18'],
  ['Unparsable prescription', 'FREQ=MONTHLY'],
  ['Unparsable prescription', 'when needed'],
])('"%s" for %j', (text, rrule) => {
  // Each rule is tried twice: as a schedule it is worded, as PRN its content plays no part, even
  // when it is unparsable.
  expect(getFrequencyForSchedule({ type: 'SCHEDULED', rrule })).toBe(text);
  expect(getFrequencyForSchedule({ type: 'PRN', rrule })).toBe('As required');
});
