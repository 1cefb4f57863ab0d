import { textOrElse } from './textOrElse';

/** The services' own name stands for a kind of assessment that this app is too old to know. */
export const getAssessmentName = ({ type, name = '' }: { type: string; name?: string }): string =>
  textOrElse(`assessments.assessment_name.${type}`, name);
