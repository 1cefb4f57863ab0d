const { formatToParts } = Intl.DateTimeFormat.prototype;

/*
 * An iPhone whose owner prefers a 12-hour clock may tell 12 hours even to who asks for 24. The date library works zones
 * out from these parts, and every afternoon would be half a day off.
 */
Intl.DateTimeFormat.prototype.formatToParts = function (date) {
  const parts = formatToParts.call(this, date);
  const period = parts.find(({ type }) => type === 'dayPeriod')?.value;
  if (!period) return parts;
  const firstHour = /^p/i.test(period) ? 12 : 0;
  return parts.map((part) =>
    part.type === 'hour' ? { ...part, value: String((Number(part.value) % 12) + firstHour) } : part,
  );
};
