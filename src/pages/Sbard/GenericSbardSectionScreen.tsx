/*
 * Shows one part of an SBARD handover as a form with a single text and records it in the store on
 * submission. The text starts from the latest handover while that may still be corrected, and
 * otherwise empty. SectionPage draws the input and the button inside the form; the submit handler
 * in the outer component then dispatches, tracks and returns to the index.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { mayBeCorrected } from '@/domain/corrections';
import { AskBeforeBack } from '@/modules/Escalation/AskBeforeBack';
import { useEscalationEvents } from '@/modules/Escalation/useEscalationEvents';
import { FormNoteInput } from '@/modules/NoteTaking/FormNoteInput';
import { NavigationService } from '@/navigation/navigationService';
import { VisitIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { getSbards } from '@/state/visit/sbardSelectors';
import { recordSbardConcern } from '@/state/visit/visitActions';
import { EntryContext, Form, useSubmission, type Entry } from '@/ui/fields/Form';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { theme } from '@/ui/theme';
import { SbardConcernScreen, type SbardSection } from './sbardSections';

interface Values {
  text?: string;
}

interface Props {
  field: SbardSection;
  title: string;
  subtitle: string;
}

function SectionPage({ field, title, subtitle }: Props) {
  // Works because this component is rendered inside Form; called in the outer component, the hook
  // would run above the form it has to submit.
  const { submit } = useSubmission();
  return (
    <QuestionPage
      title={title}
      subtitle={subtitle}
      button={{
        testID: `button-submit-${field}`,
        text: 'Submit',
        accessibilityLabel: `Submit ${title}`,
        onPress: () => void submit(),
      }}
    >
      <AskBeforeBack isNote />
      <View style={styles.text}>
        <FormNoteInput
          name="text"
          testID={`text-input-${field}`}
          aria-label={title}
          placeholder={`Enter ${title} here...`}
          multiline
          autoFocus
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={styles.input}
        />
      </View>
    </QuestionPage>
  );
}

/** One part of the handover. */
function GenericSbardSectionScreen(section: Props) {
  const { field, title } = section;
  const dispatch = useDispatch();
  // Read once for the starting text, so the page has no need to subscribe to the store.
  const { getState } = useStore<RootState>();
  // The context may hold null, while the action is given undefined for a missing visit.
  const visitId = useContext(VisitIdContext) ?? undefined;
  // After an hour a text stands as it was written: whoever writes again begins a new handover.
  const [text] = useState(() => {
    // Only the newest handover is looked at. As a state initializer this runs once, so the
    // starting text stays put even if the hour passes while the page is open.
    const last = getSbards(getState()).at(-1);
    return last && mayBeCorrected(last.writtenAt) ? last.values[field] : undefined;
  });
  // One object for the life of the page, shared through EntryContext. Its `at` is read at
  // submission and is undefined if nothing below has set it.
  const [entry] = useState<Entry>({});
  const track = useEscalationEvents(title);
  return (
    <EntryContext value={entry}>
      <Form<Values>
        initialValues={{ text }}
        onSubmit={(values) => {
          // Skips a part that was empty and stays empty. If 'Drowsy' was there and is cleared, the
          // action still goes out, or the old text would remain. Blanks such as '  ' count as text
          // here and are recorded; the index is what refuses to call them complete.
          if (values.text || text) dispatch(recordSbardConcern({ [field]: values.text }, visitId, entry.at));
          // Tracking and the return to the index happen even when nothing was recorded.
          track(`Submit ${title}`);
          NavigationService.navigate(SbardConcernScreen.index);
        }}
      >
        <SectionPage {...section} />
      </Form>
    </EntryContext>
  );
}

export default withProfiler(GenericSbardSectionScreen, { name: 'MeasuredGenericSbardSectionScreen' });

const styles = StyleSheet.create({
  text: { flexGrow: 1, paddingHorizontal: theme.space.med },
  input: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
});
