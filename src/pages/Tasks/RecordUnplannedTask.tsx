/*
 * A form to report work outside the plan of the visit: the carer picks a task and writes a note.
 * `useChoices` builds the list from the care plan in the store, and `UnplannedTaskForm` uses this
 * same list twice, to fill the picker in `Fields` and to look up the chosen task in `record`. The
 * form keeps just the id of the task, so a change of the plan takes effect while the form is open.
 * A valid submission dispatches the report and leaves the page.
 */
import { useContext, useMemo } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { codeableConceptToString, type CodeableConcept } from '@/domain/codeableConcepts';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { NavigationService } from '@/navigation/navigationService';
import { CareRecipientIdContext, VisitIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import { reportUnplannedTask } from '@/state/tasks/tasksActions';
import { Button } from '@/ui/buttons/Button';
import { Form, useSubmission } from '@/ui/fields/Form';
import { Select } from '@/ui/fields/Select';
import { TextInput } from '@/ui/fields/TextInput';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ErrorText } from '@/ui/text/ErrorText';
import { theme } from '@/ui/theme';
import { RequiredLabel } from './RequiredLabel';

/**
 * `code` is what the picker shows and, with `category`, what the report carries. The id serves to
 * find the choice again.
 */
interface Choice {
  id: string;
  code: CodeableConcept;
  category?: CodeableConcept;
}

/** The care plan's other tasks, and one for everything else. */
function useChoices(careRecipientId: string): Choice[] {
  const { t } = useTranslation();
  const { carePlan } = useSelector(getCarePlanByCareRecipientId(careRecipientId));
  return useMemo(() => {
    // A schedule without a code is left out, since it would have neither a label nor anything to
    // report. A plan with three schedules, one of them without a code, gives two choices plus the
    // one below.
    const planned = (carePlan?.task_schedules ?? []).flatMap(({ id, code, category }) =>
      code ? [{ id, code, category: category ?? undefined }] : [],
    );
    const other = { text: t('tasks.add_additional_task.picker_additional_ask') };
    // Added last and under a fixed id, so there is something to choose even if the plan is empty
    // or not loaded, and this choice survives any change of the plan.
    return [...planned, { id: 'other_uncodified_task', code: other }];
  }, [carePlan, t]);
}

/**
 * `taskId` is unset until something is picked, while the note starts as empty text.
 */
interface Values {
  taskId?: string;
  note: string;
}

/**
 * Must be rendered inside `Form`, from which it takes the values, the setter and the submission.
 */
function Fields({ choices }: { choices: Choice[] }) {
  const { t } = useTranslation();
  const { setValue } = useFormContext<Values>();
  // Watching both values renders the fields again on each change, which keeps the error text and
  // the submit button up to date.
  const { taskId, note } = useWatch<Values>();
  // Shared by the button and the "done" key of the keyboard.
  const { submit } = useSubmission();
  const chooseTask = t('tasks.add_additional_task.choose_task');
  const notes = t('tasks.add_additional_task.notes');
  // The office may have taken it from the plan since it was chosen.
  const isPlanned = choices.some(({ id }) => id === taskId);
  return (
    <PageContainer>
      <FormScrollView hasHeader>
        <PageHeading
          showActiveVisitInfo
          title={t('tasks.add_additional_task.title')}
          subtitle={t('tasks.add_additional_task.subtitle')}
        />
        <View style={styles.fields}>
          <RequiredLabel style={styles.label}>{chooseTask}</RequiredLabel>
          <Select
            items={choices.map(({ id, code }) => ({ value: id, label: codeableConceptToString(code) }))}
            value={taskId}
            onChange={(id) => setValue('taskId', id)}
            placeholder={t('tasks.add_additional_task.choose_task_placeholder')}
            accessibilityLabel={chooseTask}
          />
          <ErrorText>{taskId && !isPlanned ? t('tasks.no_longer_planned') : undefined}</ErrorText>
          <RequiredLabel style={styles.label}>{notes}</RequiredLabel>
          <TextInput
            multiline
            defaultValue=""
            onChangeText={(text) => setValue('note', text)}
            placeholder={t('tasks.add_additional_task.notes_placeholder')}
            accessibilityLabel={notes}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            onSubmitEditing={() => {
              // This way to submit doesn't pass through the button, so its `disabled` doesn't
              // apply here; `record` checks the values again.
              Keyboard.dismiss();
              void submit();
            }}
            style={styles.notes}
          />
        </View>
      </FormScrollView>
      <Button
        primary
        floating
        text={t('global.submit')}
        disabled={!isPlanned || !note}
        clickHandler={() => void submit()}
      />
    </PageContainer>
  );
}

function UnplannedTaskForm() {
  const dispatch = useDispatch();
  const visitId = useContext(VisitIdContext) ?? '';
  const careRecipientId = useContext(CareRecipientIdContext) ?? '';
  const choices = useChoices(careRecipientId);
  // Returns whether the values were accepted. With `false` nothing is dispatched and the page
  // stays open.
  const record = ({ taskId, note }: Values) => {
    // Looked up in the current list, so a task that was taken from the plan after it was picked is
    // not found and can't be reported.
    const chosen = choices.find(({ id }) => id === taskId);
    if (!chosen || !note) return false;
    const { code, category } = chosen;
    // The report has no schedule id, just the code, the category and the note. For "other" the
    // code consists of a text alone and there is no category.
    dispatch(reportUnplannedTask({ careRecipientId, code, category, note }, visitId));
    // Leaves right after dispatching; the result of the report isn't awaited here.
    NavigationService.goBack();
    return true;
  };
  return (
    <Form<Values> initialValues={{ note: '' }} onSubmit={record}>
      <Fields choices={choices} />
    </Form>
  );
}

/** Work that the visit's plan doesn't ask for. */
const RecordUnplannedTask = () => (
  <VisitOnScreen>
    <UnplannedTaskForm />
  </VisitOnScreen>
);

export default withProfiler(RecordUnplannedTask, { name: 'RecordUnplannedTask' });

/**
 * The notes field grows into the space that is left on the page, but keeps a minimum height on
 * small screens.
 */
const styles = StyleSheet.create({
  fields: { flexGrow: 1, paddingHorizontal: theme.space.med },
  label: { marginTop: theme.space.xs, marginBottom: theme.space.xxs },
  notes: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
});
