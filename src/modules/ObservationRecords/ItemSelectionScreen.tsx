import { Children } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { SelectionGrid, type SelectionGridProps } from './SelectionGrid';

interface Props extends SelectionGridProps {
  title: string;
  description?: string;
  /** A line drawing of what is asked about. */
  icon?: string;
}

/** So many answers still stand under the thumb. */
const mostAnswersBelow = 6;

/** A question with pictured answers. Whoever asks keeps the answer, and decides where a press leads. */
export const ItemSelectionScreen = ({ title, description, icon, ...answers }: Props) => (
  <PageContainer>
    <ScrollView contentContainerStyle={styles.page}>
      <PageHeading
        showActiveVisitInfo
        title={title}
        subtitle={description}
        question={Children.count(answers.children) <= mostAnswersBelow ? { icon } : undefined}
      />
      <SelectionGrid {...answers} />
    </ScrollView>
  </PageContainer>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
