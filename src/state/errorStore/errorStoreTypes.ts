export interface ShownError {
  identifier: string;
  /** Absent: nothing that says anything to a carer. */
  message?: string;
}

/** What the carer is being told, oldest first. */
export type ErrorStoreState = ShownError[];
