export interface Snackbar {
  key: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  message: string;
  /** Raised above the screen's bottom action button. */
  aboveCta: boolean;
  error: boolean;
}

export type SnackbarState = Snackbar | null;
