/*
 * An iPhone's JavaScript finds the parts of a date by cutting the written text at whatever is no letter or digit. It
 * counts on the pattern having as many pieces, and calls a month or weekday that stands alone "literal".
 */
const { formatToParts } = Intl.DateTimeFormat.prototype;

Intl.DateTimeFormat.prototype.formatToParts = function (date) {
  const parts = formatToParts.call(this, date);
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
