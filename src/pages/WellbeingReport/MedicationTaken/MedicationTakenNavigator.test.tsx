/*
 * Checks that answering for the whole visit leaves the record of a single dose alone. The dose is
 * put into the store directly, then the answer is given through the screens.
 */
import { act } from '@testing-library/react-native';
import { openReportSection, press, pressText } from '../../../../test/openReportSection';
import { addObservation } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import MedicationTakenNavigator from './MedicationTakenNavigator';

test('an answer for the whole visit takes back no dose that was recorded before the office stopped managing them', async () => {
  const store = openReportSection(MedicationTakenNavigator);
  const dose = {
    event_type: 'regular_medication_taken',
    task_instance_id: 'm1',
    medication_type: 'SCHEDULED',
    dose_size: '1 tablet',
    medical_product_id: 'p1',
    note: '',
  } as const;
  await act(async () => void store.dispatch(addObservation(dose, 'v1')));
  await pressText('Regular taken');
  await press('Submit note');
  // The dose is still there, ahead of the new answer, which does not carry its task_instance_id.
  expect(getOngoingVisit(store.getState())?.observations).toEqual([
    expect.objectContaining(dose),
    expect.not.objectContaining({ task_instance_id: 'm1' }),
  ]);
});
