/*
 * Finds the variant that the route names among the newest ones of its type, and shows it question
 * by question. The summaries are read again by type, as the route brings only type and name.
 */
import { useRoute } from '@react-navigation/native';
import { getNewestVariants } from '@/domain/assessments';
import { getAssessmentTitle } from '@/i18n/texts/assessmentNames';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import type { PageRoute } from '@/navigation/routeParams';
import { useAssessmentsOfType } from '@/services/records/assessments';
import { ErrorMessage, Loading } from './AssessmentStates';
import { AssessmentWithoutScoreList } from './AssessmentWithoutScoreList';

/** One of several assessments of a kind. */
export default function AssessmentWithoutScoreListScreen() {
  const { type, name } = useRoute<PageRoute<'MultipleVariantDetail'>>().params;
  const careRecipient = useClientOnPage();
  const { data, error, retry } = useAssessmentsOfType(careRecipient.id, type);
  const newest = data && getNewestVariants(data).find((one) => one.name === name);
  // The id as key mounts the list afresh when a newer assessment takes over the name. A match is
  // shown even if error is set as well.
  if (newest)
    return (
      <AssessmentWithoutScoreList key={newest.id} careRecipient={careRecipient} assessmentSummary={newest} />
    );
  const page = { careRecipient, title: getAssessmentTitle({ type, name }, careRecipient) };
  // A loaded list without that name, an empty one included, ends in the error page with its retry;
  // loading shows only while there is neither data nor error.
  return data || error ? <ErrorMessage {...page} onRetry={retry} /> : <Loading {...page} />;
}
