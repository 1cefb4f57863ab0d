/*
 * Shows a notice while the device is offline or work waits to be sent, unless the network banners
 * do that job. The store tells the connection and what waits; the kind of waiting work picks the
 * texts, and a short delay decides when the notice appears. From these follow the explanation,
 * whether it is a warning, and whether it may fold.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { addFeatureFlagEvaluation } from '@/services/vendors/tracing';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { hasVisitEventsInBuffer } from '@/state/eventSender/eventSenderSelectors';
import { hasUnsentWork } from '@/state/logoutObstacle';
import { hasMediaToUpload } from '@/state/mediaSender/mediaSenderSelectors';
import type { RootState } from '@/state/rootState';
import { hasUnsentActuals } from '@/state/shifts/shiftsSelectors';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { Card } from '@/ui/lists/Card';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { useLowSignalBannerFlag } from './useLowSignalBannerFlag';

/** What the notice says, by what waits to be sent. */
const texts = {
  visit: {
    title: 'offline_status.saving_visit_data',
    online: 'offline_status.do_not_logout_or_uninstall',
    offline: 'offline_status.visit_data_will_be_saved',
  },
  shift: {
    title: 'offline_status.saving_shift_times',
    online: 'log_out.shift_times_in_buffer',
    offline: 'log_out.shift_times_in_buffer',
  },
  nothingOfWork: {
    title: 'offline_status.saving_visit_data',
    online: 'offline_status.visit_data_will_be_posted',
    offline: 'offline_status.visit_data_will_be_posted',
  },
} as const;

/**
 * The first match wins: with a visit note and a shift time both waiting the answer is 'visit'.
 * 'nothingOfWork' stands for an empty queue as well as for events of no visit.
 */
function getWaiting(state: RootState): keyof typeof texts {
  if (hasVisitEventsInBuffer(state) || hasMediaToUpload(state.mediaSender)) return 'visit';
  return hasUnsentActuals(state) ? 'shift' : 'nothingOfWork';
}

/** What is sent at once must not make the screen jump under the carer's finger. */
const delayInMs = 3000;

/** True from the start without a connection, else once records have waited for a moment. */
function useIsDue(isConnected: boolean, isAnythingWaiting: boolean): boolean {
  const isNeeded = !isConnected || isAnythingWaiting;
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    // A record queued online is due after 3000 ms; if it is sent after 900 ms the cleanup drops
    // the timer and isDue stays false. In the other cases the timer takes 0 ms.
    const timer = setTimeout(() => setIsDue(isNeeded), isNeeded && isConnected ? delayInMs : 0);
    return () => clearTimeout(timer);
  }, [isNeeded, isConnected]);
  // Losing the connection shows the notice and an emptied queue hides it in the same render, ahead
  // of the timer. As isDue is true after a spell offline, the notice stays when the connection
  // returns and records still wait.
  return !isConnected || (isNeeded && isDue);
}

interface Props extends Pick<KitProps, 'style'> {
  /** What being offline means for the screen; it would be wrong while there is a connection. */
  message?: string;
  /** Offline it is one line, which opens: the work comes first. Not before a warning that records would be lost. */
  isBrief?: boolean;
}

/** Stands at the top of a screen while the device is offline or records wait to be sent. */
export function OfflineStatus({ message, isBrief = false, style }: Props) {
  const { t } = useTranslation();
  const isConnected = !!useSelector(isNetworkAvailable);
  const isAnythingWaiting = useSelector(hasUnsentWork);
  const waiting = useSelector(getWaiting);
  const isMember = useSelector(isCareCircleMember);
  const hasNetworkBanners = useLowSignalBannerFlag();
  useEffect(() => addFeatureFlagEvaluation('lowSignalBanner', hasNetworkBanners));

  // Outlives changes of the connection: a line that was opened is open again the next time it
  // folds.
  const [isOpened, setIsOpened] = useState(false);
  const isDue = useIsDue(isConnected, isAnythingWaiting);
  // Has to stand below the hooks, which must run in the same order whether or not the notice
  // shows.
  if (hasNetworkBanners || !isDue) return null;
  const isSaving = isConnected && waiting !== 'nothingOfWork';
  const { online, offline } = texts[waiting];
  // Family members record nothing that could wait.
  const saved = isMember ? '' : t(isConnected ? online : offline);
  // Online a message is ignored. Offline it replaces the text about waiting records.
  const explanation = isConnected ? saved : (message ?? saved);
  const warns = waiting !== 'nothingOfWork' && !message;
  // Offline with nothing waiting, a brief notice folds. A queued visit note makes it a warning,
  // which stays open and can't be folded. Without an explanation, as for a member with no message,
  // there is nothing to unfold and so no button.
  const folds = isBrief && !isConnected && !!explanation && !warns;
  const isFolded = folds && !isOpened;
  const title = t(isConnected ? texts[waiting].title : 'offline_status.offline_mode');
  const content = (
    <>
      {isSaving ? (
        <LoadingIndicator color={theme.warning[5]} style={styles.spinner} />
      ) : (
        <SvgIcon name="Offline" size="lg" iconColour={theme.warning[5]} />
      )}
      <View style={styles.texts}>
        <ThemedText fontWeight="bold">{title}</ThemedText>
        {explanation && !isFolded ? (
          <ThemedText regular fontSize="medium" color="darkGray">
            {explanation}
          </ThemedText>
        ) : null}
      </View>
    </>
  );
  // Where it folds, the padding moves from the card to the row within, so that a press near the
  // edge counts too.
  return (
    <Card
      backgroundColor={theme.warning[1]}
      padding={folds ? 0 : 'sm'}
      testID="offline-status"
      style={[styles.notice, style]}
    >
      <View role="status">
        {folds ? (
          <Touchable
            aria-label={title}
            aria-expanded={!isFolded}
            onPress={() => setIsOpened(isFolded)}
            style={[styles.row, styles.line]}
          >
            {content}
            <SvgIcon name={isFolded ? 'ChevronDown' : 'ChevronUp'} iconColour={theme.warning[5]} />
          </Touchable>
        ) : (
          <View style={styles.row}>{content}</View>
        )}
      </View>
    </Card>
  );
}

/**
 * The texts take the width that is left, so a long explanation wraps and the chevron keeps its
 * place at the end.
 */
const styles = StyleSheet.create({
  notice: { borderColor: theme.warning[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  line: { minHeight: theme.touchTarget, paddingHorizontal: theme.space.sm, paddingVertical: theme.space.xxs },
  spinner: { width: theme.imageSizes.icon, height: theme.imageSizes.icon },
  texts: { flex: 1 },
});
