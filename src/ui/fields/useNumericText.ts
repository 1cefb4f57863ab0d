import { useState } from 'react';
import { writeNumber } from '@/i18n/language/writeNumber';
import { parseDecimalText } from './parseDecimalText';

interface Options {
  /** The owner's value in the owner's format, with a point. */
  value?: string;
  /** Told of every change of the text at once, so a press on any button finds what stands in the field. */
  onChange(value?: string): void;
  parse?(text: string): string | undefined;
  /** Prints the owner's value while nobody types. */
  format?(value: string): string;
  /** Refuses a keystroke; the text then stays as it was. */
  accept?(text: string): boolean;
}

interface Typed {
  text: string;
  meaning?: string;
  /** What the owner held when this was last compared. */
  ownerValue?: string;
  /** A sign was refused. Digits typed after it don't belong to the number: "1.5" would become 15. */
  isEnded?: boolean;
}

/**
 * Shows exactly what is typed until the field is left: a text printed from the stored number would swallow the
 * separator and turn 1.5 into 15. When the owner sets another value meanwhile, that one shows.
 */
export function useNumericText({ value, onChange, parse = parseDecimalText, format, accept }: Options) {
  const [typed, setTyped] = useState<Typed>();
  let shown = typed;
  if (typed && typed.ownerValue !== value) {
    const meaning = value === undefined ? undefined : parse(value);
    shown = meaning === typed.meaning ? { ...typed, ownerValue: value } : undefined;
    setTyped(shown);
  }
  const current = shown ? shown.text : value === undefined ? '' : writeNumber(format?.(value) ?? value);
  return {
    value: current,
    onChangeText(text: string) {
      const isAdded = text.length > current.length;
      if (shown?.isEnded && isAdded) return;
      const meaning = parse(text);
      if (accept && !accept(text)) {
        if (isAdded && /\d\D$/.test(text))
          setTyped({ text: current, meaning: parse(current), ownerValue: value, isEnded: true });
        return;
      }
      setTyped({ text, meaning, ownerValue: value });
      onChange(meaning);
    },
    onBlur() {
      setTyped(undefined);
    },
  };
}
