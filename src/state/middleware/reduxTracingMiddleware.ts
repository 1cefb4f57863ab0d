import type { Middleware, UnknownAction } from 'redux';
import { SpanType, traceSpan } from '@/services/vendors/tracing';

/** Measures how long the reducers take for each action. */
export const reduxTracingMiddleware: Middleware = () => (next) => (action) => {
  const start = Date.now();
  const result = next(action);
  void traceSpan((action as UnknownAction).type, SpanType.REDUX_ACTION, {}, start, Date.now());
  return result;
};
