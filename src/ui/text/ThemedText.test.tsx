/*
 * Checks that the `aria-live` of `ErrorText` reaches the native text as `accessibilityLiveRegion`.
 */
import { render, screen } from '@testing-library/react-native';
import { ErrorText } from './ErrorText';

test('a phone reads out a text that says so when it changes', () => {
  render(<ErrorText>No such code</ErrorText>);
  expect(screen.getByText('No such code').props.accessibilityLiveRegion).toBe('assertive');
});
