/*
 * Checks the early-warning score from single readings up to the events that are sent. The charts
 * are tested at the edges of their bands, then whole sets of values are followed through total,
 * count, colour and the call for help. The last tests look at the events built from the values and
 * at the times they carry, since readings of one score may be taken minutes apart.
 */
import {
  asksForHelp,
  calcBloodPressureScore,
  calcCompletedObsCount,
  calcNews2Score,
  calcO2SaturationScoreScale1,
  calcO2SaturationScoreScale2,
  calcPulseScore,
  calcRespirationRateScore,
  calcTemperatureScore,
  isCompleted,
  mapStateToEvents,
  NEWS2_GREY,
  NEWS2_LIGHT_GREY,
  NEWS2_ORANGE,
  NEWS2_RED,
  NEWS2_YELLOW,
  type News2Values,
  totalBackgroundColourFromEvent,
  timeOfOldReading,
} from './news2';

/**
 * These three fix what is breathed, so that scale 2 fits the table's functions of one reading.
 * Unanswered, it has a score only where both charts agree, which is up to 92; at 93 air gives 0
 * and oxygen 1.
 */
const unanswered = (saturation: number) => calcO2SaturationScoreScale2(saturation, undefined);
const onAir = (saturation: number) => calcO2SaturationScoreScale2(saturation, 'breathing_room_air');
const onOxygen = (saturation: number) => calcO2SaturationScoreScale2(saturation, 'patient_on_oxygen');

// prettier-ignore
test.each<[string, (reading: number) => number | undefined, [reading: number, score: number][]]>([
  ['respiration rate', calcRespirationRateScore,
    [[0, 3], [8, 3], [8.9, 3], [9, 1], [11, 1], [12, 0], [20, 0], [20.5, 0], [21, 2], [24, 2], [25, 3]]],
  ['saturation, scale 1', calcO2SaturationScoreScale1, [[91, 3], [92, 2], [93, 2], [94, 1], [95, 1], [96, 0]]],
  ['saturation, scale 2, on air', onAir, [[83, 3], [84, 2], [85, 2], [86, 1], [87, 1], [88, 0], [93, 0], [100, 0]]],
  ['saturation, scale 2, on oxygen', onOxygen,
    [[83, 3], [84, 2], [85, 2], [86, 1], [87, 1], [88, 0], [92, 0], [93, 1], [94, 1], [95, 2], [96, 2], [97, 3]]],
  ['saturation, scale 2, as long as nobody said what is breathed', unanswered, [[83, 3], [85, 2], [87, 1], [92, 0]]],
  ['systolic pressure', calcBloodPressureScore,
    [[90, 3], [91, 2], [100, 2], [101, 1], [110, 1], [111, 0], [219, 0], [220, 3]]],
  ['pulse', calcPulseScore,
    [[40, 3], [41, 1], [50, 1], [51, 0], [90, 0], [91, 1], [110, 1], [111, 2], [130, 2], [131, 3]]],
  ['temperature', calcTemperatureScore,
    [[35, 3], [35.05, 3], [35.1, 1], [36, 1], [36.1, 0], [38, 0], [38.05, 0], [38.1, 1], [39, 1], [39.1, 2]]],
])('%s', (_, score, readings) => {
  // A reading between two whole numbers belongs to the band whose lower bound it has reached: 8.9
  // breaths still score 3 and 20.5 still 0. Comparing all pairs at once shows each wrong reading
  // beside its score.
  expect(readings.map(([reading]) => [reading, score(reading)])).toEqual(readings);
});

/**
 * Nine values but seven scored readings: the oxygen scale and the diastolic pressure add no score
 * or count of their own.
 */
const wellValues: News2Values = {
  respiratory_rate: 16,
  o2_scale: 'scale1',
  o2_saturation: 97,
  inspired_oxygen: 'breathing_room_air',
  systolic_bp: 120,
  diastolic_bp: 80,
  heart_rate: 70,
  consciousness_level: 'alert',
  body_temperature: 37,
};
/**
 * At 97 on scale 2, air would give 0 and oxygen 3, so the saturation stays unscored while the
 * pulse of 135 gives 3.
 */
const oxygenMissing: News2Values = { o2_scale: 'scale2', o2_saturation: 97, heart_rate: 135 };

const summaryOf = (values: News2Values) =>
  mapStateToEvents(values, 'r1', 'c1', 'v1').find((event) => event.event_type === 'news2_score_recorded');

// The same total can have two colours: 3 from a single reading is yellow, but 2 + 1 is grey. A
// reading without a score still counts as taken, so the count may be 1 while the total is
// undefined. A saturation of 85 scores 2 on both charts, which makes 5 with the pulse.
test.each<[string, News2Values, number | undefined, number, string]>([
  ['nothing scored', { o2_scale: 'scale1', diastolic_bp: 80 }, undefined, 0, NEWS2_LIGHT_GREY],
  ['all well', wellValues, 0, 7, NEWS2_LIGHT_GREY],
  ['two ones', { heart_rate: 95, body_temperature: 36 }, 2, 2, NEWS2_GREY],
  ['a single three; zero is a reading', { respiratory_rate: 0 }, 3, 1, NEWS2_YELLOW],
  ['two and one', { systolic_bp: 95, heart_rate: 95 }, 3, 2, NEWS2_GREY],
  ['five', { consciousness_level: 'pain', inspired_oxygen: 'patient_on_oxygen' }, 5, 2, NEWS2_ORANGE],
  ['nine', { consciousness_level: 'pain', heart_rate: 140, systolic_bp: 80 }, 9, 3, NEWS2_RED],
  ['a saturation without a scale adds nothing', { o2_saturation: 80, heart_rate: 95 }, 1, 2, NEWS2_GREY],
  ['a high saturation that waits for air or oxygen', oxygenMissing, 3, 2, NEWS2_YELLOW],
  ['that saturation alone', { o2_scale: 'scale2', o2_saturation: 93 }, undefined, 1, NEWS2_LIGHT_GREY],
  ['a low one, which does not', { ...oxygenMissing, o2_saturation: 85 }, 5, 2, NEWS2_ORANGE],
  [
    'readings taken back',
    { heart_rate: undefined, systolic_bp: null as never },
    undefined,
    0,
    NEWS2_LIGHT_GREY,
  ],
])('the total of %s', (_, values, total, count, colour) => {
  expect([calcNews2Score(values), calcCompletedObsCount(values)]).toEqual([total, count]);
  // Without any reading there is no summary event, and the colour function must take undefined.
  expect(totalBackgroundColourFromEvent(summaryOf(values))).toBe(colour);
  // The call for help is worked out from the values, the colour from the event; both must draw the
  // line at the same place.
  expect(asksForHelp(values)).toBe([NEWS2_YELLOW, NEWS2_ORANGE, NEWS2_RED].includes(colour));
});

test('each reading is sent on its own, then all together', () => {
  const events = mapStateToEvents(wellValues, 'r1', 'c1', 'v1');
  const envelope = { care_recipient_id: 'r1', caregiver_id: 'c1', visit_id: 'v1' };
  expect(events.map(({ event_type }) => event_type)).toEqual([
    'respiratory_rate_observation',
    'blood_oxygen_saturation_observation',
    'inspired_oxygen_observation',
    'heart_rate_observation',
    'blood_pressure_observation',
    'acvpu_level_of_consciousness_observation',
    'body_temperature_observation',
    'news2_score_recorded',
  ]);
  expect(events[4]).toMatchObject({
    ...envelope,
    systolic_blood_pressure_mmhg: 120,
    diastolic_blood_pressure_mmhg: 80,
  });
  expect(events[6]).toMatchObject({ temperature_degrees_celsius: 37, value_precision: 1 });
  // The summary holds the very observation that was sent on its own, with the same id, so the two
  // can be matched.
  expect(events[7]).toMatchObject({
    ...envelope,
    blood_oxygen_saturation_observation: { partial_score: 0, scale: 'scale1', observation: events[1] },
    completed: isCompleted(wellValues),
    total_score: 0,
  });

  const at = (time: string) => `2026-05-12T${time}:00.000Z`;
  // The lower value was taken again, and the upper one was the same.
  const times = { heart_rate: at('08:05'), systolic_bp: at('08:00'), diastolic_bp: at('08:10') };
  const values = { heart_rate: 71, systolic_bp: 120, diastolic_bp: 85 };
  const taken = mapStateToEvents(values, 'r1', 'c1', 'v1', times);
  // The pulse keeps 08:05, the pressure takes the later of its two times, and the summary takes
  // the latest of all, 08:10.
  expect(taken.map(({ timestamp }) => timestamp.slice(11, 16))).toEqual(['08:05', '08:10', '08:10']);

  const unscored = summaryOf(oxygenMissing);
  expect(unscored).toMatchObject({ completed: false, total_score: 3 });
  // The key itself is left out, not set to undefined or 0, so an unscored reading can't pass for a
  // normal one.
  expect(unscored?.blood_oxygen_saturation_observation).not.toHaveProperty('partial_score');
});

test('a reading that was taken well before the others says when', () => {
  const at = (time: string) => `2026-05-12T${time}:00Z`;
  const times = { heart_rate: at('08:00'), respiratory_rate: at('08:40'), body_temperature: at('08:45') };
  const score = { values: { heart_rate: 71, respiratory_rate: 14, body_temperature: 37 }, times };
  // The latest entry is at 08:45. The pulse is 45 minutes older, more than the ten minutes of a
  // round, so its time is told; the breathing rate is only 5 minutes older.
  expect((Object.keys(times) as (keyof typeof times)[]).map((key) => timeOfOldReading(score, key))).toEqual([
    at('08:00'),
    undefined,
    undefined,
  ]);
});
