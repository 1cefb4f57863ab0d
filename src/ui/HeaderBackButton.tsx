import { StyleSheet } from 'react-native';
import { I18nText } from './I18nText';
import type { KitProps } from './kitProps';
import { SvgIcon } from './SvgIcon';
import { theme, type Colour } from './theme';
import { Touchable } from './Touchable';

export interface HeaderBackProps extends KitProps {
  onPress?(): void;
  color?: Colour;
}

export function HeaderBackButton({ onPress, color = 'darkPurple', style, ...rest }: HeaderBackProps) {
  return (
    <Touchable
      testID="Back"
      accessibilityLabel="Navigate back"
      {...rest}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <SvgIcon name="ChevronLeft" size="lg" iconColour={color} />
      <I18nText
        i18n="global.back"
        color={color}
        fontWeight="bold"
        numberOfLines={1}
        maxFontSizeMultiplier={theme.maxFontScale}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: theme.touchTarget,
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.space.xs,
  },
});
