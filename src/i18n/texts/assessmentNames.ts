import { interpolateValuesIntoText, type AssessmentSummary } from '@/domain/assessments';
import { getCallName, type Named } from '@/domain/personNames';
import { textOrElse } from './textOrElse';

/** The services' own name stands for a kind of assessment that this app is too old to know. */
export const getAssessmentName = ({ type, name = '' }: { type: string; name?: string }): string =>
  textOrElse(`assessments.assessment_name.${type}`, name);

/** As the services name it for this client; the name of its kind where they leave it out. */
export const getAssessmentTitle = (
  { type, name }: { type: string; name?: string | null },
  careRecipient: Named,
): string => interpolateValuesIntoText(name, careRecipient) || getAssessmentName({ type });

/** What the score of an assessment says; nothing for a score that this app doesn't know. */
export const getCopyForScore = ({ type, score }: AssessmentSummary, careRecipient: Named): string =>
  textOrElse(`assessments.score.${type}.${score?.value}`, '', { firstname: getCallName(careRecipient) });
