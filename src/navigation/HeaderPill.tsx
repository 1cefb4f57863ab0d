/*
 * Draws a short text in a white outline that can be pressed. The outer Touchable takes the press
 * and the inner View carries the border, so the two can differ in size.
 */
import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  text: string;
  onPress(): void;
  testID: string;
}

/** A small button in white; its target is larger than what is drawn. */
export const HeaderPill = ({ text, onPress, testID }: Props) => (
  <Touchable testID={testID} onPress={onPress} style={styles.target}>
    <View style={styles.pill}>
      <ThemedText
        fontSize="medium"
        fontWeight="bold"
        color="white"
        numberOfLines={1}
        maxFontSizeMultiplier={theme.maxFontScale}
      >
        {text}
      </ThemedText>
    </View>
  </Touchable>
);

/**
 * The pill is 15 higher than its text: twice 6 of padding and twice 1.5 of border. The target's
 * minimum height makes up the rest.
 */
const styles = StyleSheet.create({
  target: { minHeight: theme.touchTarget, justifyContent: 'center', paddingHorizontal: theme.space.xs },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: theme.space.med,
    borderWidth: 1.5,
    borderColor: theme.colors.white,
    borderRadius: theme.radii.full,
  },
});
