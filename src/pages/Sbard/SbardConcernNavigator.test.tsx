/*
 * Walks through the SBARD pages as a carer would and checks the store after each stage. The popup
 * is rendered beside the navigator because the questions appear there. The steps build on one
 * another, so their order matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GenericPopup } from '@/modules/AppOverlays/GenericPopup';
import { openReportSection, press, pressText } from '../../../test/openReportSection';
import SbardConcernNavigator from './SbardConcernNavigator';

test('only what was submitted counts, and only words make a section complete', async () => {
  const store = openReportSection(() => (
    <>
      <SbardConcernNavigator />
      <GenericPopup />
    </>
  ));
  // Values of the newest handover, or undefined while none has been recorded.
  const recorded = () => store.getState().visit.sbard?.at(-1)?.values;
  const write = (field: string, text: string) =>
    act(async () => fireEvent.changeText(screen.getByTestId(`text-input-${field}`), text));

  // Leaving an untouched part asks nothing: the index is back at once and the part can be opened
  // again.
  await pressText('Situation');
  await press('Navigate back');
  await pressText('Situation');
  await write('situation', 'Drowsy');
  await press('Navigate back');
  // Keeping stays on the page; confirming the second time drops the text, and nothing reaches the
  // store.
  await pressText('Keep');
  expect(screen.getByTestId('text-input-situation')).toBeOnTheScreen();
  await press('Navigate back');
  await act(async () => fireEvent.press(screen.getByTestId('popup-confirm')));
  expect(recorded()).toBeUndefined();

  await pressText('Background');
  await write('background', '  ');
  await press('Submit Background');
  // Submitting Decision empty adds no key, so only the blank background is recorded.
  await pressText('Decision');
  await press('Submit Decision');
  expect(recorded()).toEqual({ background: '  ' });
  expect(screen.getByTestId('button-submit-sbard-concern')).toBeDisabled();

  // Written again right away, the part is corrected in the same handover rather than added to a
  // second one.
  await pressText('Background');
  await write('background', ' Walks alone. ');
  await press('Submit Background');
  expect(recorded()).toEqual({ background: ' Walks alone. ' });
  expect(screen.getByText('Completed')).toBeOnTheScreen();
  await press('Submit SBARD');
  expect(screen.getByText(/^1 of 5 sections of SBARD have been completed\./)).toBeOnTheScreen();
});
