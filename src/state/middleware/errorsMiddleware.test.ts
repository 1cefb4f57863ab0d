/*
 * Sends reported errors through the middleware alone, with a mock in place of error reporting and
 * a list in place of the reducers, and checks which of the two each error reaches.
 */
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { HttpError } from '@/services/HttpError';
import { reportError, type ReportErrorAction, type ReportOptions } from '../errorStore/errorStoreActions';
import { errorsMiddlewareFactory } from './errorsMiddleware';

/**
 * Builds a new middleware for each call, so counts start at 0. The extras are undefined when
 * nothing was captured.
 */
function filter(error: unknown, options?: ReportOptions) {
  const captured = jest.fn();
  const shown: string[] = [];
  const next = (action: unknown) => shown.push((action as ReportErrorAction).error.message);
  errorsMiddlewareFactory(captured)({} as never)(next)(reportError(error, options));
  return { captured: captured.mock.calls.length, shown, extras: captured.mock.calls[0]?.[1] };
}

/**
 * A status from 400 to 499 is expected: shown to the carer, but not captured.
 */
const refused = Object.assign(new Error('Refused'), { status: 422 });
/**
 * Neither captured nor shown because of its class; the status of 500 plays no part.
 */
const httpError = new HttpError({ path: '/visits', response: { url: '/visits', status: 500 }, status: 500 });

// Columns: name, error, options, number of captures, messages shown.
test.each([
  ['an ordinary error', new Error('Odd'), undefined, 1, ['Odd']],
  ['no connection', new Error('Network request failed'), undefined, 0, []],
  ['a failed service call', httpError, undefined, 0, []],
  ['an expected refusal', refused, undefined, 0, ['Refused']],
  ['words for developers only', new Error('x is not a function'), undefined, 1, []],
  ['not to be sent', new Error('Odd'), { skipCapture: true }, 0, ['Odd']],
  ['not to be shown', new Error('Odd'), { skipDisplay: true }, 1, []],
  ['shown in other words', new Error('Odd'), { message: 'Please try again' }, 1, ['Please try again']],
])('%s', (_, error, options, captured, shown) => {
  expect(filter(error, options)).toMatchObject({ captured, shown });
});

test('an error takes its context along', () => {
  expect(filter(new ErrorWithContext('Odd', { visitId: 'v1' })).extras).toEqual({
    extra: { visitId: 'v1' },
  });
});
