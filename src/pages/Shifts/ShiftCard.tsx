/*
 * Renders a shift as a row of a list, with its times and its state, and opens the shift's page on
 * a tap. The state comes from the store: a check-out time makes it done, and being the shift in
 * progress highlights it.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { ScheduledShift } from '@/domain/shifts';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { RootState } from '@/state/rootState';
import { getCheckOutTimestamp, getInProgressShift } from '@/state/shifts/shiftsSelectors';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { formatTimeRange } from './formatTimeRange';

interface Props {
  shift: ScheduledShift;
  agencyTimezone: string;
}

export function ShiftCard({ shift: { id, name, start, end }, agencyTimezone }: Props) {
  const { t } = useTranslation();
  // Done wins over in progress in the status text; with neither, the row has no status and a quiet
  // icon.
  const isCompleted = useSelector((state: RootState) => !!getCheckOutTimestamp(state, id));
  // Compared by id within the selector, so the result is a boolean and a card renders again only
  // when its own answer changes.
  const isInProgress = useSelector((state: RootState) => getInProgressShift(state)?.id === id);
  return (
    <PressableListItem
      testID={`shift-${id}`}
      accessibilityLabel={t('spoken.select_shift')}
      icon={iconPaths.Shift}
      isIconQuiet={!isCompleted && !isInProgress}
      label={name}
      description={formatTimeRange(start, end, agencyTimezone)}
      isNow={isInProgress}
      rightTick={isCompleted}
      status={isCompleted ? t('global.done') : isInProgress ? t('global.in_progress') : undefined}
      onPress={() =>
        void NavigationService.navigate(MainStackScreen.SHIFT_DETAILS, { shiftId: id, shiftName: name })
      }
    />
  );
}
