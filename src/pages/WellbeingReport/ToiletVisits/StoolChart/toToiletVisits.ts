import type { BowelsOpened, BristolStoolFormScore, UrinePassed } from '@/domain/observationAnswers';
import { i18n } from '@/i18n/i18n';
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

const join = (...notes: (string | undefined)[]) => notes.filter(Boolean).join('\n');

/** In the other record's note nobody would know what it is about. */
function withQuestion(
  note: string | undefined,
  answer: 'yes' | 'no' | undefined,
  no: string,
  question: string,
) {
  return note && `${answer === 'no' ? no : question}: ${note}`;
}

/** What happened gives a record; a note beside a "no" goes with what did happen, and says so. */
export function toToiletVisits(values: StoolChartValues): Observation[] {
  const { was_caregiver_present: observed = false, urination_note, bowels_note } = values;
  const hasUrine = values.urine_passed === 'yes';
  const hasStool = values.bowels_opened === 'yes';
  const visit = { event_type: 'toilet_visit_recorded', observed, visit_count: 1 } as const;
  const noUrine = withQuestion(
    urination_note,
    values.urine_passed,
    i18n.t('wellbeing_report.toilet_visit_observed.no_urine'),
    i18n.t('wellbeing_report.toilet_visit_observed.urine_screen'),
  );
  const noStool = withQuestion(
    bowels_note,
    values.bowels_opened,
    i18n.t('wellbeing_report.toilet_visit_observed.no_stool'),
    i18n.t('wellbeing_report.toilet_visit_observed_bowel_title'),
  );
  const urine = join(urination_note, hasStool ? '' : noStool);
  const stool = join(describeStool(values), hasUrine ? '' : noUrine);
  return [
    ...(hasUrine ? [{ ...visit, visit_type: 'urine', note: urine } as const] : []),
    ...(hasStool ? [{ ...visit, visit_type: 'bowel', note: stool } as const] : []),
  ];
}

/** Nothing happened, yet something was written: no record could hold it. */
export const wouldLoseNote = (values: StoolChartValues) =>
  !!(values.urination_note || values.bowels_note) && !toToiletVisits(values).length;
