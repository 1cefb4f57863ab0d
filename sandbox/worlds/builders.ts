/*
 * Builds the parts of a sandbox world. The add functions fill a record with defaults, store it in
 * the World they are given and return it, while the task functions only return a task, which
 * addVisit or the caller has to store. Ids are hashes of names, so a record added again under the
 * same names replaces the earlier one. Fields from the caller are spread over the defaults one
 * level deep: a nested object replaces its default whole. An agency has to exist before its
 * recipients, and both before employ links a person to them.
 */
import { createHash } from 'node:crypto';

import { DateTime } from 'luxon';

import {
  AgencyPermissions,
  permissionsUsedInTheApp,
  RecipientPermissionTemplate,
  type Permission,
} from '@/domain/permissions';
import { noOutcome } from '@/domain/taskEvents';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import type { TimeSlot } from '@/domain/tasks';

import type {
  Agency,
  MedicationTask,
  Membership,
  Message,
  Person,
  Recipient,
  Shift,
  Visit,
  World,
} from '../world';

/** The same name gives the same UUID in every run, so that a phone keeps its data over a restart of the sandbox. */
export const idOf = (...name: (string | number)[]): string => {
  // The parts are joined with a slash, so idOf('a', 'b') and idOf('a/b') give the same id. Callers
  // put a kind such as 'visit' first, which keeps equal names of different kinds apart.
  const hex = createHash('sha1').update(name.join('/')).digest('hex');
  // SHA-1 gives 40 hex digits and the first 32 are used. Digits 12 and 16, counted from 0, give
  // way to the version 5 and the variant a, so the result has the form of a UUID.
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-5${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20, 32)}`;
};

export const emptyWorld = (name: string, now: Date): World => ({
  name,
  tokens: { accessSeconds: 3600, refreshSeconds: 30 * 24 * 3600 },
  agencies: {},
  people: {},
  recipients: {},
  visits: {},
  tasks: {},
  messages: {},
  shifts: {},
  files: {},
  events: [],
  flags: {},
  latestVersion: {
    latestNativeVersion: '13.3.0',
    latestDeprecatedVersion: '12.0.0',
    latestNativeVersionUpdatedAt: DateTime.fromJSDate(now).minus({ days: 30 }).toMillis(),
  },
});

/**
 * NIGHT ends on the following day, so its end is a smaller clock time than its start. Agencies
 * without sessions of their own share this one array; a change in place would show in all of them.
 */
const sessions: Agency['sessions'] = [
  { time_slot: 'MORNING', start: '06:00', end: '11:00' },
  { time_slot: 'LUNCH', start: '11:00', end: '14:00' },
  { time_slot: 'AFTERNOON', start: '14:00', end: '17:00' },
  { time_slot: 'EVENING', start: '17:00', end: '21:00' },
  { time_slot: 'NIGHT', start: '21:00', end: '06:00' },
];

export const addAgency = (world: World, fields: Partial<Agency> & Pick<Agency, 'name'>): Agency =>
  (world.agencies[idOf('agency', fields.name)] = {
    id: idOf('agency', fields.name),
    region: 'GB',
    country: 'GB',
    timezone: 'Europe/London',
    sessions,
    visit_starting_early_warning_threshold_in_seconds: 1800,
    featureFlags: { USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS: true, HIDE_RECIPIENT_PHONE_NUMBER: false },
    banner: null,
    ...fields,
  });

export const addPerson = (
  world: World,
  fields: Partial<Person> & Pick<Person, 'firstname' | 'lastname' | 'phone_number'>,
): Person => {
  // Only the name goes into the id, so two people with the same first and last name would be one
  // entry, even with different phone numbers.
  const id = idOf('person', fields.firstname, fields.lastname);
  // Lower-cases first, then drops whatever is not a to z or a dot: "Anne-Marie" and "O'Neil"
  // become annemarie.oneil.
  const mailbox = `${fields.firstname}.${fields.lastname}`.toLowerCase().replace(/[^a-z.]/g, '');
  return (world.people[id] = {
    id,
    country_code: '44',
    email: `${mailbox}@tamsel.test`,
    image_url: null,
    role: 'ROLE_CAREGIVER',
    active: true,
    shouldResetPasscode: false,
    scopes: ['absences.self'],
    settings: {},
    memberships: {},
    ...fields,
  });
};

/** Of all that the app may test, what not every carer may do. */
const grantedToSome = new Set<Permission>([
  AgencyPermissions.CAREGIVERS_MANAGE,
  AgencyPermissions.LIMIT_CARE_PLAN_DOWNLOADS,
  AgencyPermissions.PARTNER_VISITS_LIST,
  AgencyPermissions.PASSCODE_VIEW,
  AgencyPermissions.PRIVATE_CONCERNS_VIEW,
  AgencyPermissions.VIEW_LOG_BEFORE_VISIT,
  AgencyPermissions.VISIT_PLAN_EXIT,
  RecipientPermissionTemplate.CARE_CIRCLE_APP_VIEW,
  RecipientPermissionTemplate.NEWS2_SCORES_RECORD,
  RecipientPermissionTemplate.TAMSEL_VIEW_CARE_RECIPIENT_ROTA,
  RecipientPermissionTemplate.VISIT_WITH_GEO,
  RecipientPermissionTemplate.VISIT_WITH_OTP,
  RecipientPermissionTemplate.VISIT_WITH_QR,
]);

/**
 * Makes a new object on each call, so that a grant changed later for one recipient does not reach
 * the others.
 */
const carersGrants = (start: 'agency:' | 'cr:') =>
  Object.fromEntries(
    permissionsUsedInTheApp
      .filter((permission) => permission.startsWith(start) && !grantedToSome.has(permission))
      .map((permission) => [permission, true]),
  );

/** What a carer of an agency that plans its visits in the platform may do. */
export const employ = (
  person: Person,
  agency: Agency,
  recipients: Recipient[],
  extraPermissions: Membership['permissions'] = {},
): void => {
  // Replaces an earlier membership in the same agency. Keys keep the order of insertion, so the
  // agency of the first employ call is the one that a sign-in opens. Extra permissions come last
  // and can also set a carer's grant to false.
  person.memberships[agency.id] = {
    permissions: { ...carersGrants('agency:'), ...extraPermissions },
    recipients: Object.fromEntries(recipients.map(({ record }) => [record.id, carersGrants('cr:')])),
  };
};

export const addRecipient = (
  world: World,
  agency: Agency,
  record: Partial<Recipient['record']> & Pick<Recipient['record'], 'firstname' | 'lastname' | 'address'>,
  extras: Partial<Omit<Recipient, 'record'>> = {},
): Recipient => {
  // The agency's name is part of the id, so a client of the same name in two agencies is two
  // recipients.
  const id = idOf('recipient', agency.name, record.firstname, record.lastname);
  return (world.recipients[id] = {
    settings: [],
    familyMembers: [],
    medicalHistory: [],
    banner: null,
    carePlan: { care_category_summaries: [], files: [] },
    riskAssessments: [],
    taskSchedules: [],
    assessments: [],
    ...extras,
    record: {
      id,
      agency_id: agency.id,
      image_url: null,
      timezone: agency.timezone,
      date_of_birth: '1941-05-14',
      self_administer: false,
      ...record,
    },
  });
};

/**
 * The id holds the moment in UTC, the schedule id only the time slot: breakfast on two mornings is
 * two tasks of one schedule. Two tasks with the same description, recipient and moment would share
 * an id.
 */
export const regularTask = (
  recipient: Recipient,
  time: DateTime,
  time_slot: TimeSlot,
  description: string,
  fields: Partial<RegularTaskInstance> = {},
): RegularTaskInstance => {
  const { id: care_recipient_id } = recipient.record;
  return {
    id: idOf('task', care_recipient_id, description, time.toUTC().toISO() ?? ''),
    task_type: 'regular',
    care_recipient_id,
    timestamp: iso(time),
    time_slot,
    schedule_id: idOf('task schedule', care_recipient_id, description, time_slot),
    task_definition_id: idOf('task definition', description),
    description,
    note: null,
    importance: 'standard',
    ...noOutcome,
    ...fields,
  };
};

export const medicationTask = (
  recipient: Recipient,
  time: DateTime,
  time_slot: TimeSlot,
  product: string,
  fields: Partial<MedicationTask> = {},
): MedicationTask => {
  const { id: care_recipient_id } = recipient.record;
  // The time slot keeps a product given morning and evening as two schedules, each with its own
  // daily doses.
  const medication_schedule_id = idOf('medication schedule', care_recipient_id, product, time_slot);
  return {
    // As-needed doses have no planned time of their own: their ids are made from schedule and time on both sides.
    id:
      fields.type === 'PRN'
        ? `${medication_schedule_id}_${time.toUTC().toISO()}`
        : idOf('dose', medication_schedule_id, time.toUTC().toISO() ?? ''),
    task_type: 'medication',
    type: 'SCHEDULED',
    care_recipient_id,
    timestamp: iso(time),
    time_slot,
    medication_schedule_id,
    timing_type: 'TIME_SLOT',
    rrule: 'FREQ=DAILY',
    events: [],
    product: {
      id: idOf('product', product),
      full_name: product,
      vtm_name: product.split(' ')[0] ?? product,
      route: 'Oral',
    },
    dose_size: '1 tablet',
    support_type: 'ADMINISTER',
    ...fields,
  };
};

interface VisitFields extends Partial<Visit> {
  tasks?: (RegularTaskInstance | MedicationTask)[];
}

/**
 * Stores the visit together with its tasks; the visit itself holds just their ids. The tasks are
 * taken out of the fields first, so they do not end up inside the visit record.
 */
export const addVisit = (
  world: World,
  recipient: Recipient,
  start: DateTime,
  minutes: number,
  carers: Person[],
  { tasks = [], ...fields }: VisitFields = {},
): Visit => {
  for (const task of tasks) world.tasks[task.id] = task;
  const { id: care_recipient_id, agency_id } = recipient.record;
  // The source is part of the id because a partner's visit and the platform's own may have the
  // same recipient and start. Without it the second would overwrite the first.
  const id = idOf('visit', care_recipient_id, fields.source ?? 'ORVANE', iso(start));
  return (world.visits[id] = {
    id,
    source: 'ORVANE',
    status: 'SCHEDULED',
    agency_id,
    care_recipient_id,
    start_at: iso(start),
    end_at: iso(start.plus({ minutes })),
    is_time_critical: false,
    linked_orvane_visit_id: null,
    caregivers: carers.map((carer) => ({
      id: carer.id,
      actual_start_at: null,
      actual_end_at: null,
      interaction_type: null,
    })),
    taskIds: tasks.map((task) => task.id),
    ...fields,
  });
};

export const addShift = (
  world: World,
  agency: Agency,
  carer: Person,
  name: string,
  start: DateTime,
  hours: number,
  note?: string,
): Shift => {
  // One carer can have one shift per start; a second with the same start replaces the first,
  // whatever its agency.
  const id = idOf('shift', carer.id, iso(start));
  return (world.shifts[id] = {
    id,
    name,
    start: iso(start),
    end: iso(start.plus({ hours })),
    caregiver_id: carer.id,
    agency_id: agency.id,
    note,
  });
};

export const addMessage = (
  world: World,
  agency: Agency,
  from: Person,
  to: Person[],
  now: Date,
  hoursAgo: number,
  fields: Partial<Message> & Pick<Message, 'type' | 'message'>,
): Message => {
  // The age in hours goes into the id, not the moment of sending. After a restart the message
  // keeps its id although created_at has moved along with now.
  const id = idOf('message', agency.name, hoursAgo, fields.message);
  return (world.messages[id] = {
    communication_id: id,
    agency_id: agency.id,
    created_by: from.id,
    created_at: new Date(now.getTime() - hoursAgo * 3_600_000).toISOString(),
    read_by: {},
    notification_sent: true,
    recipients: Object.fromEntries(to.map((person) => [person.id, true])),
    ...fields,
  });
};

/**
 * Keeps the offset of the time's own zone. Luxon gives null for an invalid time, which becomes an
 * empty string here.
 */
const iso = (time: DateTime): string => time.toISO() ?? '';

/**
 * The day is that of the agency, not of the machine: 23:30 UTC in a London summer is already half
 * past midnight, so the result is the midnight of the next UTC date.
 */
export const startOfToday = (now: Date, { timezone }: Agency): DateTime =>
  DateTime.fromJSDate(now, { zone: timezone }).startOf('day');

/**
 * Sets the clock time rather than adding hours to midnight, so '07:30' stays half past seven on a
 * day when the clocks change. Seconds are kept from the day that is passed in, which should
 * therefore be a midnight.
 */
export const at = (day: DateTime, clock: string): DateTime => {
  const [hour = 0, minute = 0] = clock.split(':').map(Number);
  return day.set({ hour, minute });
};
