/** Marks a place that an open issue will fill; `npm run todo` lists them. */
export const placeholder = (_issue: string, _what: string): void => undefined;
