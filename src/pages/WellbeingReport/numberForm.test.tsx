import { fireEvent, screen } from '@testing-library/react-native';
import { openReportSection, pressText } from '../../../test/openReportSection';
import VitalSignsRouter from './VitalSigns/VitalSignsRouter';

test.each([
  ['Body temperature', '46', undefined],
  ['Body temperature', '-36', 'Please check this number'],
  ['Heart rate', '200', undefined],
  ['Heart rate', '201', 'Please enter a value between 0-200'],
  ['Respiratory rate', '0', ' '],
])('%s: %s', async (kind, typed, error) => {
  openReportSection(VitalSignsRouter);
  await pressText(kind);
  fireEvent.changeText(screen.getByTestId('number-input'), typed);
  if (error) expect(screen.getByText(error, { normalizer: (text) => text })).toBeTruthy();
  expect(screen.getByLabelText('Submit observation').props.accessibilityState.disabled).toBe(!!error);
});
