/*
 * Lists the messages and keeps them fresh: they are fetched again when the screen comes into focus
 * and on a pull, and further pages are fetched at the end of the list. An error goes to the
 * snackbar and also chooses the text for an empty list. Only a pull reports to the connectivity
 * monitor, and only if the server answered.
 */
import { useFocusEffect } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { HttpError } from '@/services/HttpError';
import { type Communication, useCommunications } from '@/services/records/communications';
import { connectivityMonitor } from '@/services/requests/connectivityMonitor';
import AnalyticsService from '@/services/vendors/analytics';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { fetchCaregiversOrManagers } from '@/state/caregivers/caregiversActions';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { getIdentity } from '@/state/user/userSelectors';
import { ScrollableList } from '@/ui/lists/ScrollableList';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { NotificationItem } from './NotificationItem';
import { stateTexts } from './stateTexts';

/**
 * A refusal shows that the server was reached just as a success does. An HttpError with status 500
 * counts, while a plain Error or an HttpError without a status does not.
 */
const isAnswer = (error: Error | null) => !error || (error instanceof HttpError && !!error.status);

/** What the agency's office wrote to the signed-in person. */
function NotificationsScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const user_id = useSelector(getIdentity)?.user.id;
  const messages = useCommunications();
  const { data, error, isLoading, dataUpdatedAt, refetch } = messages;

  // The senders' names and pictures.
  useEffect(() => void dispatch(fetchCaregiversOrManagers()), [dispatch]);
  // The effect runs again whenever its function changes. Without useCallback each render in focus
  // would fetch, and the render after that fetch would fetch again.
  useFocusEffect(
    useCallback(() => {
      void AnalyticsService.trackV2('Notification tab viewed', { user_id });
      // A first load under way is not doubled. After an error nothing is fetched here, because
      // each new error makes a new callback, and a failing server would be asked over and over.
      if (!isLoading && !error) void refetch();
    }, [user_id, isLoading, error, refetch]),
  );
  // Tied to the error object, so other renders do not repeat the snackbar, while a new failure
  // shows it again.
  useEffect(() => {
    if (error) dispatch(showSnackbar({ message: t('notifications.error_loading'), error: true }));
  }, [error, dispatch, t]);

  const refresh = async () => {
    // By default refetch does not reject when the request fails but resolves with the error in its
    // result, so no catch is needed.
    const result = await refetch();
    if (isAnswer(result.error)) connectivityMonitor.registerRequestPerformance(true);
  };
  // Being offline goes before the error, since a fetch that failed for want of a connection is
  // better explained by that.
  const state = !isOnline ? 'offline' : error ? 'failed list' : 'empty list';
  return (
    <PageContainer hasLip>
      <ScrollableList
        data={data ?? []}
        renderItem={drawMessage}
        keyExtractor={idOf}
        loading={isLoading}
        lastSyncAt={dataUpdatedAt ? DateTime.fromMillis(dataUpdatedAt) : undefined}
        onRefresh={() => void refresh()}
        onScrollEnd={() => {
          // The list says so once. What is fetched anew meanwhile has to wait.
          if (messages.hasNextPage && !messages.isFetchingNextPage) void messages.fetchNextPage();
        }}
        emptyStateComponent={<EmptyState {...stateTexts(state)} />}
      />
    </PageContainer>
  );
}

/**
 * Both stand outside the component, so the list is given the same functions at every render.
 */
const idOf = ({ communication_id }: Communication) => communication_id;
const drawMessage = ({ item }: { item: Communication }) => <NotificationItem message={item} />;

export default withProfiler(NotificationsScreen, { name: 'NotificationsScreen' });
