import { useNavigation } from '@react-navigation/native';
import { useContext, useLayoutEffect, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { useEscalationEvents } from '@/modules/Escalation/useEscalationEvents';
import { FormNoteInput } from '@/modules/NoteTaking/FormNoteInput';
import { useAskToDiscard } from '@/modules/NoteTaking/useAskToDiscard';
import { NavigationService } from '@/navigation/navigationService';
import { VisitIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { getSbardValues } from '@/state/visit/sbardSelectors';
import { recordSbardConcern } from '@/state/visit/visitActions';
import { Form, useSubmission } from '@/ui/fields/Form';
import { OnlyBackButton } from '@/ui/header/OnlyBackButton';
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

/** Leads back as it is, until something has been changed that only "Submit" keeps. */
function BackButton({ isChanged, goBack }: { isChanged(): boolean; goBack(): void }) {
  const ask = useAskToDiscard();
  return <OnlyBackButton onPress={() => (isChanged() ? ask(goBack) : goBack())} />;
}

function SectionPage({ field, title, subtitle }: Props) {
  const { submit } = useSubmission();
  const navigation = useNavigation();
  const { getValues } = useFormContext<Values>();
  const [stored = ''] = useState(getValues('text'));
  useLayoutEffect(() => {
    const isChanged = () => (getValues('text') ?? '') !== stored;
    navigation.setOptions({
      headerLeft: () => <BackButton isChanged={isChanged} goBack={() => navigation.goBack()} />,
    });
  }, [navigation, getValues, stored]);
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
  const { getState } = useStore<RootState>();
  const visitId = useContext(VisitIdContext) ?? undefined;
  const [text] = useState(() => getSbardValues(getState())[field]);
  const track = useEscalationEvents(title);
  return (
    <Form<Values>
      initialValues={{ text }}
      onSubmit={(values) => {
        dispatch(recordSbardConcern({ [field]: values.text }, visitId));
        track(`Submit ${title}`);
        NavigationService.navigate(SbardConcernScreen.index);
      }}
    >
      <SectionPage {...section} />
    </Form>
  );
}

export default withProfiler(GenericSbardSectionScreen, { name: 'MeasuredGenericSbardSectionScreen' });

const styles = StyleSheet.create({
  text: { flexGrow: 1, paddingHorizontal: theme.space.med },
  input: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
});
