import { useRoute } from '@react-navigation/native';
import type { PageRoute } from '@/navigation/routeParams';
import { AssessmentWithoutScoreList } from './AssessmentWithoutScoreList';

/** One of several assessments of a kind. */
export default function AssessmentWithoutScoreListScreen() {
  const params = useRoute<PageRoute<'MultipleVariantDetail'>>().params;
  return <AssessmentWithoutScoreList key={params.assessmentSummary.id} {...params} />;
}
