import type { Middleware } from 'redux';
import { HttpError } from '@/services/HttpError';
import { NetworkRequestFailed } from '@/services/requests/http';
import type { captureException } from '@/services/vendors/errorReporting';
import { reportError, type ReportedError, type ReportErrorAction } from '../errorStore/errorStoreActions';

const INSTANCEID_ERROR = 'MISSING_INSTANCEID_SERVICE';

/** Messages that mean something to developers only. */
const neverShown = [
  'undefined',
  'null',
  'actions',
  'evaluating',
  '()',
  'dispatch',
  'class',
  'parsing',
  'function',
];

const isExpected = ({ status = 0 }: ReportedError) => status >= 400 && status < 500;

const isNoise = (error: ReportedError) =>
  error.message === NetworkRequestFailed ||
  error.message.includes(INSTANCEID_ERROR) ||
  error instanceof HttpError;

/** Without the body of an answer: it may hold the records of a client. */
const contextOf = ({ response, fingerprint, context }: ReportedError) => ({
  ...(response && { url: response.url?.replace(/\?.*/, ''), status: response.status }),
  ...context,
  ...(fingerprint && { fingerprint }),
});

/** Decides which reported errors are sent to error reporting and which go on to be shown. */
export const errorsMiddlewareFactory =
  (capture: typeof captureException): Middleware =>
  () =>
  (next) =>
  (action) => {
    if ((action as ReportErrorAction).type !== reportError.type) return next(action);
    const report = action as ReportErrorAction;
    const { error, options = {}, identifier } = report;
    if (isNoise(error)) return undefined;

    if (!options.skipCapture && !isExpected(error)) {
      capture(error, { extra: contextOf(error) }, { error_id: identifier });
    }
    if (options.skipDisplay || neverShown.some((text) => error.message.includes(text))) return undefined;
    if (!options.message) return next(report);
    const shown = Object.assign(new Error(options.message), { code: options.code });
    return next({ ...report, error: shown });
  };
