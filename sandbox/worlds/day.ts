/*
 * Builds the everyday world around one carer who works for two agencies. Agencies and people come
 * first, then the recipients, then the memberships, since the extra check-in grants are written
 * into memberships that employ has made. After that planDay lays the same plan over 22 days around
 * today, and reportPastVisits gets the filled world to add what was recorded. Messages come last,
 * with ages counted back from now.
 */
import type { DateTime } from 'luxon';

import { EventType } from '@/domain/eventTypes';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { snomedConceptUri } from '@/domain/snomed';

import type { World } from '../world';

import {
  addAgency,
  addMessage,
  addPerson,
  addRecipient,
  addShift,
  addVisit,
  at,
  emptyWorld,
  employ,
  medicationTask,
  regularTask,
  startOfToday,
} from './builders';
import { addDayClients } from './dayClients';
import { everyKindOfRecord } from './everyKindOfRecord';
import { type Observation, reportPastVisits } from './pastVisits';

/** One carer, four clients, two of them at one address, and a second agency to switch to. */
export const dayWorld = (now: Date): World => {
  const world = emptyWorld('day', now);
  const willowbrook = addAgency(world, {
    name: 'Willowbrook Home Care',
    banner: {
      is_active: true,
      severity: 'LOW',
      title: 'Flu vaccinations',
      message: 'Free for all carers at the office until the end of the month.',
      link: { type: 'tel', value: '+441632960101' },
    },
  });
  // This one plans its visits in a rostering system, so its carers link them to the platform's own.
  const harbourLane = addAgency(world, { name: 'Harbour Lane Care' });

  // The carer at the centre of this world: the visits below that have a carer all include her, and
  // she alone belongs to both agencies.
  const mara = addPerson(world, { firstname: 'Mara', lastname: 'Ellison', phone_number: '7400123456' });
  const tobias = addPerson(world, { firstname: 'Tobias', lastname: 'Reed', phone_number: '7400123457' });
  // Her account is inactive although she is employed below like the others, so the world also
  // holds a person who is a member but not active.
  const priya = addPerson(world, {
    firstname: 'Priya',
    lastname: 'Nandan',
    phone_number: '7400123458',
    active: false,
  });
  const helen = addPerson(world, {
    firstname: 'Helen',
    lastname: 'Ashdown',
    phone_number: '7400123459',
    role: 'ROLE_CARE_MANAGER',
  });

  // Needs the manager's id, because she is entered as the one who completed the assessments.
  const { ivy, edith, george, samuel } = addDayClients(world, willowbrook, helen.id);
  // The device and the QR setting belong to the two check-in grants that are set further down for
  // this recipient; neither part makes a complete case by itself.
  const nora = addRecipient(
    world,
    harbourLane,
    {
      firstname: 'Nora',
      lastname: 'Bexley',
      address: {
        formatted_address: '2 Quay View, Saltmere, SM4 1AB',
        access_details: '',
        coordinates: { latitude: 52.2301, longitude: -1.4412 },
      },
      otp_device: { id: 'device-nora-bexley', secret: 'KVKFKRCPNZQUYMLX' },
    },
    { settings: [{ type: 'QR_CHECK_IN', value: { qr_code_content: 'saltmere-quay-view-2' } }] },
  );

  const clients = [ivy, edith, george, samuel];
  // This call has to stay before the one for the other agency, since the first membership is the
  // one opened at sign-in.
  employ(mara, willowbrook, clients);
  employ(mara, harbourLane, [nora], {
    [AgencyPermissions.PARTNER_VISITS_LIST]: true,
    [AgencyPermissions.VISIT_PLAN_EXIT]: true,
  });
  employ(tobias, willowbrook, clients, { [AgencyPermissions.PASSCODE_VIEW]: true });
  employ(priya, willowbrook, clients);
  employ(helen, willowbrook, clients, {
    [AgencyPermissions.CAREGIVERS_MANAGE]: true,
    [AgencyPermissions.PRIVATE_CONCERNS_VIEW]: true,
  });
  // Just these two carers get the location grant, and for this one client, whose settings hold the
  // check-in radius. It must run after employ: without a membership the guard below skips the
  // grant without an error.
  for (const { memberships } of [mara, tobias]) {
    const grants = memberships[willowbrook.id]?.recipients[samuel.record.id];
    if (grants) grants[RecipientPermissionTemplate.VISIT_WITH_GEO] = true;
  }
  const noraGrants = mara.memberships[harbourLane.id]?.recipients[nora.record.id];
  if (noraGrants) {
    noraGrants[RecipientPermissionTemplate.VISIT_WITH_OTP] = true;
    noraGrants[RecipientPermissionTemplate.VISIT_WITH_QR] = true;
  }

  // Plans one day from its midnight. Ids contain the recipient and the time, so the same
  // descriptions on another day give new visits and tasks instead of replacing earlier ones.
  const planDay = (day: DateTime): void => {
    const early = at(day, '07:30');
    addVisit(world, ivy, early, 45, [mara], {
      tasks: [
        regularTask(ivy, early, 'MORNING', 'Help with washing and dressing', { importance: 'essential' }),
        regularTask(ivy, early, 'MORNING', 'Prepare breakfast', {
          note: 'Porridge with honey, not too hot.',
        }),
        regularTask(ivy, early, 'MORNING', 'Open the curtains'),
        medicationTask(ivy, early, 'MORNING', 'Amlodipine 5mg tablets'),
        medicationTask(ivy, early, 'MORNING', 'Metformin 500mg tablets', { note: 'With breakfast.' }),
      ],
    });
    const morning = at(day, '09:00');
    addVisit(world, edith, morning, 30, [mara], {
      tasks: [
        regularTask(edith, morning, 'MORNING', 'Help with compression stockings', {
          importance: 'essential',
        }),
        regularTask(edith, morning, 'MORNING', 'Check the skin on both heels'),
        medicationTask(edith, morning, 'MORNING', 'Levothyroxine 50microgram tablets'),
        medicationTask(edith, morning, 'MORNING', 'Zinc and castor oil ointment', {
          dose_size: 'A thin layer',
          route: { text: 'On the skin' },
          body_sites: [
            { body_site: snomedConceptUri('723606006'), note: 'Only when the skin is dry.' },
            { body_site: snomedConceptUri('723607002'), note: '' },
          ],
        }),
      ],
    });
    // Starts at the same moment as the visit before it, for the same carer at the same address.
    // The two overlap from 09:00 to 09:30, and the recipient in the id keeps them apart.
    addVisit(world, george, morning, 45, [mara], {
      tasks: [
        regularTask(george, morning, 'MORNING', 'Help with shaving'),
        medicationTask(george, morning, 'MORNING', 'Ramipril 5mg capsules', {
          type: 'BLISTER',
          dose_size: '1 capsule',
        }),
        medicationTask(george, morning, 'MORNING', 'Aspirin 75mg dispersible tablets', { type: 'BLISTER' }),
      ],
    });
    const lunch = at(day, '12:30');
    addVisit(world, ivy, lunch, 30, [mara], {
      tasks: [
        regularTask(ivy, lunch, 'LUNCH', 'Prepare a hot lunch', { importance: 'essential' }),
        regularTask(ivy, lunch, 'LUNCH', 'Offer a drink'),
      ],
    });
    const transfer = at(day, '13:30');
    // The one visit with two carers; each gets an own entry with own actual times. It ends at
    // 14:15, before the early shift does.
    addVisit(world, samuel, transfer, 45, [mara, tobias], {
      tasks: [
        regularTask(samuel, transfer, 'LUNCH', 'Transfer with the hoist', { importance: 'essential' }),
        regularTask(samuel, transfer, 'LUNCH', 'Range-of-motion exercises', {
          note: 'Sheet on the fridge door.',
        }),
      ],
    });
    const evening = at(day, '18:00');
    // Metformin comes again here, as a schedule separate from the morning's because the time slot
    // differs.
    addVisit(world, ivy, evening, 45, [mara], {
      is_time_critical: true,
      tasks: [
        regularTask(ivy, evening, 'EVENING', 'Prepare supper'),
        regularTask(ivy, evening, 'EVENING', 'Check that doors and windows are shut', {
          importance: 'essential',
        }),
        medicationTask(ivy, evening, 'EVENING', 'Metformin 500mg tablets'),
        medicationTask(ivy, evening, 'EVENING', 'Simvastatin 20mg tablets', { timing_type: 'EXACT_TIME' }),
      ],
    });
    // An as-needed medicine belongs to no visit, so its time is the day's midnight. Its id ends in
    // that midnight in UTC, which in a London summer reads 23:00 of the day before.
    const paracetamol = medicationTask(ivy, day, 'ANYTIME', 'Paracetamol 500mg tablets', {
      type: 'PRN',
      dose_size: '1 to 2 tablets',
      timing: { repeat: { period: 4, period_unit: 'h' } },
      max_dose_per_period: { text: '8 tablets in 24 hours' },
      as_needed: { text: 'For pain', coding: [] },
    });
    // Stored by hand, as addVisit stores only the tasks that come with a visit.
    world.tasks[paracetamol.id] = paracetamol;

    const tea = at(day, '15:30');
    // The platform's own visit has the task but no carer, and the partner's visit after it has the
    // carer but no task. Both start at 15:30 and neither is linked yet.
    addVisit(world, nora, tea, 30, [], {
      tasks: [regularTask(nora, tea, 'AFTERNOON', 'Make tea and a sandwich')],
    });
    addVisit(world, nora, tea, 30, [mara], { source: 'PARTNER' });

    // 7.5 hours from 07:00 end at 14:30. The evening shift runs from 17:30 to 19:00, so the visit
    // at 15:30 for the other agency lies between the two.
    addShift(
      world,
      willowbrook,
      mara,
      'Early shift',
      at(day, '07:00'),
      7.5,
      'The pool car has moved to bay 4.',
    );
    addShift(world, willowbrook, mara, 'Evening shift', at(day, '17:30'), 1.5);
  };

  const today = startOfToday(now, willowbrook);
  // Both ends are included: 7 days back, today and 14 days ahead. Adding calendar days keeps each
  // one at local midnight when the clocks change.
  for (let offset = -7; offset <= 14; offset += 1) planDay(today.plus({ days: offset }));
  const yesterday = at(today.minus({ days: 1 }), '09:00');
  // Comes after the loop because the visits have to be in the world by then. One visit,
  // yesterday's at 09:00 for edith, gets every kind of record; the others get two neighbouring
  // observations by index. Index 4 gives 4 % 3 = 1, so entries 1 and 2.
  reportPastVisits(world, today.toMillis(), (index, { start_at, care_recipient_id }) =>
    care_recipient_id === edith.record.id && Date.parse(start_at) === yesterday.toMillis()
      ? everyKindOfRecord(yesterday)
      : observations.slice(index % 3, (index % 3) + 2),
  );

  const everybody = [mara, tobias];
  addMessage(world, willowbrook, helen, everybody, now, 2, {
    type: 'client',
    message: 'Ivy’s daughter is visiting this week. She may open the door.',
    care_recipient_id: ivy.record.id,
  });
  // Goes to one carer and takes effect from tomorrow's midnight. The null that Luxon's type allows
  // is turned into undefined to suit the optional field.
  addMessage(world, willowbrook, helen, [mara], now, 20, {
    type: 'rota',
    message: '',
    update_from: today.plus({ days: 1 }).toISO() ?? undefined,
  });
  // Read by one of its two recipients, so it is still unread for the other.
  addMessage(world, willowbrook, helen, everybody, now, 50, {
    type: 'compliment',
    message: 'Samuel’s son rang to say thank you for last weekend.',
    read_by: { [mara.id]: now.toISOString() },
  });
  addMessage(world, willowbrook, helen, everybody, now, 90, {
    type: 'traffic',
    message: 'Mill Street is closed on Thursday. Park at the library.',
    notification_sent: false,
  });
  return world;
};

/**
 * The slices above start at 0, 1 or 2 and take two, which uses exactly these four. A fifth entry
 * would not appear unless the 3 in the callback is raised too.
 */
const observations: Observation[] = [
  { event_type: EventType.general_observation, note: 'In good spirits, ate well.' },
  {
    event_type: EventType.fluid_intake_observation,
    fluid: 'regular',
    consumed_volume_ml: 250,
    observed: true,
    note: '',
  },
  { event_type: EventType.mood_observation, mood: 'happy', note: 'Told me about the garden.' },
  { event_type: EventType.food_intake_observation, meal: 'lunch', observed: true, note: 'Half of it.' },
];
