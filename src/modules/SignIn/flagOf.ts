const firstFlagLetter = 0x1f1e6 - 'A'.charCodeAt(0);

/** The flag of a country named by its two letters. */
export const flagOf = (country: string) =>
  String.fromCodePoint(...[...country].map((letter) => firstFlagLetter + letter.charCodeAt(0)));
