import type { attemptStartVisit } from '../visit/visitActions';

export type StartAttempt = ReturnType<typeof attemptStartVisit>;

/** Answers whether the attempt may go on; otherwise the check has led the carer somewhere else. */
export type StartCheck = (attempt: StartAttempt) => Generator<unknown, boolean>;
