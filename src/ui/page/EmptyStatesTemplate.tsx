/*
 * Puts an empty state into a scrolling page and chooses, by the kind of subtitle, how it is handed
 * on. Props it does not use itself go to the page container.
 */
import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { EmptyState } from './EmptyState';
import { PageContainer } from './PageContainer';
import { ReadingScrollView } from './ReadingScrollView';

export interface EmptyStatesTemplateProps extends KitProps {
  image: ImageSourcePropType | ReactElement;
  title: string;
  /**
   * A string gets the empty state's own grey text style; an element goes in as children, below the
   * title, and keeps its own look.
   */
  subtitle?: string | ReactElement;
}

/** A full page that says why there is nothing to show. */
export function EmptyStatesTemplate({ image, title, subtitle, ...page }: EmptyStatesTemplateProps) {
  return (
    <PageContainer hasLip {...page}>
      <ReadingScrollView contentContainerStyle={styles.content}>
        {isValidElement(subtitle) ? (
          <EmptyState image={image} title={title}>
            {subtitle}
          </EmptyState>
        ) : (
          <EmptyState image={image} title={title} subtitle={subtitle} />
        )}
      </ReadingScrollView>
    </PageContainer>
  );
}

/**
 * Growing fills the view when the content is short, yet lets it scroll when it is longer.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } });
