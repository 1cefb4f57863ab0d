/*
 * Builds a small world with one agency, a carer, a care manager and two clients, and plans a
 * morning and a noon visit for each day around `now`. People and clients must exist before
 * `employ` links them, and the visits before `reportPastVisits`, which looks through
 * `world.visits` for those that are over. The builders change the one `world` object, which is
 * returned at the end.
 */
import type { World } from '../world';

import {
  addAgency,
  addMessage,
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

/** An agency in Berlin, served by the German region only. */
export const germanWorld = (now: Date): World => {
  const world = emptyWorld('german', now);
  const lindenhof = addAgency(world, {
    name: 'Pflegedienst Lindenhof',
    region: 'DE',
    country: 'DE',
    timezone: 'Europe/Berlin',
  });
  // Spread into both people, whose `phone_number` therefore leaves out the country code.
  const german = { country_code: '49' };
  const jana = addPerson(world, {
    ...german,
    firstname: 'Jana',
    lastname: 'Brinkmann',
    phone_number: '15123456789',
  });
  const office = addPerson(world, {
    ...german,
    firstname: 'Uwe',
    lastname: 'Hollstein',
    phone_number: '15123456780',
    role: 'ROLE_CARE_MANAGER',
  });

  const careGrade = (grade: number) => ({ care_grade: { text: `Pflegegrad ${grade}`, coding: [] } });
  const hannelore = addRecipient(world, lindenhof, {
    firstname: 'Hannelore',
    lastname: 'Voss',
    date_of_birth: '1939-09-17',
    ...careGrade(3),
    address: {
      formatted_address: 'Ahornweg 12, 13187 Berlin',
      access_details: 'Zweimal klingeln.',
      coordinates: { latitude: 52.5701, longitude: 13.4041 },
    },
  });
  const guenter = addRecipient(world, lindenhof, {
    firstname: 'Günter',
    lastname: 'Paschke',
    date_of_birth: '1944-02-03',
    ...careGrade(2),
    address: {
      formatted_address: 'Kastanienallee 40, 13158 Berlin',
      access_details: 'Schlüssel bei Frau Thoma im Erdgeschoss.',
      coordinates: { latitude: 52.5866, longitude: 13.3788 },
    },
  });
  employ(jana, lindenhof, [hannelore, guenter]);
  employ(office, lindenhof, [hannelore, guenter]);

  // Taken from the agency, not from the computer, as the days below are counted from here.
  const today = startOfToday(now, lindenhof);
  // Ten days, from two days ago to a week ahead. Adding calendar days keeps the clock time when
  // summer time begins or ends, which adding 24 hours would not.
  for (let offset = -2; offset <= 7; offset += 1) {
    const day = today.plus({ days: offset });
    const morning = at(day, '08:00');
    addVisit(world, hannelore, morning, 45, [jana], {
      tasks: [
        regularTask(hannelore, morning, 'MORNING', 'Beim Waschen helfen', { importance: 'essential' }),
        regularTask(hannelore, morning, 'MORNING', 'Frühstück zubereiten', { note: 'Ohne Zucker.' }),
        medicationTask(hannelore, morning, 'MORNING', 'Ramipril 5 mg Tabletten', { dose_size: '1 Tablette' }),
      ],
    });
    const noon = at(day, '12:00');
    addVisit(world, guenter, noon, 30, [jana], {
      tasks: [regularTask(guenter, noon, 'LUNCH', 'Mittagessen aufwärmen')],
    });
  }
  // Reports the four visits of the two days before today. The empty list means that they hold
  // check-ins, tasks and check-outs, but no observations.
  reportPastVisits(world, today.toMillis(), () => []);
  addMessage(world, lindenhof, office, [jana], now, 3, {
    type: 'company',
    message: 'Am Freitag ist das Büro ab 14 Uhr geschlossen.',
  });
  return world;
};
