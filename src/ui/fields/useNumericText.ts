import { useState } from 'react';
import { writeNumber } from '@/i18n/language/writeNumber';
import { parseDecimalText } from './parseDecimalText';
import { useUnreadableNumber } from './useUnreadableNumber';

interface Options {
  /** The owner's value in the owner's format, with a point. */
  value?: string;
  /** Told of every change of the text at once, so a press on any button finds what stands in the field. */
  onChange(value?: string): void;
  parse?(text: string): string | undefined;
  /** Prints the owner's value while nobody types. */
  format?(value: string): string;
}

interface Typed {
  text: string;
  meaning?: string;
  /** What the owner held when this was last compared. */
  ownerValue?: string;
}

/**
 * Shows exactly what is typed until the field is left: a text printed from the stored number would swallow the
 * separator and turn 1.5 into 15. When the owner sets another value meanwhile, that one shows. No keystroke is refused:
 * what gives no number stays, with an error beside it, until somebody corrects it.
 */
export function useNumericText({ value, onChange, parse = parseDecimalText, format }: Options) {
  const [typed, setTyped] = useState<Typed>();
  let shown = typed;
  if (typed && typed.ownerValue !== value) {
    const meaning = value === undefined ? undefined : parse(value);
    shown = meaning === typed.meaning ? { ...typed, ownerValue: value } : undefined;
    setTyped(shown);
  }
  const current = shown ? shown.text : value === undefined ? '' : writeNumber(format?.(value) ?? value);
  const error = useUnreadableNumber(current, value);
  return {
    error,
    field: {
      value: current,
      onChangeText(text: string) {
        const meaning = parse(text);
        setTyped({ text, meaning, ownerValue: value });
        onChange(meaning);
      },
      onBlur() {
        if (!error) setTyped(undefined);
      },
    },
  };
}
