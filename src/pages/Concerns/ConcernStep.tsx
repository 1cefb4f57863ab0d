/*
 * Gives the questions of the concern form a common frame of heading, answers and footer. A step
 * passes its own screen name, from which useConcernNavigation derives the title, the position and
 * the next screen; progress and footer share that one result, so they agree on where the carer is.
 * In the optimised flow the progress is shown and the footer can also go back and submit, while
 * otherwise there is just a Next button. The step itself judges whether its answer is complete.
 */
import { useContext, type ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { VisitPageHeading } from '@/modules/VisitPageHeading/VisitPageHeading';
import { NavigationService } from '@/navigation/navigationService';
import { useBackButton } from '@/services/phone/useBackButton';
import { Button } from '@/ui/buttons/Button';
import { useSubmission } from '@/ui/fields/Form';
import { ProgressBar } from '@/ui/lists/ProgressBar';
import { FooterNavigation } from '@/ui/page/FooterNavigation';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import type { ConcernValues } from './concernForm';
import { getNavigationSummary, type ConcernStepName } from './concernNavigation';
import { ConcernRightsContext } from './concernRights';

interface Props {
  /**
   * Must be the name of the step that is being shown, because position and next screen are looked
   * up by it.
   */
  screen: ConcernStepName;
  question: string;
  /** Of the question. */
  testID?: string;
  guidance?: string;
  /** A few answers to tap, which stand at the bottom with the question right above them. */
  hasFewAnswers?: boolean;
  /** Fills the gap above the question. */
  icon?: string;
  /**
   * The frame passes this on to the footer and checks no answers itself. DateOfAccident, for one,
   * sets it while the chosen moment lies in the future.
   */
  isNextDisabled: boolean;
  children: ReactNode;
}

function useConcernNavigation(screen: ConcernStepName) {
  // Watched and not just read: the category can change while a step is open, and the next screen
  // and the total may change with it.
  const concern_category = useWatch<ConcernValues, 'concern_category'>({ name: 'concern_category' });
  const rights = useContext(ConcernRightsContext);
  return {
    isOptimised: rights.hasAccidentIncidentOptimisations,
    ...getNavigationSummary(screen, { concern_category }, rights),
  };
}
/**
 * Derived from the hook, so a field added to the navigation summary reaches the progress and the
 * footer without a second declaration.
 */
type ConcernNavigation = ReturnType<typeof useConcernNavigation>;

/** In a low window the question alone names the step: the answers need the room. */
function ConcernProgress({ currentTitle, currentPosition, totalScreensInFlow }: ConcernNavigation) {
  const { t } = useTranslation();
  // Decides where the bar goes. In a low window it takes the title's place in the row and carries
  // the title as its accessibility label; otherwise the title is visible text and the bar stands
  // below it, without a label.
  const isLow = useIsLow();
  // At position 2 of 5 the fraction is 0.4, and the text beside it reads 2/5.
  const bar = (
    <ProgressBar
      fraction={currentPosition / totalScreensInFlow}
      accessibilityLabel={isLow ? t(currentTitle) : undefined}
      style={isLow && styles.rest}
    />
  );
  return (
    <View style={styles.progress}>
      <View style={styles.place}>
        {isLow ? (
          bar
        ) : (
          <ThemedText testID="progress-header" style={styles.rest}>
            {t(currentTitle)}
          </ThemedText>
        )}
        <ThemedText testID="progress-position" fontWeight="bold">
          {`${currentPosition}/${totalScreensInFlow}`}
        </ThemedText>
      </View>
      {isLow ? null : bar}
    </View>
  );
}

interface FooterProps {
  navigation: ConcernNavigation;
  isFirst: boolean;
  isNextDisabled: boolean;
}

function ConcernNavigationFooter({ navigation, isFirst, isNextDisabled }: FooterProps) {
  const { t } = useTranslation();
  // Submits the form around the steps, so a Form has to be above this footer.
  const { submit } = useSubmission();
  const { isOptimised, nextConcernScreen, nextConcernTitle } = navigation;
  // Does nothing on a step without a next screen. In the optimised flow the submit button is
  // displayed on such a step.
  const openNext = () => nextConcernScreen && void NavigationService.navigate(nextConcernScreen);
  // Here going back is left to the header, which ConcernStep announces to its scroll view in this
  // case alone.
  if (!isOptimised)
    return (
      <Button
        primary
        floating
        testID="Next"
        text={t('navigation.footer.next')}
        disabled={isNextDisabled}
        clickHandler={openNext}
      />
    );
  // The first step has nowhere to go back to within the flow, so its left chevron is disabled. A
  // missing next screen both leaves out the next title and turns on the submit button.
  return (
    <FooterNavigation
      onChevronLeft={() => void NavigationService.goBack()}
      isChevronLeftDisabled={isFirst}
      onChevronRight={openNext}
      isChevronRightDisabled={isNextDisabled}
      nextScreenName={nextConcernTitle && t(nextConcernTitle)}
      displaySubmitButton={!nextConcernScreen}
      handleSubmit={() => void submit()}
    />
  );
}

/** One step: whose visit it is, how far the carer is, a question and the way to the next one. */
export function ConcernStep({
  screen,
  question,
  testID = question,
  guidance,
  hasFewAnswers = false,
  icon,
  isNextDisabled,
  children,
}: Props) {
  // Called once here and handed down, so that heading and footer do not each derive it. The
  // default for testID above reads question, which therefore has to come before it in the
  // parameter list.
  const navigation = useConcernNavigation(screen);
  useBackButton(() => undefined);
  return (
    <PageContainer>
      <FormScrollView hasHeader={!navigation.isOptimised} contentContainerStyle={styles.fill}>
        <VisitPageHeading
          showLinkToVisitsPage
          testID={testID}
          above={navigation.isOptimised ? <ConcernProgress {...navigation} /> : null}
          title={question}
          subtitle={guidance ?? null}
          displayAsterisk
          question={hasFewAnswers ? { icon } : undefined}
        />
        <View style={[styles.answer, !hasFewAnswers && styles.fill]}>{children}</View>
      </FormScrollView>
      <ConcernNavigationFooter
        navigation={navigation}
        isFirst={navigation.currentPosition === 1}
        isNextDisabled={isNextDisabled}
      />
    </PageContainer>
  );
}

/**
 * The scroll content and the answer area both use fill, so answers stretch over the height that is
 * left. With few answers the area goes without it and keeps to the height of its content.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  answer: { paddingHorizontal: theme.space.med, paddingBottom: theme.space.med, gap: theme.space.med },
  progress: { gap: theme.space.xxs, marginBottom: theme.space.xs },
  place: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  rest: { flex: 1 },
});
