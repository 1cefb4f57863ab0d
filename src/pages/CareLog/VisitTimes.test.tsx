/*
 * Checks how arrival and departure are written, for a visit within one day and for one over
 * midnight.
 */
import { render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { readCareLogItems } from '@/domain/careLog';
import { VisitTimes } from './VisitTimes';

const mara = { id: 'mara', firstname: 'Mara', lastname: 'Ellison' };

// The times are given in UTC and expected an hour later, in British summer time: 08:05 becomes
// 09:05. In the second case the days differ, so both times carry their date.
test.each([
  ['2026-05-12T08:05:00Z', ['09:05', '09:40']],
  ['2026-05-11T21:30:00Z', ['11 May, 22:30', '12 May, 09:40']],
])('whoever came at %s is read to have been there at %j', (arrival, times) => {
  const events = { check_in: arrival, check_out: '2026-05-12T08:40:00Z' };
  const [visit] = readCareLogItems([
    {
      caregivers: [mara],
      visit_events: Object.entries(events).map(([event_type, timestamp]) => ({
        event_type,
        timestamp,
        caregiver_id: mara.id,
      })),
    },
  ]);
  render(<VisitTimes visit={visit!} />);
  // getByText throws when a text is absent, which is what fails the test.
  times.forEach((time) => screen.getByText(time));
});
