interface KeyPress {
  key: string;
  target: unknown;
  currentTarget: unknown;
  preventDefault(): void;
}

const steps: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };
const groups: Partial<Record<string, string>> = { radio: 'radiogroup', tab: 'tablist' };

/** The neighbour of one of several answers or tabs; after the last comes the first. */
function neighbourOf(control: Element, step: 1 | -1): HTMLElement | undefined {
  const role = control.getAttribute('role') ?? '';
  const group = groups[role] && control.closest(`[role=${groups[role]}]`);
  if (!group) return undefined;
  const all = Array.from(group.querySelectorAll<HTMLElement>(`[role=${role}]`));
  return all[(all.indexOf(control as HTMLElement) + step + all.length) % all.length];
}

/**
 * React Native's browser form answers the space bar for the role "button" alone, leaves Enter on a link to the browser,
 * which knows no address for it, and answers no arrow keys. These move the focus only: some answers lead on at once.
 */
export const browserKeys = (onPress: () => void) => ({
  onKeyDown: (event: KeyPress) => {
    if (event.target !== event.currentTarget) return;
    const step = steps[event.key];
    const neighbour = step && neighbourOf(event.currentTarget as Element, step);
    const isPress =
      event.key === ' ' ||
      (event.key === 'Enter' && (event.currentTarget as Element).getAttribute('role') === 'link');
    if (!isPress && !neighbour) return;
    event.preventDefault();
    if (neighbour) neighbour.focus();
    else onPress();
  },
});
