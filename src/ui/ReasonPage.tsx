import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CenteredContent } from './CenteredContent';
import { EmptyState } from './EmptyState';
import { Mascot, type Mood } from './Mascot';
import { PageContainer } from './PageContainer';
import { PageHeading } from './PageHeading';

interface Props {
  title: string;
  reason: string;
  mood?: Mood;
  /** Stands above the reason. */
  children?: ReactNode;
}

/** A page that can only say why there is nothing to read on it. */
export const ReasonPage = ({ title, reason, mood = 'up', children }: Props) => (
  <PageContainer>
    <PageHeading title={title} />
    <ScrollView contentContainerStyle={styles.page}>
      {children}
      <CenteredContent>
        <EmptyState image={<Mascot mood={mood} />} subtitle={reason} />
      </CenteredContent>
    </ScrollView>
  </PageContainer>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
