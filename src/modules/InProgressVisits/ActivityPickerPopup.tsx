/*
 * Draws radio rows for the visits and, last, for the shift in progress, under a warning about
 * unsaved changes. It keeps no choice of its own: a press goes out through onSelect, and a row
 * shows as chosen once the parent passes that id back as chosenId. Nothing is opened from here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getFullname } from '@/domain/personNames';
import type { ScheduledShift } from '@/domain/shifts';
import { tellPlannedTimes } from '@/i18n/texts/visitTimes';
import { getTime } from '@/i18n/times/agencyTimes';
import AnalyticsService from '@/services/vendors/analytics';
import { type EnrichedOngoingVisit, timesOf } from '@/state/visit/enrichedVisitsSelectors';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { BaseRadioItem } from '@/ui/fields/BaseRadioItem';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { Pill } from '@/ui/lists/Pill';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { BaseContent, ShiftBaseContent } from './BaseContent';

interface Props {
  visits: readonly EnrichedOngoingVisit[];
  /**
   * When set, it adds its own row, and the visits with planned times get a pill so that the two
   * kinds can be told apart.
   */
  inProgressShift?: ScheduledShift;
  /** Of a visit or the shift. */
  chosenId?: string;
  /**
   * Gets the id of a visit or of the shift without saying which; the banner finds out by comparing
   * it with the shift's id.
   */
  onSelect(id: string): void;
}

const PlannedTime = ({ times, pill }: { times: string; pill?: string }) => (
  <View style={styles.time}>
    {pill ? <Pill text={pill} /> : null}
    <ThemedText regular fontSize="medium" color="darkGray">
      {times}
    </ThemedText>
  </View>
);

/**
 * A client who is unknown or has no first name counts as '', which sorts before any name: '',
 * 'Alan', 'Joan'.
 */
const firstNameOf = ({ careRecipient }: EnrichedOngoingVisit) => careRecipient?.firstname ?? '';

/** The visits in progress, and the shift, to choose from. */
export function ActivityPickerPopup({ visits, inProgressShift, chosenId, onSelect }: Props) {
  const { t } = useTranslation();
  // Each press is tracked, even if the popup is cancelled afterwards. The tracking is not awaited,
  // so it doesn't hold up the choice.
  const choose = (id: string, properties: Record<string, string>) => {
    void AnalyticsService.trackV2('Activity picker selected', properties);
    onSelect(id);
  };
  // sort() reorders in place, so it works on a copy: the array belongs to the parent, which got it
  // from a selector.
  const byFirstName = [...visits].sort((one, other) => firstNameOf(one).localeCompare(firstNameOf(other)));
  return (
    <View testID="visit-picker-popup" style={styles.content}>
      <View style={styles.warning}>
        <SvgIcon name="AlertIcon" iconColour={theme.warning[5]} />
        <ThemedText fontSize="medium" color={theme.warning[5]} style={styles.warningText}>
          {t('multi_visit_check_in.any_unsaved_changes_will_be_lost')}
        </ThemedText>
      </View>
      <RadioGroup value={chosenId}>
        {byFirstName.map((visit, index) => {
          // Without planned times the whole line under the name is left out, and the "visit" pill
          // with it, even when there is a shift.
          const times = timesOf(visit);
          return (
            <BaseRadioItem
              key={visit.id}
              testID={`visit-${visit.id}`}
              value={visit.id}
              onPress={() =>
                choose(visit.id, { visit_id: visit.id, care_recipient_id: visit.careRecipientId })
              }
              style={[styles.row, index > 0 && styles.separated]}
            >
              <BaseContent
                imageUrl={visit.careRecipient?.image_url}
                name={getFullname(
                  visit.careRecipient,
                  t('multi_visit_check_in.visit.care_recipient_unknown'),
                )}
                additionalInfo={
                  times ? (
                    <PlannedTime times={tellPlannedTimes(times)} pill={inProgressShift && t('visit')} />
                  ) : null
                }
              />
            </BaseRadioItem>
          );
        })}
        {inProgressShift ? (
          <BaseRadioItem
            testID={`shift-${inProgressShift.id}`}
            value={inProgressShift.id}
            onPress={() => choose(inProgressShift.id, { shift_id: inProgressShift.id })}
            style={[styles.row, styles.separated]}
          >
            <ShiftBaseContent
              name={inProgressShift.name}
              additionalInfo={
                <PlannedTime
                  times={`${getTime(inProgressShift.start)} - ${getTime(inProgressShift.end)}`}
                  pill={t('shift')}
                />
              }
            />
          </BaseRadioItem>
        ) : null}
      </RadioGroup>
    </View>
  );
}

/**
 * The line between rows needs both styles: row gives the colour, but only separated gives a width.
 * The first visit goes without, so that no line stands at the top of the list.
 */
const styles = StyleSheet.create({
  content: { gap: theme.space.xs },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    padding: theme.space.sm,
    backgroundColor: theme.warning[1],
    borderRadius: theme.radii.card,
  },
  warningText: { flex: 1 },
  row: { paddingVertical: theme.space.sm, borderColor: theme.colors.lightGray },
  separated: { borderTopWidth: theme.borderWidths.default },
  time: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
});
