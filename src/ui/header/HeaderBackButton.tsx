/*
 * The back control with a translated word, built on the shared header button. The caller's props
 * are spread last, so a label of their own replaces the default one, and the chevron stays when
 * the word goes.
 */
import { useTranslation } from 'react-i18next';
import type { KitProps } from '@/ui/kitProps';
import { useIsNarrow } from '@/ui/screen/useIsNarrow';
import type { Colour } from '@/ui/theme';
import { HeaderButton } from './HeaderButton';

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
      accessibilityLabel={t('spoken.navigate_back')}
      isWordless={useIsNarrow()}
      {...props}
    >
      {t('global.back')}
    </HeaderButton>
  );
}
