import { isRecord } from '@/utils/isObject';
import { createMigration } from '../persistence/createMigration';
import type { Slice } from '../persistence/entries';
import type { Migration } from '../persistence/makePersistedReducer';

/** Check-in and check-out were bare events, kept only once they had been queued. */
function V1toV2(stored: Slice): Slice {
  const complete = (event: unknown) => ({
    event,
    is_complete: true,
    completed_verification_steps:
      (event as { presence_verification_method?: string[] }).presence_verification_method ?? [],
  });
  if (!stored.visitId || !stored.checkIn) return stored;
  return {
    ...stored,
    checkIn: complete(stored.checkIn),
    ...(!!stored.checkOut && { checkOut: complete(stored.checkOut) }),
  };
}

const uuidShape = /^.{8}-.{4}-.{4}-.{4}-.{12}$/s;

/** Visits that were planned here carried their own plan; visits of the rostering system have UUIDs. */
function V2toV3(stored: Slice): Slice {
  if (!('visitId' in stored)) return stored;
  const { partnerVisitId, ...visit } = stored;
  const isOwnPlan = visit.visitId && !uuidShape.test(String(visit.visitId));
  return { ...visit, visitPlanId: isOwnPlan ? visit.visitId : null };
}

/** A visit held one early-warning score and one SBARD, and some scores did not know when they were taken. */
function withLists({ news2Times, ...visit }: Slice): Slice {
  const now = new Date().toISOString();
  const timesOf = (values: object) => ({
    ...Object.fromEntries(Object.keys(values).map((key) => [key, now])),
    ...(isRecord(news2Times) && news2Times),
  });
  const { news2, sbard } = visit;
  return {
    ...visit,
    ...(isRecord(news2) && { news2: [{ values: news2, times: timesOf(news2) }] }),
    ...(isRecord(sbard) && { sbard: [{ values: sbard, writtenAt: now }] }),
  };
}

const migrate = createMigration({ 3: V1toV2, 4: V2toV3, 10: withLists });

/** Of visits that were put aside, by id. */
export const parkedVisitsMigration = createMigration({
  10: (stored) =>
    Object.fromEntries(
      Object.entries(stored).map(([id, visit]) => [
        id,
        id !== '_persist' && isRecord(visit) ? withLists(visit) : visit,
      ]),
    ),
});

/** A question that was open when the app ended would come back over another page. */
export const visitStateMigration: Migration = async (stored, version) => ({
  ...(await migrate(stored, version)),
  displayRequiredCheckInPopup: false,
});
