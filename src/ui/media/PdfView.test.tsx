/*
 * Swaps the PDF component for a mock that records its props, then calls the recorded error handler
 * by hand, once while the view is mounted and once after it has gone.
 */
import { render, screen } from '@testing-library/react-native';
import type { PdfProps } from 'react-native-pdf';
import { PdfView } from './PdfView';

const mockPdf = jest.fn<null, [PdfProps]>(() => null);
// The mock is set up before `mockPdf` has its value, so the arrow looks it up only at render.
jest.mock('react-native-pdf', () => ({ __esModule: true, default: (props: PdfProps) => mockPdf(props) }));

test("a document's failure names no address, and comes only while the page is open", () => {
  const uri = 'https://files.test/plan.pdf?signature=secret';
  const onError = jest.fn();
  render(<PdfView uri={uri} documentId="a/b" onError={onError} />);
  const { onError: fail, source } = mockPdf.mock.lastCall![0];
  expect(source).toEqual({ uri, cacheFileName: 'a%2Fb.pdf' });
  fail!(new Error(`DownloadFailed:${uri}`));
  expect(onError.mock.calls).toEqual([[new Error('DownloadFailed:document')]]);
  screen.unmount();
  fail!(new Error('canceled'));
  expect(onError).toHaveBeenCalledTimes(1);
});
