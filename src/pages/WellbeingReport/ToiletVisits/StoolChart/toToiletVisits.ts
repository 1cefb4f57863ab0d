import type { BowelsOpened, BristolStoolFormScore, UrinePassed } from '@/domain/observationAnswers';
import type { Observation } from '@/state/visit/visitActions';

export interface StoolChartValues {
  was_caregiver_present?: boolean;
  urine_passed?: UrinePassed;
  urination_note?: string;
  bowels_opened?: BowelsOpened;
  bowels_note?: string;
  bristol_stool_form_score?: BristolStoolFormScore;
}

/** A record has no field for the type of stool: its note begins with it. */
const describeStool = ({ bristol_stool_form_score: score, bowels_note = '' }: StoolChartValues) =>
  score && score !== 'unknown' ? `Type ${score.slice('type_'.length)}. ${bowels_note}`.trim() : bowels_note;

const join = (...notes: (string | undefined)[]) => notes.filter(Boolean).join(' ');

/** What happened gives a record; a note beside a "no" goes with what did happen. */
export function toToiletVisits(values: StoolChartValues): Observation[] {
  const { was_caregiver_present: observed = false, urination_note, bowels_note } = values;
  const hasUrine = values.urine_passed === 'yes';
  const hasStool = values.bowels_opened === 'yes';
  const visit = { event_type: 'toilet_visit_recorded', observed, visit_count: 1 } as const;
  const urine = join(urination_note, hasStool ? '' : bowels_note);
  const stool = join(describeStool(values), hasUrine ? '' : urination_note);
  return [
    ...(hasUrine ? [{ ...visit, visit_type: 'urine', note: urine } as const] : []),
    ...(hasStool ? [{ ...visit, visit_type: 'bowel', note: stool } as const] : []),
  ];
}

/** Nothing happened, yet something was written: no record could hold it. */
export const wouldLoseNote = (values: StoolChartValues) =>
  !!(values.urination_note || values.bowels_note) && !toToiletVisits(values).length;
