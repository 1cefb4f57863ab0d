/*
 * Sets a further question within a step as a heading with an asterisk behind it, and puts the
 * guidance beneath it when there is some.
 */
import { StyleSheet, View } from 'react-native';
import { Asterisk } from '@/ui/text/Asterisk';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/**
 * The question is passed as plain text between the tags, already translated.
 */
interface Props {
  testID?: string;
  guidance?: string;
  children: string;
}

/** The second question of a step; the first is the page's heading. */
export const FurtherQuestion = ({ testID, guidance, children }: Props) => (
  <View style={styles.question}>
    <Heading testID={testID}>
      {children}
      <Asterisk fontSize="h4" />
    </Heading>
    {guidance ? (
      <ThemedText regular color="darkGray">
        {guidance}
      </ThemedText>
    ) : null}
  </View>
);

/**
 * The small gap ties the guidance to its question, while the top margin sets both apart from the
 * answers above.
 */
const styles = StyleSheet.create({ question: { marginTop: theme.space.xs, gap: theme.space.xxs } });
