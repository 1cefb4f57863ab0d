/*
 * Checks what the garbage collector takes away and what it spares, on a phone whose clock is set
 * by the test. One test moves the time around the limit for old visits, the other follows a visit
 * that runs overnight. The collector runs when a download arrives, so the tests dispatch download
 * results to set it off.
 */
import { DateTime } from 'luxon';
import { exampleTask } from '../../../test/basics/exampleTasks';
import { setTime } from '../../../test/basics/setTime';
import { TestPhone } from '../../../test/TestPhone';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { getCareGiverTasksSuccess } from '../tasks/tasksActions';
import { recordNews2VitalSigns, startVisit, visitCompleted } from '../visit/visitActions';
import { getVisitsSuccess, types } from '../visits/visitsActions';
import { garbageCollector } from './garbageCollector';

const time = (text: string) => DateTime.fromISO(text, { zone: 'Europe/London' });

const task = (id: string, timestamp: DateTime) => exampleTask({ id, timestamp: timestamp.toISO()! });

/**
 * The visit lasts ten minutes up to the given end, and its one task bears that end as its time, so
 * that both grow old together.
 */
const visit = (id: string, end: DateTime, fields: Partial<ScheduledVisit> = {}) =>
  ({
    id,
    status: 'SCHEDULED',
    agency_id: 'a1',
    care_recipient_id: 'r1',
    start_at: end.minus({ minutes: 10 }).toISO(),
    end_at: end.toISO(),
    tasks: [{ id: `task of ${id}`, type: 'care_task', task_instance: task(`wash in ${id}`, end) }],
    ...fields,
  }) as ScheduledVisit;

afterEach(() => jest.useRealTimers());

// The limit is the earlier of today's midnight and twelve hours ago. At 08:00 that is 20:00
// yesterday, so a visit that ended at 21:00 stays; at 09:01 it is 21:01 and the visit goes. At
// 14:00 and 23:00 midnight is the earlier: 23:50 lies before it, 00:15 after it.
test.each([
  ['2026-05-12T08:00', '2026-05-11T21:00', false],
  ['2026-05-12T09:01', '2026-05-11T21:00', true],
  ['2026-05-12T14:00', '2026-05-11T23:50', true],
  ['2026-05-12T23:00', '2026-05-12T00:15', false],
])('at %s a visit that ended at %s goes with its tasks: %s', async (now, end, isRemoved) => {
  setTime(time(now).toMillis());
  const phone = await TestPhone.start(garbageCollector);
  const longAgo = time('2026-05-09T10:00');
  const begun = visit('begun', longAgo, { status: 'IN_PROGRESS' });
  phone.dispatch(getCareGiverTasksSuccess('', '', { r1: [task('unplanned', longAgo)] }));
  // This answer is for yesterday, which the visit collector skips, so nothing may be removed yet.
  phone.dispatch(getVisitsSuccess([visit('over', time(end)), begun], [], time('2026-05-11')));
  expect(phone.count(types.UNPERSIST_VISITS)).toBe(0);

  // An answer for tomorrow sets the collector off, although it brings no visits.
  phone.dispatch(getVisitsSuccess([], [], time(now).plus({ days: 1 })));
  const days = Object.values(phone.state.visits.visitsPerDay);
  expect(days.flatMap(({ visits }) => visits).map(({ id }) => id)).toEqual(
    isRemoved ? ['begun'] : ['over', 'begun'],
  );
  // Tomorrow was empty before: it still says that there are no visits.
  expect(days).toHaveLength(2);
  // The unplanned task belongs to no visit and is gone either way. The task of the old visit goes
  // in the same run as its visit.
  const tasks = phone.state.tasks.tasksByCareRecipient.r1?.tasks.map(({ id }) => id);
  expect(tasks).toEqual(isRemoved ? ['wash in begun'] : ['wash in over', 'wash in begun']);
  phone.kill();
});

test('the tasks of the day on which a visit in progress began stay until its report', async () => {
  setTime(time('2026-05-11T20:00').toMillis());
  const phone = await TestPhone.start(garbageCollector);
  phone.dispatch(
    getVisitsSuccess(
      [visit('night', time('2026-05-12T20:00'), { start_at: '2026-05-11T20:00+01:00' })],
      [],
      time('2026-05-11'),
    ),
  );
  phone.dispatch(startVisit('r1', 'me', 'night', null));
  phone.dispatch(recordNews2VitalSigns({ heart_rate: 71 }));
  const ids = () => phone.state.tasks.tasksByCareRecipient.r1?.tasks.map(({ id }) => id);
  const download = () =>
    phone.dispatch(
      getCareGiverTasksSuccess('', '', { r1: [task('of the morning', time('2026-05-11T08:00'))] }),
    );
  // The usual limit is now 22:00 on the 11th, which would take the task of 08:00. The running
  // visit began on the 11th and moves the limit back to that day's midnight.
  setTime(time('2026-05-12T10:00').toMillis());
  download();
  expect(ids()).toContain('of the morning');
  // With the visit reported the usual limit applies again, but the task goes only when another
  // download sets the collector off.
  phone.dispatch(visitCompleted('night'));
  download();
  expect(ids()).not.toContain('of the morning');
  phone.kill();
});
