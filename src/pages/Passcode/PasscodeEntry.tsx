import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { Heading } from '@/ui/text/Heading';
import { theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

/** One line that says what is wanted, and the place for four digits. */
export function PasscodeEntry({ title, children }: { title: string; children: ReactNode }) {
  useAnnouncement(title);
  return (
    <PageContainer backgroundColor="white">
      <FormScrollView contentContainerStyle={styles.content}>
        <Heading aria-live="polite" textAlign="center" style={styles.title}>
          {title}
        </Heading>
        <View style={styles.digits}>{children}</View>
      </FormScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    padding: theme.space.lg,
    paddingTop: theme.space.xxl,
    gap: theme.space.lg,
  },
  // Two lines from the start, so that the digits stay where they are when the text changes.
  title: { minHeight: 2 * theme.lineHeights.h4, verticalAlign: 'bottom' },
  digits: { alignSelf: 'stretch', alignItems: 'center', gap: theme.space.med },
});
