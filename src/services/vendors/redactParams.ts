const reportable = new Set(['careRecipientId', 'visitId', 'verificationType']);

/** Route parameters hold records of clients: of all but three a report gets to know the names alone. */
export function redactParams(params: object = {}) {
  const entries = Object.entries(params);
  return {
    params: Object.fromEntries(entries.filter(([name]) => reportable.has(name))),
    redactedParams: entries.map(([name]) => name).filter((name) => !reportable.has(name)),
  };
}
