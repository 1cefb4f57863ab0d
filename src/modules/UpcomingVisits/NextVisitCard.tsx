import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getCallName, type Named } from '@/domain/personNames';
import type { RotaVisit } from '@/domain/rotas';
import { instant } from '@/i18n/times/agencyTimes';
import type { CareRecipientRota } from '@/state/careRecipientRota/careRecipientRotaTypes';
import { Card } from '@/ui/lists/Card';
import { LoadingBar } from '@/ui/lists/LoadingRows';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { isStillToCome } from './isStillToCome';
import { NextVisit } from './NextVisit';

/** Of several visits at the time of the first one, that to which somebody comes. */
function nextOf(visits: RotaVisit[]): RotaVisit | undefined {
  const [first] = visits;
  const isAtSameTime = ({ start_at }: RotaVisit) => instant(start_at) === instant(first?.start_at);
  return visits.find((visit) => isAtSameTime(visit) && visit.caregivers.length > 0) ?? first;
}

/** As high as a visit, so that what stands below it stays where it is. */
const Loading = () => (
  <View testID="loading-next-visit" aria-hidden style={styles.loading}>
    <LoadingBar width="64%" height={theme.lineHeights.h4 - theme.space.xs} />
    <LoadingBar width="40%" height={theme.lineHeights.p - theme.space.xs} />
  </View>
);

interface Props {
  careRecipient: Named;
  upcomingVisits: CareRecipientRota;
}

/** A client's next visit; what was known stays while it is fetched anew. */
export function NextVisitCard({ careRecipient, upcomingVisits }: Props) {
  const { t } = useTranslation();
  useEveryMinute();
  const { visits, loading, error, lastSyncAt } = upcomingVisits;
  const coming = visits.filter(isStillToCome);
  // What comes after the last visit of an old rota, nobody knows.
  const isKnown = !error && !!lastSyncAt && (!visits.length || coming.length > 0);
  if (!isKnown && !loading) return null;
  const name = getCallName(careRecipient);
  const visit = nextOf(coming);
  return (
    <Card style={styles.card}>
      <Heading fontSize="p" fontWeight="medium" color="darkGray">
        {t('care_recipient.next_visit.header', { name })}
      </Heading>
      {isKnown ? null : <Loading />}
      {isKnown && visit ? <NextVisit visit={visit} /> : null}
      {isKnown && !visit ? (
        <ThemedText regular color="darkGray">
          {t('care_recipient.next_visit.empty', { name })}
        </ThemedText>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: theme.space.xxs }, loading: { gap: theme.space.xs } });
