/** What was being written when the app went to the background: when, and about whom. Never the text itself. */
export interface HalfWritten {
  at: string;
  careRecipientId?: string;
  /** What the forms were about, where they say so: "Ramipril 5mg capsules, Morning". */
  subjects?: string[];
  /** The app has ended since, and nobody has read so yet. */
  isLost?: boolean;
}

export interface HalfWrittenState {
  left?: HalfWritten;
}
