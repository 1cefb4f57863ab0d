import { act, fireEvent, screen } from '@testing-library/react-native';
import { startVisit } from '@/state/visit/visitActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { openReportSection } from '../../../test/openReportSection';
import RecordUnplannedTask from './RecordUnplannedTask';

test('whoever goes on with another client is told that the task was not recorded', () => {
  const store = openReportSection(RecordUnplannedTask);
  fireEvent.changeText(screen.getByLabelText('Notes'), 'She asked for tea.');
  act(() => {
    store.dispatch(startVisit('george', 'me', 'v2', null, getOngoingVisit(store.getState())));
  });
  expect(store.getState().snackbar?.message).toMatch('What you were writing was not recorded');
});
