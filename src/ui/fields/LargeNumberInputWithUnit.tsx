import { View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { LargeNumberField, type LargeNumberFieldProps } from './LargeNumberField';
import { withXRay } from './withXRay';

interface Props extends Omit<LargeNumberFieldProps, 'keyboardType'> {
  value: string;
  unit: string;
  /** What the number answers: who starts in the field hears it with the unit. */
  question: string;
  onChangeText(text: string): void;
  onBlur?(): void;
}

/** Shows the text that it is given and nothing else: `useNumericText` keeps it as typed. */
export const LargeNumberInputWithUnit = withXRay(({ unit, question, ...field }: Props) => (
  <View>
    <LargeNumberField
      autoFocus
      aria-label={`${question}, ${unit}`}
      placeholder="0"
      {...field}
      keyboardType="decimal"
    />
    <ThemedText regular color="darkGray" textAlign="center">
      {unit}
    </ThemedText>
  </View>
));
