import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { codeableConceptToString, type CodeableConcept } from '@/domain/codeableConcepts';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import type { RootState } from '@/state/rootState';
import { reportUnplannedTask } from '@/state/tasks/tasksActions';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { Asterisk } from '@/ui/Asterisk';
import { Button } from '@/ui/Button';
import { FormScrollView } from '@/ui/FormScrollView';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { Select } from '@/ui/Select';
import { TextInput } from '@/ui/TextInput';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useOnce } from '@/ui/useOnce';

interface Choice {
  id: string;
  code: CodeableConcept;
  category?: CodeableConcept;
}

/** The care plan's other tasks, and one for everything else. */
function useChoices(careRecipientId: string | undefined): Choice[] {
  const { t } = useTranslation();
  const { carePlan } = useSelector(getCarePlanByCareRecipientId(careRecipientId));
  return useMemo(() => {
    const planned = (carePlan?.task_schedules ?? []).flatMap(({ id, code, category }) =>
      code ? [{ id, code, category: category ?? undefined }] : [],
    );
    const other = { text: t('tasks.add_additional_task.picker_additional_ask') };
    return [...planned, { id: 'other_uncodified_task', code: other }];
  }, [carePlan, t]);
}

const Label = ({ children }: { children: string }) => (
  <View style={styles.label}>
    <ThemedText fontWeight="bold" color={theme.neutral[5]}>
      {children}
    </ThemedText>
    <Asterisk />
  </View>
);

/** Work that the visit's plan doesn't ask for. It is recorded in the visit that was active when this page opened. */
function RecordUnplannedTask() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const [visit] = useState(() => getOngoingVisit(getState()));
  const choices = useChoices(visit?.careRecipientId);
  const [chosenId, setChosenId] = useState<string>();
  const [note, setNote] = useState('');
  const mayRecord = useMayRecord(visit?.visitId ?? null);
  const once = useOnce();

  const chosen = choices.find(({ id }) => id === chosenId);
  const submit = () => {
    if (!chosen || !note || !visit || !mayRecord()) return false;
    const { careRecipientId, visitId } = visit;
    const { code, category } = chosen;
    dispatch(reportUnplannedTask({ careRecipientId, code, category, note }, visitId));
    NavigationService.goBack();
    return true;
  };
  const chooseTask = t('tasks.add_additional_task.choose_task');
  const notes = t('tasks.add_additional_task.notes');
  return (
    <PageContainer>
      <FormScrollView hasHeader>
        <PageHeading
          showActiveVisitInfo
          title={t('tasks.add_additional_task.title')}
          subtitle={t('tasks.add_additional_task.subtitle')}
        />
        <View style={styles.fields}>
          <Label>{chooseTask}</Label>
          <Select
            items={choices.map(({ id, code }) => ({ value: id, label: codeableConceptToString(code) }))}
            value={chosenId}
            onChange={setChosenId}
            placeholder={t('tasks.add_additional_task.choose_task_placeholder')}
            accessibilityLabel={chooseTask}
          />
          <Label>{notes}</Label>
          <TextInput
            multiline
            defaultValue=""
            onChangeText={setNote}
            placeholder={t('tasks.add_additional_task.notes_placeholder')}
            accessibilityLabel={notes}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            onSubmitEditing={() => {
              Keyboard.dismiss();
              once(submit);
            }}
            style={styles.notes}
          />
        </View>
      </FormScrollView>
      <Button
        primary
        floating
        text={t('global.submit')}
        disabled={!chosen || !note}
        clickHandler={() => once(submit)}
      />
    </PageContainer>
  );
}

export default withProfiler(RecordUnplannedTask, { name: 'RecordUnplannedTask' });

const styles = StyleSheet.create({
  fields: { flexGrow: 1, paddingHorizontal: theme.space.med },
  label: { flexDirection: 'row', marginTop: theme.space.xs, marginBottom: theme.space.xxs },
  notes: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
});
