import isEqual from 'fast-deep-equal';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { getFullname } from '@/domain/personNames';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import type { AgencyWithInfo } from '@/state/user/userSelectors';
import { ListItem } from '@/ui/ListItem';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { formatTimeRange } from './formatTimeRange';
import { RightIconWithPopup } from './RightIconWithPopup';

export interface VisitCardProps {
  visit: ScheduledVisit;
  caregiverId: string;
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
  const { t } = useTranslation();
  const { visit, caregiverId, disabled, agency } = card;
  const { careRecipient, caregivers, is_time_critical } = visit;
  const isInProgress = getVisitStatus(visit, caregiverId) === VisitStatus.IN_PROGRESS;
  const involvement = caregivers?.find(({ user }) => user.id === caregiverId)?.interaction_type?.label;
  const name = getFullname(careRecipient);
  const time = formatTimeRange(visit.start_at, visit.end_at);
  const isElsewhere = agency && !agency.isCurrent;
  return (
    <Touchable
      testID={`visit-${visit.id}`}
      aria-label="Select visit"
      aria-valuetext={`${name}, ${time}`}
      disabled={disabled}
      onPress={() => onSelect(visit)}
    >
      <ListItem
        pictureUrl={careRecipient?.image_url || 'NO_IMAGE'}
        label={name}
        labelColor={isInProgress ? theme.brand[5] : undefined}
        description={
          <ThemedText fontWeight="bold" color={isInProgress ? theme.brand[4] : 'charcoal'}>
            {time}
          </ThemedText>
        }
        right={<RightIconWithPopup {...card} />}
        rowStyle={isInProgress ? styles.inProgress : isElsewhere && styles.elsewhere}
      >
        {is_time_critical ? (
          <ThemedText fontSize="medium" fontWeight="bold" color="red">
            {t('visits_list.time_critical')}
          </ThemedText>
        ) : null}
        {[involvement, agency?.name].map(
          (text) =>
            text && (
              <ThemedText key={text} regular fontSize="medium" color="darkGray">
                {text}
              </ThemedText>
            ),
        )}
      </ListItem>
    </Touchable>
  );
}, isEqual);

const styles = StyleSheet.create({
  inProgress: { backgroundColor: theme.brand[0] },
  elsewhere: { backgroundColor: theme.colors.lightestBlue },
});
