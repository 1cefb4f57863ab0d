/*
 * Renders the list with two heart rates and no blood pressure, and checks the summary row, the
 * count and the empty row.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import type { RecordedEvent } from '@/domain/recordedEvents';
import { ObservationTypeListScreen } from './ObservationTypeListScreen';

/**
 * The time also serves as the id, so each reading in a test needs a different one.
 */
const heartRate = (time: string, beats_per_minute: number): RecordedEvent<'heart_rate_observation'> => ({
  id: time,
  event_type: 'heart_rate_observation',
  timestamp: `2024-05-01T${time}:00.000Z`,
  visit_id: 'visit',
  caregiver_id: 'carer',
  care_recipient_id: 'client',
  beats_per_minute,
});

test('a kind of reading tells how often it was taken and what was added last, whatever the clock said', () => {
  const open = jest.fn();
  render(
    <ObservationTypeListScreen
      title="Vital signs"
      subtitle=""
      groups={['heart_rate_observation', 'blood_pressure_observation']}
      events={[heartRate('10:00', 90), heartRate('09:00', 72)]}
      viewAllText="View all"
      ctaText="Finish"
      onGroupPress={open}
      onCtaPress={jest.fn()}
      onViewAllPress={jest.fn()}
    />,
  );
  // The reading added last is the one of 09:00 UTC, shown as 10:00 in British Summer Time; the
  // other would read 11:00.
  expect(screen.getByText('1 May, 10:00:')).toBeTruthy();
  expect(screen.getByText('72\u00A0beats/\u200Bminute')).toBeTruthy();
  expect(screen.getByText('2')).toBeTruthy();
  fireEvent.press(screen.getByText('None reported'));
  expect(open).toHaveBeenCalledWith('blood_pressure_observation');
});
