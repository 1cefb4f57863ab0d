/*
 * Draws a page with its heading on top and, in a scroll area below it, optional extra content
 * followed by a mascot with the reason as text. A retry button appears under the reason only when
 * the caller hands over a handler for it. The page keeps no state: what it shows follows from its
 * props alone.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Mascot, type Mood } from '@/ui/drawings/Mascot';
import { CenteredContent } from './CenteredContent';
import { EmptyState } from './EmptyState';
import { PageContainer } from './PageContainer';
import { PageHeading, type PageHeadingProps } from './PageHeading';

interface Props extends Pick<PageHeadingProps, 'above'> {
  title: string;
  reason: string;
  mood?: Mood;
  /** Where trying again may help. */
  onRetry?(): void;
  /** Stands above the reason. */
  children?: ReactNode;
}

/** A page that can only say why there is nothing to read on it. */
export function ReasonPage({ above, title, reason, mood = 'up', onRetry, children }: Props) {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <PageHeading above={above} title={title} />
      <ScrollView contentContainerStyle={styles.page}>
        {children}
        <CenteredContent>
          <EmptyState image={<Mascot mood={mood} />} subtitle={reason}>
            {onRetry ? <Button secondary text={t('global.retry')} clickHandler={onRetry} /> : null}
          </EmptyState>
        </CenteredContent>
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The content grows to at least the height of the scroll area, so a short reason has the whole
 * height to be placed in, while a long one still scrolls.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
