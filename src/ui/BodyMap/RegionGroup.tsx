import { Children, type ReactNode } from 'react';
import type { Appearance } from '@/ui/touch/strayPress';
import { G } from '@/ui/drawings/svg';
import { guardedPress, type RegionAttributes } from './interaction';

export interface RegionGroupProps {
  id: string;
  drawing: Appearance;
  label: string;
  attributes: RegionAttributes;
  children: ReactNode;
}

export function RegionGroup({ id, drawing, label, attributes, children }: RegionGroupProps) {
  // A hidden region would take no presses; its opacity hides it well enough.
  const { visibility, onPress, ...rest } = attributes;
  const [first, ...others] = Children.toArray(children);
  return (
    <G id={id} {...rest} onPress={guardedPress(onPress, drawing)}>
      {/* Screen readers press the middle of what they name: between the two sides of an ankle lies the heel. */}
      <G accessible={attributes.display !== 'none'} accessibilityLabel={label}>
        {first}
      </G>
      {others}
    </G>
  );
}
