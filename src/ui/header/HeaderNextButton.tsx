/*
 * Draws `text` as a header button that leads on, with the chevron after it.
 */
import type { KitProps } from '@/ui/kitProps';
import { HeaderButton } from './HeaderButton';

export interface HeaderNextButtonProps extends KitProps {
  text: string;
  onPress(): void;
}

export const HeaderNextButton = ({ text, ...rest }: HeaderNextButtonProps) => (
  <HeaderButton leads="on" {...rest}>
    {text}
  </HeaderButton>
);
