import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n } from '@/i18n/i18n';
import { bodyMapTextKey } from '@/i18n/texts/bodyMap';
import { getRenderPropsForBodySites, makeUseInteraction } from '@/ui/BodyMap/bodySiteHighlight';
import { CentredBodyMap } from '@/ui/BodyMap/CentredBodyMap';
import { Card } from '@/ui/lists/Card';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { ReadingText } from '@/ui/text/ReadingText';

interface PageProps {
  title: string;
  subtitle: string;
  children: ReactNode;
}

const CarouselScreenWrapper = ({ title, subtitle, children }: PageProps) => (
  <ReadingScrollView testID={`page-heading-${title}-${subtitle}`} contentContainerStyle={styles.page}>
    <PageHeading title={title} subtitle={subtitle} />
    {children}
  </ReadingScrollView>
);

/** For each place where the medicine is applied: what was said about it, and a drawing of each side. */
export function bodySitePages({ product, body_sites = [] }: MedicationTaskInstance) {
  const title = product.vtm_name || product.full_name;
  return getRenderPropsForBodySites(body_sites, makeUseInteraction).flatMap(
    ({ bodyMaps, note, useInteraction }, site) => {
      const [first] = bodyMaps;
      const place = first && i18n.t(bodyMapTextKey(first.id));
      const instruction = note ? [<Instruction key="note" text={note} />] : [];
      const drawings = bodyMaps.map(({ selectedView, selectedSubView }) => (
        <CentredBodyMap
          key={selectedSubView ?? selectedView}
          selectedView={selectedView}
          selectedSubView={selectedSubView}
          useInteraction={useInteraction}
        />
      ));
      return [...instruction, ...drawings].map((content, index, all) => (
        <CarouselScreenWrapper
          key={`${site} ${index}`}
          title={title}
          subtitle={[`${index + 1} of ${all.length}`, place].filter(Boolean).join(' - ')}
        >
          {content}
        </CarouselScreenWrapper>
      ));
    },
  );
}

const Instruction = ({ text }: { text: string }) => (
  <Card testID="body-map-instruction">
    <ReadingText>{text}</ReadingText>
  </Card>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
