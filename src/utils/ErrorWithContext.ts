/** An error whose `context` travels with it to error reporting. */
export class ErrorWithContext extends Error {
  constructor(
    message: string,
    readonly context: Record<string, unknown> = {},
  ) {
    super(message);
    this.name = 'ErrorWithContext';
  }
}
