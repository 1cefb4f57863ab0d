/*
 * Tells the carer of refused dose and task outcomes that have not been told yet. The selection
 * starts from the carer's own refused events, keeps the outcomes among them and drops those marked
 * as told. The popup step receives this selection together with a description for an event and the
 * action that reports the ids as told once they are read.
 */
import { select } from 'typed-redux-saga';
import { EventType } from '@/domain/eventTypes';
import { i18n } from '@/i18n/i18n';
import { doseOutcomes } from '@/i18n/texts/doseOutcomes';
import { fromISOSetZone, toTime } from '@/i18n/times/dates';
import { humanDate } from '@/i18n/times/formats';
import { capitalise } from '@/utils/capitalise';
import { tellByClient } from '../popup/popupSteps';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { refusalsTold } from './eventSenderActions';
import { getOwnRefusedEvents } from './eventSenderSelectors';
import type { QueuedEvent } from './eventSenderTypes';

/**
 * The four task types are laid over the dose outcomes. The values are text keys, translated when
 * an event is described, so the language of that moment applies.
 */
const outcomes: typeof doseOutcomes = {
  ...doseOutcomes,
  [EventType.task_completed]: 'tasks.essential.done',
  [EventType.task_recorded_as_not_completed]: 'tasks.essential.not_done',
  [EventType.task_completion_reverted]: 'medication.medication_card.not_recorded',
  [EventType.task_outcome_removed]: 'medication.medication_card.not_recorded',
};

/** Of a dose, or of a task. */
export const isOutcome = ({ event_type }: QueuedEvent) => event_type in outcomes;

function getUntoldOutcomes(state: RootState): QueuedEvent[] {
  // An untold refusal yields an empty array, which flatMap drops, so the set holds just the ids of
  // told ones.
  const told = new Set(state.eventSender.refused.flatMap(({ event, isTold }) => (isTold ? event.id : [])));
  return getOwnRefusedEvents(state).filter((event) => isOutcome(event) && !told.has(event.id));
}

/**
 * The office may have taken a medicine or a task from the plan while it was given or done: then the record stands on no
 * list, and nobody but the carer knows of it.
 */
export function* tellOfRefusedOutcomes() {
  const zone = yield* select(getCurrentTimezone);
  yield* tellByClient<QueuedEvent>({
    getNews: getUntoldOutcomes,
    title: 'event_sender.outcome_refused',
    describe(event) {
      const { medicine, event_type, timestamp } = event;
      const task = 'task_definition_description' in event ? event.task_definition_description : undefined;
      const time = fromISOSetZone(timestamp, zone);
      // The assertion holds because getUntoldOutcomes lets through events whose type is a key of
      // this table.
      const outcome = i18n.t(outcomes[event_type]!);
      const when = `${capitalise(humanDate(time, i18n.language))}, ${toTime(time)}`;
      // A medicine's name goes before a task's description. When both are missing the line begins
      // with the outcome, as filter drops the gap.
      return [medicine ?? task, outcome, when].filter(Boolean).join(', ');
    },
    help: 'event_sender.outcome_refused_help',
    read: (events) => refusalsTold(events.map(({ id }) => id)),
  });
}
