import { useTranslation } from 'react-i18next';
import { writeNumber } from '@/i18n/language/writeNumber';
import { Decimal } from 'decimal.js';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { formatDecimal } from '@/utils/formatDecimal';
import { LargeNumberField } from './LargeNumberField';
import { useNumericText } from './useNumericText';

export interface ReadingInputProps {
  /** A decimal as `parseDecimalText` gives it: steps stay exact, and 0 is a reading. */
  value?: string;
  /** Told of each keystroke, so whatever button is pressed next finds what stands in the field. */
  onChange(value?: string): void;
  /** Shown while there is a reading. */
  error?: string;
}

interface NumberInputProps extends ReadingInputProps {
  unit?: string;
  /** The field shows as many decimals as the step has, and more where the reading has more. */
  increment: string;
  placeholder?: string;
  /** Shown in an empty field, and where the steps begin. */
  start?: string;
  /** The bounds end the steps. What is typed may lie beyond them. */
  min?: number;
  max?: number;
  accessibilityLabel: string;
}

/** One number, typed or reached in steps. */
export function NumberInput({
  value,
  onChange,
  error,
  unit = '',
  increment,
  start,
  placeholder = start,
  min,
  max,
  accessibilityLabel,
}: NumberInputProps) {
  const { t } = useTranslation();
  const decimals = new Decimal(increment).decimalPlaces();
  const { field, error: unreadable } = useNumericText({
    value,
    onChange,
    format: (number) => formatDecimal(number, decimals),
  });
  const base = value ?? start;
  const errorId = useId();
  const shownError = value === undefined ? unreadable : error;
  const spokenStep = `${writeNumber(increment)}${unit}`;
  const step = (change: string) => {
    if (base !== undefined) onChange(new Decimal(base).plus(change).toFixed());
  };
  return (
    <View>
      <View style={styles.row}>
        <Operator
          accessibilityLabel={t('spoken.decrease_by', { step: spokenStep })}
          reading={field.value}
          sign={iconPaths.Minus}
          disabled={base === undefined || (min !== undefined && Number(base) <= min)}
          onPress={() => step(`-${increment}`)}
        />
        <View style={styles.reading}>
          <LargeNumberField
            {...field}
            {...describedBy(errorId, shownError)}
            autoFocus
            testID="number-input"
            aria-label={accessibilityLabel}
            // Phones take whole numbers here and stop the app at any other; the text is what they read out.
            accessibilityValue={{
              min,
              max,
              now: base === undefined ? undefined : Math.round(Number(base)),
              text: field.value,
            }}
            keyboardType={decimals === 0 ? 'number' : 'decimal'}
            placeholder={placeholder}
            style={styles.field}
          />
          <ThemedText regular color="darkGray" textAlign="center" maxFontSizeMultiplier={theme.maxFontScale}>
            {unit.replace('/', breakable)}
          </ThemedText>
        </View>
        <Operator
          accessibilityLabel={t('spoken.increase_by', { step: spokenStep })}
          reading={field.value}
          sign={iconPaths.Plus}
          disabled={base === undefined || (max !== undefined && Number(base) >= max)}
          onPress={() => step(increment)}
        />
      </View>
      {shownError ? (
        <ErrorText id={errorId} textAlign="center" marginTop="sm">
          {shownError}
        </ErrorText>
      ) : null}
    </View>
  );
}

/** Where a long unit may go on in the next line: "Schläge/Minute". */
const breakable = '/\u200B';

interface OperatorProps {
  accessibilityLabel: string;
  /** Said after each step. */
  reading: string;
  sign: string;
  disabled: boolean;
  onPress(): void;
}

const Operator = ({ accessibilityLabel, reading, sign, disabled, onPress }: OperatorProps) => (
  <Touchable
    aria-label={accessibilityLabel}
    aria-valuetext={reading}
    disabled={disabled}
    onPress={onPress}
    style={[styles.operator, disabled && styles.disabled]}
  >
    <LineDrawing path={sign} size={28} colour={disabled ? theme.colors.gray : theme.colors.teal} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  reading: { flex: 1, minWidth: 0 },
  field: { width: '100%' },
  operator: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.teal,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.full,
  },
  disabled: { borderColor: theme.colors.gray },
});
