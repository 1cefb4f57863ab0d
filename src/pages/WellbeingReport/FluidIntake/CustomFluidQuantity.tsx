/*
 * Asks for the volume of a drink, either typed in millilitres or picked as one of the usual
 * containers. The parent owns the volume and the chosen size, and this component reports changes
 * through onChange. A container is either the whole answer, which also calls onSizeChosen, or an
 * amount added to what was typed. Which of the two applies is worked out from the props on each
 * render, and the button labels show it with a plus sign.
 */
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { writeVolume } from '@/i18n/language/writeVolume';
import { selectContainer } from '@/i18n/texts/drinkTables';
import { LargeNumberInputWithUnit } from '@/ui/fields/LargeNumberInputWithUnit';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import { useNumericText } from '@/ui/fields/useNumericText';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { parseMillilitres } from '../parseMillilitres';

interface Props {
  /**
   * In millilitres; undefined means that nothing is entered. A 0 is a volume, so a container is
   * then added to it.
   */
  volume?: number;
  /** Where the volume is that of one cup or glass: another one corrects it. */
  chosenSize?: number;
  onChange(volume?: number, chosenSize?: number): void;
  /** One of the sizes is the whole answer. */
  onSizeChosen(): void;
}

/** One cup or glass; or a volume that is typed, to which more of them can be added. */
export function CustomFluidQuantity({ volume, chosenSize, onChange, onSizeChosen }: Props) {
  const { i18n, t } = useTranslation();
  // The field works with text and the parent with a number, so the volume is converted in both
  // directions. undefined is passed through, as String(undefined) would put a word in the field.
  const { field, error } = useNumericText({
    value: volume === undefined ? undefined : String(volume),
    // Leaving out the second argument clears chosenSize. A typed 250 thus counts as typed, even if
    // a container holds just as much.
    onChange: (value) => onChange(value === undefined ? undefined : Number(value)),
    parse: parseMillilitres,
  });
  const errorId = useId();
  // True for an empty field, or when the volume is still that of the container picked last. Text
  // with an error never counts as empty, although its volume may be undefined.
  const isAnswer = !error && (volume === undefined || volume === chosenSize);
  const add = (size: number) => {
    // Empty field, tap on 250: the volume and the size become 250 and the step is complete. Coming
    // back and tapping 350 replaces it with 350. After a typed 100, a tap on 250 gives 350 and no
    // size, so another one gives 600.
    if (isAnswer) {
      // Reported first, so that the parent has the volume before it is told that the answer is
      // complete.
      onChange(size, size);
      onSizeChosen();
    } else onChange((volume ?? 0) + size);
  };
  // The containers depend on the language. Their volume is the React key and part of the testID,
  // so two containers of one language must not hold the same amount.
  return (
    <>
      <ReadingSpace>
        <LargeNumberInputWithUnit
          {...field}
          {...describedBy(errorId, error)}
          testID="fluid-custom-input"
          question={t('wellbeing_report.fluid_intake_quantity.how_much')}
          unit="ml"
          autoFocus={false}
        />
        <ErrorText id={errorId} textAlign="center" marginTop="xs">
          {error}
        </ErrorText>
      </ReadingSpace>
      <View style={styles.buttons}>
        {selectContainer(i18n.language).map(({ label, value_ml }) => (
          <Touchable
            key={value_ml}
            testID={`fluids_add_${value_ml}`}
            onPress={() => add(value_ml)}
            style={styles.third}
          >
            <View style={styles.button}>
              <ThemedText fontWeight="bold" color="darkTeal" textAlign="center">
                {isAnswer ? label : `+ ${label}`}
              </ThemedText>
              <ThemedText regular fontSize="medium" color="darkGray">
                {writeVolume(value_ml)}
              </ThemedText>
            </View>
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', padding: theme.space.sm },
  third: { width: '33.333%', padding: theme.space.xxs },
  button: {
    flexGrow: 1,
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    padding: theme.space.xs,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightPurple,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadow,
  },
});
