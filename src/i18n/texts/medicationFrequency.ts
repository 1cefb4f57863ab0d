/*
 * Turns the recurrence rules of a prescription into a short phrase. The text is split into rules;
 * a single rule is described in full, while several can only be added up when all of them are
 * daily. What fits neither way gives one fixed text instead of an error.
 */
import { MedicationScheduleType } from '@/domain/medication';
import { dateNames } from '@/i18n/times/writeDate';

/** The parts of an iCalendar recurrence rule by name. */
type RecurrenceRule = Partial<Record<'FREQ' | 'INTERVAL' | 'BYHOUR' | 'BYMINUTE' | 'BYDAY', string>>;

const unparsable = 'Unparsable prescription';
const weekdays = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];

/** How often a medicine is taken, in English but for the names of weekdays. */
export function getFrequencyForSchedule({ type, rrule }: { type: string; rrule?: string | null }): string {
  if (type === MedicationScheduleType.PRN) return 'As required';
  const rules = parseRules(rrule ?? '');
  const [rule] = rules;
  if (!rule) return unparsable;
  if (rules.length === 1) return describe(rule);
  if (rules.some(({ FREQ }) => FREQ !== 'DAILY')) return unparsable;
  // Hours times minutes gives the doses of one rule. BYHOUR=9,12 with BYMINUTE=0 makes 2, a second
  // rule at 18:30 makes 1, together "3 times daily".
  const times = rules.map(({ BYHOUR, BYMINUTE }) => count(BYHOUR) * count(BYMINUTE));
  return `${occurrences(times.reduce((sum, one) => sum + one))} daily`;
}

export const mapDailyOccurence = ({ BYHOUR }: RecurrenceRule): string => occurrences(count(BYHOUR));

/**
 * Only pieces in which FREQ comes first or after other parts are kept, so a DTSTART line drops
 * out. Each rule is then cut at ";" and "=" into its named parts.
 */
function parseRules(text: string): RecurrenceRule[] {
  return text
    .split(/\s+/)
    .map((line) => line.replace(/^RRULE:/, ''))
    .filter((line) => /^(?:[A-Z]+=[^:]*;)?FREQ=/.test(line))
    .map((line) => Object.fromEntries(line.split(';').map((part) => part.split('='))));
}

function describe(rule: RecurrenceRule): string {
  const often = mapDailyOccurence(rule);
  const interval = Number(rule.INTERVAL ?? 1);
  if (rule.FREQ === 'DAILY' && interval === 1) return `${often} daily`;
  if (rule.FREQ === 'DAILY' && interval !== 7) return `${often} every ${interval} days`;
  if (rule.FREQ !== 'DAILY' && rule.FREQ !== 'WEEKLY') return unparsable;

  // A daily rule gets here only with an interval of 7, which is one day every week.
  const weeks = rule.FREQ === 'DAILY' ? 1 : interval;
  const everyWeek = weeks === 1 ? 'every week' : weeks === 2 ? 'every other week' : `every ${weeks} weeks`;
  const days = rule.BYDAY?.split(',') ?? [];
  if (days.length < 2) return `${often} a day, 1 day ${everyWeek}`;
  // The names run from Monday on, like `weekdays`, so BYDAY=TH,MO still reads "Monday, Thursday".
  const names = dateNames('cccc').filter((_, index) => days.includes(weekdays[index] ?? ''));
  return `${often} a day on ${names.join(', ')} ${everyWeek}`;
}

/** A part that a rule does not name takes the one value of the schedule's start. */
const count = (list?: string) => list?.split(',').length ?? 1;

/**
 * 1 and 2 have words of their own; 3 looks past the end of the list and becomes "3 times".
 */
const occurrences = (times: number) => ['Once', 'Twice'][times - 1] ?? `${times} times`;
