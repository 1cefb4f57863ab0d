import { useTranslation } from 'react-i18next';
import { HeaderButton } from './HeaderButton';
import type { KitProps } from './kitProps';
import type { Colour } from './theme';
import { useIsNarrow } from './useIsNarrow';

export interface HeaderBackProps extends KitProps {
  onPress?(): void;
  color?: Colour;
}

/** In a narrow window the page's title needs the room of the word. */
export function HeaderBackButton(props: HeaderBackProps) {
  const { t } = useTranslation();
  return (
    <HeaderButton
      leads="back"
      testID="Back"
      accessibilityLabel="Navigate back"
      isWordless={useIsNarrow()}
      {...props}
    >
      {t('global.back')}
    </HeaderButton>
  );
}
