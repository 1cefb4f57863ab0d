/*
 * Draws a region as an SVG group in the browser: a button for pointer and keyboard when it has an
 * onPress, otherwise a labelled image.
 */
import { useRef, type KeyboardEvent } from 'react';
import { guardedPress } from './interaction';
import type { RegionGroupProps } from './RegionGroup';

export function RegionGroup({ id, drawing, label, attributes, children }: RegionGroupProps) {
  const isHeld = useRef(false);
  const { onPress, onPressOut, fill, stroke, opacity, display } = attributes;

  // Pointer up and pointer leave both end here. The flag falls with the first, so onPressOut runs
  // once for a press, and not when a pointer merely passes over.
  const release = () => {
    if (isHeld.current) onPressOut?.();
    isHeld.current = false;
  };
  const control = {
    role: 'button',
    tabIndex: 0,
    pointerEvents: 'fill', // the whole area, whatever is painted
    style: { cursor: 'pointer' },
    onPointerDown: () => {
      isHeld.current = true;
    },
    onPointerUp: release,
    onPointerLeave: release,
    onClick: guardedPress(onPress, drawing),
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      // Space would scroll the page.
      event.preventDefault();
      onPress?.();
    },
  };
  return (
    <g
      id={id}
      aria-label={label}
      {...{ fill, stroke, opacity, display }}
      {...(onPress ? control : { role: 'img' })}
    >
      {children}
    </g>
  );
}
