/*
 * Turns the stored answer into care sessions, and falls back to the defaults, with a report, when
 * it is absent or can't be parsed.
 */
import { createSelector } from 'reselect';
import { defaultSessions, parseSessions } from '@/domain/careSessions';
import { captureException } from '@/services/vendors/errorReporting';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';

/** The agency's care sessions; usual ones while they are not known. */
export const getSessionsConfig = traceSelector(
  'getSessionsConfig',
  createSelector([(state: RootState) => state.sessionsConfig.sessionsConfig], (answer) => {
    // The selector remembers its result, so an unchanged answer is not parsed, or reported, again
    // at the next read.
    if (answer === undefined) {
      captureException(new Error('No sessions config found in state, using default sessions'));
      return defaultSessions;
    }
    const sessions = parseSessions(answer);
    if (sessions) return sessions;
    captureException(new Error('Sessions configuration is invalid, using default sessions'), { dto: answer });
    return defaultSessions;
  }),
);
