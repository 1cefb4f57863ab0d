/** Which form of a text a count takes: the text's own key is the singular, the one ending in "_plural" the rest. */
export function pluralSuffix(language: string, count: number): '' | '_plural' {
  const isSingular = language.startsWith('fr') ? Math.abs(count) <= 1 : count === 1;
  return isSingular ? '' : '_plural';
}
