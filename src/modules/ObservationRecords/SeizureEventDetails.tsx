/*
 * Turns the record of a seizure into six pairs of question and answer and renders one row for
 * each. A question without an answer keeps its row and shows a dash, so a reader sees that it was
 * left open.
 */
import { useTranslation } from 'react-i18next';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { readLength } from '@/i18n/times/dates';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { EventDetailsSubSection } from './EventDetailsSubSection';

export interface SeizureEvent {
  started_at?: string;
  /** ISO 8601. */
  duration?: string;
  observations_pre_seizure?: string | null;
  observations_during_seizure?: string | null;
  observations_post_seizure?: string | null;
  treatment?: string | null;
}

interface Props {
  event: SeizureEvent;
  /** Of each row. */
  customStyle?: StyleProp<ViewStyle>;
}

const unanswered = '—';

/**
 * Trimming comes first, so a text of blanks counts as unanswered, while " Fell asleep " becomes
 * "Fell asleep" within quotation marks.
 */
function formatQuotedText(text?: string | null): string {
  const trimmed = text?.trim();
  return trimmed ? `"${trimmed}"` : unanswered;
}

/** What was asked about a seizure, and the answers. */
export function SeizureEventDetails({ event, customStyle }: Props) {
  const { t } = useTranslation();
  // A falsy length counts as unanswered. The test expects this of `PT0S`, which would otherwise
  // read as a seizure of 0 minutes.
  const duration = readLength(event.duration);
  // The order here is the order on screen. `||` rather than `??` turns an empty date text into the
  // dash, too.
  const answers: [question: string, answer: string][] = [
    [
      t('seizures.questions.when_did_seizure_take_place'),
      readableDateStringWithTime(event.started_at ?? '') || unanswered,
    ],
    [
      t('seizures.questions.how_long_did_seizure_last_for'),
      duration
        ? t('report_details.seizures.seizure_observation_duration', {
            durationMinutes: duration.minutes,
            durationSeconds: duration.seconds,
          })
        : unanswered,
    ],
    [t('seizures.questions.what_happened_before_seizure'), formatQuotedText(event.observations_pre_seizure)],
    [t('seizures.questions.describe_seizure'), formatQuotedText(event.observations_during_seizure)],
    [t('seizures.questions.what_happened_after_seizure'), formatQuotedText(event.observations_post_seizure)],
    [t('seizures.questions.actions'), formatQuotedText(event.treatment)],
  ];
  // The question itself is the key, so no two may be translated with the same words. The rows come
  // without a common parent, so the layout around the component applies to each directly.
  return answers.map(([question, answer]) => (
    <View key={question} style={customStyle}>
      <EventDetailsSubSection sectionName={question} sectionValue={answer} />
    </View>
  ));
}
