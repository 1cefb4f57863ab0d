/*
 * Gathers refused dose records that the carer has not been told of and hands them to the dose
 * popup, with a line of text for each. The store's refused list holds the state: entries marked
 * isTold are left out.
 */
import { select } from 'typed-redux-saga';
import { i18n } from '@/i18n/i18n';
import { doseOutcomes } from '@/i18n/texts/doseOutcomes';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanDate } from '@/i18n/times/formats';
import { capitalise } from '@/utils/capitalise';
import { tellOfDoses } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { refusalsTold } from './eventSenderActions';
import { getOwnRefusedEvents } from './eventSenderSelectors';
import type { QueuedEvent } from './eventSenderTypes';

/**
 * A type counts as a dose when doseOutcomes has a key for it, which is what lets describe look up
 * its text without a check.
 */
export const isDose = ({ event_type }: QueuedEvent) => event_type in doseOutcomes;

function getUntoldDoses(state: RootState): QueuedEvent[] {
  // An empty array vanishes in flatMap, so with a told and b untold the set holds just a.
  const told = new Set(state.eventSender.refused.flatMap(({ event, isTold }) => (isTold ? event.id : [])));
  return getOwnRefusedEvents(state).filter((event) => isDose(event) && !told.has(event.id));
}

/**
 * The office may have taken the medicine from the plan while it was given: then the record stands on no list, and nobody
 * but the carer knows of the dose.
 */
export function* tellOfRefusedDoses() {
  // Selected up front because describe is a plain function and can't yield.
  const zone = yield* select(getCurrentTimezone);
  yield* tellOfDoses<QueuedEvent>({
    getDoses: getUntoldDoses,
    title: 'event_sender.dose_refused',
    describe({ medicine, event_type, timestamp }) {
      const time = fromISOSetZone(timestamp, zone);
      const outcome = i18n.t(doseOutcomes[event_type]!);
      const when = `${capitalise(humanDate(time, i18n.language))}, ${toTime(time)}`;
      // Without a medicine the line starts at the outcome, with no stray comma.
      return [medicine, outcome, when].filter(Boolean).join(', ');
    },
    help: 'event_sender.dose_refused_help',
    read: (doses) => refusalsTold(doses.map(({ id }) => id)),
  });
}
