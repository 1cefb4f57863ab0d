const letters: Record<string, string> = { œ: 'oe', æ: 'ae', ß: 'ss', ø: 'o', ł: 'l', đ: 'd' };

/**
 * As somebody types it who looks for it in haste: "Œil", "Épaule" and "Fuß" are found as "oeil", "epaule" and "fuss".
 * Phones write O’Brien with another apostrophe than computers, if any.
 */
export const inPlainLetters = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’‘ʼ`´]/g, '')
    .toLowerCase()
    .replace(/[œæßøłđ]/g, (letter) => letters[letter] ?? letter)
    .trim();

/** Finds the names that hold each word of the text, wherever it stands: "left hand" is "Hand (left)". */
export function searchFor(text: string): (name: string) => boolean {
  const words = inPlainLetters(text).split(/\s+/);
  return (name) => {
    const plain = inPlainLetters(name);
    return words.every((word) => plain.includes(word));
  };
}
