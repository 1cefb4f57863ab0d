import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatNotificationTime } from '@/i18n/deviceDates';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { type Communication, isUnreadBy } from '@/services/communications';
import { getCurrentTimezone, getIdentity } from '@/state/user/userSelectors';
import { PersonPicture } from '@/ui/PersonPicture';
import { PressableListItem } from '@/ui/PressableListItem';
import { SvgIcon } from '@/ui/SvgIcon';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { getChangedDays, getTitle } from './messageTexts';
import { useSender } from './useSender';

const Age = ({ time }: { time: string }) => (
  <ThemedText regular fontSize="medium" color="darkGray">
    {formatNotificationTime(time)}
  </ThemedText>
);

const End = ({ time }: { time: string }) => (
  <View style={styles.end}>
    <Age time={time} />
    <SvgIcon name="ChevronRight" iconColour="darkPurple" />
  </View>
);

/** A message among the others. */
export function NotificationItem({ message }: { message: Communication }) {
  const { communication_id: notificationId, agency_id: agencyId } = message;
  const me = useSelector(getIdentity)?.user.id;
  const timezone = useSelector(getCurrentTimezone);
  const sender = useSender(message);
  const isUnread = isUnreadBy(me, message);
  const { width, fontScale } = useWindowDimensions();
  const hasRoomForAge = width >= leastWidth * fontScale;
  return (
    <PressableListItem
      isNow={isUnread}
      iconComponent={
        <View style={styles.sender}>
          {isUnread ? (
            <View role="img" aria-label="Unread" style={[styles.dot, styles.unread]} />
          ) : (
            <View style={styles.dot} />
          )}
          <PersonPicture person={sender.person} size={pictureSize} />
        </View>
      }
      label={
        <ThemedText fontSize="h5" fontWeight="bold" color="black" room={width - besideTitle}>
          {getTitle(message)}
        </ThemedText>
      }
      description={getChangedDays(message, timezone) ?? message.message}
      descriptionColor="darkGray"
      descriptionNumberOfLines={1}
      right={hasRoomForAge ? <End time={message.created_at} /> : undefined}
      onPress={() => NavigationService.navigate(MainStackScreen.NOTIFICATION, { notificationId, agencyId })}
    >
      <ThemedText regular fontSize="medium" color="darkGray" numberOfLines={1}>
        {sender.text}
      </ThemedText>
      {hasRoomForAge ? null : <Age time={message.created_at} />}
    </PressableListItem>
  );
}

/** Of the window, for a title without broken words beside the day. */
const leastWidth = 300;
const pictureSize = 32;
/** Margins, the sender and the chevron. */
const besideTitle = 160;
const dotSize = 10;

const styles = StyleSheet.create({
  sender: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  // Empty in read ones, so that all texts begin on one line.
  dot: { width: dotSize, height: dotSize, borderRadius: theme.radii.full },
  unread: { backgroundColor: theme.brand[4] },
  end: { alignItems: 'flex-end', gap: theme.space.xxs },
});
