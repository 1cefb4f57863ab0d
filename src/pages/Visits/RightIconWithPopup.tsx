/*
 * Draws the right-hand end of a visit card: a status icon and, when other carers or interaction
 * types are involved, a tappable group of signs before it. The status icon is picked by a plain
 * function from the card's props, while the group depends on the visit alone. A tap on the group
 * records an analytics event and then opens a popup through the store, so nothing here keeps state
 * of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { isPairedVisit } from '@/domain/visitCarers';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import AnalyticsService from '@/services/analytics';
import { showGenericPopup } from '@/state/popup/popupActions';
import type { IconName } from '@/ui/iconPaths';
import { SvgIcon } from '@/ui/SvgIcon';
import { theme, type Colour } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import type { VisitCardProps } from './VisitCard';

/**
 * Read by position in the render below: name, test ID, colour.
 */
type StatusIcon = [name: IconName, testID: string, colour: Colour];

/**
 * The first matching rule wins, so the order of the checks is the order of precedence. An
 * undefined result means that no icon is drawn.
 */
function statusIcon({
  visit,
  caregiverId,
  disabled,
  agency,
  isOnline,
}: VisitCardProps): StatusIcon | undefined {
  const status = getVisitStatus(visit, caregiverId);
  // Progress is checked before disabled, so a card that can't be opened still shows its clock or
  // its tick.
  if (status === VisitStatus.IN_PROGRESS) return ['Clock', 'clock-icon', theme.brand[4]];
  if (status === VisitStatus.COMPLETED) return ['Check', 'checked-icon', 'primary'];
  if (disabled) return undefined;
  // A card without an agency counts as belonging to the current one and gets the plain chevron.
  if (!agency || agency.isCurrent) return ['ChevronRight', 'chevron-icon', 'secondary'];
  // From here the agency is another one, and the icon tells whether switching to it is possible:
  // the swap sign online, the offline sign otherwise.
  return isOnline
    ? ['SwapAgency', 'switch-agency-icon', 'secondary']
    : ['Offline', 'offline-icon', 'darkGray'];
}

/** How far the carer has come, and who else is there: a tap names them. */
export function RightIconWithPopup(card: VisitCardProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { visit, caregiverId } = card;
  const isPaired = isPairedVisit(visit);
  // A missing list of caregivers gives false, as does a list in which no entry has an interaction
  // type.
  const hasOthers = !!visit.caregivers?.some(({ interaction_type }) => interaction_type);
  const icon = statusIcon(card);

  const showCarers = () => {
    void AnalyticsService.track("View Paired Visit Preview - Visits'", {
      user_id: caregiverId,
      visit_id: visit.id,
      time_of_visit: visit.start_at,
      is_paired: isPaired,
      has_other_interaction_types: hasOthers,
    });
    // The popup gets the kind of content and the visit's ID, not rendered elements. A null
    // dismissText goes with the single confirm button; a touch outside closes it as well.
    dispatch(
      showGenericPopup({
        title: t('visit_start.paired_visit'),
        content: { kind: 'pairedVisit', visitId: visit.id },
        dismissText: null,
        confirmText: t('visit_start.ok'),
        dismissOnTouchOutside: true,
      }),
    );
  };

  // The plus sign needs both conditions: a paired visit with interaction types reads users, plus,
  // interaction sign, while either condition alone gives one sign without a plus.
  return (
    <View style={styles.icons}>
      {isPaired || hasOthers ? (
        <Touchable aria-label={t('visit_start.paired_visit')} onPress={showCarers} style={styles.carers}>
          {isPaired ? <SvgIcon name="Users" testID="paired-visit-icon" iconColour="secondary" /> : null}
          {isPaired && hasOthers ? <ThemedText color="secondary">+</ThemedText> : null}
          {hasOthers ? (
            <SvgIcon name="InteractionCarer" testID="another-interaction-type-icon" iconColour="secondary" />
          ) : null}
        </Touchable>
      ) : null}
      {icon ? <SvgIcon name={icon[0]} testID={icon[1]} iconColour={icon[2]} size="lg" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  carers: {
    minWidth: theme.touchTarget,
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xxxs,
    paddingHorizontal: theme.space.xs,
    backgroundColor: theme.colors.lightestPurple,
    borderRadius: theme.radii.full,
  },
});
