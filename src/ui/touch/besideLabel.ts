/**
 * A label silences what a control shows. Given as the control's value, this is read after the label: the shown texts that
 * it doesn't hold.
 */
export function besideLabel(label = '', ...shown: unknown[]): string | undefined {
  const name = label.toLocaleLowerCase();
  const unsaid = shown.filter((part) => typeof part === 'string' && !name.includes(part.toLocaleLowerCase()));
  return label && unsaid.length > 0 ? unsaid.join(', ') : undefined;
}
