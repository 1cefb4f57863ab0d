/** What a carer recorded, and nobody else has until it is sent. */
const recorded = new Set([
  'eventSender',
  'mediaSender',
  'visit',
  'inactiveOngoingVisits',
  'receipts',
  'shifts',
]);
/** Who the carer is, and what was chosen on this phone. */
const chosen = new Set(['user', 'regionSettings', 'i18nSettings']);

export const isRecorded = (storageKey: string) => recorded.has(storageKey);
/** The services have it all. */
export const isDownloaded = (storageKey: string) => !recorded.has(storageKey) && !chosen.has(storageKey);
