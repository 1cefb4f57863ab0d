/*
 * Checks that a note written on the stool chart step stays visible after going back and changing
 * the answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/navigationService';
import { orvaneFlagsSucceeded } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsActions';
import { OrvaneFeatureFlag } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsTypes';
import { openReportSection, pressText } from '../../../../../test/openReportSection';
import { StoolChartNavigator } from './StoolChartNavigator';

// The answers lead past observation and urination to the bowel movement question. After Yes there,
// the note field is absent, because the chart step still to come has it.
test('what was written beside the chart is seen before it is recorded, whatever the answer becomes', async () => {
  const store = openReportSection(StoolChartNavigator);
  const usesChart = { [OrvaneFeatureFlag.USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS]: true };
  await act(async () => store.dispatch(orvaneFlagsSucceeded(usesChart)));
  for (const answer of ['Yes', 'Yes', 'Continue to Stool Observation', 'Yes']) await pressText(answer);
  expect(screen.queryByTestId('the note text input')).not.toBeOnTheScreen();
  await pressText('Continue to Bristol Stool Chart');
  fireEvent.changeText(screen.getByTestId('the note text input'), 'Watery');
  await act(async () => navigationRef.goBack());

  // No takes the chart out of the path, so the bowel step must show the note itself, with the text
  // already written.
  await pressText('No');
  expect(screen.getByDisplayValue('Watery')).toBeOnTheScreen();
});
