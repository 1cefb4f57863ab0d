import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ReadingText } from '@/ui/text/ReadingText';
import { ThemedText } from '@/ui/text/ThemedText';

interface Props {
  title: string;
  content: ReactNode;
  /** To be seen at a glance: a dose, a route, an interval. */
  isKey?: boolean;
}

/** One fact with its name above it. */
export const InfoItem = ({ title, content, isKey = false }: Props) => (
  <View accessible={typeof content === 'string'}>
    <ThemedText regular fontSize="medium" color="darkGray">
      {title}
    </ThemedText>
    {typeof content !== 'string' ? (
      content
    ) : isKey ? (
      <ThemedText fontSize="h4" fontWeight="bold">
        {content}
      </ThemedText>
    ) : (
      <ReadingText>{content}</ReadingText>
    )}
  </View>
);
