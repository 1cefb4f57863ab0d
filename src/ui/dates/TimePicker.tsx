/*
 * Lets the user set hours, minutes and seconds, with one control for each column asked for. On iOS
 * that is a `Wheel`, elsewhere a `Picker`, and both report through `choose`, which puts the new
 * number into the whole time and passes it to `onChange`. The parent holds the value; a ref beside
 * it carries turns that the parent has not yet sent back.
 */
import { Picker } from '@react-native-picker/picker';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { pad } from '@/utils/pad';
import { Wheel } from './Wheel';

export interface TimeOfDay {
  hours: number;
  minutes: number;
  seconds: number;
}

/**
 * Tied to the fields of `TimeOfDay`, so a new field there also demands an entry in `counts`.
 */
type Column = keyof TimeOfDay;

export interface TimePickerProps extends KitProps {
  value: TimeOfDay;
  /** A column that does not show keeps its value. */
  columns: readonly Column[];
  onChange(value: TimeOfDay): void;
}

/**
 * How many numbers a column offers, starting at 0: hours end at 23, minutes and seconds at 59.
 */
const counts: Record<Column, number> = { hours: 24, minutes: 60, seconds: 60 };

/** A wheel or drop-down for each column, on 24 hours. */
export function TimePicker({ value, columns, onChange, accessibilityLabel, testID, style }: TimePickerProps) {
  const { t } = useTranslation();
  // Two wheels may come to rest before the first has redrawn the screen.
  const latest = useRef(value);
  // Without a dependency list this runs after every render, so the ref falls back to what the
  // parent really holds, even when it took another time than the one chosen.
  useEffect(() => {
    latest.current = value;
  });
  const choose = (column: Column, number: number) => {
    // Built on the ref, not on `value`: at 9:30, turning to 14 hours and then 5 minutes before a
    // redraw gives 14:05, where `value` would give 9:05. The ref is set before `onChange`, so that
    // the next turn finds it.
    latest.current = { ...latest.current, [column]: number };
    onChange(latest.current);
  };
  return (
    <View role="group" testID={testID} aria-label={accessibilityLabel} style={[styles.row, style]}>
      {columns.map((column) => {
        // The column's name is part of the translation key, so renaming a field of `TimeOfDay`
        // would lose its label.
        const label = t(`wellbeing_report.seizures.${column}`);
        const count = counts[column];
        return Platform.OS === 'ios' ? (
          <View key={column} style={styles.column}>
            <Wheel
              accessibilityLabel={label}
              count={count}
              value={value[column]}
              onTurn={(number) => choose(column, number)}
            />
          </View>
        ) : (
          <View key={column} style={[styles.column, styles.dropDown]}>
            <Picker
              aria-label={label}
              accessibilityLabel={label}
              selectedValue={value[column]}
              // The browser's drop-down gives texts.
              onValueChange={(chosen) => choose(column, Number(chosen))}
              style={styles.picker}
            >
              {Array.from({ length: count }, (_, number) => (
                <Picker.Item key={number} value={number} label={pad(number, 2)} />
              ))}
            </Picker>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  column: { flex: 1 },
  dropDown: {
    backgroundColor: theme.colors.white,
    borderWidth: theme.borderWidths.default,
    borderColor: theme.colors.gray,
    borderRadius: theme.radii.card,
    paddingHorizontal: theme.space.xs,
  },
  picker: {
    fontFamily: theme.fonts.fontCircularStdMedium,
    fontSize: theme.fontSizes.h5,
    minHeight: theme.controlHeight,
    borderWidth: 0,
    backgroundColor: 'transparent',
    color: theme.colors.charcoal,
  },
});
