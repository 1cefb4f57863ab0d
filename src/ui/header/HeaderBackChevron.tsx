/*
 * A back control that shows a chevron alone, for callers that hold the same props as for the
 * worded one. As nothing is written on it, the translated label is what names it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import { resolveColour, theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import type { HeaderBackProps } from './HeaderBackButton';

/**
 * The caller may replace the label, but not `control`, which is set after the spread.
 */
export function HeaderBackChevron({ onPress, color = 'darkPurple', style, ...rest }: HeaderBackProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID="chevron-header-back"
      accessibilityLabel={t('spoken.navigate_back')}
      {...rest}
      control="back"
      onPress={onPress}
      style={[styles.button, style]}
    >
      <LineDrawing path={iconPaths.ChevronLeft} size={40} colour={resolveColour(color)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
