/*
 * Checks what the two filters let through, using plain event objects and no running client. A
 * result of `null` means that the report or note is dropped; otherwise the tests look at the
 * fields that are left.
 */
import type { ErrorEvent } from '@sentry/react-native';
import { HttpError } from '@/services/HttpError';
import { beforeBreadcrumb, beforeSend } from './errorFilter';

const event = (fields: Partial<ErrorEvent> = {}): ErrorEvent => ({ type: undefined, ...fields });
const withException = (value: string) => event({ exception: { values: [{ value }] } });
const httpError = new HttpError({ path: '/visits', response: { url: '/visits', status: 500 }, status: 500 });

// Each row holds a title, the event, the original exception and whether the event is sent. Noise
// must match a known message exactly, capitals included, and an event's own message counts before
// that of its exception.
test.each<[string, ErrorEvent, unknown, boolean]>([
  ['a failed service call', event(), httpError, false],
  ['known noise', event({ message: 'canceled' }), undefined, false],
  ['the same word written otherwise', event({ message: 'Canceled' }), undefined, true],
  ['noise that only the exception names', withException('Token not found'), undefined, false],
  [
    'the text of an event before that of its exception',
    { ...withException('canceled'), message: 'Odd' },
    undefined,
    true,
  ],
  ['an event without any text', event({ exception: { values: [] } }), undefined, true],
])('%s', (_, report, originalException, isSent) => {
  expect(beforeSend(report, { originalException }) !== null).toBe(isSent);
});

test('reports of one fault are grouped by its message and kind', () => {
  // The message comes first and the name second. Without an original exception no fingerprint is
  // set, which leaves the grouping to the vendor's default.
  const { fingerprint } = beforeSend(event(), { originalException: new TypeError('x is no list') })!;
  expect(fingerprint).toEqual(['x is no list', 'TypeError']);
  expect(beforeSend(event({ message: 'Odd' }))!.fingerprint).toBeUndefined();
});

test('neither the address of a page nor that of a request brings a code along', () => {
  const link = 'https://app.test/login?code=123#token';
  expect(beforeSend(event({ request: { url: link } }))!.request).toBeUndefined();
  // The address is cut at the first `?` or `#`, so both the code and the token go, while the other
  // fields of the note stay.
  expect(beforeBreadcrumb({ category: 'fetch', data: { url: link, status_code: 200 } })?.data).toEqual({
    url: 'https://app.test/login',
    status_code: 200,
  });
  expect(beforeBreadcrumb({ category: 'console', message: 'anything' })).toBeNull();
  expect(beforeBreadcrumb({ category: 'ui.click', message: 'div[aria-label="Visit with Ivy"]' })).toBeNull();
});
