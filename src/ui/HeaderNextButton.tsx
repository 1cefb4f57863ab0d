/*
 * Draws the header's button for going on, with its text passed as the child of the shared header
 * button.
 */
import { HeaderButton } from './HeaderButton';
import type { KitProps } from './kitProps';

export interface HeaderNextButtonProps extends KitProps {
  text: string;
  onPress(): void;
}

export const HeaderNextButton = ({ text, ...rest }: HeaderNextButtonProps) => (
  <HeaderButton leads="on" {...rest}>
    {text}
  </HeaderButton>
);
