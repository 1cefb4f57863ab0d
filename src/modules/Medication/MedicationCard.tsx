import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { Card } from '@/ui/lists/Card';
import { CardTime } from '@/ui/lists/CardTime';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { AdministrationStatus } from './AdministrationStatus';
import type { LabelWithIcon } from './outcomeLabels';

export interface MedicationCardProps extends Partial<LabelWithIcon>, KitProps {
  title: string;
  /** The number of a blister pack; 0 for one without a number. */
  count?: number;
  subtitle?: string;
  /** The part of the day that stands above the card: read with it, as the same medicine may follow below the next. */
  slot?: string;
  /** When the dose is planned. */
  time?: string;
  isExactTime?: boolean;
  /** Its list holds other work as well. */
  isAmongTasks?: boolean;
  /** When the outcome was recorded. */
  recordedAt?: string;
  hasBeenAmended?: boolean;
  /** How many carers have recorded it: two may have met it in one visit. */
  recorders?: number;
  /** Still to be given, although the services noted that nobody has recorded it yet. */
  isOpen?: boolean;
  onSelected?(): void;
}

/** The name of a blister pack among those of the day. */
export const withNumber = (title: string, count?: number) => (count ? `${title} #${count}` : title);

/** The grey foot of a card whose record was changed afterwards. */
export function useAmendedFoot(hasBeenAmended = false, recorders = 1): ComponentProps<typeof Card>['foot'] {
  const { t } = useTranslation();
  if (!hasBeenAmended) return undefined;
  return {
    text: (recorders > 1
      ? t('medication.medication_card.recorders', { count: recorders })
      : t('medication.medication_card.amended')
    ).toUpperCase(),
    color: 'lightGray',
    textColor: 'charcoal',
  };
}

const Subtitle = ({ children }: { children: ReactNode }) => (
  <View style={styles.subtitle}>
    <ThemedText regular color="darkGray">
      {children}
    </ThemedText>
  </View>
);

/** What is to be given, or what became of it. */
export function MedicationCard({
  title,
  count,
  subtitle,
  slot,
  time,
  isExactTime,
  isAmongTasks = false,
  label,
  icon,
  recordedAt,
  hasBeenAmended,
  recorders,
  isOpen = false,
  onSelected,
  accessibilityLabel,
  testID,
  style,
}: MedicationCardProps) {
  const name = withNumber(title, count);
  const foot = useAmendedFoot(hasBeenAmended, recorders);
  const record = [recordedAt && readableDateStringWithTime(recordedAt), foot?.text];
  const spoken = [accessibilityLabel, name, subtitle, time ?? slot, label].filter(Boolean).join(', ');
  return (
    <Touchable
      testID={testID}
      aria-label={spoken}
      aria-valuetext={record.filter(Boolean).join(', ')}
      disabled={!onSelected}
      onPress={onSelected}
      style={style}
    >
      <Card isPast={!!recordedAt && !isOpen} foot={foot}>
        <View style={styles.row}>
          {isAmongTasks ? <SvgIcon name="Pill" size="lg" iconColour="darkPurple" /> : null}
          <View style={styles.texts}>
            <ThemedText fontSize="h5">{name}</ThemedText>
            {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
          </View>
          {time ? <CardTime time={time} isExact={isExactTime} /> : null}
        </View>
        {recordedAt ? <AdministrationStatus label={label} icon={icon} recordedAt={recordedAt} /> : null}
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Where a long name would break within its words, the time stands below it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    columnGap: theme.space.sm,
    rowGap: theme.space.xxs,
  },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 170, gap: theme.space.xs },
  subtitle: {
    alignSelf: 'flex-start',
    paddingHorizontal: theme.space.sm,
    paddingVertical: theme.space.xxs,
    backgroundColor: theme.colors.lightestPurple,
    borderRadius: theme.space.sm,
  },
});
