/*
 * Hands the days in the Log route's params both to the view logging and to the list of previous
 * visits, so the two agree.
 */
import { useRoute } from '@react-navigation/native';
import type { PageRoute } from '@/navigation/routeParams';
import { withProfiler } from '@/services/vendors/withProfiler';
import PreviousVisits from './PreviousVisits';
import { useLogView } from './useLogView';

/** The carer's tab with the reports. */
function LogPage() {
  const { params } = useRoute<PageRoute<'Log'>>();
  useLogView('View Log - Log', params);
  return <PreviousVisits days={params} />;
}

export default withProfiler(LogPage, { name: 'LogPage' });
