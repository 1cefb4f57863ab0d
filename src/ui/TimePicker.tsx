/*
 * Lets the user choose a time of day through one picker for each requested column. It holds no
 * state: each choice calls onChange with a complete new time, and the pickers show whatever value
 * the caller passes back.
 */
import { Picker } from '@react-native-picker/picker';
import { Platform, StyleSheet, View } from 'react-native';
import { pad } from '@/utils/pad';
import type { KitProps } from './kitProps';
import { theme } from './theme';

export interface TimeOfDay {
  hours: number;
  minutes: number;
  seconds: number;
}

/**
 * The columns are named after the fields of the time, so one name finds both the value and its
 * choices.
 */
type Column = keyof TimeOfDay;

export interface TimePickerProps extends KitProps {
  value: TimeOfDay;
  /** A column that does not show keeps its value. */
  columns: readonly Column[];
  /**
   * Gets the whole time, including the columns that are not shown. The caller must store it, or
   * the picker's selected value stays the old one.
   */
  onChange(value: TimeOfDay): void;
}

/**
 * The count is one more than the highest choice, as numbering starts at 0: 24 hours run from 0 to
 * 23.
 */
const choices: Record<Column, { label: string; count: number }> = {
  hours: { label: 'Hours', count: 24 },
  minutes: { label: 'Minutes', count: 60 },
  seconds: { label: 'Seconds', count: 60 },
};

/** A wheel or drop-down for each column, on 24 hours. */
export function TimePicker({ value, columns, onChange, accessibilityLabel, testID, style }: TimePickerProps) {
  // The copy of value keeps the other fields: at 9:05:30, choosing "40" for the minutes reports
  // hours 9, minutes 40, seconds 30. Number() turns a text back into a number, so the result keeps
  // to its type.
  return (
    <View role="group" testID={testID} aria-label={accessibilityLabel} style={[styles.row, style]}>
      {columns.map((column) => (
        <View key={column} style={[styles.column, Platform.OS !== 'ios' && styles.dropDown]}>
          <Picker
            aria-label={choices[column].label}
            accessibilityLabel={choices[column].label}
            selectedValue={value[column]}
            // The browser's drop-down gives texts.
            onValueChange={(chosen) => onChange({ ...value, [column]: Number(chosen) })}
            style={styles.picker}
            itemStyle={styles.item}
          >
            {Array.from({ length: choices[column].count }, (_, number) => (
              <Picker.Item key={number} value={number} label={pad(number, 2)} />
            ))}
          </Picker>
        </View>
      ))}
    </View>
  );
}

/**
 * Needed twice: the wheel on iOS takes the look of its rows from itemStyle, the other forms from
 * the picker's own style.
 */
const font = { fontFamily: theme.fonts.fontCircularStdMedium, fontSize: theme.fontSizes.h5 };

/**
 * Outside iOS the column draws the frame and ground, so the picker itself has no border and is
 * transparent; otherwise two frames could show.
 */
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
    ...font,
    minHeight: theme.controlHeight,
    borderWidth: 0,
    backgroundColor: 'transparent',
    color: theme.colors.charcoal,
  },
  item: { ...font, color: theme.colors.charcoal },
});
