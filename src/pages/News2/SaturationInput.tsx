/*
 * Takes a saturation together with the scale it is scored by. Both are entries of the surrounding
 * form, changed through setEntry, and nothing is recorded until that form is submitted. Choosing
 * scale 2 goes through a question first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsk } from '@/modules/Questions/useAsk';
import { OxygenSatsInput } from '@/modules/ReadingInputs/readingInputs';
import { SelectorRow } from '@/ui/fields/SelectorRow';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import type { ReadingProps } from './readingScreen';

const scales = [
  ['scale1', 'Scale 1'],
  ['scale2', 'Scale 2'],
] as const;

const scaleName = 'Oxygen saturation scale';

const scale2Rules = (
  <>
    <ThemedText regular color="darkGray">
      Use Scale 2 if target range is 88-92%, e.g. if in hypercapnic respiratory failure.
    </ThemedText>
    <ThemedText color="red" marginTop="xs">
      ONLY use Scale 2 under the direction of a qualified clinician.
    </ThemedText>
  </>
);

/** A saturation scores by one of two scales; whoever chooses the second is asked, once. */
export function SaturationInput({ entries, setEntry, error, track }: ReadingProps) {
  const ask = useAsk();
  // Lasts as long as this input stays mounted and starts as false even when scale 2 is already
  // recorded. After one yes the carer can switch back and forth unasked.
  const [isConfirmed, setIsConfirmed] = useState(false);
  // Anything other than scale 2, a missing entry included, shows as scale 1, so one option is
  // always selected.
  const scale = entries.o2_scale === 'scale2' ? 'scale2' : 'scale1';

  const choose = (chosen: typeof scale) => {
    track(`Select scale ${chosen === 'scale1' ? 1 : 2}`);
    if (chosen === 'scale1' || isConfirmed) {
      setEntry('o2_scale', chosen);
      return;
    }
    // The entry changes only in onConfirm. While the question is open, and after Cancel, the
    // selector keeps the scale it had.
    ask({
      title: scaleName,
      children: scale2Rules,
      confirmText: 'Record using scale 2',
      dismissText: 'Cancel',
      onConfirm() {
        track('Confirm change to scale 2');
        setIsConfirmed(true);
        setEntry('o2_scale', chosen);
      },
      onDismiss: () => track('Cancel change to scale 2'),
    });
  };

  return (
    <View style={styles.input}>
      <SelectorRow accessibilityLabel={scaleName} options={scales} value={scale} onPress={choose} />
      <OxygenSatsInput
        value={entries.o2_saturation}
        onChange={(value) => setEntry('o2_saturation', value)}
        error={error}
      />
    </View>
  );
}

const styles = StyleSheet.create({ input: { gap: theme.space.lg } });
