/*
 * Finds the tasks of a time window, as a flat list for one care recipient or grouped by recipient
 * for the carer. Both routes first check whom the path names and then build a predicate with
 * taskFilter, which refuses a bad query before any task is read.
 */
import { type Call, invalid, requiredTime, type Service } from '../http';
import type { TaskInstance } from '../world';

import { requireMe } from './people';
import { requireRecipient } from './recipients';

/** The window and kinds that a query asks for, both ends included. */
const taskFilter = ({ query }: Call) => {
  const begin = requiredTime(query, 'begin').getTime();
  const end = requiredTime(query, 'end').getTime();
  // One of the two keys is enough, because a missing one adds nothing. With neither, the list is
  // empty and refused below.
  const kinds = ['type[0]', 'type[1]'].flatMap((key) => query.get(key) ?? []);
  if (kinds.length === 0 || kinds.some((kind) => kind !== 'regular' && kind !== 'medication')) {
    throw invalid('"type[0]" and "type[1]" must be "regular" or "medication"');
  }
  return (task: TaskInstance): boolean => {
    const time = Date.parse(task.timestamp);
    return time >= begin && time <= end && kinds.includes(task.task_type);
  };
};

export const tasks: Service = {
  prefix: '/core',
  signedIn: {
    'GET /resident/:recipientId/tasks': (call) => {
      const { record } = requireRecipient(call);
      const wanted = taskFilter(call);
      return Object.values(call.sandbox.world.tasks).filter(
        (task) => task.care_recipient_id === record.id && wanted(task),
      );
    },
    'GET /caregivers/:userId/tasks': (call) => {
      requireMe(call);
      const wanted = taskFilter(call);
      // Starts with an empty list for each linked recipient, so that those without tasks still
      // appear in the answer.
      const byRecipient: Record<string, TaskInstance[]> = Object.fromEntries(
        Object.keys(call.membership.recipients).map((id) => [id, []]),
      );
      for (const task of Object.values(call.sandbox.world.tasks)) {
        // A task of an unlinked recipient finds no list here and is dropped.
        if (wanted(task)) byRecipient[task.care_recipient_id]?.push(task);
      }
      return byRecipient;
    },
  },
};
