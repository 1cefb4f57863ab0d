/*
 * Reads the symptom checker's slice for its page. Only getHasStartedForm derives something, from
 * the address that shows; the others hand out a field as it is.
 */
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

export const startSymptomCheckerEndpoint = '/orvane/start';
/**
 * Both paths are looked for anywhere in the address, so '/orvane/start?a=1' still counts as not
 * started, as does a missing location.
 */
const nhsCheckerInitialEndpoint = '/service/COVID-19';

/** The carer has gone beyond the checker's first page. */
export const getHasStartedForm = traceSelector(
  'getHasStartedForm',
  ({ nhsWebView: { location } }: RootState) =>
    !!location &&
    !location.includes(nhsCheckerInitialEndpoint) &&
    !location.includes(startSymptomCheckerEndpoint),
);

export const getHasError = traceSelector('getHasError', ({ nhsWebView }: RootState) => nhsWebView.error);
export const getIsLoading = traceSelector('getIsLoading', ({ nhsWebView }: RootState) => nhsWebView.loading);
export const getAssessmentId = traceSelector(
  'getAssessmentId',
  ({ nhsWebView }: RootState) => nhsWebView.assessment_id,
);
/**
 * Undefined until a token is set, and again after its removal or a new assessment.
 */
export const getToken = traceSelector('getToken', ({ nhsWebView }: RootState) => nhsWebView.token);
