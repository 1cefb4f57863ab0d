import { StyleSheet } from 'react-native';
import type { KitProps } from './kitProps';
import { SvgIcon } from './SvgIcon';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

export interface HeaderNextButtonProps extends KitProps {
  text: string;
  onPress(): void;
}

export function HeaderNextButton({ text, onPress, style, ...rest }: HeaderNextButtonProps) {
  return (
    <Touchable {...rest} onPress={onPress} style={[styles.button, style]}>
      <ThemedText
        color="darkPurple"
        fontWeight="bold"
        numberOfLines={1}
        maxFontSizeMultiplier={theme.maxFontScale}
      >
        {text}
      </ThemedText>
      <SvgIcon name="ChevronRight" size="lg" iconColour="darkPurple" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: theme.touchTarget,
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.space.xs,
  },
});
