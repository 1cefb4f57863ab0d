/*
 * Presses three links in one rendered Markdown text and expects a single opened address, the
 * website.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { MarkdownText } from './MarkdownText';

test('a text from outside leads to websites, and not into the app or the phone', () => {
  // Answers in place of the platform, so nothing opens and the calls can be compared.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const addresses = ['https://care.test/', 'orvane://login?token=1', 'tel:+441632960170'];
  render(<MarkdownText>{addresses.map((address) => `[${address}](${address})`).join(', ')}</MarkdownText>);
  for (const address of addresses) fireEvent.press(screen.getByText(address));
  expect(openURL.mock.calls).toEqual([['https://care.test/']]);
});
