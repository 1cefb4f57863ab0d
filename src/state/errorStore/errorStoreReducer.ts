import { dismissError, reportError, type ReportErrorAction } from './errorStoreActions';
import type { ErrorStoreState } from './errorStoreTypes';
import { mappedReducer } from '../mappedReducer';

/** Only a text written for the carer is shown as it stands: the others come from the depths of the app. */
const messageOf = ({ error, options }: ReportErrorAction) =>
  options?.message || options?.skipCapture ? error.message : undefined;

/** Reports that are not to be shown never get here. */
export const errorStoreReducer = mappedReducer<ErrorStoreState>([], {
  [reportError.type]: (state, report: ReportErrorAction) => [
    ...state,
    { identifier: report.identifier, message: messageOf(report) },
  ],
  [dismissError.type]: (state, { identifier }) => state.filter((error) => error.identifier !== identifier),
  LOGOUT: () => [],
  // What was wrong with the last code would stand on the home screen.
  LOGIN_WITH_PASSWORD: () => [],
});
