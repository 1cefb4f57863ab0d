/*
 * Turns the records of one report section into a line of text and an icon. A table keyed by
 * grouping pairs the icon of a section with the function that words its records, and the two
 * lookups at the end read from it. A section without records gets its text from the empty-state
 * translations instead, while its icon still comes from the table. Nothing is kept between calls,
 * so the result depends on the records passed in and on the translations.
 */
import { EventType } from '@/domain/eventTypes';
import type { ObservationGrouping } from '@/domain/observationGroupings';
import { i18n, type NameIn } from '@/i18n/i18n';
import { writeNumber } from '@/i18n/language/writeNumber';
import { nameOfValue, type ReportedEvent } from '@/i18n/texts/observationTexts';
import { observationIcons, type ObservationIconName } from './observationIcons';
import { getRecordedTitle, getTitleForEvent, iconSourceForEvent, type IconEvent } from './observationKinds';

type Records = readonly SectionRecord[];

/**
 * Records of different kinds share this one type, hence the optional amounts. A missing volume or
 * visit count adds nothing to a sum, but a missing `consumed_percent` still counts as eaten.
 */
export interface SectionRecord extends ReportedEvent {
  consumed_volume_ml?: number;
  consumed_percent?: number;
  visit_count?: number;
}

const part = (name: NameIn<'wellbeing_report.report_section'>, values?: Record<string, unknown>) =>
  i18n.t(`wellbeing_report.report_section.${name}`, values);

/**
 * An amount that is absent counts as 0, so one incomplete record does not turn the total into NaN,
 * and an empty list gives 0.
 */
const sum = (records: Records, field: 'consumed_volume_ml' | 'visit_count' | 'volume_ml') =>
  records.reduce((total, record) => total + (record[field] ?? 0), 0);

/**
 * Scales up, rounds and scales down again: 580 ml is 0.58 l, times 1000 is 580, and back to 0.58.
 * With one decimal place, 1250 ml becomes 12.5, rounds to 13 and gives 1.3.
 */
export function convertToLitres(millilitres: number, decimalPlaces = 3): number {
  const scale = 10 ** decimalPlaces;
  return Math.round((millilitres / 1000) * scale) / scale;
}

/**
 * Adds up in millilitres and converts once, so that rounding does not pile up over many small
 * drinks.
 */
export const sumFluidIntake = (records: Records) => convertToLitres(sum(records, 'consumed_volume_ml'));

const countOf = (records: Records, field: 'meal' | 'visit_type', value: string) =>
  records.filter((record) => record[field] === value);

/** A single record is named. */
const describeReadings = ([record, ...others]: Records) =>
  record && !others.length ? getRecordedTitle(record) : part('multiple_updates_added');

function describeMedication(records: Records) {
  const [record] = records;
  if (record && records.length === 1) return getTitleForEvent(record);
  // The order of this list decides, not that of the records: one additional medication among
  // several regular ones makes the whole section "Additional taken".
  const strongest = [EventType.additional_medication_taken, EventType.regular_medication_taken].find((type) =>
    records.some(({ event_type }) => event_type === type),
  );
  // The event type itself serves as the name of the translation, so these three types need texts
  // of the same name in the report section. With several records and neither type among them, the
  // section reads as not taken.
  return part(strongest ?? EventType.regular_medication_not_taken);
}

function describeFood(records: Records) {
  // What was refused or left standing is recorded, too.
  const eaten = records.filter(({ consumed_percent }) => consumed_percent !== 0);
  // There are records, but each has 0 percent consumed. That is worded as "0 meals eaten", unlike
  // a section without records.
  if (!eaten.length) return part('meal_eaten', { count: 0 });
  // Counts records and not portions: a snack of which 25 percent was eaten is one snack.
  const meals = countOf(eaten, 'meal', 'meal').length;
  const snacks = countOf(eaten, 'meal', 'snack').length;
  if (meals && snacks) return part('snack_and_meal_eaten', { snacks, meals });
  return meals ? part('meal_eaten', { count: meals }) : part('snack_eaten', { count: snacks });
}

function describeToiletVisits(records: Records) {
  // Adds up `visit_count` over the matching records, so a record with a count of 2 and another
  // with 1 make three visits.
  const urines = sum(countOf(records, 'visit_type', 'urine'), 'visit_count');
  const bowels = sum(countOf(records, 'visit_type', 'bowel'), 'visit_count');
  if (urines && bowels) return part('bowel_and_urine_visit', { urines, bowels });
  return urines ? part('urine_visit', { count: urines }) : part('bowel_visit', { count: bowels });
}

/** The first alone would hide a soiled pad behind a dry one. */
const ifAlike = ([text = '', ...others]: string[]) =>
  others.every((other) => other === text) ? text : part('multiple_updates_added');

function describeToilet(records: Records) {
  const [record] = records;
  // Different kinds of record have no common total. Past this check all records share the type of
  // the first, which is why the switch looks at that one alone.
  if (records.some(({ event_type }) => event_type !== record?.event_type))
    return part('multiple_updates_added');
  switch (record?.event_type) {
    case EventType.catheter_observation:
      // The volumes are added up: two records of 200 ml read as 400 ml.
      return i18n.t('wellbeing_report.catheter.summed_volume_ml_observed', {
        summed_volume_ml: sum(records, 'volume_ml'),
      });
    case EventType.incontinence_pad_observation:
      // Compares the translated conditions: two dry pads read "Dry", a dry and a soiled one
      // "Multiple updates added".
      return ifAlike(
        records.map((pad) => nameOfValue('wellbeing_report.incontinence_pad', pad.pad_condition)),
      );
    case EventType.stoma_bag_observation:
      return ifAlike(records.map(({ note }) => note ?? ''));
    default:
      return describeToiletVisits(records);
  }
}

/**
 * Passes the number of records as `count`, by which i18next picks the singular or plural: "Note
 * added" for one, "Notes added" for two.
 */
const describeNotes = (records: Records) => part('note_added', { count: records.length });

/** What the app knows of one section of the report. */
interface Section {
  /** While it holds no record, or several. */
  icon: ObservationIconName;
  /** What the visit holds of it, in one line. */
  describe(records: Records): string;
}

/**
 * The type demands an entry for every grouping, so a new grouping does not compile until it has an
 * icon and a wording here.
 */
const sections: Record<ObservationGrouping, Section> = {
  general: { icon: 'note', describe: describeNotes },
  covid_19_symptoms: {
    icon: 'covid19Symptoms',
    // Counts the symptoms of the last record alone and does not add up earlier ones, so the order
    // of the records matters. Without a list of symptoms the count is 0.
    describe: (records) => part('covid_symptoms_recorded', { count: records.at(-1)?.symptoms?.length ?? 0 }),
  },
  nhs_covid_19_symptom_checker: { icon: 'nhsLogo', describe: () => part('observation_made') },
  concern_raised: { icon: 'accident', describe: describeNotes },
  medication_taken: { icon: 'medication', describe: describeMedication },
  fluid_intake: {
    icon: 'regularDrink',
    // `count` is the bare number for choosing the plural form; the text shows the same total as
    // written out by `writeNumber`.
    describe: (records) =>
      part('total_fluid_quantity', {
        count: sumFluidIntake(records),
        totalFluidQuantity: writeNumber(sumFluidIntake(records)),
      }),
  },
  food_intake: { icon: 'lunch', describe: describeFood },
  physical_health: { icon: 'physical', describe: describeNotes },
  toilet_visit_recorded: { icon: 'toilet', describe: describeToilet },
  mood: { icon: 'okay', describe: describeNotes },
  mental_health: { icon: 'cognitive', describe: describeNotes },
  blood_tests: { icon: 'blood_tests', describe: describeReadings },
  urine_tests: { icon: 'urine_tests', describe: describeReadings },
  vital_signs: { icon: 'pulse_rate', describe: describeReadings },
  seizures: { icon: 'seizure', describe: describeReadings },
  weight: { icon: 'weight', describe: describeNotes },
};

/**
 * Empty sections are dealt with here, so the functions in the table can count on at least one
 * record.
 */
export const descriptionForSection = (grouping: ObservationGrouping, records: Records): string =>
  records.length
    ? sections[grouping].describe(records)
    : i18n.t(`wellbeing_report.observations_empty_state.${grouping}`);

/** A section that holds one record shows that record's icon. */
export function iconSourceForSection(
  grouping: ObservationGrouping,
  records: readonly IconEvent[] = [],
): string | undefined {
  const [record] = records;
  return record && records.length === 1
    ? iconSourceForEvent(record)
    : observationIcons[sections[grouping].icon];
}
