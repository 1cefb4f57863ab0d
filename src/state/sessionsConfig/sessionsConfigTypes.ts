export interface SessionsConfigState {
  /** The service's answer as it came; absent until the first one. */
  sessionsConfig?: unknown;
}
