/*
 * Defines the drawings as SVG path strings and collects them under the names by which other
 * modules ask for them. Larger drawings are made by joining strings: a base such as the face, the
 * head or the pad comes first, and further strokes follow. A base must therefore be declared above
 * the drawings that use it. Several names may share one drawing, and the keys of the collection
 * form the type against which icon names are checked elsewhere.
 */
import { circle, iconPaths } from '@/ui/drawings/iconPaths';

/* Line drawings on a ground of 24 by 24, as in `iconPaths`: what carries one colours it by its state. */

const note = 'M5 4h14v11l-5 5H5zM14 20v-5h5M8.5 8.5h7M8.5 12h4';
/**
 * The stroke v.01 has almost no length and makes a dot when line ends are drawn round.
 */
const notice = `${circle(12, 12, 9)}M12 7.5v5M12 16.2v.01`;

/**
 * Outline and eyes without a mouth. Whatever is appended must start with an absolute M, because
 * the pen is left at the right eye.
 */
const face = `${circle(12, 12, 9)}M9 9.5v.01M15 9.5v.01`;
/**
 * In SVG y grows downwards, so control points 2.7 below the ends make a smile: it starts at 14 and
 * dips to about 16 in the middle.
 */
const okay = `${face}M8.3 14c1.8 2.7 5.6 2.7 7.4 0`;
/**
 * The line of 9 is closed by an arc of radius 4.5, exactly half a circle, which makes an open
 * mouth.
 */
const happy = `${face}M7.5 13.5h9a4.5 4.5 0 0 1-9 0z`;
/**
 * The smile turned over: the ends lie at 16.5 and the middle rises to about 14.5.
 */
const sad = `${face}M8.3 16.5c1.8-2.7 5.6-2.7 7.4 0`;
/**
 * Not built on face, because its eyes are short lines instead of dots.
 */
const bored = `${circle(12, 12, 9)}M7.5 10h3M13.5 10h3M9 15.5h6`;

const heart = 'M12 20S3.5 15 3.5 9.2A4.4 4.4 0 0 1 12 7.3a4.4 4.4 0 0 1 8.5 1.9C20.5 15 12 20 12 20z';
const thumbUp =
  'M3.5 11h3.5v9H3.5M7 11l4-7.5a2.3 2.3 0 0 1 2.3 2.3V9.5h5.2a1.8 1.8 0 0 1 1.8 2.1l-1.2 6.9a1.8 1.8 0 0 1-1.8 1.5H7';
/**
 * Pairs of numbers that follow M without a letter of their own are lines to those points.
 */
const rising = 'M3.5 17.5 9.5 11.5 13 15 20.5 7.5M15 7.5h5.5V13';
const bed = 'M3 6v13M3 16h18v3M21 16v-2.5a3 3 0 0 0-3-3h-7.5V16' + circle(6.7, 11.7, 1.7);
/**
 * The ends are half circles: a step of 6.6 both ways is a chord of about 9.33, twice the radius of
 * 4.66.
 */
const plaster =
  'M4.7 12.7l8-8a4.66 4.66 0 0 1 6.6 6.6l-8 8a4.66 4.66 0 0 1-6.6-6.6zM12 9.5v.01M9.5 12v.01M14.5 12v.01M12 14.5v.01';
const other = `${circle(12, 12, 9)}M8 12v.01M12 12v.01M16 12v.01`;
/**
 * An upward arrow between x 16.5 and 22.5, to be appended to a drawing that leaves this strip on
 * the right free.
 */
const worse = 'M19.5 20V8M16.5 11l3-3 3 3';
/**
 * Joining strings cannot shrink a drawing, so the heart is drawn anew, between x 2 and 14, to make
 * room for the arrow.
 */
const worseHeart = `M8 18S2 14.5 2 10.2A3.1 3.1 0 0 1 8 8.9a3.1 3.1 0 0 1 6 1.3C14 14.5 8 18 8 18z${worse}`;
const worsePlaster = `M3 13.5l5.5-5.5a3.2 3.2 0 0 1 4.5 4.5l-5.5 5.5a3.2 3.2 0 0 1-4.5-4.5zM8 13v.01${worse}`;
/**
 * A radius of 6 around x 8 ends at 14, clear of the arrow.
 */
const worseOther = `${circle(8, 13, 6)}M5.5 13v.01M8 13v.01M10.5 13v.01${worse}`;

/**
 * Left open at the neck; the space inside takes the question mark or the circle of the drawings
 * below.
 */
const head = 'M9.5 21v-3.5H8A1.5 1.5 0 0 1 6.5 16v-2.5l-2-.7 2-4A7 7 0 1 1 17 15.5V21';
const confusion = `${head}M10.5 8a2 2 0 1 1 2.6 1.9c-.4.2-.6.5-.6 1.1M12.5 13.7v.01`;
const memory = `${head}${circle(12.5, 9.5, 2)}`;
/**
 * A smaller head of its own, for the same reason as the small heart.
 */
const worseConfusion = `M6 20v-2.5H4.7a1.2 1.2 0 0 1-1.2-1.2v-2L2 13.7l1.5-3.2A5.5 5.5 0 1 1 12 16v4${worse}`;

const cup = 'M6 4h12l-1.3 16H7.3zM6.5 10h11';
const mug =
  'M4.5 9.5h12v7a3.5 3.5 0 0 1-3.5 3.5H8a3.5 3.5 0 0 1-3.5-3.5zM16.5 11.5h1.5a2.5 2.5 0 0 1 0 5h-1.5M8 3.5v2.5M12.5 3.5v2.5';
const wineGlass = 'M7 3.5h10l.5 4.5a5.5 5.5 0 0 1-11 0zM12 13.5v7M8.5 20.5h7M7 8h10';
const feedingTube =
  'M7 3.5h10v7a2.5 2.5 0 0 1-2.5 2.5h-5A2.5 2.5 0 0 1 7 10.5zM7 7.5h10M12 13v3.5a4 4 0 0 0 4 4h3.5';
const pill = iconPaths.Pill;

const toilet = 'M7 3.5h10V11H7zM4.5 11h15c0 3.2-1.7 5.4-4.5 6.3V21H9v-3.7C6.2 16.4 4.5 14.2 4.5 11z';
const bowel =
  'M5.5 20.5a2.8 2.8 0 0 1 0-5.5h1a2.7 2.7 0 0 1 .8-5.3h1.2C11.5 9.7 12 7 11 3.5c3 .8 5 3.2 4.5 6.2h1.2a2.7 2.7 0 0 1 .8 5.3h1a2.8 2.8 0 0 1 0 5.5z';
const urine =
  'M9 3s5 5.3 5 8.8a5 5 0 0 1-10 0C4 8.3 9 3 9 3zM17.5 12.5s3 3.3 3 5.5a3 3 0 0 1-6 0c0-2.2 3-5.5 3-5.5z';
const catheter =
  'M9 3h6M12 3v4M6.5 7h11v10.5a3 3 0 0 1-3 3h-5a3 3 0 0 1-3-3zM6.5 14c1.8-1.3 3.7-1.3 5.5 0s3.7 1.3 5.5 0';
/**
 * The outline shared by the three states below, which add a drop, dots or a tick inside it. A
 * change of its shape must leave the middle free.
 */
const pad =
  'M8 3h8c2.5 0 3.5 2 2.8 4.3a15 15 0 0 0 0 9.4C19.5 19 18.5 21 16 21H8c-2.5 0-3.5-2-2.8-4.3a15 15 0 0 0 0-9.4C4.5 5 5.5 3 8 3z';
const wetPad = `${pad}M12 8s2.7 2.9 2.7 4.8a2.7 2.7 0 0 1-5.4 0C9.3 10.9 12 8 12 8z`;
const soiledPad = `${pad}M10 9.5v.01M13.5 8.5v.01M12 12.5v.01M14.5 14.5v.01M10 15.5v.01`;
const dryPad = `${pad}M9 12.2l2.2 2.2L15 10.2`;
const stoma = `M8 8.5C5.5 10 4.5 12.3 4.5 14.5a7.5 6.5 0 0 0 15 0c0-2.2-1-4.5-3.5-6${circle(12, 8, 4)}M12 8v.01`;

const food = 'M6 3v6a2.5 2.5 0 0 0 5 0V3M8.5 3v18M17.5 21V3C15.2 4.5 14 7.5 14 11.5c0 1.5 1 2.5 3.5 2.5';
const apple =
  'M12 8c-1.5-1.3-3-1.5-4.3-1.2C5.3 7.3 4 9.5 4 12.3 4 16.5 6.8 21 9.5 21c1 0 1.5-.5 2.5-.5s1.5.5 2.5.5c2.7 0 5.5-4.5 5.5-8.7 0-2.8-1.3-5-3.7-5.5C15 6.5 13.5 6.7 12 8zM12 8c0-2.5 1-4.5 3-5.5';
const toast = 'M6 20.5V11.5a4 4 0 0 1 1.5-7.5h9A4 4 0 0 1 18 11.5v9zM10 14.5l3.5-3.5M11.5 17l2.5-2.5';
const plate = `${circle(12, 12, 9)}${circle(12, 12, 4.5)}`;

/**
 * The lowercase m that opens a path counts as absolute, so the first tick starts at 4,6; the pair
 * after it is relative and leads to 5.5,7.5.
 */
const list = 'm4 6 1.5 1.5L8 5M4 12l1.5 1.5L8 11M4 18l1.5 1.5L8 17M11.5 6.5H20M11.5 12.5H20M11.5 18.5H20';
const scales =
  'M5 5h14a1.5 1.5 0 0 1 1.5 1.5v12A1.5 1.5 0 0 1 19 20H5a1.5 1.5 0 0 1-1.5-1.5v-12A1.5 1.5 0 0 1 5 5zM8 11.5a5 5 0 0 1 8 0zM12 11.5l1.2-2';

const eye = `M3 12c2.2-4 5.2-6 9-6s6.8 2 9 6c-2.2 4-5.2 6-9 6s-6.8-2-9-6z${circle(12, 12, 2.6)}`;
/**
 * The same eye with a stroke across it from 4,4 to 20,20.
 */
const unseen = `${eye}M4 4l16 16`;
/**
 * One, two or three chevrons show the level. Each is 6 high, and they lie 5.5 apart: medium starts
 * at 12.5 and 18, high at 10, 15.5 and 21.
 */
const low = 'M6 15l6-6 6 6';
const medium = 'M6 12.5l6-6 6 6M6 18l6-6 6 6';
const high = 'M6 10l6-6 6 6M6 15.5l6-6 6 6M6 21l6-6 6 6';

const medicalNotes = 'M9 5H5.5v15.5h13V5H15M9 3.5h6v3.5H9zM12 10.5v6M9 13.5h6';
const medicalAdvice =
  'M5 4h14a1.5 1.5 0 0 1 1.5 1.5v10A1.5 1.5 0 0 1 19 17h-6l-4.5 4v-4H5a1.5 1.5 0 0 1-1.5-1.5v-10A1.5 1.5 0 0 1 5 4zM12 7.5v6M9 10.5h6';
const earlyWarning = `${circle(12, 12, 9)}M6.5 12.5H9l1.5-4 3 7.5 1.5-3.5h2.5`;
const lungs =
  'M12 3v8M9.5 8C6 8 4 13.5 4 18c0 2.7 5.5 1.7 5.5-1zM14.5 8C18 8 20 13.5 20 18c0 2.7-5.5 1.7-5.5-1z';
/**
 * Also the base of the glucose and clotting drawings, whose marks lie in its lower, wider part.
 */
const drop = 'M12 3.5s6.5 7 6.5 11a6.5 6.5 0 0 1-13 0c0-4 6.5-11 6.5-11z';
const wind = 'M3 9h10.5a2.8 2.8 0 1 0-2.8-2.8M3 13h15a2.8 2.8 0 1 1-2.8 2.8M3 17h6.5a2 2 0 1 1-2 2';
const pressure = 'M4.5 18a9 9 0 1 1 15 0M12 13l4-4.5M12 13v.01';
const pulse = 'M3 12h4l2.5-6.5 4.5 13 2.5-6.5H21';
const thermometer = 'M10 14V5.5a2 2 0 0 1 4 0V14a4 4 0 1 1-4 0zM12 10v7';
const exhaled = `M8 9.4A3.3 3.3 0 1 0 8 14.6${circle(13.3, 12, 3.3)}M18.6 16.2a1.3 1.3 0 0 1 2.5.4c0 1-2.5 1.9-2.5 3.1h2.6`;
const testTube = 'M8 3.5h8M9 3.5V17a3 3 0 0 0 6 0V3.5M9 11h6';
const glucose = `${drop}M9.5 12.5h5v5h-5z`;
const flask = 'M9 3.5h6M10 3.5V9l-5 9a2 2 0 0 0 1.8 2.5h10.4A2 2 0 0 0 19 18l-5-9V3.5M7.5 15h9';
const clotting = `${drop}M12 11v3.5l2 1.5`;
const specimen = 'M4.5 4h15v4h-15zM6 8l1 12.5h10L18 8M6.7 14h10.6';
const testStrip = 'M8 3h8v18H8zM11 6.5h2M11 10h2M8 14h8';

/**
 * Keyed by the number of the type on the Bristol stool chart. Type 1 joins four separate circles;
 * the others are one string each.
 */
const stool = {
  1: [circle(7, 9, 2.5), circle(14.5, 7, 2.5), circle(17.5, 14, 2.5), circle(10.5, 16, 2.5)].join(''),
  2: 'M5.5 16a3.5 3.5 0 0 1 0-7c.8-2.3 4-2.8 5.5-.8 1.5-2 5-1.7 6 .8a3.5 3.5 0 0 1 1.5 7c-1 1.8-4 2-5.3.3-1.5 1.9-6 1.8-7.7-.3z',
  3: 'M6.5 8h11a4 4 0 0 1 0 8h-11a4 4 0 0 1 0-8zM8.5 8l1 2.5M13 16l-1-2.5M15.5 8l.5 2.5',
  4: 'M6.5 15.5c-4 0-4-6.5.5-6.5 3.5 0 4.5 1.5 7 .5 2-.8 3.5-2 5.5-.5 2.5 2 1 5-1.5 6-3.5 1.5-8 .5-11.5.5z',
  5: 'M4 10.5c1-2.5 5.5-2.5 5.5.5S3 13 4 10.5zM12.5 7c1.5-2 6-1.3 5.5 1.2S11 9.5 12.5 7zM11 16c1-2.5 8-3 8 0s-9 2.5-8 0z',
  6: 'M4 14c-1.5-2 .5-4 2.5-3.5C6 7.5 9.5 6.5 11 8.5c1.5-2.5 5.5-1.5 5 1.5 3-.5 5 2 3.5 4 1 2.5-2 4-4 3-1.5 2-5 2-6.5 0-2.5 1-5.5-.5-5-3z',
  7: 'M3 8.5c2-2 4-2 6 0s4 2 6 0 4-2 6 0M3 13c2-2 4-2 6 0s4 2 6 0 4-2 6 0M3 17.5c2-2 4-2 6 0s4 2 6 0 4-2 6 0',
};

/** By the names under which sections, choices and records ask for them. */
export const observationIcons = {
  note,
  general: iconPaths.AlertIcon,
  incident: notice,
  accident: iconPaths.AlertIcon,
  concerns: iconPaths.AlertIcon,
  mood: okay,
  happy,
  yesCheck: iconPaths.DoseTaken,
  noCross: iconPaths.DoseNotTaken,
  ok: okay,
  okay,
  bored,
  sad,
  physical: heart,
  newIssues: thumbUp,
  issuesExacerbated: rising,
  reallyUnwell: bed,
  nothingNew: thumbUp,
  fluid: cup,
  regularDrink: cup,
  caffeinatedDrink: mug,
  alcoholicDrink: wineGlass,
  pegTube: feedingTube,
  medication: pill,
  partiallyTaken: iconPaths.DosePartiallyTaken,
  notObserved: iconPaths.DoseNotObserved,
  regularTaken: pill,
  regularNotTaken: iconPaths.DoseNotTaken,
  additionalTaken: pill,
  toilet,
  bowel,
  urine,
  catheter,
  incontinencePad: pad,
  dry: dryPad,
  wetPad,
  soiledPad,
  stoma,
  eaten: food,
  breakfast: toast,
  lunch: food,
  dinner: plate,
  snack: apple,
  meal: food,
  newIssuespain: heart,
  newIssuesskin: plaster,
  newIssuesconfusion: confusion,
  newIssuesother: other,
  issuesExacerbatedpain: worseHeart,
  issuesExacerbatedskin: worsePlaster,
  issuesExacerbatedconfusion: worseConfusion,
  issuesExacerbatedother: worseOther,
  tasks: list,
  tasksDone: iconPaths.DoseTaken,
  tasksNotDone: iconPaths.DoseNotTaken,
  cognitive: head,
  better: memory,
  same: memory,
  worse: memory,
  memory,
  anxiety: memory,
  hallucination: memory,
  confusion: memory,
  weight: scales,
  imperial: scales,
  metric: scales,
  regular: cup,
  caffeinated: mug,
  alcoholic: wineGlass,
  observed: eye,
  leftOut: unseen,
  high,
  medium,
  low,
  covid19Symptoms: medicalNotes,
  nhsLogo: medicalAdvice,
  news2: earlyWarning,
  respiration_rate: lungs,
  oxygen_saturation: drop,
  air_or_oxygen: wind,
  blood_pressure: pressure,
  pulse_rate: pulse,
  level_of_consciousness: head,
  temperature: thermometer,
  exhaled_carbon_dioxide: exhaled,
  blood_tests: testTube,
  blood_glucose: glucose,
  blood_ketones: flask,
  blood_coagulation_time_inr: clotting,
  urine_tests: specimen,
  urine_ketones: testStrip,
  seizure: iconPaths.Flash,
  bristol_stool_chart_type_1: stool[1],
  bristol_stool_chart_type_2: stool[2],
  bristol_stool_chart_type_3: stool[3],
  bristol_stool_chart_type_4: stool[4],
  bristol_stool_chart_type_5: stool[5],
  bristol_stool_chart_type_6: stool[6],
  bristol_stool_chart_type_7: stool[7],
  bristol_stool_chart_unknown: iconPaths.Help,
} as const satisfies Record<string, string>;

/**
 * Follows the keys above, so taking a name away fails to compile wherever a section or a kind
 * still asks for it.
 */
export type ObservationIconName = keyof typeof observationIcons;
