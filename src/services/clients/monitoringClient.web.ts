/*
 * Gives callers the native client's functions with nothing behind them; the type-only import
 * checks their signatures without loading that module.
 */
import type * as native from './monitoringClient';

const nothing = async () => undefined;

/** The client knows phones only. */
export const recordSpan: typeof native.recordSpan = nothing;
export const setUser: typeof native.setUser = nothing;
export const setAttributes: typeof native.setAttributes = nothing;
export const addFeatureFlagEvaluation: typeof native.addFeatureFlagEvaluation = nothing;
export const startTrackingViews: typeof native.startTrackingViews = nothing;
