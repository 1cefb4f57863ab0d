import type { StyleProp, TextStyle } from 'react-native';
import { Asterisk } from '@/ui/text/Asterisk';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** Above a field or a choice that must not stay empty. */
export const RequiredLabel = ({ children, style }: Props) => (
  <ThemedText fontWeight="bold" color={theme.neutral[5]} style={style}>
    {children}
    <Asterisk />
  </ThemedText>
);
