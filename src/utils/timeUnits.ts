/**
 * Factors for arithmetic on timestamps in milliseconds.
 */
export const msPerMinute = 60_000;
/**
 * 86,400,000, even if the clocks change.
 */
export const msPerDay = 24 * 60 * msPerMinute;
