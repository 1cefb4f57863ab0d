import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { getCallName, type Named } from '@/domain/personNames';
import type { RotaVisit } from '@/domain/rotas';
import { instant } from '@/i18n/deviceDates';
import type { CareRecipientRota } from '@/state/careRecipientRota/careRecipientRotaTypes';
import { Card } from '@/ui/Card';
import { Heading } from '@/ui/Heading';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { isStillToCome } from './isStillToCome';
import { NextVisit } from './NextVisit';

/** Of several visits at the time of the first one, that to which somebody comes. */
function nextOf(visits: RotaVisit[]): RotaVisit | undefined {
  const [first] = visits;
  const isAtSameTime = ({ start_at }: RotaVisit) => instant(start_at) === instant(first?.start_at);
  return visits.find((visit) => isAtSameTime(visit) && visit.caregivers.length > 0) ?? first;
}

interface Props {
  careRecipient: Named;
  upcomingVisits: CareRecipientRota;
}

/** A client's next visit; nothing until it is known. */
export function NextVisitCard({ careRecipient, upcomingVisits }: Props) {
  const { t } = useTranslation();
  const { visits, loading, error, lastSyncAt } = upcomingVisits;
  if (loading || error || !lastSyncAt) return null;
  const coming = visits.filter(isStillToCome);
  // What comes after the last visit of an old rota, nobody knows.
  if (visits.length > 0 && !coming.length) return null;
  const name = getCallName(careRecipient);
  const visit = nextOf(coming);
  return (
    <Card style={styles.card}>
      <Heading fontSize="p" fontWeight="medium" color="darkGray">
        {t('care_recipient.next_visit.header', { name })}
      </Heading>
      {visit ? (
        <NextVisit visit={visit} />
      ) : (
        <ThemedText regular color="darkGray">
          {t('care_recipient.next_visit.empty', { name })}
        </ThemedText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: theme.space.xxs } });
