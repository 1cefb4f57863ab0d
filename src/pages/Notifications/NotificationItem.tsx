/*
 * Draws one row of the list: the sender's picture with a dot while unread, the title, the changed
 * days or else the text, and the sender. A press opens the message's own page. The window's width
 * and the font scale decide where the age goes, to the right end beside the chevron or below the
 * sender. The age is a component of its own, so that the minute's tick redraws it and not the
 * whole row.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatNotificationTime } from '@/i18n/times/agencyTimes';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { type Communication, isUnreadBy } from '@/services/records/communications';
import { getCurrentTimezone, getIdentity } from '@/state/user/userSelectors';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { getChangedDays, getTitle } from './messageTexts';
import { useSender } from './useSender';

function Age({ time }: { time: string }) {
  // Called for the redraw alone. The time given stays the same, but its age is counted from now
  // and would otherwise stand still.
  useEveryMinute();
  return (
    <ThemedText regular fontSize="medium" color="darkGray">
      {formatNotificationTime(time)}
    </ThemedText>
  );
}

/**
 * The chevron comes and goes with the age at this end, so a row without room for the one has
 * neither here.
 */
const End = ({ time }: { time: string }) => (
  <View style={styles.end}>
    <Age time={time} />
    <SvgIcon name="ChevronRight" iconColour="darkPurple" />
  </View>
);

/** A message among the others. */
export function NotificationItem({ message }: { message: Communication }) {
  const { t } = useTranslation();
  // The agency goes along to the page, which compares it with the user's own before it shows the
  // message.
  const { communication_id: notificationId, agency_id: agencyId } = message;
  const me = useSelector(getIdentity)?.user.id;
  const timezone = useSelector(getCurrentTimezone);
  const sender = useSender(message);
  const isUnread = isUnreadBy(me, message);
  // The hook draws the row again when the window turns or the font size changes. The title is told
  // its room from the same width: 390 less 160 leaves 230.
  const { width, fontScale } = useWindowDimensions();
  // Larger letters need a wider window. At a font scale of 1 the age stands at the end from a
  // width of 300, at 1.5 only from 450, so a window of 390 then shows it below the sender.
  const hasRoomForAge = width >= leastWidth * fontScale;
  return (
    <PressableListItem
      isNow={isUnread}
      iconComponent={
        <View>
          <PersonPicture person={sender.person} size={pictureSize} />
          {isUnread ? <View role="img" aria-label={t('spoken.unread')} style={styles.unread} /> : null}
        </View>
      }
      label={
        <ThemedText fontSize="h5" fontWeight="bold" room={width - besideTitle}>
          {getTitle(message)}
        </ThemedText>
      }
      description={getChangedDays(message, timezone) ?? message.message}
      descriptionColor="darkGray"
      descriptionNumberOfLines={2}
      right={hasRoomForAge ? <End time={message.created_at} /> : undefined}
      onPress={() => NavigationService.navigate(MainStackScreen.NOTIFICATION, { notificationId, agencyId })}
    >
      <ThemedText regular fontSize="medium" color="darkGray" numberOfLines={1}>
        {sender.text}
      </ThemedText>
      {sender.agency ? (
        <ThemedText regular fontSize="medium" color="darkGray" numberOfLines={1}>
          {sender.agency}
        </ThemedText>
      ) : null}
      {hasRoomForAge ? null : <Age time={message.created_at} />}
    </PressableListItem>
  );
}

/** Of the window, for a title without broken words beside the day. */
const leastWidth = 300;
const pictureSize = 44;
/** Margins, the sender and the chevron. */
const besideTitle = 160;
/**
 * React Native counts the border into the width, so the coloured middle is smaller than this by
 * two borders.
 */
const dotSize = 16;

const styles = StyleSheet.create({
  // Over the picture's edge, ringed by the row's ground.
  unread: {
    position: 'absolute',
    top: -2,
    left: -2,
    width: dotSize,
    height: dotSize,
    backgroundColor: theme.brand[4],
    borderColor: theme.brand[0],
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.full,
  },
  end: { alignItems: 'flex-end', gap: theme.space.xxs },
});
