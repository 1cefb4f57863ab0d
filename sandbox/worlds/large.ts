/*
 * Fills a world with enough clients, tasks and reports to measure the app under load; the
 * benchmark starts its sandbox with it. The short lists at the top are multiplied with each other
 * to get there. Tasks and visits of today and tomorrow come first, then the first visit is made
 * longer, and past visits are added and reported last. `scripts/bench.ts` finds some tasks by
 * their names, such as "Air the hall", "Amlodipine" and "Emollient", so renaming them here breaks
 * its selectors.
 */
import { EventType } from '@/domain/eventTypes';
import { snomedConceptUri } from '@/domain/snomed';

import type { World } from '../world';

import {
  addAgency,
  addPerson,
  addRecipient,
  addVisit,
  at,
  emptyWorld,
  employ,
  medicationTask,
  regularTask,
  startOfToday,
} from './builders';
import { reportPastVisits } from './pastVisits';

/**
 * Split at any run of white space, because the text goes over two lines. Twenty first names times
 * ten last names give the 200 clients, no two with the same full name.
 */
const firstNames = `Ada Alfred Beatrice Cecil Clara Dennis Dorothy Edgar Elsie Frank
  Gladys Harold Hilda Ivor Joyce Kenneth Lilian Maurice Olive Percy`.split(/\s+/);
const lastNames = 'Aldous Birch Calloway Dunmore Everly Frost Garland Hensley Ingram Jessop'.split(' ');

/**
 * Ten tasks, which with the five medications make 15 a day. The clock type allows just the keys of
 * `slots`, so that `slots[clock]` always finds a time of day.
 */
const regular: [string, '07:30' | '12:30' | '18:00'][] = [
  ['Help with washing', '07:30'],
  ['Help with dressing', '07:30'],
  ['Prepare breakfast', '07:30'],
  ['Make the bed', '07:30'],
  ['Prepare lunch', '12:30'],
  ['Offer a drink', '12:30'],
  ['Wash up', '12:30'],
  ['Prepare supper', '18:00'],
  ['Help to bed', '18:00'],
  ['Check the doors', '18:00'],
];
const medication = ['Amlodipine 5mg', 'Ramipril 5mg', 'Metformin 500mg', 'Omeprazole 20mg', 'Aspirin 75mg'];
const slots = { '07:30': 'MORNING', '12:30': 'LUNCH', '18:00': 'EVENING' } as const;

const chores = ['Air', 'Dust', 'Tidy', 'Vacuum'];
/**
 * The hyphen keeps "spare-room" in one piece when the text is split; it becomes a space again in
 * the task's description.
 */
const rooms = `bedroom bathroom kitchen hall study landing porch larder conservatory spare-room
  dining-room`.split(/\s+/);

/**
 * A carer with 200 clients and, for today and tomorrow, 15 tasks a day for each: 6,000 in all. The first visit of today
 * has 60, and a month of reports behind it.
 */
export const largeWorld = (now: Date): World => {
  const world = emptyWorld('large', now);
  const agency = addAgency(world, { name: 'Northfield Care Group' });
  const mara = addPerson(world, { firstname: 'Mara', lastname: 'Ellison', phone_number: '7400123456' });

  const clients = lastNames.flatMap((lastname, street) =>
    firstNames.map((firstname, house) =>
      addRecipient(world, agency, {
        firstname,
        lastname,
        address: {
          formatted_address: `${house + 1} ${lastname} Road, Northfield, NF${street + 1} 1AA`,
          access_details: '',
          coordinates: { latitude: 53 + street / 100, longitude: -1 - house / 100 },
        },
      }),
    ),
  );
  employ(mara, agency, clients);

  const today = startOfToday(now, agency);
  for (const day of [today, today.plus({ days: 1 })]) {
    clients.forEach((client, index) => {
      const tasks = [
        ...regular.map(([description, clock]) =>
          regularTask(client, at(day, clock), slots[clock], description),
        ),
        ...medication.map((name) => medicationTask(client, at(day, '07:30'), 'MORNING', `${name} tablets`)),
      ];
      // Also stores the tasks of the clients without a visit. The key is the id, so storing a task
      // twice does no harm.
      for (const task of tasks) world.tasks[task.id] = task;
      // The first twelve clients get a visit each day, an hour apart: index 0 at 07:30, index 11
      // at 18:30.
      if (index < 12) {
        addVisit(world, client, at(day, '07:30').plus({ hours: index }), 45, [mara], { tasks });
      }
    });
  }

  const [first] = clients;
  // Relies on insertion order: the visit added first is today's visit to the first client.
  const [longVisit] = Object.values(world.visits);
  if (!first || !longVisit) return world;
  const morning = at(today, '07:30');
  // Eleven rooms times four chores and the cream make 45 tasks, which bring the visit from 15 to
  // 60.
  const more = [
    ...rooms.flatMap((room) =>
      chores.map((chore) => regularTask(first, morning, 'MORNING', `${chore} the ${room.replace('-', ' ')}`)),
    ),
    medicationTask(first, morning, 'MORNING', 'Emollient cream', {
      dose_size: 'A thin layer',
      body_sites: [{ body_site: snomedConceptUri('723606006'), note: '' }],
    }),
  ];
  for (const task of more) world.tasks[task.id] = task;
  // A task in `world.tasks` belongs to the visit once its id is listed here as well.
  longVisit.taskIds.push(...more.map(({ id }) => id));

  for (let daysAgo = 1; daysAgo <= 30; daysAgo++)
    addVisit(world, first, morning.minus({ days: daysAgo }), 45, [mara]);
  reportPastVisits(world, today.toMillis(), () => [
    { event_type: EventType.general_observation, note: 'In good spirits, ate well.' },
    { event_type: EventType.mood_observation, mood: 'happy', note: 'Told me about the garden.' },
  ]);
  return world;
};
