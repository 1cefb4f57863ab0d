import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { selectContainer } from '@/i18n/drinkTables';
import { LargeNumberInputWithUnit } from '@/ui/LargeNumberInputWithUnit';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useNumericText } from '@/ui/useNumericText';
import { ReadingSpace } from '@/ui/ReadingSpace';

interface Props {
  volume?: number;
  onChange(volume?: number): void;
}

/** Typed, or put together from cups and glasses. */
export function CustomFluidQuantity({ volume, onChange }: Props) {
  const { i18n } = useTranslation();
  const field = useNumericText({
    value: volume === undefined ? undefined : String(volume),
    onChange: (value) => onChange(value === undefined ? undefined : Number(value)),
    accept: (text) => /^[\d.,]*$/.test(text),
  });
  return (
    <>
      <ReadingSpace>
        <LargeNumberInputWithUnit
          {...field}
          testID="fluid-custom-input"
          unit="ml"
          placeholder="0"
          autoFocus={false}
          maxInputLength={7}
        />
      </ReadingSpace>
      <View style={styles.buttons}>
        {selectContainer(i18n.language).map(({ label, value_ml }) => (
          <Touchable
            key={value_ml}
            testID={`fluids_add_${value_ml}`}
            onPress={() => onChange((volume ?? 0) + value_ml)}
            style={styles.third}
          >
            <View style={styles.button}>
              <ThemedText fontWeight="bold" color="darkTeal" textAlign="center">{`+ ${label}`}</ThemedText>
              <ThemedText regular fontSize="medium" color="darkGray">{`${value_ml}ml`}</ThemedText>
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
