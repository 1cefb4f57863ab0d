/** Marks a place that a later feature will fill; `npm run todo` lists them. */
export const placeholder = (_feature: string, _what: string): void => undefined;
