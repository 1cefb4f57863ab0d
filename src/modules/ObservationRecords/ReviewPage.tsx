/*
 * Lays out a heading, a button for adding and the recorded items in a scrolling page, with the
 * main button outside the scroll view so that it stays in place. Texts and handlers come from the
 * caller. An empty page disables only the main button, so adding remains possible.
 */
import { i18n } from '@/i18n/i18n';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { LineContext } from '@/ui/touch/pageFocus';

/**
 * `stickyHeaderIndices` counts the direct children of the scroll view, so putting something above
 * the heading changes which child an index means.
 */
interface Props {
  title: string;
  subtitle: string;
  /** Above what was recorded. */
  extraWay: { text: string; accessibilityLabel: string; onPress(): void };
  ctaText: string;
  /**
   * The default is worked out at each render that lacks the prop, so it follows the language set
   * at that time.
   */
  ctaAccessibilityLabel?: string;
  ctaTestID?: string;
  onCtaPress(): void;
  /** There is nothing to be finished with. */
  isEmpty: boolean;
  /**
   * They are rendered under a `LineContext` of `true`, which the heading and both buttons don't
   * get.
   */
  children: ReactNode;
}

/** Where a carer looks over what was recorded in a section, adds to it, and has done with it. */
export const ReviewPage = ({
  title,
  subtitle,
  extraWay,
  ctaText,
  ctaAccessibilityLabel = i18n.t('spoken.submit_observations'),
  ctaTestID,
  onCtaPress,
  isEmpty,
  children,
}: Props) => (
  <PageContainer>
    <ScrollView stickyHeaderIndices={useStickyHead()} contentContainerStyle={underButton}>
      <PageHeading showActiveVisitInfo title={title} subtitle={subtitle} />
      <OutlinedButton
        accessibilityLabel={extraWay.accessibilityLabel}
        onPress={extraWay.onPress}
        style={styles.extraWay}
      >
        {extraWay.text}
      </OutlinedButton>
      <LineContext value>{children}</LineContext>
    </ScrollView>
    <Button
      primary
      floating
      testID={ctaTestID}
      text={ctaText}
      accessibilityLabel={ctaAccessibilityLabel}
      disabled={isEmpty}
      clickHandler={onCtaPress}
    />
  </PageContainer>
);

const styles = StyleSheet.create({
  extraWay: { marginHorizontal: theme.space.med, marginBottom: theme.space.sm },
});
