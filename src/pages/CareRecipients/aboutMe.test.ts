/*
 * Checks what carers get to read about a client: the sections, the summary, the age and the search
 * for people. Sections and summary are flattened into plain strings first, so that an expectation
 * reads like the page from top to bottom. The real translations are used, so a changed English
 * text can fail a test here.
 */
import { i18n, type Translate } from '@/i18n/i18n';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { getAboutMe, type SectionKeys } from './aboutMe';
import { yearsSince } from './ProfileHeader';
import { searchPeople } from './searchPeople';
import { getSummary } from './summaryFacts';

const t = i18n.t as Translate;

type Fields = Partial<CareRecipientRecord>;

/** A section as it is read: each heading, then "label: value" for each row. */
function read(section: SectionKeys, fields: Fields, options = {}) {
  // Ivy at a British agency, with phone numbers shown and no key contacts, is the starting point.
  // Fields and options are spread last, so a case names only what differs.
  const about = getAboutMe({ id: 'ivy', firstname: 'Ivy', ...fields }, t, {
    country: 'GB',
    hidesPhoneNumbers: false,
    hasKeyContacts: false,
    ...options,
  });
  // A row that loads its own content appears by its name, such as "medical_history". Empty parts
  // are dropped before joining: allergies have no label and read "Nuts", and a question without an
  // answer ends without a colon.
  return about[section].flatMap(({ title, rows }) => [
    title,
    ...rows.map((row) => (typeof row === 'string' ? row : [row.label, row.text].filter(Boolean).join(': '))),
  ]);
}

/**
 * Rank 2 stands first on purpose: the numbers must be picked by rank and not by their place in the
 * list.
 */
const phones: Fields = {
  contact_points: [
    { system: 'phone', rank: 2, value: '2' },
    { system: 'phone', rank: 1, value: '1' },
  ],
};
const support = "Medicines support: We provide Ivy's medicine support";

// Each case holds its name, the expected lines, the section, the client's fields and, where they
// matter, the options.
test.each<[string, string[], SectionKeys, Fields, object?]>([
  [
    'both numbers',
    ['Contact details', 'Primary phone number: 1', 'Other phone number: 2'],
    'PERSONAL_DETAILS',
    phones,
  ],
  ['no heading without rows', [], 'PERSONAL_DETAILS', phones, { hidesPhoneNumbers: true }],
  ['hardly anything', ['Health details', 'medical_history', support], 'CLINICAL_DETAILS', { allergies: ' ' }],
  ['in Germany', [], 'CLINICAL_DETAILS', {}, { country: 'DE' }],
  [
    'a care grade in Germany',
    ['Health details', 'Care grade: Pflegegrad 3', 'Allergies and intolerances', 'Nuts'],
    'CLINICAL_DETAILS',
    { care_grade: { text: 'Pflegegrad 3' }, allergies: 'Nuts', nhs_number: '1' },
    { country: 'DE' },
  ],
  [
    'the number of the health service',
    ['Health details', 'NHS number: 2', 'medical_history', support],
    'CLINICAL_DETAILS',
    { nhs_number: '1', identifiers: [{ system: 'https://fhir.nhs.uk/Id/nhs-number', value: '2' }] },
  ],
  [
    'decisions',
    [
      'Capacity',
      "Does Ivy have capacity to make decisions related to their health and wellbeing?: Don't know",
      'Documentation',
      'Has Ivy made a lasting power of attorney?: No',
      'Does Ivy have a DNACPR order in place?: Yes',
      'Does Ivy have an ADRT in place?',
      'Where is it kept?: Desk',
    ],
    'FUTURE_PLANNING',
    {
      capacity_to_make_decisions: 'unable_to_assess',
      lasting_power_of_attorney: { general: { has_granted: 'has_not_granted' } },
      advance_care_planning: {
        dnacpr: { in_place: 'in_place' },
        adrt: { in_place: 'a new code' as never, physical_location: 'Desk' },
        respect: {},
      },
    },
  ],
  [
    'codes as words',
    ['Sexuality', 'Gender: Not listed'],
    'PERSONAL_IDENTITY',
    { gender_identity: 'Not_Listed' },
  ],
])('%s', (_, expected, section, fields, options = {}) => {
  // The first name alone fills the profile, so these two lines lead the personal details in every
  // case and are left out of the table.
  const profile = ['Profile', 'First name: Ivy'];
  expect(read(section, fields, options)).toEqual(
    section === 'PERSONAL_DETAILS' ? [...profile, ...expected] : expected,
  );
});

test('an odd record takes no page down, and nobody reads "undefined"', () => {
  // Each field is wrong in its own way: null, a date that is none, a null within a list and an
  // object where text belongs.
  const odd = {
    firstname: null,
    lastname: "O'Neill",
    date_of_birth: 'soon',
    contact_points: [null],
    hobbies: {},
  };
  expect(read('PERSONAL_DETAILS', odd as never)).toEqual(['Profile', "Last name: O'Neill"]);
  // Without a first name the last name has to fill the sentence.
  expect(read('CLINICAL_DETAILS', odd as never)).toContain(
    "Medicines support: We provide O'Neill's medicine support",
  );
  expect(yearsSince('soon')).toBe(0);
});

test('the summary holds what is known, the address even without a text', () => {
  const summary = (fields: Fields, hidesPhoneNumber: boolean) =>
    getSummary({ id: 'ivy', ...fields }, t, hidesPhoneNumber).map(({ label, text }) => `${label}: ${text}`);
  const fields: Fields = { ...phones, pronouns: 'SHE', address: {}, gp_phone: '3' };
  // The empty address keeps its row, as its text is only one part of it; hence the label with
  // nothing after the colon.
  const all = ['Preferred pronoun: She/Her', 'Primary phone number: 1', 'Address: ', 'GP phone number: 3'];
  expect(summary(fields, false)).toEqual(all);
  expect(summary(fields, true)).toEqual(all.filter((row) => !row.startsWith('Primary')));
  // A pronoun code without a translation gives no row at all.
  expect(summary({ pronouns: 'NEW' as never }, false)).toEqual([]);
});

test('a birthday is a calendar day', () => {
  // Half past midnight on 12 May at +01:00 is still 23:30 on 11 May in UTC, so a sum done in UTC
  // would be a day behind.
  jest.useFakeTimers({ now: new Date('2026-05-12T00:30:00+01:00') });
  // Born on 12 May 1986 makes 40 today, with or without a time in the text; born a day later makes
  // 39. Less than a year and no date both give 0.
  expect(['1986-05-12', '1986-05-12T00:00:00Z', '1986-05-13', '2025-06-01', null].map(yearsSince)).toEqual([
    40, 40, 39, 0, 0,
  ]);
  jest.useRealTimers();
});

test('people are found by any part of "first last"', () => {
  const people = [
    { firstname: 'Joanna', lastname: 'Smith' },
    { firstname: 'Dan', lastname: 'Brown' },
    { firstname: 'Ann' },
  ];
  const find = (text: string) => searchPeople(people, text).map(({ firstname }) => firstname);
  // Capitals don't matter and a space at the end does no harm. A lone space finds everybody, but
  // an empty text nobody. Ann has no last name, and "undefined" must not find her.
  expect(['AN', 'a s', 'smith ', ' ', '', 'undefined'].map(find)).toEqual([
    ['Joanna', 'Dan', 'Ann'],
    ['Joanna'],
    ['Joanna'],
    ['Joanna', 'Dan', 'Ann'],
    [],
    [],
  ]);
});
