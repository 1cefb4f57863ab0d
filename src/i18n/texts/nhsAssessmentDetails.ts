/*
 * Writes the events of one symptom check as a Markdown report: notes, the disclaimer, the
 * instructions and the answers. The events are sorted by time once, then split by type, and each
 * kind gets its own layout before the parts are joined.
 */
import { EventType } from '@/domain/eventTypes';
import { compareEventsByTimestampAsc, type Timestamped } from '@/i18n/times/agencyTimes';
import { escapeMarkdown } from '@/utils/markdown';

/** An event of the 111 symptom checker. */
export interface NHSAssessmentEvent extends Timestamped {
  event_type: string;
  assessment_id?: string;
  note?: string | null;
  question?: string;
  answer?: string;
  recommendation?: string;
}

export const NHS_ASSESSMENT_DISCLAIMER_NOTICE =
  '**Note: Information is entered into the 111 Symptom Checker by the carer on behalf of the client.**';

/** Under a heading without a record. */
const nothing = '—';
/**
 * Markdown folds empty lines together, so a non-breaking space holds the gap open.
 */
const space = '\n&nbsp;\n';

/** What was asked, answered and advised, as Markdown, in English whatever the app's language. */
export function formatNHSCovidAssessmentDetails(
  events: readonly NHSAssessmentEvent[],
  isLatestAssessment: boolean,
): string {
  // Sorting works in place, so it is done on a copy and the caller's list keeps its order.
  const inOrder = [...events].sort(compareEventsByTimestampAsc);
  // Filtering keeps the order of time and gives a new list, which may be reversed without touching
  // `inOrder`.
  const ofType = (type: EventType) => inOrder.filter(({ event_type }) => event_type === type);

  const notes = ofType(EventType.nhs_covid_19_assessment_note_added).map(
    ({ note }) => `"${escapeMarkdown(note ?? '')}"`,
  );
  // The newest recommendation comes first and is number 1.
  const recommendations = ofType(EventType.nhs_covid_19_assessment_recommendation_given)
    .reverse()
    .map(({ recommendation = '' }, index) => recommendationBlock(recommendation, index + 1));
  const answers = latestAnswers(ofType(EventType.nhs_covid_19_assessment_question_answered)).map(
    ({ question = '', answer = '' }) => `**${escapeMarkdown(question)}**\n${escapeMarkdown(answer)}`,
  );

  // Parts that do not apply are false and are filtered out before joining. Without notes the
  // report starts with the disclaimer, and the closing rule is missing from the latest assessment.
  return [
    notes.length > 0 && `*${notes.join('\n')}*\n\n`,
    `${NHS_ASSESSMENT_DISCLAIMER_NOTICE}\n\n`,
    `## *Instructions shown to caregiver*${space}`,
    `${recommendations.join('') || nothing}\n\n`,
    '\n\n',
    '## *Questions answered by caregiver*\n\n',
    `${answers.join('\n\n') || nothing}\n\n`,
    !isLatestAssessment && '---',
  ]
    .filter(Boolean)
    .join('');
}

/** A question that was answered again counts where it was answered last. */
const latestAnswers = (answers: readonly NHSAssessmentEvent[]) =>
  answers.filter(
    ({ question }, index) => answers.findLastIndex((one) => one.question === question) === index,
  );

/** "Heading=text" becomes a numbered heading above its text. */
function recommendationBlock(recommendation: string, number: number): string {
  // "Stay at home=Rest well" as the first one gives the heading "# 1. Stay at home" above "Rest
  // well". With no "=", or nothing after it, the recommendation stands as it is, without a number.
  const parts = recommendation.split('=').map(escapeMarkdown);
  const text = parts.length > 1 && parts.at(-1);
  const content = text ? `# ${number}. ${parts[0]}\n\n${text}\n\n` : escapeMarkdown(recommendation);
  return `${content}${space}\n ___${space}`;
}
