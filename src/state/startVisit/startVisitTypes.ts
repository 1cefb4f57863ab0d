import type { attemptStartVisit } from '../visit/visitActions';

export type StartAttempt = ReturnType<typeof attemptStartVisit>;
