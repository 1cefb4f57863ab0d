import { buildPath } from '@/services/requests/http';
import { downloadForAgency } from '../downloadForAgency';
import { getSessionsConfigSuccess } from './sessionsConfigActions';

/** The agency's care sessions. */
export const getSessionsConfig = () =>
  downloadForAgency(
    (agencyId) => buildPath`/agencies/${agencyId}/sessions`,
    (sessionsConfig) => getSessionsConfigSuccess({ sessionsConfig }),
  );
