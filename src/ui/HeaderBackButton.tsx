import { useTranslation } from 'react-i18next';
import { HeaderButton } from './HeaderButton';
import type { KitProps } from './kitProps';
import type { Colour } from './theme';

export interface HeaderBackProps extends KitProps {
  onPress?(): void;
  color?: Colour;
}

export function HeaderBackButton(props: HeaderBackProps) {
  const { t } = useTranslation();
  return (
    <HeaderButton leads="back" testID="Back" accessibilityLabel="Navigate back" {...props}>
      {t('global.back')}
    </HeaderButton>
  );
}
