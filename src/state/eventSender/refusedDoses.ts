import { call, delay, select } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanDate } from '@/i18n/times/formats';
import { capitalise } from '@/utils/capitalise';
import { tellOfClient, waitForPasscode } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { refusalsTold } from './eventSenderActions';
import { getOwnRefusedEvents } from './eventSenderSelectors';
import type { QueuedEvent } from './eventSenderTypes';

const outcomes: Partial<Record<EventType, TranslationKey>> = {
  [EventType.regular_medication_taken]: 'medication.medication_card.fully_taken',
  [EventType.regular_medication_partially_taken]: 'medication.medication_card.partially_taken',
  [EventType.regular_medication_maybe_taken]: 'medication.medication_card.partially_taken',
  [EventType.regular_medication_not_taken]: 'medication.medication_card.not_taken',
  [EventType.regular_medication_not_observed]: 'medication.medication_card.not_observed',
};

export const isDose = ({ event_type }: QueuedEvent) => event_type in outcomes;

function getUntoldDoses(state: RootState): QueuedEvent[] {
  const told = new Set(state.eventSender.refused.flatMap(({ event, isTold }) => (isTold ? event.id : [])));
  return getOwnRefusedEvents(state).filter((event) => isDose(event) && !told.has(event.id));
}

/** A pack is refused medicine by medicine. */
const pauseForOthers = 2000;

/**
 * The office may have taken the medicine from the plan while it was given: then the record stands on no list, and nobody
 * but the carer knows of the dose. Told until it is read.
 */
export function* tellOfRefusedDoses() {
  yield* delay(pauseForOthers);
  yield* call(waitForPasscode);
  const doses = yield* select(getUntoldDoses);
  for (const clientId of new Set(doses.map(({ care_recipient_id }) => care_recipient_id)))
    yield* call(
      tellOf,
      doses.filter(({ care_recipient_id }) => care_recipient_id === clientId),
    );
}

function* tellOf(doses: readonly QueuedEvent[]) {
  const zone = yield* select(getCurrentTimezone);
  const describe = ({ medicine, event_type, timestamp }: QueuedEvent) => {
    const time = fromISOSetZone(timestamp, zone);
    const outcome = i18n.t(outcomes[event_type]!);
    const when = `${capitalise(humanDate(time, i18n.language))}, ${toTime(time)}`;
    return [medicine, outcome, when].filter(Boolean).join(', ');
  };
  yield* call(
    tellOfClient,
    doses[0]?.care_recipient_id,
    i18n.t('event_sender.dose_refused'),
    [...doses.map(describe), '', i18n.t('event_sender.dose_refused_help')],
    refusalsTold(doses.map(({ id }) => id)),
  );
}
