/*
 * An iPhone's JavaScript finds the parts of a date by cutting the written text at whatever is no letter or digit. It
 * counts on the pattern having as many pieces, and calls a month or weekday that stands alone "literal". Its owner
 * prefers a 12-hour clock, whatever the app asks for.
 */
const { formatToParts } = Intl.DateTimeFormat.prototype;

function inTwelveHours(parts: Intl.DateTimeFormatPart[]): Intl.DateTimeFormatPart[] {
  const hour = Number(parts.find(({ type }) => type === 'hour')?.value) % 24;
  if (Number.isNaN(hour) || parts.some(({ type }) => type === 'dayPeriod')) return parts;
  return [
    ...parts.map((part) => (part.type === 'hour' ? { ...part, value: String(hour % 12 || 12) } : part)),
    { type: 'literal', value: ' ' },
    { type: 'dayPeriod', value: hour < 12 ? 'AM' : 'PM' },
  ];
}

Intl.DateTimeFormat.prototype.formatToParts = function (date) {
  const parts = inTwelveHours(formatToParts.call(this, date));
  const standsAlone = parts.length === 1 && /month|weekday/.test(parts[0]!.type);
  const types = parts.flatMap(({ type, value }): Intl.DateTimeFormatPartTypes[] =>
    type === 'literal' ? Array.from(value, () => type) : [standsAlone ? 'literal' : type],
  );
  const pieces =
    parts
      .map(({ value }) => value)
      .join('')
      .match(/[\p{L}\p{N}]+|[^\p{L}\p{N}]/gu) ?? [];
  return pieces.map((value, index) => ({
    type: /[\p{L}\p{N}]/u.test(value) ? (types[index] ?? 'literal') : 'literal',
    value,
  }));
};
