/*
 * Draws two signs for a visit card: an icon for the state of the visit, and a button that tells
 * who else is involved. The icon is chosen by a plain function from the card's props, then drawn.
 * The button, the test for whether there is something to show and its width all rest on the same
 * two questions, whether the visit is paired and whether somebody has another kind of involvement,
 * so they must change together.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { getFullname } from '@/domain/personNames';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { isPairedVisit } from '@/domain/visitCarers';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { useAsk } from '@/modules/Questions/useAsk';
import AnalyticsService from '@/services/vendors/analytics';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme, type Colour } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import type { VisitCardProps } from './VisitCard';

type StatusIcon = [name: IconName, testID: string, colour: Colour];

function statusIcon({
  visit,
  caregiverId,
  disabled,
  agency,
  isOnline,
}: VisitCardProps): StatusIcon | undefined {
  // The order decides: status goes first, so a completed visit keeps its check even on a disabled
  // card.
  const status = getVisitStatus(visit, caregiverId);
  if (status === VisitStatus.IN_PROGRESS) return ['Clock', 'clock-icon', theme.brand[4]];
  if (status === VisitStatus.COMPLETED) return ['Check', 'checked-icon', 'primary'];
  if (disabled) return undefined;
  // The list gives no agency where none needs naming, so a missing one is treated like the current
  // one.
  if (!agency || agency.isCurrent) return ['ChevronRight', 'chevron-icon', 'secondary'];
  // A visit of another agency shows the switch only while online; without a connection the offline
  // sign takes its place.
  return isOnline
    ? ['SwapAgency', 'switch-agency-icon', 'secondary']
    : ['Offline', 'offline-icon', 'darkGray'];
}

/** How far the carer has come. */
export function VisitStatusIcon(card: VisitCardProps) {
  // Undefined for a disabled card that is neither in progress nor completed: nothing is drawn
  // then.
  const icon = statusIcon(card);
  return icon ? (
    <SvgIcon
      name={icon[0]}
      testID={icon[1]}
      iconColour={icon[2]}
      size={icon[0] === 'ChevronRight' ? 'md' : 'lg'}
    />
  ) : null;
}

/**
 * A visit without a list of caregivers gives false, as does one where no entry has an
 * `interaction_type`.
 */
const hasOtherInvolvement = (visit: ScheduledVisit) =>
  !!visit.caregivers?.some(({ interaction_type }) => interaction_type);

/**
 * To be asked before drawing the button, which doesn't check for itself: with neither, it would be
 * an empty touch area 48 wide.
 */
export const hasOtherCarers = (visit: ScheduledVisit) => isPairedVisit(visit) || hasOtherInvolvement(visit);

/** Who else is there: a tap names them. */
export function OtherCarersButton({ visit, caregiverId }: Pick<VisitCardProps, 'visit' | 'caregiverId'>) {
  const { t } = useTranslation();
  const ask = useAsk();
  const isPaired = isPairedVisit(visit);
  const hasOthers = hasOtherInvolvement(visit);

  // The question carries only the id of the visit, and the tracking isn't awaited, so it can't
  // delay the names.
  const showCarers = () => {
    void AnalyticsService.track("View Paired Visit Preview - Visits'", {
      user_id: caregiverId,
      visit_id: visit.id,
      time_of_visit: visit.start_at,
      is_paired: isPaired,
      has_other_interaction_types: hasOthers,
    });
    ask({
      title: t('visit_start.paired_visit'),
      content: { kind: 'pairedVisit', visitId: visit.id },
      dismissText: null,
      confirmText: t('visit_start.ok'),
      dismissOnTouchOutside: true,
    });
  };

  // A paired visit with other involvement shows two icons with a plus between them in a width of
  // 76; one icon alone gets 48. The width comes from the function that the card can use for its
  // free room, so both agree.
  return (
    <Touchable
      aria-label={t('visit_start.paired_visit')}
      aria-valuetext={getFullname(visit.careRecipient)}
      onPress={showCarers}
      style={[styles.carers, { width: otherCarersWidth(visit) }]}
    >
      {isPaired ? <SvgIcon name="Users" testID="paired-visit-icon" size="lg" iconColour="secondary" /> : null}
      {isPaired && hasOthers ? <ThemedText color="secondary">+</ThemedText> : null}
      {hasOthers ? (
        <SvgIcon
          name="InteractionCarer"
          testID="another-interaction-type-icon"
          size="lg"
          iconColour="secondary"
        />
      ) : null}
    </Touchable>
  );
}

/** The card keeps this room free beside its own sign. */
export const otherCarersWidth = (visit: ScheduledVisit) =>
  isPairedVisit(visit) && hasOtherInvolvement(visit) ? 76 : 48;

/**
 * The signs are pushed to the right edge, so a single icon stands where the last of two would.
 */
const styles = StyleSheet.create({
  carers: {
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: theme.space.xxxs,
    paddingRight: theme.space.sm,
  },
});
