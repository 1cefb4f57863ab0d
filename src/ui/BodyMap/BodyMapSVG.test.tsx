/*
 * Renders real drawings and looks at them from outside: regions are pressed by their spoken
 * labels, and the canvas is found by its test id. The i18n import runs for its effect, as those
 * labels are translated texts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BodyMapViewType as View } from '@/domain/bodySites';
import '@/i18n/i18n';
import { BodyMapSVG, getSvg } from './BodyMapSVG';
import { LeftHeelSVG, LeftTopOfFootSVG } from './drawings';

const canvas = () => screen.getByTestId('body-map-svg-left-sole-of-foot');

test('names every region, and tells which one is pressed', () => {
  const onPress = jest.fn();
  render(
    <BodyMapSVG
      selectedView={View.FRONT_VIEW}
      useInteraction={(region) => ({ opacity: 0, visibility: 'hidden', onPress: () => onPress(region) })}
    />,
  );
  fireEvent.press(screen.getByLabelText('Abdomen'));
  fireEvent.press(screen.getByLabelText('Hand (left)'));
  // The hand reports a view, not a body site. Both presses arrive although the attributes ask for
  // a hidden region.
  expect(onPress.mock.calls).toEqual([['ABDOMEN'], [View.LEFT_HAND]]);
});

test('a style replaces the whole size of a drawing', () => {
  const sole = { selectedView: View.LEFT_FOOT, selectedSubView: View.LEFT_SOLE_OF_FOOT };
  const { rerender } = render(<BodyMapSVG {...sole} useInteraction={() => ({})} />);
  expect(canvas()).toHaveStyle({ maxWidth: 159, minWidth: 100, minHeight: 266 });
  rerender(
    <BodyMapSVG {...sole} useInteraction={() => ({})} svgWrapperProps={{ style: { maxWidth: '100%' } }} />,
  );
  expect(canvas()).toHaveStyle({ maxWidth: '100%' });
  // The passed style isn't merged with the canvas's own: minHeight was not named in it, and goes
  // as well.
  expect(canvas()).not.toHaveStyle({ minHeight: 266 });
});

test('a whole foot shows its top', () => {
  expect(getSvg(View.LEFT_FOOT)).toBe(LeftTopOfFootSVG);
  expect(getSvg(View.LEFT_FOOT, View.LEFT_HEEL)).toBe(LeftHeelSVG);
});
