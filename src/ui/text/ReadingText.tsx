import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { ThemedText } from './ThemedText';

export interface ReadingTextProps extends KitProps {
  children: string;
}

/** A text that may fill pages: the paragraphs, which empty lines part, stand apart. */
export const ReadingText = ({ children, style, ...rest }: ReadingTextProps) => (
  <View {...rest} style={[styles.paragraphs, style]}>
    {children
      .trim()
      .split(/\s*\n\s*\n\s*/)
      .map((paragraph, index) => (
        <ThemedText key={index} regular>
          {paragraph}
        </ThemedText>
      ))}
  </View>
);

const styles = StyleSheet.create({ paragraphs: { gap: theme.space.sm } });
