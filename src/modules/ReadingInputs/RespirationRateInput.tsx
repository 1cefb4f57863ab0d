import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/Button';
import { NumberInput, type ReadingInputProps } from '@/ui/NumberInput';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { EggTimer } from './EggTimer';
import { useStopwatch } from './useStopwatch';

export const MIN_BREATHS = 0;
export const MAX_BREATHS = 300;

interface Props extends ReadingInputProps {
  onTimerStart?(): void;
}

const minute = 60_000;

/** The carer counts the breaths of a minute. */
export function RespirationRateInput({ onTimerStart, ...reading }: Props) {
  const stopwatch = useStopwatch({ target: minute });
  return (
    <View style={styles.input}>
      <View style={styles.timer}>
        <View style={styles.progress}>
          <EggTimer elapsedMillis={stopwatch.elapsed} durationMillis={minute} />
        </View>
        <TimerButton {...getTimerButton(stopwatch, onTimerStart)} />
      </View>
      <NumberInput
        {...reading}
        unit="respirations/minute"
        increment="1"
        start="0"
        min={MIN_BREATHS}
        max={MAX_BREATHS}
        accessibilityLabel="breaths per minute"
      />
      <Button
        secondary
        text="Reset"
        accessibilityLabel="Reset respiration rate input"
        clickHandler={() => {
          stopwatch.reset();
          reading.onChange(undefined);
        }}
      />
    </View>
  );
}

interface TimerButtonProps {
  text: string;
  accessibilityLabel: string;
  onPress(): void;
}

function getTimerButton(
  { running, ended, start, pause, reset }: ReturnType<typeof useStopwatch>,
  onTimerStart?: () => void,
): TimerButtonProps {
  if (running) return { text: 'Pause', accessibilityLabel: 'Pause the timer', onPress: pause };
  if (ended) return { text: 'Reset', accessibilityLabel: 'Reset the timer', onPress: reset };
  return {
    text: 'Start',
    accessibilityLabel: 'Start the timer',
    onPress() {
      onTimerStart?.();
      start();
    },
  };
}

const TimerButton = ({ text, accessibilityLabel, onPress }: TimerButtonProps) => (
  <Touchable aria-label={accessibilityLabel} onPress={onPress} style={styles.button}>
    <ThemedText fontWeight="bold" color="darkTeal">
      {text}
    </ThemedText>
  </Touchable>
);

const styles = StyleSheet.create({
  input: { gap: theme.space.lg },
  timer: { flexDirection: 'row', alignItems: 'center' },
  progress: { flex: 3 },
  button: {
    flex: 1,
    minHeight: theme.touchTarget,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
