/*
 * Turns a client's record into the sections, headings and rows of the "about me" pages, translated
 * and in reading order. Small helpers each give a list of rows, empty when there is nothing to
 * show; subsection joins these lists and drops its heading when nothing is left. Every section key
 * is present in the result, if need be with an empty list. Medical history and key contacts are
 * passed on only as names, since their content is loaded where they are drawn.
 */
import { codeableConceptToString } from '@/domain/codeableConcepts';
import { getNhsNumber } from '@/domain/nhsNumber';
import { getCallName } from '@/domain/personNames';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { readISO } from '@/i18n/times/dates';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { ValueOf } from '@/utils/ValueOf';
import { contactPoint, fact, keyValueToText, pronouns, textOf, type Fact } from './clientFacts';

/** The sections in the order of their tabs. */
export const SectionKeys = {
  PERSONAL_DETAILS: 'PERSONAL_DETAILS',
  PERSONAL_IDENTITY: 'PERSONAL_IDENTITY',
  CLINICAL_DETAILS: 'CLINICAL_DETAILS',
  FUTURE_PLANNING: 'FUTURE_PLANNING',
  KEY_CONTACTS: 'KEY_CONTACTS',
} as const;
/**
 * Shares its name with the constant above, so that one import serves both as the list of keys and
 * as the type of one key.
 */
export type SectionKeys = ValueOf<typeof SectionKeys>;

/**
 * A Record and not a partial one: a new section without a title does not compile.
 */
export const sectionTitles: Record<SectionKeys, TranslationKey> = {
  PERSONAL_DETAILS: 'about_me.types.personal_details_section_title',
  PERSONAL_IDENTITY: 'about_me.types.personal_identity_section_title',
  CLINICAL_DETAILS: 'about_me.types.clinical_details_section_title',
  FUTURE_PLANNING: 'about_me.types.future_planning_section_title',
  KEY_CONTACTS: 'about_me.types.key_contacts_section_title',
};

/** Rows that load what they show. */
export type LoadedRow = 'medical_history' | 'key_contacts';

/**
 * One heading with its rows. getAboutMe makes one only if it has at least one row.
 */
export interface Subsection {
  /**
   * The last part of the heading's translation key, as in "profile"; the page also uses it as the
   * React key, so it must be unique within a section.
   */
  id: string;
  title: string;
  /**
   * In the order in which they are read. A string stands for a row that loads its own content, an
   * object for one that is ready.
   */
  rows: (Fact | LoadedRow)[];
}

interface Options {
  /** Of the agency. */
  country: string | null;
  /**
   * Leaves out the client's own two phone numbers; the e-mail and postal address stay.
   */
  hidesPhoneNumbers: boolean;
  /** Or may have some. */
  hasKeyContacts: boolean;
}

/**
 * Cuts the prefix off a translation key: "about_me.types.gender" becomes "gender". Keys from
 * elsewhere become never and so fall out of the union, which lets the compiler catch a misspelt
 * label below.
 */
type NameOf<Key> = Key extends `about_me.types.${infer Name}` ? Name : never;
type Label = NameOf<TranslationKey>;

/**
 * Partial, because a service may send a code that is not listed: looking one up can give
 * undefined, and the compiler insists that this is dealt with.
 */
type Codes = Partial<Record<string, TranslationKey>>;

/**
 * Being unable to assess is an answer of its own and reads "Don't know"; only a missing code drops
 * the question.
 */
const decisionCapacityDictionary: Codes = {
  has_capacity: 'global.yes',
  does_not_have_capacity: 'global.no',
  unable_to_assess: 'global.dont_know',
};
const lastingPowerOfAttorneyDictionary: Codes = {
  has_granted: 'global.yes',
  has_not_granted: 'global.no',
  unknown: 'global.dont_know',
};
const advanceCarePlanningInPlaceText: Codes = {
  in_place: 'global.yes',
  not_in_place: 'global.no',
  unknown: 'global.dont_know',
};

/** All that the agency knows about a client as a person. What has nothing to show is left out, with its heading. */
export function getAboutMe(
  client: CareRecipientRecord,
  t: Translate,
  { country, hidesPhoneNumbers, hasKeyContacts }: Options,
): Record<SectionKeys, Subsection[]> {
  // Many questions carry the name, as in "Has Ivy made a lasting power of attorney?". It is passed
  // to every label, and those without a place for it are unaffected.
  const firstname = getCallName(client);
  const titled = (label: Label) => t(`about_me.types.${label}`, { firstname });
  const row = (label: Label, value: unknown, kind?: Fact['kind']) => fact(titled(label), value, kind);
  /** A code that is not known shows its question without an answer. */
  const answer = (label: Label, code: string | null | undefined, codes: Codes): Fact[] => {
    // An absent code is looked up as an empty string, which none of the dictionaries lists.
    const text = codes[code ?? ''];
    // Three outcomes: no code gives no row, "in_place" gives the question with "Yes", and an
    // unlisted code gives the question with an empty text. The last case shows that something was
    // recorded without guessing what.
    return code ? [{ label: titled(label), text: text ? t(text) : '' }] : [];
  };
  const subsection = (id: Label, ...rows: Subsection['rows'][]): Subsection[] => {
    // Each argument is a list of rows, often empty, so flattening once leaves just the rows to be
    // shown.
    const shown = rows.flat();
    return shown.length ? [{ id, title: titled(id), rows: shown }] : [];
  };

  // Both plans may be missing altogether, which is why they are read with "?." from here on.
  const { lasting_power_of_attorney: attorney, advance_care_planning: planning, care_grade } = client;
  // The question and, right below it, where the paper is kept. The two are independent: with an
  // unlisted code and the location "Desk", the question stands unanswered and "Where is it kept?:
  // Desk" still follows. An empty plan gives neither.
  const decision = (label: Label, made: NonNullable<typeof planning>['dnacpr']) => [
    ...answer(label, made?.in_place, advanceCarePlanningInPlaceText),
    ...row('where_is_it_kept', made?.physical_location),
  ];
  // A client without this field counts as one who gets support. The sentence is never empty, so
  // outside Germany the health details always have at least this row beside the medical history.
  const medicinesSupport = client.self_administer
    ? t('about_me.property_item.we_do_not_provide_medication_support', { careRecipientFirstname: firstname })
    : t('about_me.property_item.we_provide_medication_support', { careRecipientFirstname: firstname });

  // Order matters here: sections are looked up by key, but subsections and rows are shown as they
  // are listed. Only the country "DE" gets the care grade in place of the NHS number, medical
  // history and medicines support; any other country, and none at all, gets the latter.
  return {
    PERSONAL_DETAILS: [
      ...subsection(
        'profile',
        row('first_name', client.firstname),
        row('last_name', client.lastname),
        row('preferred_name', client.preferred_name),
        answer('preferred_pronoun', client.pronouns, pronouns),
        row('date_of_birth', readISO(client.date_of_birth)?.toFormat('dd-MM-yyyy')),
      ),
      ...subsection(
        'contact_details',
        hidesPhoneNumbers
          ? []
          : [
              ...row('primary_phone_number', contactPoint(client, 'phone', 1), 'phone'),
              ...row('other_phone_number', contactPoint(client, 'phone', 2), 'phone'),
            ],
        row('email_address', contactPoint(client, 'email')),
        row('address', client.address?.formatted_address),
        row('access_details', client.address?.access_details),
      ),
    ],
    PERSONAL_IDENTITY: [
      ...subsection(
        'culture_and_religion',
        row('ethnicity', client.ethnicity),
        row('religion', client.religion),
        row('culture_and_or_religion_impact', client.culture_and_religion_impact_on_care),
      ),
      ...subsection(
        'sexuality',
        row('gender', keyValueToText(textOf(client.gender_identity))),
        row('sexual_orientation', client.sexual_orientation),
        row('sexuality_impact_on_care', client.sexuality_impact_on_care),
      ),
      ...subsection(
        'life_history',
        row('jobs_and_occupation', client.occupations),
        row('important_people', client.important_people),
        row('significant_places', client.significant_places),
        row('other_notes', client.other_life_history),
      ),
      ...subsection(
        'preferences',
        row('routines_and_preferences', client.routines),
        row('dislikes', client.dislikes),
        row('hobbies_and_interests', client.hobbies),
        row('other_preferences', client.other_preferences),
      ),
    ],
    CLINICAL_DETAILS: [
      ...(country === 'DE'
        ? subsection('health_details', row('care_grade', care_grade && codeableConceptToString(care_grade)))
        : subsection(
            'health_details',
            row('nhs_number', getNhsNumber(client)),
            ['medical_history'],
            row('medicines_support', medicinesSupport),
          )),
      ...subsection('allergies_and_intolerances', fact(undefined, client.allergies)),
      ...subsection(
        'gp_details',
        row('gp_practice_name', client.gp_practice_name),
        row('gp_practice_identifier', client.gp_practice_identifier),
        row('gp_name', client.gp_name),
        row('gp_phone_number', client.gp_phone),
      ),
      ...subsection(
        'pharmacy_details',
        row('pharmacy_name', client.pharmacy_name),
        row('pharmacy_phone_number', client.pharmacy_phone_number, 'phone'),
        row('pharmacy_street_address', client.pharmacy_street_address),
        row('pharmacy_post_code', client.pharmacy_post_code),
      ),
    ],
    FUTURE_PLANNING: [
      ...subsection(
        'capacity',
        answer('capacity_to_make_decisions', client.capacity_to_make_decisions, decisionCapacityDictionary),
      ),
      ...subsection(
        'documentation',
        answer(
          'does_have_a_legal_lpa_for_health',
          attorney?.health_and_wellbeing,
          lastingPowerOfAttorneyDictionary,
        ),
        answer('does_have_a_legal_lpa_for_property', attorney?.financial, lastingPowerOfAttorneyDictionary),
        answer('does_have_an_lpa', attorney?.general?.has_granted, lastingPowerOfAttorneyDictionary),
        row('where_is_it_kept', attorney?.general?.location),
        decision('does_have_dnacpr', planning?.dnacpr),
        decision('does_have_an_adrt', planning?.adrt),
        decision('does_have_an_respect', planning?.respect),
      ),
    ],
    KEY_CONTACTS: hasKeyContacts ? subsection('nok_emergency_contacts_header', ['key_contacts']) : [],
  };
}
