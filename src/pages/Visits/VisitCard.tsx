/*
 * Renders one visit as a pressable list row with name, time, status icon and a few lines of notes.
 * The same facts are joined into one spoken text for screen readers. For a paired visit, the
 * button for the other carers lies over the row as a sibling, so the row only reserves room for
 * it. Both the reserved width and the position of the button depend on whether the window is
 * narrow for the current font scale, and these two must be changed together.
 */
import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Dimensions, PixelRatio, StyleSheet, View } from 'react-native';
import { getFullname } from '@/domain/personNames';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { whatBecameOf } from '@/domain/visitCarers';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import type { AgencyWithInfo } from '@/state/user/userSelectors';
import { ListItem } from '@/ui/lists/ListItem';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { formatTimeRange } from '@/i18n/texts/visitTimes';
import { hasOtherCarers, OtherCarersButton, otherCarersWidth, VisitStatusIcon } from './visitCardSigns';

export interface VisitCardProps {
  /**
   * The visit is handed back whole through onSelect, so the parent receives the object that this
   * card was last rendered with.
   */
  visit: ScheduledVisit;
  caregiverId: string;
  /** Of the list, as an ISO date: a visit that still runs may have begun on an earlier one. */
  day: string;
  /** The visits of other days are there to be read. */
  disabled: boolean;
  /** Named on the card where the day has visits of several agencies. */
  agency?: AgencyWithInfo;
  isOnline: boolean;
}

interface Props extends VisitCardProps {
  onSelect(visit: ScheduledVisit): void;
}

/** One visit of the day. After a download it comes as another object, mostly with the same content. */
export const VisitCard = memo(function VisitCard({ onSelect, ...card }: Props) {
  // The memo compares props deeply, so equal content in a new object doesn't rerender the card.
  // Functions are compared by identity, though: an onSelect created on each render of the parent
  // would defeat it. A visit changed in place would go unnoticed.
  const { t } = useTranslation();
  const { visit, caregiverId, day, disabled, agency } = card;
  const { careRecipient, caregivers, is_time_critical } = visit;
  const status = getVisitStatus(visit, caregiverId);
  const isInProgress = status === VisitStatus.IN_PROGRESS;
  // The carer's own kind of involvement, found by user ID; undefined if the carer isn't on the
  // list or has no interaction type.
  const involvement = caregivers?.find(({ user }) => user.id === caregiverId)?.interaction_type?.label;
  const takenAway =
    whatBecameOf(visit, caregiverId) === 'taken away' ? t('visit_start.no_longer_planned') : undefined;
  const name = getFullname(careRecipient);
  const time = formatTimeRange(visit.start_at, visit.end_at, day);
  // False or undefined when the agency is missing or current, so only a known other agency tints
  // the row.
  const isElsewhere = agency && !agency.isCurrent;
  const isPaired = hasOtherCarers(visit);
  // The limit grows with the font: at scale 1 a window of 390 is wide enough (360), at scale 1.3
  // it is narrow (468). Read at render, not subscribed to.
  const isNarrow = Dimensions.get('window').width < leastWidth * PixelRatio.getFontScale();
  // Entries that don't apply are false or undefined and are filtered out before joining. Whatever
  // is shown as text on the card should be added here too, since the label only says what a press
  // does.
  const said = [
    name,
    time,
    is_time_critical && t('visits_list.time_critical'),
    isInProgress && t('global.in_progress'),
    status === VisitStatus.COMPLETED && t('global.done'),
    takenAway,
    involvement,
    agency?.name,
  ];
  // On a wide window the right column is as wide as the carers button plus the status icon, side
  // by side. On a narrow one the button moves under the icon and may reach under the text, so the
  // icon's width is subtracted instead: with 60 and 24 that makes 84 or 36. An unpaired visit
  // needs no reserved room. An empty image URL falls back to NO_IMAGE like a missing one.
  return (
    <View>
      <Touchable
        testID={`visit-${visit.id}`}
        aria-label={t('spoken.select_visit')}
        aria-valuetext={said.filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={() => onSelect(visit)}
      >
        <ListItem
          pictureUrl={careRecipient?.image_url || 'NO_IMAGE'}
          label={name}
          isNow={isInProgress}
          description={
            <ThemedText fontWeight="bold" color={isInProgress ? theme.brand[4] : 'darkGray'}>
              {time}
            </ThemedText>
          }
          right={
            <View
              style={
                isPaired && [
                  styles.status,
                  isNarrow && styles.aboveCarers,
                  { minWidth: otherCarersWidth(visit) + (isNarrow ? -statusWidth : statusWidth) },
                ]
              }
            >
              <VisitStatusIcon {...card} />
            </View>
          }
          rowStyle={isElsewhere && styles.elsewhere}
        >
          {is_time_critical ? (
            <ThemedText fontSize="medium" fontWeight="bold" color="darkestRed">
              {t('visits_list.time_critical')}
            </ThemedText>
          ) : null}
          {[takenAway, involvement, agency?.name].map(
            (text) =>
              text && (
                <ThemedText key={text} regular fontSize="medium" color="darkGray">
                  {text}
                </ThemedText>
              ),
          )}
        </ListItem>
      </Touchable>
      {isPaired ? (
        // Not within the card's own button.
        <View style={[styles.carers, isNarrow && styles.carersBelow]}>
          <OtherCarersButton visit={visit} caregiverId={caregiverId} />
        </View>
      ) : null}
    </View>
  );
}, isEqual);

/**
 * Declared after the component but read only when it renders, by which time the module has loaded.
 */
const statusWidth = theme.iconSizes.lg;
/** Of the window, for both signs side by side and a name whose words stay whole. */
const leastWidth = 360;

/**
 * The absolute carers layer covers part of the row, and box-none lets touches beside its button
 * fall through to the row. Its right offset clears the status icon on wide windows; carersBelow
 * drops that offset and aligns the button to the bottom, while aboveCarers makes the row tall
 * enough for icon and button.
 */
const styles = StyleSheet.create({
  elsewhere: { backgroundColor: theme.colors.lightestBlue },
  status: { alignItems: 'flex-end' },
  aboveCarers: { alignSelf: 'stretch', minHeight: statusWidth + theme.touchTarget },
  carers: {
    position: 'absolute',
    top: 0,
    bottom: theme.space.xs,
    right: theme.space.med + 14 + statusWidth,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  carersBelow: { right: theme.space.med + 2, paddingBottom: theme.space.xxs, justifyContent: 'flex-end' },
});
