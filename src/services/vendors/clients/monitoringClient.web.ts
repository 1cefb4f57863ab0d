/*
 * Gives the browser the calls of the phone's monitoring client: those made by `standIn` log their
 * arguments to the console, and the tracking of views does nothing. The type-only import does not
 * load the phone's library.
 */
import type * as native from './monitoringClient';
import { standIn } from './standIn';

export const recordSpan: typeof native.recordSpan = standIn('monitoring.recordSpan', undefined);
export const setUser: typeof native.setUser = standIn('monitoring.setUser', undefined);
export const setAttributes: typeof native.setAttributes = standIn('monitoring.setAttributes', undefined);
export const addFeatureFlagEvaluation: typeof native.addFeatureFlagEvaluation = standIn(
  'monitoring.addFeatureFlagEvaluation',
  undefined,
);
/** The client reads the names of screens off the container, nothing more. */
export const startTrackingViews: typeof native.startTrackingViews = async () => undefined;
