/*
 * Turns a raised concern into a fixed sequence of headings with answers and shows those that have
 * a value. The category, a private status and the note are read from the entry for whoever looks;
 * the other facts go through an object that is empty for family. Codes become words by
 * translation, with the code itself, made readable, to fall back on.
 */
import { useTranslation } from 'react-i18next';
import type { LogPerson } from '@/domain/careLog';
import { ConcernType } from '@/domain/concerns';
import { getFullname } from '@/domain/personNames';
import type { ReceivedFields } from '@/domain/recordedEvents';
import { bodyMapTextKey, bodySitesBySnomedUri } from '@/i18n/texts/bodyMap';
import { labelled } from '@/i18n/texts/labelled';
import { textOrElse } from '@/i18n/texts/textOrElse';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { EventDetailsSubSection } from '@/modules/ObservationRecords/EventDetailsSubSection';
import type { EventViewProps } from '@/modules/ObservationRecords/eventViewProps';
import { capitalise } from '@/utils/capitalise';

/**
 * The answers that family does not get. Another field to be kept from them belongs in this list
 * and must be read from answers, since source still holds it.
 */
type Answers = ReceivedFields<
  'concern_raised',
  | 'severity'
  | 'concern_type'
  | 'individuals_involved'
  | 'other_individuals_involved'
  | 'concern_timestamp'
  | 'location_description'
  | 'before_concern_note'
  | 'after_concern_note'
  | 'actions_taken'
  | 'body_sites'
>;

interface Props {
  entry: EventViewProps;
  /** The client and the carers of the visit. */
  people?: readonly LogPerson[];
  isForFamily?: boolean;
}

/**
 * What the carer answered: the colleague who comes next must know who was there, how the client was afterwards, and what
 * has been done. The family reads what it is about, and the note.
 */
export function ConcernDetails({
  entry: { title, privacy, note, source },
  people = [],
  isForFamily = false,
}: Props) {
  const { t } = useTranslation();
  // Empty rather than null, so that each lookup below gives undefined and its row falls away. The
  // cast checks nothing: a field may be missing or null.
  const answers = (isForFamily ? {} : source) as Answers;
  // Looked up among the known categories because a translation key is built from it. An unknown
  // one finds nothing and shows the entry's title, as does "other".
  const category = Object.values(ConcernType).find((type) => type === source.concern_category);
  const type =
    category && category !== ConcernType.other ? t(`wellbeing_report.raise_concern.type_${category}`) : title;
  /** One that this app is too old to know stands for itself. */
  const nameOf = (key: string, value?: string | null) =>
    value &&
    textOrElse(
      `wellbeing_report.raise_concern.${key}_${value.toLowerCase()}`,
      capitalise(value.replaceAll('_', ' ')),
    );
  // For slip_trip_fall the key ends in type_accident_slip_trip_fall; without such a text, "slip
  // trip fall" goes to capitalise.
  const kind = nameOf('type_accident', answers.concern_type);
  // One line for each site. A concern without sites gives undefined, and one whose sites have
  // nothing to say gives an empty string; either hides the row.
  const sites = answers.body_sites
    ?.map(({ body_site, note: noteOfSite }) => {
      // A site that the app does not know has no label, but its note is still passed on.
      const site = bodySitesBySnomedUri[body_site];
      return labelled(site && t(bodyMapTextKey(site.id)), noteOfSite);
    })
    .filter(Boolean)
    .join('\n');
  const step = 'wellbeing_report.raise_concern.navigation_title';
  // Names come from people alone. Whoever is not found there becomes an empty string, which is
  // filtered out before the lines are joined.
  const involved = answers.individuals_involved?.map(({ type: role, id }) => {
    const name = getFullname(people.find((person) => person.id === id));
    if (!name) return '';
    return role === 'care_recipient'
      ? t('wellbeing_report.raise_concern.people_involved.client_label', { clientName: name })
      : t('wellbeing_report.raise_concern.people_involved.carer_label', { carerName: name });
  });
  // The order here is the order on screen. The names also serve as keys, so no two may translate
  // to the same text. A missing time is passed as an empty string and has to come back empty for
  // its row to fall away.
  const facts: [name: string, value: string | null | undefined][] = [
    [t('event_details_care_log.concern_event.concern_type'), [type, kind].filter(Boolean).join(' - ')],
    [t(`${step}.severity`), nameOf('severity', answers.severity)],
    [
      t('event_details_care_log.concern_event.privacy_status'),
      privacy === 'private' ? t('wellbeing_report.raise_concern.privacy_private') : undefined,
    ],
    [
      t(`${step}.individuals_involved`),
      [...(involved ?? []), answers.other_individuals_involved].filter(Boolean).join('\n'),
    ],
    [t(`${step}.when`), readableDateStringWithTime(answers.concern_timestamp ?? '')],
    [t(`${step}.location`), answers.location_description],
    [t(`${step}.what_happened_before`), answers.before_concern_note],
    [t('event_details_care_log.concern_event.carer_notes'), note],
    [t(`${step}.what_happened_after`), answers.after_concern_note],
    [t('event_details_care_log.concern_event.body_sites'), sites],
    [t(`${step}.actions`), answers.actions_taken],
  ];
  // Null, undefined and an empty string all count as unanswered, and the heading goes with the
  // answer.
  return facts.map(([name, value]) =>
    value ? <EventDetailsSubSection key={name} sectionName={name} sectionValue={value} /> : null,
  );
}
