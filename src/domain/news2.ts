import { v4 as uuid } from 'uuid';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { msPerMinute } from '@/utils/timeUnits';
import type { ValueOf } from '@/utils/ValueOf';
import { mayBeCorrected } from './corrections';
import { EventType } from './eventTypes';
import type { EventFields, ReadingType, ReceivedFields, RecordedEvent } from './recordedEvents';

/** The readings of the National Early Warning Score 2. */
export const News2FormKeys = {
  respiratory_rate: 'respiratory_rate',
  o2_scale: 'o2_scale',
  o2_saturation: 'o2_saturation',
  inspired_oxygen: 'inspired_oxygen',
  systolic_bp: 'systolic_bp',
  diastolic_bp: 'diastolic_bp',
  heart_rate: 'heart_rate',
  consciousness_level: 'consciousness_level',
  body_temperature: 'body_temperature',
} as const;
export type News2FormKeys = ValueOf<typeof News2FormKeys>;

/** A key without a value is a reading that was taken back. */
export interface News2Values {
  /** Breaths per minute. */
  respiratory_rate?: number;
  o2_scale?: 'scale1' | 'scale2';
  /** Percent. */
  o2_saturation?: number;
  inspired_oxygen?: EventFields['inspired_oxygen_observation']['inspired_oxygen'];
  /** Millimetres of mercury. */
  systolic_bp?: number;
  diastolic_bp?: number;
  /** Beats per minute. */
  heart_rate?: number;
  consciousness_level?: EventFields['acvpu_level_of_consciousness_observation']['level_of_consciousness'];
  /** Degrees Celsius. */
  body_temperature?: number;
}

/** One early-warning score of a visit. */
export interface News2Score {
  values: News2Values;
  /** When each value was entered. */
  times: Partial<Record<News2FormKeys, string>>;
  /** When its first value was entered, corrected or not. Older versions kept none. */
  begunAt?: string;
  /** The carer has read whom to call about it. */
  isHandedIn?: boolean;
}

/** Decimals of a temperature. */
export const VALUE_PRECISION = 1;

export const NEWS2_RED = 'rgb(255, 120, 104)';
export const NEWS2_ORANGE = 'rgb(255, 185, 110)';
export const NEWS2_YELLOW = 'rgb(255, 239, 150)';
export const NEWS2_GREY = 'rgb(195, 196, 199)';
export const NEWS2_LIGHT_GREY = 'rgb(219, 219, 222)';

/** The one test of whether there is a reading: 0 is one. */
export const isReading = <Value>(value: Value | null | undefined): value is Value =>
  value !== undefined && value !== null && value !== '' && !Number.isNaN(value);

/** From its lower bound up, to the bound of the band before it; the last one has none. */
export type ScoreBand = readonly [lowerBound: number, score: number];

/** Scores a reading by the first bound that it reaches, else by the score below all of them. */
const chart = (bounds: ScoreBand[], below: number) =>
  Object.assign(
    (reading: number): number => bounds.find(([lowerBound]) => reading >= lowerBound)?.[1] ?? below,
    { bands: [...bounds, [-Infinity, below]] as readonly ScoreBand[] },
  );

type Score = number | undefined;
type Option = string | undefined;

// prettier-ignore
export const calcRespirationRateScore = chart([[25, 3], [21, 2], [12, 0], [9, 1]], 3);
// prettier-ignore
export const calcO2SaturationScoreScale1 = chart([[96, 0], [94, 1], [92, 2]], 3);
export const scale2OnAir = chart([[88, 0], [86, 1], [84, 2]], 3); // prettier-ignore
// prettier-ignore
export const scale2OnOxygen = chart([[97, 3], [95, 2], [93, 1], [88, 0], [86, 1], [84, 2]], 3);
// prettier-ignore
export const calcBloodPressureScore = chart([[220, 3], [111, 0], [101, 1], [91, 2]], 3);
// prettier-ignore
export const calcPulseScore = chart([[131, 3], [111, 2], [91, 1], [51, 0], [41, 1]], 3);
// prettier-ignore
export const calcTemperatureScore = chart([[39.1, 2], [38.1, 1], [36.1, 0], [35.1, 1]], 3);

/**
 * For people whose saturation is low by nature: much of it counts against them while they are given oxygen. Only then
 * does the score wait until it is known what they breathe.
 */
export function calcO2SaturationScoreScale2(saturation: number, inspiredOxygen: Option): Score {
  const [onAir, onOxygen] = [scale2OnAir(saturation), scale2OnOxygen(saturation)];
  if (onAir === onOxygen || inspiredOxygen === 'breathing_room_air') return onAir;
  return inspiredOxygen === 'patient_on_oxygen' ? onOxygen : undefined;
}

export function calcO2SaturationScore(saturation: number, scale: Option, inspiredOxygen: Option): Score {
  if (scale === 'scale1') return calcO2SaturationScoreScale1(saturation);
  return scale === 'scale2' ? calcO2SaturationScoreScale2(saturation, inspiredOxygen) : undefined;
}

export function calcInpiredOxygenScore(inspiredOxygen: Option): Score {
  if (inspiredOxygen === 'breathing_room_air') return 0;
  return inspiredOxygen === 'patient_on_oxygen' ? 2 : undefined;
}

export function calcConsciousnessScore(level: Option): Score {
  if (level === 'alert') return 0;
  return ['confusion', 'verbal', 'pain', 'unresponsive'].includes(level ?? '') ? 3 : undefined;
}

/** The functions are only asked for a reading that is present. */
type Reading = {
  [Type in ReadingType]: {
    key: News2FormKeys;
    eventType: Type;
    score: (values: Required<News2Values>) => Score;
    fields: (values: Required<News2Values>) => EventFields[Type];
  };
}[ReadingType];

/** The scored readings, in the order in which a carer sees and the service gets them. */
const readings: Reading[] = [
  {
    key: 'respiratory_rate',
    eventType: EventType.respiratory_rate_observation,
    score: (values) => calcRespirationRateScore(values.respiratory_rate),
    fields: (values) => ({ breaths_per_minute: values.respiratory_rate }),
  },
  {
    key: 'o2_saturation',
    eventType: EventType.blood_oxygen_saturation_observation,
    score: (values) => calcO2SaturationScore(values.o2_saturation, values.o2_scale, values.inspired_oxygen),
    fields: (values) => ({ oxygen_saturation_percent: values.o2_saturation }),
  },
  {
    key: 'inspired_oxygen',
    eventType: EventType.inspired_oxygen_observation,
    score: (values) => calcInpiredOxygenScore(values.inspired_oxygen),
    fields: (values) => ({ inspired_oxygen: values.inspired_oxygen }),
  },
  {
    key: 'heart_rate',
    eventType: EventType.heart_rate_observation,
    score: (values) => calcPulseScore(values.heart_rate),
    fields: (values) => ({ beats_per_minute: values.heart_rate }),
  },
  {
    key: 'systolic_bp',
    eventType: EventType.blood_pressure_observation,
    score: (values) => calcBloodPressureScore(values.systolic_bp),
    fields: (values) => ({
      systolic_blood_pressure_mmhg: values.systolic_bp,
      ...(isReading(values.diastolic_bp) && { diastolic_blood_pressure_mmhg: values.diastolic_bp }),
    }),
  },
  {
    key: 'consciousness_level',
    eventType: EventType.acvpu_level_of_consciousness_observation,
    score: (values) => calcConsciousnessScore(values.consciousness_level),
    fields: (values) => ({ level_of_consciousness: values.consciousness_level }),
  },
  {
    key: 'body_temperature',
    eventType: EventType.body_temperature_observation,
    score: (values) => calcTemperatureScore(values.body_temperature),
    fields: (values) => ({
      temperature_degrees_celsius: values.body_temperature,
      value_precision: VALUE_PRECISION,
    }),
  },
];

const presentReadings = (values: News2Values) => readings.filter(({ key }) => isReading(values[key]));
const scoreOf = ({ score }: Reading, values: News2Values) => score(values as Required<News2Values>);

/** What one reading adds to the total; nothing while it is missing or can't be scored. */
export function scoreForSection(values: News2Values, key: string): Score {
  const reading = readings.find((one) => one.key === key);
  if (!reading) throw new ErrorWithContext('Unexpected NEWS2 form values key', { key });
  return isReading(values[reading.key]) ? scoreOf(reading, values) : undefined;
}

/** A blood pressure is two values: whichever was entered last says when it was taken. */
const takenAt = ({ key }: Reading, times: News2Score['times']): string | undefined =>
  (key === 'systolic_bp' ? [times.systolic_bp, times.diastolic_bp] : [times[key]])
    .filter((time) => time !== undefined)
    .sort()
    .at(-1);

/** The total of what can be scored so far; nothing while that is nothing. */
export function calcNews2Score(values: News2Values): number | undefined {
  const scores = presentReadings(values).flatMap((reading) => scoreOf(reading, values) ?? []);
  return scores.length ? scores.reduce((total, score) => total + score, 0) : undefined;
}

/** Whatever the total says: it is low as long as the other readings are missing. */
export const isEmergency = ({ consciousness_level, respiratory_rate, heart_rate }: News2Values): boolean =>
  consciousness_level === 'pain' ||
  consciousness_level === 'unresponsive' ||
  respiratory_rate === 0 ||
  heart_rate === 0;

type Scores = readonly (number | undefined)[];

const hasRedScore = (scores: Scores) => scores.some((score = 0) => score >= 3);

/** The office and the doctor have to hear of it. */
const callsForHelp = (total: number | null | undefined, scores: Scores) =>
  (total ?? 0) >= 5 || hasRedScore(scores);

export const asksForHelp = (values: News2Values): boolean =>
  callsForHelp(
    calcNews2Score(values),
    presentReadings(values).map((reading) => scoreOf(reading, values)),
  );

export const calcCompletedObsCount = (values: News2Values): number => presentReadings(values).length;
export const isCompleted = (values: News2Values): boolean =>
  calcCompletedObsCount(values) === readings.length;
export const shouldShowNews2Score = (values: News2Values): boolean => calcCompletedObsCount(values) > 0;

/** ISO 8601; empty for a score without a reading. */
export const lastEntryOf = ({ times }: News2Score): string => Object.values(times).sort().at(-1) ?? '';

/** Until it is finished, what is entered corrects the score. The next reading after that begins a new one. */
export const isNews2Finished = ({ isHandedIn, begunAt, times }: News2Score, now?: number | string): boolean =>
  !!isHandedIn || !mayBeCorrected(begunAt ?? Object.values(times).sort()[0] ?? '', now);

const msOfOneRound = 10 * msPerMinute;

/** Whether so much time lies between two readings that they don't tell of the same moment. */
export const isRoundOver = (from: string, to: string): boolean =>
  Date.parse(to) - Date.parse(from) > msOfOneRound;

/** When a reading was taken that is older than the others by more than one round takes: it still counts in the score. */
export function timeOfOldReading(score: News2Score, key: News2FormKeys): string | undefined {
  const time = score.times[key];
  return time && isRoundOver(time, lastEntryOf(score)) && isReading(score.values[key]) ? time : undefined;
}

/**
 * The scores of a visit with what was entered; the same list when nothing was, as a reading that is only looked at again
 * was not taken again. Another level of consciousness after a round is no correction: she was unconscious, whatever she is
 * now. So the score stays as it was, and the next one goes on from it.
 */
export function withNews2Readings(scores: News2Score[], entered: News2Values, at: string): News2Score[] {
  const last = scores.at(-1);
  const isNew = !last || isNews2Finished(last, at);
  if (isNew && !Object.values(entered).some(isReading)) return scores;
  const { values, times, begunAt }: News2Score = isNew ? { values: {}, times: {}, begunAt: at } : last;
  const changed = (Object.keys(entered) as News2FormKeys[]).filter((key) => entered[key] !== values[key]);
  if (!changed.length) return scores;
  const isOtherLevel =
    changed.includes('consciousness_level') &&
    isReading(values.consciousness_level) &&
    isReading(entered.consciousness_level) &&
    isRoundOver(times.consciousness_level ?? at, at);
  const score = {
    values: { ...values, ...entered },
    times: { ...times, ...Object.fromEntries(changed.map((key) => [key, at])) },
    begunAt: isOtherLevel ? at : begunAt,
  };
  return [...(isNew || isOtherLevel ? scores : scores.slice(0, -1)), score];
}

/** Once the carer has read whom to call, the latest score stays as it is. */
export const withNews2HandedIn = (scores: News2Score[]): News2Score[] =>
  scores.map((score, index) => (index === scores.length - 1 ? { ...score, isHandedIn: true } : score));

/** The event that sums a record up, built here or received in a report. */
export type News2ScoreEvent = ReceivedFields<'news2_score_recorded', 'total_score' | ReadingType>;

const scoresIn = (event: News2ScoreEvent): Scores =>
  Object.values(event).map((entry) => Number((entry as { partial_score?: number } | null)?.partial_score));

/** As `asksForHelp`, of a score that has left its visit. */
export const wasHelpAskedFor = (event: News2ScoreEvent): boolean =>
  callsForHelp(event.total_score, scoresIn(event));

export function totalBackgroundColourFromEvent(event?: News2ScoreEvent | null): string {
  const total = event?.total_score ?? 0;
  if (total >= 7) return NEWS2_RED;
  if (total >= 5) return NEWS2_ORANGE;
  if (event && total >= 3 && hasRedScore(scoresIn(event))) return NEWS2_YELLOW;
  return total >= 1 ? NEWS2_GREY : NEWS2_LIGHT_GREY;
}

type News2Event = RecordedEvent<ReadingType | 'news2_score_recorded'>;

/**
 * One event for each reading, and last the one that sums them up; none without a reading. Each tells when it was taken:
 * the report may be handed in hours later. A reading on which an earlier score was built has its event already.
 */
export function mapStateToEvents(
  values: News2Values,
  careRecipientId: string,
  caregiverId: string,
  visitId: string,
  times: News2Score['times'] = {},
  earlier: readonly News2Event[] = [],
): News2Event[] {
  const now = new Date().toISOString();
  const envelope = (timestamp = now) => ({
    id: uuid(),
    timestamp,
    care_recipient_id: careRecipientId,
    caregiver_id: caregiverId,
    visit_id: visitId,
  });
  const observed = presentReadings(values).map((reading) => {
    const time = takenAt(reading, times);
    const known = earlier.find(
      ({ event_type, timestamp }) => event_type === reading.eventType && timestamp === time,
    );
    const observation = known ?? {
      ...envelope(time),
      event_type: reading.eventType,
      ...reading.fields(values as Required<News2Values>),
    };
    return { reading, observation: observation as RecordedEvent<ReadingType>, isNew: !known };
  });
  if (!observed.length) return [];

  const entries = observed.map(({ reading, observation }) => {
    const partialScore = scoreOf(reading, values);
    return [
      reading.eventType,
      {
        ...(partialScore !== undefined && { partial_score: partialScore }),
        ...(reading.key === 'o2_saturation' && { scale: values.o2_scale }),
        observation,
      },
    ];
  });
  const summary: RecordedEvent<'news2_score_recorded'> = {
    ...envelope(
      observed
        .map(({ observation }) => observation.timestamp)
        .sort()
        .at(-1),
    ),
    event_type: EventType.news2_score_recorded,
    ...Object.fromEntries(entries),
    completed: isCompleted(values),
    total_score: calcNews2Score(values) ?? null,
  };
  return [...observed.flatMap(({ observation, isNew }) => (isNew ? observation : [])), summary];
}

export const totalBackgroundColour = (values: News2Values): string =>
  totalBackgroundColourFromEvent(
    mapStateToEvents(values, '', '', '').find((event) => event.event_type === 'news2_score_recorded'),
  );
