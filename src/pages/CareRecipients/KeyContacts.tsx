/*
 * Lists a client's contacts, each with name, relation, a number to call and a few labelled facts.
 * The caller hands over either the contacts or a word for why there are none yet, and only a retry
 * loads anything from here. The contacts are drawn as they come: choosing them is left to the
 * caller, for whom the test is exported.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import { internationalNumber } from '@/domain/phoneNumbers';
import type { Translate } from '@/i18n/i18n';
import { NotLoaded } from '@/modules/NotLoaded/NotLoaded';
import { getFamilyMembers } from '@/state/familyMembers/familyMembersActions';
import type { FamilyMember } from '@/state/familyMembers/familyMembersTypes';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { Entries } from '@/ui/lists/Entries';
import { ThemedText } from '@/ui/text/ThemedText';
import { capitalise } from '@/utils/capitalise';
import { fact, textOf, type Fact } from './clientFacts';
import { FactList, Facts, LabelledFact, PhoneNumber } from './FactList';

/**
 * One of the two flags is enough. A contact without a relationship is no key contact.
 */
export const isKeyContact = ({ relationship }: FamilyMember) =>
  !!relationship?.is_emergency_contact || !!relationship?.next_of_kin;

/** "SON" reads "Son"; what holds names, such as "Son of Mrs Voss", stays as it was written. */
const relationOf = (text: string) => capitalise(text === text.toUpperCase() ? text.toLowerCase() : text);

/**
 * Gives the last part of a translation key. "nok" is also the answer when neither flag is set, so
 * it is true only of contacts that pass isKeyContact.
 */
function typeOfContact({ relationship }: FamilyMember) {
  if (!relationship?.is_emergency_contact) return 'nok';
  return relationship.next_of_kin ? 'nok_and_emergency_contact' : 'emergency_contact';
}

/**
 * Each call gives a list that is spread into the result. A missing care_can_be_discussed reads as
 * "no".
 */
function factsOf(contact: FamilyMember, t: Translate): Fact[] {
  const { email, relationship } = contact;
  const texts = 'about_me.key_contacts';
  return [
    ...fact(t(`${texts}.email`), email),
    ...fact(t(`${texts}.type_of_contact`), t(`${texts}.${typeOfContact(contact)}`)),
    ...fact(
      t(`${texts}.client_discuss_care`),
      t(relationship?.care_can_be_discussed ? `${texts}.yes` : `${texts}.no`),
    ),
  ];
}

/** Who it is, and right below what to press. */
function Contact({ contact }: { contact: FamilyMember }) {
  const { t } = useTranslation();
  const relation = relationOf(textOf(contact.relationship?.relation));
  // Name and relation are read out as one. The number stays outside that group, so that it can be
  // reached and pressed by itself.
  return (
    <FactList>
      <LabelledFact hasLine={false}>
        <View accessible>
          <ThemedText fontSize="h5" fontWeight="bold">
            {getFullname(contact)}
          </ThemedText>
          {relation ? (
            <ThemedText regular color="darkGray">
              {relation}
            </ThemedText>
          ) : null}
        </View>
        <PhoneNumber number={contact.phone_number ? internationalNumber(contact) : ''} />
      </LabelledFact>
      <Facts facts={factsOf(contact, t)} hasLine={false} />
    </FactList>
  );
}

/**
 * The two words keep "no answer yet" apart from an empty list, which means that loading went well
 * and found nobody.
 */
export type LoadedContacts = readonly FamilyMember[] | 'loading' | 'not loaded';

interface Props {
  recipientId: string;
  keyContacts: LoadedContacts;
}

/** Whom to call when something happens. */
export function KeyContacts({ recipientId, keyContacts }: Props) {
  const dispatch = useDispatch();
  if (keyContacts === 'loading') return <LoadingIndicator />;
  if (keyContacts === 'not loaded')
    return <NotLoaded onRetry={() => dispatch(getFamilyMembers(recipientId))} />;
  return (
    <LabelledFact>
      <Entries>
        {keyContacts.map((contact) => (
          <Contact key={contact.id} contact={contact} />
        ))}
      </Entries>
    </LabelledFact>
  );
}
