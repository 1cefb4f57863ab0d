/*
 * Turns the body sites of one dose into an array of scrollable pages, ready to be placed in a
 * carousel. The highlight helper gives the drawings and the note of each site, and these are
 * joined by index with the name of the place. A site with neither text nor drawing yields no page,
 * so there can be fewer pages than sites.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getRenderPropsForBodySites, makeUseInteraction } from '@/ui/BodyMap/bodySiteHighlight';
import { CentredBodyMap } from '@/ui/BodyMap/CentredBodyMap';
import { Card } from '@/ui/lists/Card';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { ReadingText } from '@/ui/text/ReadingText';
import { nameOfSite } from '../describeSites';

interface PageProps {
  title: string;
  subtitle?: string;
  children: ReactNode;
}

/**
 * Title and subtitle are also joined into one spoken title, so that a screen reader hears medicine
 * and place together; without a subtitle no stray comma is left.
 */
const CarouselScreenWrapper = ({ title, subtitle, children }: PageProps) => (
  <ReadingScrollView testID={`page-heading-${title}-${subtitle ?? ''}`} contentContainerStyle={styles.page}>
    <PageHeading
      showActiveVisitInfo
      title={title}
      spokenTitle={[title, subtitle].filter(Boolean).join(', ')}
      subtitle={subtitle ?? null}
    />
    {children}
  </ReadingScrollView>
);

/** A page for each place where the medicine is applied: what was said about it, above a drawing of each of its sides. */
export function bodySitePages({ product, body_sites = [] }: MedicationTaskInstance) {
  // `flatMap` lets a site vanish by returning an empty array. The index must keep matching
  // `body_sites`, since the place is looked up by it.
  return getRenderPropsForBodySites(body_sites, makeUseInteraction).flatMap(
    ({ bodyMaps, note, useInteraction }, site) => {
      const place = body_sites[site] && nameOfSite(body_sites[site]);
      // A note wins. Without one, the name of the place is shown only where no drawing can show
      // it: a note and two drawings give a card above both, no note and no drawing give a card
      // with the place.
      const text = note || (bodyMaps.length ? '' : place);
      if (!text && !bodyMaps.length) return [];
      return (
        // Creams of the same substance differ in their strength.
        <CarouselScreenWrapper key={site} title={product.full_name} subtitle={place}>
          {text ? <Instruction text={text} /> : null}
          {bodyMaps.map(({ selectedView, selectedSubView }) => (
            <CentredBodyMap
              key={selectedSubView ?? selectedView}
              selectedView={selectedView}
              selectedSubView={selectedSubView}
              useInteraction={useInteraction}
            />
          ))}
        </CarouselScreenWrapper>
      );
    },
  );
}

const Instruction = ({ text }: { text: string }) => (
  <Card testID="body-map-instruction">
    <ReadingText>{text}</ReadingText>
  </Card>
);

/**
 * Lets a short page fill the height of the scroll view, while a long one can still grow beyond it.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
