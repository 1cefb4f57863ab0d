/*
 * Turns visits that ended before a given moment into the events that carers would have sent, and
 * hands them to `recordEvent` one by one. Within a visit `report` moves one clock forward with
 * each event, so the order of its calls is the order of the timestamps: check-ins, tasks,
 * observations, check-outs.
 */
import { EventType } from '@/domain/eventTypes';

import { recordEvent } from '../recordEvent';
import type { CollectedEvent, Visit, World } from '../world';

import { idOf } from './builders';

/** What a carer wrote down besides the tasks. */
export type Observation = Pick<CollectedEvent, 'event_type'> & Record<string, unknown>;

/** Fills yesterday and the days before: whatever ended before today was done and reported. */
export const reportPastVisits = (
  world: World,
  today: number,
  observe: (index: number, visit: Visit) => Observation[],
): void => {
  // `index` counts the visits that pass the filter, not all visits. One without a carer is left
  // out, since nobody could have reported it.
  Object.values(world.visits)
    .filter((visit) => Date.parse(visit.end_at) < today && visit.caregivers.length > 0)
    .forEach((visit, index) => report(world, visit, observe(index, visit)));
};

const report = (world: World, visit: Visit, observations: Observation[]): void => {
  const [first, ...others] = visit.caregivers.map(({ id }) => id);
  if (!first) return;
  const carers = [first, ...others];
  let time = Date.parse(visit.start_at);
  // A long list gets shorter steps: 29 observations take 14.5 minutes instead of 58.
  const pause = observations.length > 10 ? 30_000 : 2 * 60_000;
  // The clock moves before the event is recorded, so a visit from 08:00 has its first check-in at
  // 08:02. As no two events of a visit share a time, the time makes their ids distinct.
  const record = (caregiver_id: string, { event_type, ...fields }: Observation): void => {
    time += pause;
    recordEvent(world, {
      id: idOf('past event', visit.id, time),
      event_type,
      timestamp: new Date(time).toISOString(),
      caregiver_id,
      care_recipient_id: visit.care_recipient_id,
      visit_id: visit.id,
      ...fields,
    });
  };

  for (const carer of carers) {
    record(carer, { event_type: EventType.check_in, presence_verification_method: ['none'] });
  }
  // The first carer does all tasks; an id without a task in the world is passed over.
  for (const id of visit.taskIds) {
    const task = world.tasks[id];
    if (task?.task_type === 'medication') {
      record(first, {
        event_type: EventType.regular_medication_taken,
        medication_type: task.type,
        task_instance_id: id,
        dose_size: task.dose_size,
        medical_product_id: task.product.id,
        note: '',
      });
    } else if (task) {
      record(first, {
        event_type: EventType.task_completed,
        task_instance_id: id,
        task_definition_id: task.task_definition_id,
        task_definition_description: task.description,
        task_schedule_note: task.note,
      });
    }
  }
  // Carers take turns: with two of them, the first writes observations 0 and 2, the second writes
  // 1.
  observations.forEach((observation, index) => record(carers[index % carers.length] ?? first, observation));
  // The first carer, who checked in first, leaves last.
  for (const carer of [...others, first]) {
    record(carer, { event_type: EventType.check_out });
    record(carer, { event_type: EventType.visit_completed });
  }
};
