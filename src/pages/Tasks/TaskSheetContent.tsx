/*
 * Lays out the inside of a task sheet from top to bottom: title, instructions, time of completion,
 * and then the children that the caller passes, such as a button. Instructions and time are left
 * out together with their labels when they are null, undefined or empty.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { SheetTitle } from '@/ui/popups/SheetTitle';
import { ReadingText } from '@/ui/text/ReadingText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  title: string;
  /**
   * An empty string counts as no instructions, so no heading stands above an empty box.
   */
  instructions?: string | null;
  completedAt?: string | null;
  /** What can be done about it. */
  children: ReactNode;
}

/** What a sheet is about: long instructions scroll in their own box, so that the buttons stay within reach. */
export function TaskSheetContent({ title, instructions, completedAt, children }: Props) {
  const { t } = useTranslation();
  // Android needs `nestedScrollEnabled` for a scrolling box to work inside a parent that scrolls
  // the same way.
  return (
    <View style={styles.content}>
      <SheetTitle>{title}</SheetTitle>
      {instructions ? (
        <View>
          <ThemedText fontSize="medium" fontWeight="bold" color="darkGray" marginBottom="xxs">
            {t('tasks.instructions')}
          </ThemedText>
          {/* Who uses a keyboard can only scroll what takes the focus. */}
          <ScrollView
            nestedScrollEnabled
            tabIndex={0}
            role="group"
            aria-label={t('tasks.instructions')}
            style={styles.box}
            contentContainerStyle={styles.text}
          >
            <ReadingText>{instructions}</ReadingText>
          </ScrollView>
        </View>
      ) : null}
      {completedAt ? (
        <ThemedText regular color="darkGray">
          {`${t('tasks.essential.completed_at')} ${readableDateStringWithTime(completedAt)}`}
        </ThemedText>
      ) : null}
      {children}
    </View>
  );
}

/**
 * `maxHeight` only sets a limit: short instructions get a lower box, and text beyond 150 scrolls.
 */
const styles = StyleSheet.create({
  content: {
    gap: 14,
    paddingHorizontal: theme.space.med,
    paddingTop: theme.space.xs,
    paddingBottom: theme.space.lg,
  },
  box: { maxHeight: 150, backgroundColor: theme.colors.lightestPurple, borderRadius: theme.space.sm },
  text: { paddingHorizontal: 14, paddingVertical: 10 },
});
