/*
 * Plays a whole week of doses for one client through the real root reducer and collects the names
 * of those that would raise a question. A table of prescriptions is spread into single doses, each
 * gets a fixed delay, and they are then given in order of time. Every record goes into the store
 * before the next dose is looked at, so each check sees all earlier ones. What is expected is
 * worked out separately, from the time since the last dose of the same schedule.
 */
import { DateTime } from 'luxon';
import { legacy_createStore as createStore } from 'redux';
import { exampleDose } from '../../../../test/basics/exampleTasks';
import { setTime } from '../../../../test/basics/setTime';
import { isRecorded } from '@/domain/decidingRecord';
import { isAsNeeded } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import type { QueuedEvent } from '@/state/eventSender/eventSenderTypes';
import rootReducer from '@/state/rootReducer';
import { getCareGiverTasksSuccess } from '@/state/tasks/tasksActions';
import { findWhetherTooEarly } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { isDoseOfOtherTime } from '@/state/visits/visitPlanSelectors';
import { buildObservations } from './doseEvents';

const zone = 'Europe/London';
/**
 * Days are counted from the Monday of the week, so 6 is Sunday.
 */
const everyDay = [0, 1, 2, 3, 4, 5, 6];
const asNeeded = { type: 'PRN', time_slot: 'ANYTIME' } as const;
const exact = { timing_type: 'EXACT_TIME' } as const;
const atLeast = (period: number) => ({ timing: { repeat: { period, period_unit: 'h' } } });
const atMost = (value: number) => ({
  max_dose_per_period: { numerator: { value }, denominator: { value: 24, unit: 'h' } },
});

/**
 * The recurrence rule isn't worked out here: the days alone decide when a dose is planned, so both
 * have to agree, as BYDAY=MO,WE,FR does with [0, 2, 4].
 */
type Case = [
  medicine: string,
  prescription: Partial<MedicationTaskInstance>,
  times: string[],
  days?: number[],
];

/**
 * The position of a row goes into the ids of its doses and schedule. That keeps the two rows of
 * warfarin, and those of the eye drops, apart although their names are the same.
 */
const prescriptions: Case[] = [
  ['Paracetamol tablets', atLeast(4), ['08:00', '12:30', '17:00', '21:30']],
  [
    'Paracetamol capsules',
    { ...asNeeded, ...atLeast(4), ...atMost(4) },
    ['08:00', '12:30', '17:00', '21:30'],
  ],
  ['Pack of bisoprolol', { type: 'BLISTER' }, ['08:00']],
  ['Inhaler', { ...exact, ...atLeast(12) }, ['07:30', '18:00']],
  ['Alendronic acid', { rrule: 'FREQ=WEEKLY;BYDAY=WE' }, ['08:00'], [2]],
  ['Fentanyl patch', { rrule: 'FREQ=DAILY;INTERVAL=3', ...atLeast(72) }, ['09:00'], [0, 3, 6]],
  ['Insulin', exact, ['07:30', '12:00', '17:30']],
  ['Amoxicillin', atLeast(8), ['07:00', '14:00', '22:00']],
  ['Warfarin', { rrule: 'FREQ=WEEKLY;BYDAY=MO,WE,FR', dose_size: '3 mg' }, ['18:00'], [0, 2, 4]],
  ['Warfarin', { rrule: 'FREQ=WEEKLY;BYDAY=TU,TH,SA,SU', dose_size: '5 mg' }, ['18:00'], [1, 3, 5, 6]],
  ['Eye drops', { note: 'Left eye' }, ['08:00', '12:30', '17:00', '21:30']],
  ['Eye drops', { note: 'Right eye' }, ['08:00', '12:30', '17:00', '21:30']],
  ['Lactulose', { ...asNeeded, ...atMost(2) }, ['08:00', '21:30']],
];

/**
 * Each limit belongs to the later slot: 14:00 is afternoon and 17:00 is evening.
 */
const slotAt = (hour: number) => {
  if (hour < 11) return 'MORNING';
  if (hour < 14) return 'LUNCH';
  return hour < 17 ? 'AFTERNOON' : hour < 21 ? 'EVENING' : 'NIGHT';
};

/** On its last day the clocks go back. */
const monday = DateTime.fromISO('2026-10-19', { zone });
/** How many minutes late the carer comes, one dose after the other. */
const delays = [0, 25, -30, 10, 30, -15, -30, 30, 5, -20, 30];

const plan = prescriptions.flatMap(([medicine, prescription, times, days = everyDay], index) =>
  days.flatMap((day) =>
    times.map((time) => {
      const [hour = 0, minute = 0] = time.split(':').map(Number);
      const due = monday.plus({ days: day }).set({ hour, minute });
      // As-needed doses are planned for the start of the day, so all of a day's times share one
      // timestamp and one id. The hour at which one is taken lives on only in due.
      const planned = prescription.type === 'PRN' ? due.startOf('day') : due;
      const dose = exampleDose({
        id: `${index} ${planned.toISO()}`,
        medication_schedule_id: `schedule-${index}-`,
        product: { id: medicine, full_name: medicine, vtm_name: medicine.split(' ')[0]!, route: 'Oral' },
        timestamp: planned.toISO()!,
        time_slot: slotAt(hour),
        ...prescription,
      });
      return { dose, due };
    }),
  ),
);

test('in an ordinary week a careful carer is asked about nothing but as-needed doses within their interval', () => {
  const store = createStore(rootReducer);
  store.dispatch(getResidentsListSuccess([{ id: 'r1', timezone: zone }]));
  // Keeps one task per id: the capsules taken four times a day make 28 entries in the plan but
  // only 7 tasks.
  const tasks = [...new Map(plan.map(({ dose }) => [dose.id, dose])).values()];
  const days = [monday.toISO()!, monday.plus({ days: 7 }).toISO()!] as const;
  store.dispatch(getCareGiverTasksSuccess(...days, { r1: tasks }, monday.toISO()!));

  // The eleven delays are dealt out in turn, so the twelfth entry is on time again. Sorting has to
  // follow, because the delays shift the order.
  const round = plan
    .map(({ dose, due }, index) => ({ dose, time: due.plus({ minutes: delays[index % delays.length] }) }))
    .sort((a, b) => +a.time - +b.time);
  const lastGiven: Partial<Record<string, DateTime>> = {};
  const [asked, expected]: string[][] = [[], []];
  round.forEach(({ dose: { id, medication_schedule_id: schedule, product, timing }, time }, index) => {
    // The clock has to stand at the carer's arrival before the store is asked what it makes of the
    // dose.
    setTime(time.toMillis());
    const known = getRecipientTasks(store.getState(), 'r1');
    const dose = known.find((task): task is MedicationTaskInstance => task.id === id)!;
    const name = `${product.full_name}, ${time.toFormat('ccc HH:mm')}`;
    // An as-needed task stands for several doses of its day, so a record on it doesn't mean that
    // this one was given.
    const isGivenAgain = !isAsNeeded(dose) && isRecorded(dose);
    if (isGivenAgain || isDoseOfOtherTime(store.getState(), dose) || findWhetherTooEarly(dose, known))
      asked!.push(name);
    const last = lastGiven[schedule];
    const interval = timing?.repeat.period ?? 0;
    // On Tuesday the capsules are given at 17:25 and then at 21:00. That is 3 hours 35 minutes,
    // less than 4, so the second is expected. Without a period the interval is 0, which sorted
    // times never undercut.
    if (isAsNeeded(dose) && last && time.diff(last).as('hours') < interval) expected!.push(name);
    lastGiven[schedule] = time;

    // The dose is recorded even if a question came up, so the next interval runs from it, here and
    // in the store.
    const [record] = buildObservations(dose, { administered: 'regular_medication_taken' });
    const event = { id: `record ${index}`, caregiver_id: 'me', visit_id: 'v1', ...record };
    store.dispatch(queueEventForCollection(event as unknown as QueuedEvent));
  });
  jest.useRealTimers();
  expect(asked).toEqual(expected);
  // Without this, two empty lists would pass and the test would show nothing about intervals.
  expect(expected).not.toEqual([]);
});
