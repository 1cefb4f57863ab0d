/*
 * Gathers the short list of facts about a client, leaving out whatever is empty. Most rows go
 * through fact, which gives a list of one or none, so that spreading them leaves no gaps. The
 * address is the exception: it is built by hand and stays even without a text, because its
 * coordinates may still be of use.
 */
import { codeableConceptToString } from '@/domain/codeableConcepts';
import type { Translate } from '@/i18n/i18n';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { contactPoint, fact, pronouns, textOf, type Fact } from './clientFacts';

/** What carers ask for most, in the order in which they need it at the door. */
export function getSummary(
  careRecipient: CareRecipientRecord,
  t: Translate,
  hidesPhoneNumber: boolean,
): Fact[] {
  const { address, care_grade } = careRecipient;
  // Undefined for a missing or unlisted code, and then the row is dropped. The "about me" page
  // differs: there an unlisted code keeps its question.
  const pronoun = pronouns[careRecipient.pronouns ?? ''];
  // The labels come from two groups of translations: this one for the client, the next for
  // pharmacy and GP.
  const summary = 'care_recipient_details.about_me_summary';
  const details = 'care_recipient_details.about_me_summary_details';
  return [
    ...fact(t(`${summary}.preferred_name`), careRecipient.preferred_name),
    ...fact(t(`${summary}.preferred_pronoun`), pronoun && t(pronoun)),
    ...fact(t(`${summary}.care_grade`), care_grade && codeableConceptToString(care_grade)),
    ...(hidesPhoneNumber
      ? []
      : fact(t(`${summary}.primary_phone_number`), contactPoint(careRecipient, 'phone', 1), 'phone')),
    ...(address
      ? [
          {
            label: t(`${summary}.address`),
            text: textOf(address.formatted_address),
            kind: 'address' as const,
            coordinates: address.coordinates,
          },
        ]
      : []),
    ...fact(t(`${summary}.access_details`), address?.access_details),
    ...fact(t(`${details}.pharmacy_name`), careRecipient.pharmacy_name),
    ...fact(t(`${details}.pharmacy_phone_number`), careRecipient.pharmacy_phone_number, 'phone'),
    ...fact(t(`${details}.pharmacy_address`), careRecipient.pharmacy_street_address, 'address'),
    ...fact(t(`${details}.gp`), careRecipient.gp_name),
    ...fact(t(`${details}.phone_number`), careRecipient.gp_phone, 'phone'),
  ];
}
