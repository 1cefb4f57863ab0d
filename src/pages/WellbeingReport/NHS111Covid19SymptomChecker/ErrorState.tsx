/*
 * Takes the place of the checker after a failure and offers two ways on: the app's own symptom
 * form or the care log. It holds no state and decides nothing about navigation; both buttons just
 * call the handlers passed in by the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { Mascot } from '@/ui/drawings/Mascot';
import { EmptyState } from '@/ui/page/EmptyState';

interface Props {
  onGoToCovid19Symptoms(): void;
  onGoBackToCareLog(): void;
}

/** The checker can't be reached; the symptoms can be recorded all the same. */
export const ErrorState = ({ onGoToCovid19Symptoms, onGoBackToCareLog }: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <EmptyState
      image={<Mascot mood="sleep" />}
      title="We’re unable to load the NHS coronavirus symptom checker due to low signal"
      subtitle="Use the Orvane COVID 19 symptom checker instead?"
    >
      <Button
        primary
        size="fullWidth"
        text="Yes"
        accessibilityLabel="Go to orvane symptom checker"
        clickHandler={onGoToCovid19Symptoms}
      />
      <LinkButton
        color="secondary"
        text="No, take me back to the care log"
        accessibilityLabel="Return to care log"
        clickHandler={onGoBackToCareLog}
      />
    </EmptyState>
  </ScrollView>
);

/**
 * `flexGrow` lets short content fill the height so that it can be centred, while longer content
 * still scrolls.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, justifyContent: 'center' } });
