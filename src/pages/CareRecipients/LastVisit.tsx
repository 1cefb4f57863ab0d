/*
 * Heads a client's page with the picture, the name where the header has no room for it, and how
 * long ago somebody last visited. The log's items are narrowed to visits that took place, turned
 * into times and sorted, and the newest is put into words. The log's page number tells a log that
 * has not arrived from one without visits.
 */
import type { DateTime } from 'luxon';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { isVisitReportLogItem, type CareLogItem } from '@/domain/careLog';
import { getFullname } from '@/domain/personNames';
import { visitProgress } from '@/domain/visitEvents';
import { Progress } from '@/domain/visits';
import { instant, readTime } from '@/i18n/times/agencyTimes';
import { getTimeOfVisit } from '@/i18n/times/visitDurations';
import type { useCareLog } from '@/modules/CareLog/useCareLog';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { longestTitle } from '@/ui/header/HeaderTitle';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { ThemedText } from '@/ui/text/ThemedText';
import { useTimeSince } from '@/ui/text/useTimeSince';
import { theme } from '@/ui/theme';

/**
 * A component of its own because it uses a hook for the time since: it is drawn only when there is
 * a time, and a hook may not be called conditionally.
 */
function TimeOfVisit({ time }: { time: DateTime }) {
  const { t } = useTranslation();
  const values = { timeFromNow: useTimeSince(time), visitHour: time.toFormat('HH:mm') };
  return <>{t('last_visit_date.last_visit', values)}</>;
}

/** Nobody was there when the visit was cancelled. */
const tookPlace = (item: CareLogItem) =>
  isVisitReportLogItem(item) && visitProgress(item) !== Progress.CANCELLED;

/** Beside the way to the care plan, in every language. */
const longestInNarrow = 14;

interface Props {
  careRecipient: CareRecipientRecord;
  log: ReturnType<typeof useCareLog>;
}

/** The client, and when somebody was there last: until the log has arrived, nobody knows. */
export function LastVisit({ careRecipient, log }: Props) {
  const { t } = useTranslation();
  const name = getFullname(careRecipient);
  const { fontScale } = useWindowDimensions();
  // At size "h4" a name of 15 letters already counts as too long for the header.
  const longest = useTitleSize() === 'h4' ? longestInNarrow : longestTitle;
  const isCutInHeader = fontScale > 1.2 || name.length > longest;
  // The filter makes a new array, so the sort below leaves the log's own items in their order.
  const times = log.items.filter(tookPlace).map(getTimeOfVisit);
  // Newest first. Without any visit the first entry is undefined, and the text in "nothing" is
  // shown.
  const time = readTime(times.sort((a, b) => instant(b) - instant(a))[0]);
  // Before the first page is in, a blank fills the line, so that nobody reads "no recent visit"
  // too early.
  const nothing = log.page > 0 ? t('last_visit_date.no_recent_visit') : ' ';
  return (
    <HeadSheet style={styles.head}>
      <PersonPicture person={careRecipient} size={theme.imageSizes.lg} />
      {isCutInHeader ? (
        <ThemedText fontSize="h5" fontWeight="bold" textAlign="center">
          {name}
        </ThemedText>
      ) : null}
      <ThemedText regular color="darkGray" textAlign="center">
        {time ? <TimeOfVisit time={time} /> : nothing}
      </ThemedText>
    </HeadSheet>
  );
}

const styles = StyleSheet.create({
  head: {
    marginBottom: theme.space.xs,
    paddingTop: theme.space.xxs,
    alignItems: 'center',
    gap: theme.space.xs,
  },
});
