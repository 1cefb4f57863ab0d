/*
 * Draws one sign for a client, chosen from two things in the store: how far the client's tasks
 * have got and whether there is a network. A press changes nothing in here. It dispatches, and the
 * new state comes back through the selectors and redraws the sign. Without a network a press opens
 * an explanation instead.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useAsk } from '@/modules/Questions/useAsk';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { addCareRecipientsToKeepSynced } from '@/state/careRecipients/careRecipientsActions';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { getCareRecipientTaskAvailability, TaskStatus } from '@/state/tasks/tasksSelectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { theme } from '@/ui/theme';

interface Props {
  careRecipientId: string;
  /** The first name. */
  careRecipientName: string;
}

/** With many clients, only those whom the carer picks are kept on the phone. */
export function DownloadCarePlanButtonForCareRecipient({ careRecipientId, careRecipientName }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const ask = useAsk();
  const isOnline = useSelector(isNetworkAvailable);
  const availability = useSelector((state: RootState) =>
    getCareRecipientTaskAvailability(state, careRecipientId),
  );

  // The dialog only informs: its one text is for confirming, and what is answered is not looked
  // at.
  const explain = () =>
    ask({
      title: t('tasks.download.offline_title'),
      subtitle: t('tasks.download.offline_subtitle', { careRecipientName }),
      confirmText: t('tasks.download.offline_dismiss'),
      dismissText: null,
    });
  // The first action asks for this client's tasks now, the second puts the id among those to keep
  // synced. It takes a list, hence the brackets.
  const download = () => {
    dispatch(getResidentTasks(careRecipientId));
    dispatch(addCareRecipientsToKeepSynced([careRecipientId]));
  };

  // Asked before the network, so a client whose tasks have arrived keeps the green sign offline
  // too.
  if (availability === TaskStatus.success) {
    return (
      <View style={styles.sign}>
        <SvgIcon
          name="AvailableOffline"
          size="lg"
          iconColour="green"
          accessibilityLabel={t('tasks.download.available')}
        />
      </View>
    );
  }
  // Comes before loading and error: a failed download shows the grey offline sign, and turns red
  // only once there is a network again.
  if (!isOnline) {
    return (
      <IconButton
        icon="Offline"
        color="darkGray"
        accessibilityLabel={t('tasks.download.offline_title')}
        onPress={explain}
      />
    );
  }
  // Takes the button's place, so the same download cannot be pressed twice while it runs.
  if (availability === TaskStatus.loading) return <LoadingIndicator style={styles.sign} />;
  return (
    <IconButton
      icon="Download"
      color={availability === TaskStatus.error ? 'red' : 'darkGray'}
      accessibilityLabel={t('tasks.download.download', { careRecipientName })}
      onPress={download}
    />
  );
}

const styles = StyleSheet.create({
  sign: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
