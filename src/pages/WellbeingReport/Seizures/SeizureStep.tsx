/*
 * Lays out one step of the seizure form: a heading with the question, the answer fields passed as
 * children, and a footer for moving about. The neighbouring routes come in as props, so a step
 * knows nothing of the whole order. The values live in the form around the steps; here they are
 * only submitted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import type { TranslationKey } from '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { useScreenView } from '@/services/vendors/useScreenView';
import { useSubmission } from '@/ui/fields/Form';
import { FooterNavigation } from '@/ui/page/FooterNavigation';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { theme } from '@/ui/theme';

export interface SeizureStepProps {
  testID: string;
  screenView: string;
  question: TranslationKey;
  explanation?: TranslationKey;
  /** Routes of the steps around it: the first has none before, the last submits. */
  previous?: string;
  /**
   * Its absence is what marks the last step: the footer then shows the submit button. The name is
   * the translation key of the following step's title.
   */
  next?: { route: string; name: TranslationKey };
  isSubmitDisabled?: boolean;
}

interface Props extends SeizureStepProps {
  children: ReactNode;
}

/** One question about the seizure, and the way to the others. Nothing has to be answered. */
export function SeizureStep({
  testID,
  screenView,
  question,
  explanation,
  previous,
  next,
  isSubmitDisabled,
  children,
}: Props) {
  const { t } = useTranslation();
  // Submits the whole form, not just this step's answer.
  const { submit } = useSubmission();
  // The step's name comes first, so "Duration" would be tracked as "Duration - Seizure
  // Monitoring".
  useScreenView(`${screenView} - Seizure Monitoring`, () => ({}));
  // Does nothing without a route, as with `previous` on the first step.
  const open = (route?: string) => route && void NavigationService.navigate(route);
  return (
    <PageContainer testID={testID}>
      <FormScrollView>
        <PageHeading showActiveVisitInfo title={t(question)} subtitle={explanation ? t(explanation) : null} />
        <View style={styles.answer}>{children}</View>
      </FormScrollView>
      <FooterNavigation
        onChevronLeft={() => open(previous)}
        onChevronRight={() => open(next?.route)}
        isChevronLeftDisabled={!previous}
        isChevronRightDisabled={isSubmitDisabled}
        nextScreenName={next && t(next.name)}
        displaySubmitButton={!next}
        handleSubmit={() => void submit()}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  answer: {
    flexGrow: 1,
    paddingHorizontal: theme.space.med,
    paddingBottom: theme.space.med,
    gap: theme.space.lg,
  },
});
