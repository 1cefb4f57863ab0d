import type { StyleProp, TextStyle } from 'react-native';
import { Asterisk } from '@/ui/text/Asterisk';
import { ThemedText } from '@/ui/text/ThemedText';

interface Props {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** Above a field or a choice that must not stay empty. */
export const RequiredLabel = ({ children, style }: Props) => (
  <ThemedText fontWeight="bold" style={style}>
    {children}
    <Asterisk />
  </ThemedText>
);
