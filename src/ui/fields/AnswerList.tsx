import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** The few answers to a page's question, under the thumb. */
export const AnswerList = ({ children }: { children: ReactNode }) => (
  <View style={styles.answers}>{children}</View>
);

const styles = StyleSheet.create({ answers: { gap: 10, padding: theme.space.med, paddingTop: 0 } });
