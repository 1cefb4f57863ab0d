import { captureException } from '@/services/errorReporting';
import { errorsMiddlewareFactory } from './errorsMiddleware';
import { logoutMiddleware } from './logoutMiddleware';
import { reduxTracingMiddleware } from './reduxTracingMiddleware';
import { earlyActionsMiddleware, sagaMiddleware } from './workerRunner';

/** Outermost first. */
export const listOfMiddleware = [
  logoutMiddleware,
  earlyActionsMiddleware,
  sagaMiddleware,
  errorsMiddlewareFactory(captureException),
  reduxTracingMiddleware,
];
