import type { ReactNode } from 'react';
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
  return (
    <G
      id={id}
      accessible={attributes.display !== 'none'}
      accessibilityLabel={label}
      {...rest}
      onPress={guardedPress(onPress, drawing)}
    >
      {children}
    </G>
  );
}
