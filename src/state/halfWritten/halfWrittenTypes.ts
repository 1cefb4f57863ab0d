/** What was being written when the app went to the background: when, and about whom. Never the text itself. */
export interface HalfWritten {
  at: string;
  careRecipientId?: string;
}

export interface HalfWrittenState {
  left?: HalfWritten;
}
