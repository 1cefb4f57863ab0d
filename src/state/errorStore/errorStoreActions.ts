import type { UnknownAction } from 'redux';
import { v4 as uuid } from 'uuid';

export interface ReportOptions {
  /** Never sent to error reporting. */
  skipCapture?: boolean;
  /** Never shown. */
  skipDisplay?: boolean;
  /** Shown instead of the error's own message and code. */
  message?: string;
  code?: string;
}

export interface ReportedError extends Error {
  code?: string;
  status?: number;
  fingerprint?: string[];
  context?: Record<string, unknown>;
  response?: { url?: string; status?: number; body?: string };
}

const REPORT_ERROR = 'REPORT_ERROR';
const DISMISS_ERROR = 'DISMISS_ERROR';

export interface ReportErrorAction extends UnknownAction {
  type: typeof REPORT_ERROR;
  error: ReportedError;
  options?: ReportOptions;
  /** Unique to this report; also printed on the error screen. */
  identifier: string;
}

const asError = (thrown: unknown): ReportedError =>
  thrown instanceof Error ? thrown : new Error(String(thrown));

export const reportError = Object.assign(
  (error: unknown, options?: ReportOptions): ReportErrorAction => ({
    type: REPORT_ERROR,
    error: asError(error),
    options,
    identifier: uuid().slice(0, 8),
  }),
  { type: REPORT_ERROR } as const,
);

export const dismissError = Object.assign(
  (identifier: string) => ({ type: DISMISS_ERROR, identifier }) as const,
  {
    type: DISMISS_ERROR,
  } as const,
);
