import { HeaderButton } from './HeaderButton';
import { I18n } from './I18n';
import type { KitProps } from './kitProps';
import type { Colour } from './theme';

export interface HeaderBackProps extends KitProps {
  onPress?(): void;
  color?: Colour;
}

export const HeaderBackButton = (props: HeaderBackProps) => (
  <HeaderButton leads="back" testID="Back" accessibilityLabel="Navigate back" {...props}>
    <I18n t="global.back" />
  </HeaderButton>
);
