import { useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { PageRoute } from '@/navigation/routeParams';
import { useScreenView } from '@/services/useScreenView';
import { withProfiler } from '@/services/withProfiler';
import { getCareLogCollectionItems } from '@/state/careLog/careLogSelectors';
import type { RootState } from '@/state/rootState';
import { getAttributes } from './logAttributes';
import PreviousVisits from './PreviousVisits';

/** The carer's tab with the reports. */
function LogPage() {
  const { params } = useRoute<PageRoute<'Log'>>();
  const { getState } = useStore<RootState>();
  useScreenView('View Log - Log', () =>
    getAttributes(getCareLogCollectionItems(getState(), null, params), params),
  );
  return <PreviousVisits days={params} />;
}

export default withProfiler(LogPage, { name: 'LogPage' });
