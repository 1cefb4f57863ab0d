/*
 * Joins a one-minute timer with a number field for the breaths counted in it. The stopwatch
 * decides what is shown: while it runs, the screen is kept on; once it has ended, the carer is
 * told and the buttons change. The number takes its own way through the reading props and is not
 * filled in by the timer, so it can also be entered without one.
 */
import { i18n } from '@/i18n/i18n';
import { useKeepAwake } from 'expo-keep-awake';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { NumberInput, type ReadingInputProps } from '@/ui/fields/NumberInput';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { EggTimer } from './EggTimer';
import { MinuteIsOver } from './MinuteIsOver';
import { useStopwatch } from './useStopwatch';

export const MIN_BREATHS = 0;
export const MAX_BREATHS = 300;

interface Props extends ReadingInputProps {
  /**
   * Called at each start, also when a paused count goes on.
   */
  onTimerStart?(): void;
}

const minute = 60_000;
/**
 * Basis for the width of the time at normal type. It grows with the font scale: at 1.5 it is 144.
 */
const timeWidth = 96;

/** The phone must not lock while the carer watches the client's chest. */
function ScreenStaysOn() {
  // A component of its own, because a hook cannot be called on a condition. Mounting it keeps the
  // phone awake, and unmounting it at a pause, a reset or the end lets the phone sleep again.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}

/** The carer counts the breaths of a minute. */
export function RespirationRateInput({ onTimerStart, ...reading }: Props) {
  const { t } = useTranslation();
  const stopwatch = useStopwatch({ target: minute });
  return (
    <View style={styles.input}>
      {stopwatch.running ? <ScreenStaysOn /> : null}
      <View style={styles.timer}>
        <View style={[styles.progress, { flexBasis: timeWidth * useWindowDimensions().fontScale }]}>
          <EggTimer elapsedMillis={stopwatch.elapsed} durationMillis={minute} />
        </View>
        <View style={styles.buttons}>
          <TimerButton {...getTimerButton(stopwatch, onTimerStart)} />
          {stopwatch.ended ? null : (
            <LinkButton
              text={t('wellbeing_report.timer.reset')}
              accessibilityLabel={t('spoken.reset_respiration')}
              clickHandler={() => {
                // This reset gives up the count, so the number is cleared with the time. The timer
                // button's reset, offered after the full minute, leaves the number as it is.
                stopwatch.reset();
                reading.onChange(undefined);
              }}
            />
          )}
        </View>
      </View>
      {stopwatch.ended ? <MinuteIsOver /> : null}
      <NumberInput
        {...reading}
        unit={t('wellbeing_report.respiratory_rate_unit')}
        increment="1"
        start="0"
        min={MIN_BREATHS}
        max={MAX_BREATHS}
        accessibilityLabel={t('spoken.breaths')}
      />
    </View>
  );
}

interface TimerButtonProps {
  /**
   * A key, since I18nText translates it; the label below is handed over already translated.
   */
  text: TranslationKey;
  accessibilityLabel: string;
  onPress(): void;
}

function getTimerButton(
  { running, ended, start, pause, reset }: ReturnType<typeof useStopwatch>,
  onTimerStart?: () => void,
): TimerButtonProps {
  // A stopwatch is not running and ended at once. What remains after both checks is one not yet
  // started or one that is paused, and both get the start button.
  if (running)
    return {
      text: 'wellbeing_report.timer.pause',
      accessibilityLabel: i18n.t('spoken.pause_timer'),
      onPress: pause,
    };
  if (ended)
    return {
      text: 'wellbeing_report.timer.reset',
      accessibilityLabel: i18n.t('spoken.reset_timer'),
      onPress: reset,
    };
  return {
    text: 'wellbeing_report.timer.start',
    accessibilityLabel: i18n.t('spoken.start_timer'),
    // The caller hears of the start before the stopwatch changes its state.
    onPress() {
      onTimerStart?.();
      start();
    },
  };
}

const TimerButton = ({ text, accessibilityLabel, onPress }: TimerButtonProps) => (
  <Touchable aria-label={accessibilityLabel} onPress={onPress} style={styles.button}>
    <I18nText i18n={text} fontWeight="bold" color="darkTeal" />
  </Touchable>
);

const styles = StyleSheet.create({
  input: { gap: theme.space.lg },
  // In large type the time keeps its width, and the buttons go below.
  timer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.space.med },
  progress: { flexGrow: 1, flexShrink: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: theme.space.med },
  button: {
    minWidth: 88,
    minHeight: theme.touchTarget,
    paddingHorizontal: theme.space.med,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.darkTeal,
    borderWidth: 1.5,
    borderRadius: theme.radii.full,
  },
});
