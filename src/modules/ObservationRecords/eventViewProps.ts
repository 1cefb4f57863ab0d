/*
 * Turns the logged events of a report into flat entries for display and groups these by section.
 * getUIForEvents builds on getViewPropsForEvents, which drops events that have their place
 * elsewhere, splits the rest by type and maps them to entries. Titles, statuses and icons come
 * from the table in observationKinds, except where drinks, meals and toilet visits put their own
 * wording in. No state is kept, and the arrays passed in are not reordered.
 */
import type { BodySiteEntry } from '@/domain/bodySites';
import { codeableConceptToString, type CodeableConcept } from '@/domain/codeableConcepts';
import { EventType } from '@/domain/eventTypes';
import type { EventMedia } from '@/domain/media';
import { eventTypeToObservationGrouping, ObservationGrouping } from '@/domain/observationGroupings';
import { i18n } from '@/i18n/i18n';
import { writeVolume } from '@/i18n/language/writeVolume';
import { inSentence } from '@/i18n/texts/inSentence';
import { formatNHSCovidAssessmentDetails, type NHSAssessmentEvent } from '@/i18n/texts/nhsAssessmentDetails';
import {
  getReasonForEvent,
  nameOfMeal,
  noteForEvent,
  type ReportedEvent,
} from '@/i18n/texts/observationTexts';
import { textOrElse } from '@/i18n/texts/textOrElse';
import { compareEventsByTimestampAsc } from '@/i18n/times/agencyTimes';
import {
  getStatusForEvent,
  getTitleForEvent,
  iconSourceForEvent,
  placeInCareLog,
  type IconEvent,
} from './observationKinds';

/** An event as the reports of the care log hold it. */
export interface LoggedEvent extends ReportedEvent, NHSAssessmentEvent, IconEvent {
  id: string;
  caregiver_id?: string;
  media?: EventMedia[];
  privacy?: string;
  edited_by?: string | null;
  edited_at?: string | null;
  body_sites?: BodySiteEntry[] | null;
  /**
   * Three states: true, false, and null or left out for a question without an answer.
   */
  observed?: boolean | null;
  consumed_volume_ml?: number;
  /**
   * When present, it names the drink in place of fluid.
   */
  fluid_code?: CodeableConcept | null;
  route?: CodeableConcept | null;
  consumed_percent?: number | null;
  task_instance_id?: string;
  dose_size?: string | null;
}

/** How a report shows one event. */
export interface EventViewProps {
  id: string;
  title: string;
  status: string;
  timestamp?: string;
  caregiverId?: string;
  /** Some readings belong to no section. */
  category?: ObservationGrouping;
  reason?: string;
  privacy?: string;
  /** A line drawing. */
  icon?: string;
  note?: string;
  /** Markdown; only of the 111 symptom checker. */
  details?: string;
  edited_by?: string | null;
  edited_at?: string | null;
  media?: EventMedia[];
  /** For what only one kind of event has. */
  source: LoggedEvent;
}

/** Drinks first, then food; the assessments of the 111 symptom checker last. */
export function getViewPropsForEvents(events: readonly LoggedEvent[]): EventViewProps[] {
  // Events that belong in an assessment or in a section of their own drop out here. A kind the app
  // does not know stays, since placeInCareLog counts it among the others.
  const shown = events.filter((event) => placeInCareLog(event) === 'among the others');
  const ofType = (type: EventType) => shown.filter(({ event_type }) => event_type === type);
  const drinks = ofType(EventType.fluid_intake_observation);
  const meals = ofType(EventType.food_intake_observation);
  const assessments = ofType(EventType.nhs_covid_19_assessment_completed);
  // Compares by object identity, so the filter below leaves out exactly the events already picked
  // by type, and no event is listed twice.
  const apart = new Set([...drinks, ...meals, ...assessments]);
  return [
    ...drinks.map((event) => viewPropsOf(event, titleOfDrink(event), statusOfDrink(event))),
    ...meals.map((event) =>
      viewPropsOf(event, event.meal && `1 ${inSentence(nameOfMeal(event.meal))}`, statusOfMeal(event)),
    ),
    ...shown
      .filter((event) => !apart.has(event))
      .map((event) =>
        event.event_type === EventType.toilet_visit_recorded
          ? viewPropsOf(event, undefined, statusOfToiletVisit(event))
          : viewPropsOf(event),
      ),
    ...assessments.map((event) => viewPropsOfAssessment(event, events)),
  ];
}

/** For readings that belong to no section. */
export const noGrouping = 'no_grouping';

/** The same by section, in the order in which each section first occurs. */
export function getUIForEvents(events: readonly LoggedEvent[]) {
  const sections = new Map<ObservationGrouping | typeof noGrouping, EventViewProps[]>();
  for (const entry of getViewPropsForEvents(events)) {
    const grouping = entry.category ?? noGrouping;
    // Setting a key again puts in a new array but keeps the key's position in the Map, so a
    // section stays where its first entry opened it.
    sections.set(grouping, [...(sections.get(grouping) ?? []), entry]);
  }
  return sections;
}

/**
 * An argument of undefined takes the default, which is how a meal without a meal field gets its
 * kind's title and a toilet visit replaces only the status. An empty string is no such gap: a
 * drink with an empty status keeps it.
 */
function viewPropsOf(
  event: LoggedEvent,
  title = getTitleForEvent(event),
  status = getStatusForEvent(event),
): EventViewProps {
  const { id, timestamp, caregiver_id: caregiverId, privacy, edited_by, edited_at, media } = event;
  return {
    id,
    timestamp,
    caregiverId,
    category: eventTypeToObservationGrouping(event.event_type),
    title,
    status,
    reason: getReasonForEvent(event),
    privacy,
    icon: iconSourceForEvent(event),
    note: noteForEvent(event),
    edited_by,
    edited_at,
    media,
    source: event,
  };
}

/**
 * The test against null lets a volume of 0 through, which a plain truth test would drop. Absent
 * parts leave no stray space.
 */
function titleOfDrink({ consumed_volume_ml: volume, fluid_code: code, fluid }: LoggedEvent): string {
  const name = code
    ? codeableConceptToString(code)
    : textOrElse(`wellbeing_report.fluid_intake.${fluid}_drink`, '');
  return [volume != null && writeVolume(volume), name].filter(Boolean).join(' ');
}

/**
 * The amount is already in the title, so the kind's measured value is not repeated here. With
 * neither an answer nor a route this is empty.
 */
const statusOfDrink = ({ observed, route }: LoggedEvent): string =>
  [wasObserved('fluid_intake', observed), route && codeableConceptToString(route)].filter(Boolean).join('; ');

/**
 * The table holds no value for meals, so without an answer the status is empty.
 */
const statusOfMeal = (event: LoggedEvent): string =>
  wasObserved('food_intake', event.observed) ?? getStatusForEvent(event);

/** Most are seen; that one was not must be told. */
const statusOfToiletVisit = (event: LoggedEvent): string =>
  [getStatusForEvent(event), event.observed === false && wasObserved('fluid_intake', false)]
    .filter(Boolean)
    .join('; ');

/**
 * No answer gives undefined rather than "not observed", so callers can leave the part out or fall
 * back with ??.
 */
const wasObserved = (section: 'fluid_intake' | 'food_intake', observed?: boolean | null) =>
  observed == null
    ? undefined
    : i18n.t(`wellbeing_report.${section}.${observed ? 'observed' : 'not_observed'}`);

/**
 * Needs the unfiltered events: the answers and recommendations that make up the details were set
 * aside from the main list.
 */
function viewPropsOfAssessment(event: LoggedEvent, events: readonly LoggedEvent[]): EventViewProps {
  const { id, caregiver_id: caregiverId, assessment_id: assessmentId } = event;
  // The filter makes a new array, so sorting it leaves the caller's order alone. The Set below
  // keeps each id at its first occurrence: events of A, B, A in order of time give A, B, so B is
  // the latest although A has the last event.
  const ofAssessments = events.filter((one) => one.assessment_id).sort(compareEventsByTimestampAsc);
  // The latest is the one that was begun last.
  const latest = [...new Set(ofAssessments.map((one) => one.assessment_id))].at(-1);
  return {
    id,
    title: getTitleForEvent(event),
    status: getStatusForEvent(event),
    caregiverId,
    category: ObservationGrouping.nhs_covid_19_symptom_checker,
    details: formatNHSCovidAssessmentDetails(
      events.filter((one) => one.assessment_id === assessmentId),
      assessmentId === latest,
    ),
    source: event,
  };
}
