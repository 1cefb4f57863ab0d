export interface Snackbar {
  key: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  message: string;
  error: boolean;
}

export type SnackbarState = Snackbar | null;
