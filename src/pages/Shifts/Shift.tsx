/*
 * Shows one shift as numbered steps and records the times of check-in and check-out. Each step
 * reads its timestamp from the store, and a tap asks for confirmation before the action is
 * dispatched; the new timestamp then turns the step into a done one. Check-out opens only after
 * check-in, and check-in closes once the shift has ended. Another shift still in progress diverts
 * the carer to it.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { ScheduledShift } from '@/domain/shifts';
import { fromISOSetZone, getNow, toTime } from '@/i18n/times/dates';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import type { RootState } from '@/state/rootState';
import { shiftCheckIn, shiftCheckOut } from '@/state/shifts/shiftsActions';
import {
  getCheckInTimestamp,
  getCheckOutTimestamp,
  getInProgressShift,
  getNoteForShift,
  mustOfficeEnterTime,
} from '@/state/shifts/shiftsSelectors';
import { isShiftOver } from '@/state/shifts/shiftTimes';
import { getCurrentTimezone } from '@/state/user/userSelectors';
import { InformationBanner } from '@/ui/lists/InformationBanner';
import { Pill } from '@/ui/lists/Pill';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useEveryMinute } from '@/ui/timing/useEveryMinute';
import { formatDayAndTimeRange } from './formatTimeRange';
import { ShiftStep } from './ShiftStep';
import { useOpenedShift } from './useOpenedShift';

/** The two steps of a shift, which differ in their words alone. */
const steps = {
  in: {
    texts: 'shifts.check_in',
    event: 'Shift checked in',
    getTime: getCheckInTimestamp,
    record: shiftCheckIn,
  },
  out: {
    texts: 'shifts.check_out',
    event: 'Shift checked out',
    getTime: getCheckOutTimestamp,
    record: shiftCheckOut,
  },
} as const;

/** The time of a check-in or check-out as it shows, and whether the office has to enter it. */
function useRecorded(shiftId: string, type: keyof typeof steps) {
  const { t } = useTranslation();
  const zone = useSelector(getCurrentTimezone);
  // The step's own selector is picked from the table, so check-in and check-out share this code.
  // Without a timestamp no time is returned, and the page takes that to mean the step isn't done.
  const timestamp = useSelector((state: RootState) => steps[type].getTime(state, shiftId));
  // Can be true beside a recorded time: the row then shows as done and carries the warning.
  const isRefused = useSelector((state: RootState) => mustOfficeEnterTime(state, shiftId, type));
  return {
    time: timestamp && toTime(fromISOSetZone(timestamp, zone)),
    warning: isRefused ? t('shifts.time_refused') : undefined,
  };
}

/** When the shift is planned: those of other days have the same name. */
function usePlannedTime(shift?: ScheduledShift): string {
  const { i18n } = useTranslation();
  const zone = useSelector(getCurrentTimezone);
  // Empty for an unknown shift; the page then leaves out its heading and the question has no
  // planned time.
  return shift ? formatDayAndTimeRange(shift.start, shift.end, zone, i18n.language) : '';
}

/** Asks before it records: a wrong time is a wrong pay. */
function useConfirmation(shiftId: string, shift?: ScheduledShift) {
  const { t } = useTranslation();
  const ask = useAsk();
  // The store itself is used, not selectors, because the confirmation runs long after the render
  // that created it and has to see the state of that moment.
  const { dispatch, getState } = useStore<RootState>();
  const plannedTime = usePlannedTime(shift);
  // Returns one function for both steps; the type picks the words, the event and the action.
  return (type: keyof typeof steps) => {
    const { texts, event, getTime, record } = steps[type];
    // Both checks end silently: nothing is tracked or recorded, and the page already shows why.
    const confirm = () => {
      // A second tap on the button comes before the popup has gone.
      if (getTime(getState(), shiftId)) return;
      // The question may have stood there over night: the page says by now that the shift has ended.
      if (type === 'in' && shift && isShiftOver(shift, getCurrentTimezone(getState()))) return;
      // Placed after the checks, so a repeated tap isn't counted twice.
      void AnalyticsService.trackV2(event);
      // Records the moment of confirming, not the tap that opened the question: asked at 08:58 and
      // confirmed at 09:01, it is 09:01.
      dispatch(record(shiftId, getNow(getCurrentTimezone(getState())).toISO()!));
    };
    // Dismissing, by the button or by a touch outside, records nothing.
    ask({
      title: t(`${texts}.title`),
      subtitle: plannedTime,
      dismissText: t(`${texts}.cancel`),
      confirmText: t(`${texts}.confirm`),
      dismissOnTouchOutside: true,
      onConfirm: confirm,
    });
  };
}

/** One shift: the carer checks in, reads the office's note and checks out. */
export default function Shift() {
  const { t } = useTranslation();
  const ask = useAsk();
  const { shiftId, shiftName } = useRoute<PageRoute<'ShiftDetails'>>().params;
  const checkIn = useRecorded(shiftId, 'in');
  const checkOut = useRecorded(shiftId, 'out');
  // Decides whether the notes row exists, and so the number of the check-out row: 3 with a note, 2
  // without.
  const note = useSelector((state: RootState) => getNoteForShift(state, shiftId));
  // May be a different shift from the one on this page.
  const inProgress = useSelector(getInProgressShift);
  const shift = useOpenedShift(shiftId);
  const plannedTime = usePlannedTime(shift);
  const askFor = useConfirmation(shiftId, shift);
  const zone = useSelector(getCurrentTimezone);
  // Renders the page again as time passes; hasEnded depends on the clock, and no change in the
  // store would announce the end of the shift.
  useEveryMinute();
  // Only a shift without a check-in counts as ended. Whoever has checked in can still check out
  // after the planned end, and a shift that isn't found is not treated as ended.
  const hasEnded = !checkIn.time && !!shift && isShiftOver(shift, zone);
  useScreenView('Shift viewed', () => ({ shift_id: shiftId }), { useV2: true });

  // Has a single button, which opens the other shift so that it can be checked out first. A touch
  // outside closes it and stays here.
  const leadToShiftInProgress = ({ id, name }: NonNullable<typeof inProgress>) =>
    ask({
      title: t('shifts.check_in.error.title'),
      dismissText: null,
      confirmText: t('shifts.check_in.error.acknowledge'),
      dismissOnTouchOutside: true,
      // The id and name are those of the shift in progress, not of this page.
      onConfirm: () =>
        void NavigationService.navigate(MainStackScreen.SHIFT_DETAILS, { shiftId: id, shiftName: name }),
    });

  const pressCheckIn = () => {
    // A shift in progress blocks only until its planned end. If one planned until 14:00 was never
    // checked out, it diverts the carer at 13:30 but no longer once it is over, so a forgotten
    // check-out doesn't hold up the next shift.
    if (inProgress && !isShiftOver(inProgress, zone)) leadToShiftInProgress(inProgress);
    else askFor('in');
  };

  return (
    <PageContainer>
      <ScrollView>
        <HeadSheet style={styles.notice}>
          {plannedTime ? (
            <ThemedText fontSize="h5" fontWeight="bold" textAlign="center">
              {plannedTime}
            </ThemedText>
          ) : null}
          <Pill text="Beta" color="darkBlue" textColor="white" style={styles.beta} />
          <ThemedText regular color="darkGray" textAlign="center">
            {t('shifts.future_feature')}
          </ThemedText>
        </HeadSheet>
        {shift?.isTakenAway ? (
          <InformationBanner
            isWarning
            icon="AlertIcon"
            text={t('shifts.taken_away')}
            style={styles.takenAway}
          />
        ) : null}
        <ShiftStep
          testID="check-in-item"
          number={1}
          label={
            checkIn.time ? t('shifts.checked_in', { humanCheckInTime: checkIn.time }) : t('shifts.check_in')
          }
          warning={hasEnded ? t('shifts.ended') : checkIn.warning}
          isNext
          isDone={!!checkIn.time}
          onPress={checkIn.time || hasEnded ? undefined : pressCheckIn}
        />
        {note ? (
          <ShiftStep
            testID="notes-item"
            number={2}
            label={t('shifts.notes')}
            description={note}
            descriptionNumberOfLines={1}
            onPress={() =>
              void NavigationService.navigate(MainStackScreen.SHIFT_NOTES, { shiftId, shiftName })
            }
          />
        ) : null}
        <ShiftStep
          testID="check-out-item"
          number={note ? 3 : 2}
          label={
            checkOut.time
              ? t('shifts.checked_out', { humanCheckOutTime: checkOut.time })
              : t('shifts.check_out')
          }
          warning={checkOut.warning}
          isDone={!!checkOut.time}
          onPress={checkIn.time && !checkOut.time ? () => askFor('out') : undefined}
        />
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: theme.space.sm },
  beta: { alignSelf: 'center' },
  takenAway: { marginTop: 0, marginBottom: theme.space.sm },
});
