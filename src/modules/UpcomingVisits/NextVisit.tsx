/*
 * Draws one visit: when it starts, and below that its carers. In the list of upcoming visits the
 * start is written smaller, and a cancelled visit shows a pill in place of the carers.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getFullname } from '@/domain/personNames';
import type { RotaVisit } from '@/domain/rotas';
import { VisitStatus } from '@/domain/visits';
import { readTime } from '@/i18n/times/agencyTimes';
import { writeDate } from '@/i18n/times/writeDate';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { Pill } from '@/ui/lists/Pill';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { capitalise } from '@/utils/capitalise';

/**
 * Commas and spaces count too. The dots come on top, so the longest text has 38 characters.
 */
const mostLetters = 35;

/**
 * Joined first and cut afterwards, so the cut may fall inside a name. Without caregivers the
 * result is an empty string, which the component replaces by the text for a visit not yet
 * allocated.
 */
const namesOf = ({ caregivers }: RotaVisit): string => {
  const names = caregivers.map(({ user }) => getFullname(user)).join(', ');
  return names.length > mostLetters ? `${names.slice(0, mostLetters)}...` : names;
};

interface Props {
  visit: RotaVisit;
  /** One of many, rather than the next one of a client. */
  isUpcomingVisitsTab?: boolean;
}

/** When a coming visit begins, and who comes. */
export function NextVisit({ visit, isUpcomingVisitsTab = false }: Props) {
  const { t } = useTranslation();
  // A start that gives no time leaves the heading empty; the carers are still shown.
  const start = readTime(visit.start_at);
  return (
    <View style={styles.visit}>
      <ThemedText fontSize={isUpcomingVisitsTab ? 'h5' : 'h4'} fontWeight="bold">
        {start ? capitalise(writeDate(start, 'weekdayDateAndTime')) : ''}
      </ThemedText>
      {isUpcomingVisitsTab && visit.status === VisitStatus.CANCELLED ? (
        <Pill text={t('care_recipient.next_visit.cancelled')} color="lightRed" textColor="darkestRed" />
      ) : (
        <View style={styles.carers}>
          <SvgIcon name="SingleUser" iconColour="darkGray" />
          <ThemedText regular color="darkGray" style={styles.names}>
            {namesOf(visit) || t('care_recipient.next_visit.not_allocated')}
          </ThemedText>
        </View>
      )}
    </View>
  );
}

/**
 * The names take the rest of the row beside the icon, so long ones wrap there.
 */
const styles = StyleSheet.create({
  visit: { gap: theme.space.xs },
  carers: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  names: { flex: 1 },
});
