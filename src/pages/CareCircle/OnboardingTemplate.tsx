/*
 * Lays out a welcome page with a drawing, title and text in the head and the buttons below. The
 * pages that use it supply the words and the handlers, so it holds no state and decides nothing
 * about where a button leads.
 */
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  image: ReactElement;
  titleText: string;
  bodyText: string;
  primaryButtonText: string;
  primaryButtonClickHandler(): void;
  /**
   * Both link props are needed for the second button; with only one of them it is left out.
   */
  linkButtonText?: string;
  linkButtonClickHandler?(): void;
}

/** One thing that a family member should know before they begin. */
export function OnboardingTemplate({
  image,
  titleText,
  bodyText,
  primaryButtonText,
  primaryButtonClickHandler,
  linkButtonText,
  linkButtonClickHandler,
}: Props) {
  const titleSize = useTitleSize();
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page}>
        <HeadSheet style={styles.head}>
          <View aria-hidden style={styles.image}>
            {image}
          </View>
          <PageTitle fontSize={titleSize} textAlign="center">
            {titleText}
          </PageTitle>
          <ThemedText regular fontSize="h5" color="darkGray" textAlign="center">
            {bodyText}
          </ThemedText>
        </HeadSheet>
        <View style={styles.buttons}>
          <Button
            primary
            size="fullWidth"
            text={primaryButtonText}
            clickHandler={primaryButtonClickHandler}
          />
          {linkButtonText && linkButtonClickHandler ? (
            <LinkButton color="secondary" text={linkButtonText} clickHandler={linkButtonClickHandler} />
          ) : null}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

/**
 * Page and head both grow: on a tall screen the head takes up the spare height, centres its
 * content and pushes the buttons to the bottom. When the content is taller than the screen, the
 * ScrollView lets the buttons be reached by scrolling.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  head: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: theme.space.med,
    paddingTop: theme.space.lg,
    paddingBottom: theme.space.lg,
  },
  image: { alignItems: 'center' },
  buttons: { alignItems: 'center', gap: theme.space.xs, padding: theme.space.med, paddingTop: 0 },
});
