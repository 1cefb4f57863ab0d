import { StyleSheet } from 'react-native';
import type { KitProps } from './kitProps';
import { theme, type Colour } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

export interface LinkButtonProps extends KitProps {
  text: string;
  clickHandler(): void;
  color?: Colour;
  noUnderline?: boolean;
}

export function LinkButton({
  text,
  clickHandler,
  color = 'charcoal',
  noUnderline = false,
  style,
  ...rest
}: LinkButtonProps) {
  return (
    <Touchable accessibilityLabel={text} {...rest} onPress={clickHandler} style={[styles.button, style]}>
      <ThemedText fontWeight="bold" textAlign="center" color={color} underline={!noUnderline}>
        {text}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: theme.touchTarget,
    minWidth: theme.touchTarget,
    paddingVertical: theme.space.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
