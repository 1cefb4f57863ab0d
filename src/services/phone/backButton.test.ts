/*
 * Plays the browser's back button with a fake window: the test catches the listener that the code
 * registers and calls it for each press. Two handlers show who is asked, and in which order.
 */
import { onBackButton } from './backButton';

test('the latest handler that deals with the press stays; a press that nobody wants leaves the app', () => {
  const history = { pushState: jest.fn(), back: jest.fn() };
  let press = () => undefined as void;
  const addEventListener = (_: string, listener: typeof press) => (press = listener);
  // Has to be in place before the first handler is added, since that is when the code starts to
  // listen.
  Object.assign(globalThis, { window: { history, addEventListener } });

  const page = jest.fn(() => false);
  const popup = jest.fn(() => true);
  onBackButton(page);
  const shown = onBackButton(popup);
  press();
  // The popup came last and answered true, so the page was not even asked.
  expect([page, popup].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  expect(history.back).not.toHaveBeenCalled();

  shown.remove();
  press();
  expect(page).toHaveBeenCalledTimes(1);
  expect(history.back).toHaveBeenCalledTimes(1);
});
