/*
 * Adds the four clients of the day world to an agency and returns them by first name, so that the
 * caller can plan visits and grants for them. Three small helpers build the nested shapes: coded
 * terms, family contacts and completed assessments. Each client goes through addRecipient, which
 * supplies whatever is not given here. The first has the fullest record, two share an address, and
 * the last has what a check-in by location needs.
 */
import { ORVANE_CARE_PLAN_CATEGORY_SYSTEM } from '@/domain/carePlan';
import { SNOMED_CT_SYSTEM, snomedConceptUri } from '@/domain/snomed';

import type { Agency, Assessment, Recipient, World } from '../world';

import { addRecipient, idOf } from './builders';

/**
 * Wraps one code as a concept with a single coding. The text serves twice, as the concept's own
 * text and as the display of its code, so the two cannot differ.
 */
const snomed = (code: string, text: string) => ({
  text,
  coding: [{ system: SNOMED_CT_SYSTEM, code, display: text }],
});

/**
 * Each contact is an emergency contact, but care can be discussed with the next of kin alone,
 * because one flag sets both fields. The daughter gets true for both, the neighbour false. The id
 * comes from the name without the client, so a contact of the same name for another client would
 * have the same id.
 */
const contact = (
  firstname: string,
  lastname: string,
  phone_number: string,
  relation: string,
  isNextOfKin: boolean,
) => ({
  id: idOf('contact', firstname, lastname),
  firstname,
  lastname,
  country_code: '44',
  phone_number,
  email: `${firstname}.${lastname}@family.test`.toLowerCase(),
  relationship: {
    relation,
    is_emergency_contact: true,
    next_of_kin: isNextOfKin,
    care_can_be_discussed: isNextOfKin,
  },
});

/**
 * Turns pairs of question and answer into three lists that are tied together by position: the
 * first pair becomes q0 in the layout, in the questions and in the answers, the second q1.
 * Changing how one list makes its ids means changing all three. The client's name serves only for
 * the id, so one client needs a different name for each assessment. The score is present just when
 * the summary brings one.
 */
const assessment = (
  client: string,
  completed_by: string,
  summary: Pick<Assessment['summary'], 'type' | 'name' | 'score'>,
  questions: [title: string, answer: string][],
): Assessment => ({
  summary: {
    id: idOf('assessment', client, summary.name),
    state: 'COMPLETE',
    completed_at: '2026-03-12T10:20:00.000Z',
    ...summary,
  },
  completed_by,
  layout: [
    {
      type: 'section',
      label: summary.name,
      layout: questions.map((_, index) => ({ type: 'question', question_id: `q${index}`, has_note: true })),
    },
  ],
  questions: questions.map(([title], index) => ({
    id: `q${index}`,
    title,
    answer_type: { type: 'free_text' },
  })),
  answers: questions.map(([, text], index) => ({
    question_id: `q${index}`,
    answer: { type: 'free_text', text },
  })),
});

/** The four clients of the day, each with what makes that client special to care for. */
export const addDayClients = (world: World, agency: Agency, managerId: string) => {
  // Fields that the Recipient type does not name, such as routines or hobbies, pass through its
  // open record and go out as written. Setting values have no fixed type: the duration threshold
  // here is the string '15', while the radius further down is a number. The file ids are made from
  // fixed names, and the client's name in the second keeps it apart from another client's file
  // with the same filename. The {{firstname}} in the assessment questions is stored as it stands
  // and not filled in here.
  const ivy = addRecipient(
    world,
    agency,
    {
      firstname: 'Ivy',
      lastname: 'Marlowe',
      preferred_name: 'Ivy',
      pronouns: 'SHE',
      date_of_birth: '1938-03-02',
      nhs_number: '999 000 0018',
      allergies: 'Penicillin: rash',
      highlights: 'Walks with a frame. Likes her tea strong, with the radio on.',
      contact_points: [
        { system: 'phone', rank: 1, value: '020 7946 0141' },
        { system: 'email', rank: 1, value: 'ivy.marlowe@clients.test' },
      ],
      address: {
        formatted_address: '4 Orchard Rise, Kelbourne, KB3 7PT',
        access_details: 'Key safe by the back door. Ask the office for the code.',
        coordinates: { latitude: 52.2012, longitude: -1.4021 },
      },
      occupations: 'Taught music for forty years.',
      important_people: 'Her daughter Ruth and the neighbours at number 6.',
      routines: 'Up at half past seven, lunch at half past twelve, bed after the ten o’clock news.',
      hobbies: 'Crosswords and the piano.',
      dislikes: 'Being hurried.',
      gp_practice_name: 'Kelbourne Surgery',
      gp_name: 'Dr Hannah Osei',
      gp_phone: '020 7946 0170',
      pharmacy_name: 'Mill Street Pharmacy',
      capacity_to_make_decisions: 'has_capacity',
      lasting_power_of_attorney: { health_and_wellbeing: 'has_granted', financial: 'has_not_granted' },
    },
    {
      settings: [
        { type: 'VISIT_DURATION_DISCREPANCY_THRESHOLD', value: '15' },
        { type: 'CONCERN_DEFAULT_VISIBILITY', value: 'private' },
      ],
      familyMembers: [
        contact('Ruth', 'Marlowe', '7400123471', 'Daughter', true),
        contact('Colin', 'Prewett', '7400123472', 'Neighbour', false),
      ],
      medicalHistory: [
        { id: '1', selected_term: 'Type 2 diabetes mellitus' },
        { id: '2', selected_term: 'Hypertension' },
      ],
      carePlan: {
        care_category_summaries: [
          {
            care_plan_category_id: snomedConceptUri('802881000000104'),
            summary: 'Ivy washes her face and hands herself. She wants to go on doing so.',
          },
          {
            care_plan_category_id: snomedConceptUri('278906000'),
            summary: 'Regular meals keep her blood sugar steady. Three meals and six drinks a day.',
          },
        ],
        files: [
          { care_plan_item_id: idOf('file', 'key safe'), filename: 'key-safe.png', mime_type: 'image/png' },
          {
            care_plan_item_id: idOf('file', 'Ivy', 'moving and handling'),
            filename: 'moving-and-handling.pdf',
            mime_type: 'application/pdf',
          },
        ],
      },
      riskAssessments: [
        {
          id: idOf('risk', 'falls'),
          risk: 'Falls when she gets up in the dark',
          mitigation: 'Frame beside the bed, night light on, slippers with a heel.',
          risk_level: 'high',
          category: [snomed('304559009', 'Assisting with functional activity')],
        },
        {
          id: idOf('risk', 'blood sugar'),
          risk: 'Low blood sugar when a meal is late',
          mitigation: 'Offer juice, then something to eat. Call the office when she is drowsy.',
          risk_level: 'medium',
          category: [
            snomed('278906000', 'Nutritional support'),
            {
              text: 'Condition specific',
              coding: [
                {
                  system: `https://orvane.example${ORVANE_CARE_PLAN_CATEGORY_SYSTEM}`,
                  code: 'condition_specific',
                },
              ],
            },
          ],
        },
      ],
      taskSchedules: [
        {
          id: idOf('schedule', 'breakfast'),
          category_name: 'MEALS',
          task_description: 'Prepare breakfast',
          note: 'Porridge with honey, not too hot.',
          code: snomed('226007004', 'Preparing meals'),
          category: snomed('278906000', 'Nutritional support'),
        },
        {
          id: idOf('schedule', 'hair'),
          category_name: 'HAIR_CARE',
          task_description: 'Wash and set her hair',
          code: snomed('313341008', 'Hair care'),
          category: snomed('802881000000104', 'Personal care'),
        },
      ],
      assessments: [
        assessment('Ivy', managerId, { type: 'personal_care_needs', name: 'Personal care' }, [
          ['What can {{firstname}} do without help?', 'Face, hands and teeth.'],
          ['What does {{firstname}} need help with?', 'Back, legs and feet. Drying between the toes.'],
        ]),
        assessment('Ivy', managerId, { type: 'waterlow', name: 'Waterlow', score: { value: 'at_risk' } }, [
          ['Skin on the pressure areas', 'Healthy'],
        ]),
      ],
    },
  );

  // One object for both clients of the household. addRecipient copies the record one level deep,
  // so both records hold this same address, and a change made to it in place through one client
  // shows for the other as well.
  const address = {
    formatted_address: '17 Mill Street, Kelbourne, KB1 2DR',
    access_details: 'Ring twice, George is hard of hearing.',
    coordinates: { latitude: 52.1987, longitude: -1.3954 },
  };
  // Has no extras, so settings, contacts, history, care plan and assessments are the empty
  // defaults. This makes her the case of a client about whom little is written down, next to the
  // full record above.
  const edith = addRecipient(world, agency, {
    firstname: 'Edith',
    lastname: 'Fenwick',
    pronouns: 'SHE',
    date_of_birth: '1943-11-20',
    address,
  });
  // The banner belongs to this client, not to the agency, whose own banner is set where the agency
  // is added. It fits his morning visit in the day's plan, where both medicines are of the type
  // BLISTER.
  const george = addRecipient(
    world,
    agency,
    {
      firstname: 'George',
      lastname: 'Fenwick',
      pronouns: 'HE',
      date_of_birth: '1940-07-08',
      address,
      advance_care_planning: {
        dnacpr: { in_place: 'in_place', physical_location: 'Hall cupboard, top shelf' },
      },
    },
    {
      banner: {
        is_active: true,
        severity: 'HIGH',
        title: 'New blister packs',
        message: 'George’s packs have changed. Compare the label before you give the first dose.',
      },
    },
  );

  // self_administer overrides the default of false, and the day's plan gives him no medicines. The
  // radius of 150 works together with the coordinates above it and with the location grant that
  // dayWorld gives to two carers. The care plan lists its empty summaries too, because a care plan
  // passed as an extra replaces the default whole and would otherwise lack that list.
  const samuel = addRecipient(
    world,
    agency,
    {
      firstname: 'Samuel',
      lastname: 'Okafor',
      pronouns: 'HE',
      date_of_birth: '1951-01-29',
      self_administer: true,
      address: {
        formatted_address: 'Flat 6, Lantern Court, Kelbourne, KB2 9HL',
        access_details: 'Lift to the third floor.',
        coordinates: { latitude: 52.2075, longitude: -1.4108 },
      },
    },
    {
      settings: [{ type: 'GEO_CHECK_IN_ZONE_RADIUS', value: 150 }],
      carePlan: {
        care_category_summaries: [],
        files: [
          {
            care_plan_item_id: idOf('file', 'moving and handling'),
            filename: 'moving-and-handling.pdf',
            mime_type: 'application/pdf',
          },
        ],
      },
    },
  );
  // satisfies checks that each value is a Recipient but keeps the four names in the type, so the
  // caller can destructure them without a check for undefined.
  return { ivy, edith, george, samuel } satisfies Record<string, Recipient>;
};
