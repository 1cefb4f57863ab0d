import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { keyboards } from './keyboards';
import { NamedTextInput } from './NamedTextInput';
import { select } from './select';

export interface CodeInputHandle {
  /** Empties the field and asks for the next entry. */
  clear(): void;
}

interface Props {
  ref?: Ref<CodeInputHandle>;
  length: number;
  /** Shows dots, and lets no code from a text message in. */
  secure?: boolean;
  disabled?: boolean;
  onFilled(text: string): void;
  accessibilityLabel: string;
  testID?: string;
}

/** One real field under drawn cells, so that it works with screen readers, autofill and pasted codes. */
export function CodeInput({
  ref,
  length,
  secure = false,
  disabled = false,
  onFilled,
  accessibilityLabel,
  testID,
}: Props) {
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);

  const entry = useRef('');
  /** A phone may still show it when the first digit of the next entry is typed. */
  const lastEntry = useRef('');

  useImperativeHandle(ref, () => ({
    clear() {
      lastEntry.current = entry.current;
      setText('');
      field.current?.focus();
    },
  }));

  const change = (shown: string) => {
    const { current: last } = lastEntry;
    const isBehindLast = last !== '' && shown.length > last.length && shown.startsWith(last);
    if (!isBehindLast) lastEntry.current = '';
    const typed = isBehindLast ? shown.slice(last.length) : shown;
    const digits = typed.replace(/\D/g, '').slice(0, length);
    entry.current = digits;
    setText(digits);
    if (digits.length === length && text.length < length) onFilled(digits);
  };

  return (
    <View
      // What was wrong with the last code is read above the next one.
      ref={useUncovered()}
      style={[styles.row, { maxWidth: length * cellSize + (length - 1) * gap }, disabled && styles.disabled]}
    >
      {Array.from({ length }, (_, index) => {
        const isNext = isFocused && !disabled && index === Math.min(text.length, length - 1);
        return (
          <View key={index} aria-hidden style={[styles.cell, isNext && styles.next]}>
            {secure && text[index] ? <View style={styles.dot} /> : null}
            {secure ? null : (
              <ThemedText fontSize="h4" fontWeight="bold" maxFontSizeMultiplier={1}>
                {text[index]}
              </ThemedText>
            )}
          </View>
        );
      })}
      <NamedTextInput
        ref={field}
        autoFocus
        caretHidden
        readOnly={disabled}
        value={text}
        onChangeText={change}
        // Whichever cell is tapped, the last digit is the one that can be taken back.
        onSelectionChange={({ nativeEvent: { selection } }) => {
          if (selection.start < text.length) select(field, text.length, text.length);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        keyboardType={keyboards.digits}
        secureTextEntry={secure}
        autoComplete={secure ? 'off' : 'one-time-code'}
        textContentType={secure ? 'none' : 'oneTimeCode'}
        aria-label={accessibilityLabel}
        testID={testID}
        style={styles.field}
      />
    </View>
  );
}

const cellSize = 56;
const gap = theme.space.xs;

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap },
  disabled: { opacity: 0.5 },
  cell: {
    flex: 1,
    maxWidth: cellSize,
    height: cellSize,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.gray,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
  next: { borderColor: theme.colors.teal, borderWidth: theme.borderWidths.double },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: theme.neutral[5] },
  // Invisible but there: assistive technology passes over what is fully transparent or has no size.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, borderWidth: 0, outlineWidth: 0, color: 'transparent' },
});
