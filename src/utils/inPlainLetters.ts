const ligatures: Record<string, string> = { œ: 'oe', æ: 'ae', ß: 'ss' };

/** As somebody types it who looks for it in haste: "Œil", "Épaule" and "Fuß" are found as "oeil", "epaule" and "fuss". */
export const inPlainLetters = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[œæß]/g, (letter) => ligatures[letter] ?? letter)
    .trim();
