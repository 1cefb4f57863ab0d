/*
 * Lets the carer answer whether a planned task was done, and if not, why, and passes the answer to
 * `onReport`. `choose` sets the answer, `chooseReason` refines a "not done", and `save` sends both
 * with the note. If notes are switched off, "done" skips the saving step and is reported at once.
 * The state lives in this component until then; the parent receives nothing but the finished
 * report. Each step is also sent to analytics.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { RegularTaskOutcomeReason } from '@/domain/tasks';
import AnalyticsService from '@/services/vendors/analytics';
import { Button } from '@/ui/buttons/Button';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { useOpenForm } from '@/ui/fields/Form';
import { SelectorItem } from '@/ui/fields/SelectorItem';
import { TextInput } from '@/ui/fields/TextInput';
import { SheetFoot } from '@/ui/popups/SheetFoot';
import { theme } from '@/ui/theme';
import { RequiredLabel } from './RequiredLabel';
import type { TaskOutcomeReport } from './useTaskReports';

/**
 * The reasons are listed on the screen in this order.
 */
const reasons = [
  RegularTaskOutcomeReason.NOT_NEEDED,
  RegularTaskOutcomeReason.REFUSED,
  RegularTaskOutcomeReason.COMPLETED_BY_FAMILY_FRIEND,
  RegularTaskOutcomeReason.VISIT_DID_NOT_HAPPEN,
  RegularTaskOutcomeReason.NOT_ENOUGH_TIME,
  RegularTaskOutcomeReason.OTHER,
] as const;

type Chosen = 'done' | 'not_done';

interface Props {
  task: PlannedCareTask;
  /** Whether every outcome may have a note. */
  hasNotes: boolean;
  /** Whether the visit has begun; the carer is asked for the check-in. */
  mayRecord(): boolean;
  onReport(report: TaskOutcomeReport): void;
}

/** Done, or not done and why. */
export function OutcomeSelection({ task, hasNotes, mayRecord, onReport }: Props) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<Chosen>();
  const [reason, setReason] = useState<(typeof reasons)[number]>();
  /** Each belongs to the answer for which it was written, and comes back with it. */
  const [notes, setNotes] = useState<Partial<Record<string, string>>>({});
  // The key under which the current note is kept: "done" itself, or the reason if the task was not
  // done. A note typed for one reason is therefore not saved with another.
  const answer = (chosen === 'done' ? chosen : reason) ?? '';
  const note = notes[answer] ?? '';
  // True as soon as an answer is chosen, even before there is a reason or a note.
  useOpenForm(() => !!chosen);

  const track = (name: string, fields: Record<string, unknown>) =>
    void AnalyticsService.trackV2(name, {
      task_id: task.id,
      care_recipient_id: task.task_instance.care_recipient_id,
      ...fields,
    });
  const choose = (outcome: Chosen) => {
    // Asked before anything else, so a refusal leaves the answer as it was and tracks nothing.
    if (!mayRecord()) return;
    track('Task outcome chosen', { task_outcome_status: outcome });
    // With no note to write there is nothing left to fill in, so this press already is the report.
    if (outcome === 'done' && !hasNotes) {
      onReport({ outcome: 'completed' });
      return;
    }
    // A second press on the same answer takes it back. The reason is cleared in each case, so
    // "done" can't carry a reason from an earlier "not done"; the notes are kept.
    setChosen(chosen === outcome ? undefined : outcome);
    setReason(undefined);
  };
  const chooseReason = (next: (typeof reasons)[number]) => {
    // Pressing the selected reason again neither clears it nor tracks it twice.
    if (next === reason) return;
    track('Task outcome reason chosen', { task_outcome_status: chosen, reason: next });
    setReason(next);
  };
  const save = () => {
    const isDone = chosen === 'done';
    // Analytics gets the length of the note, not its text.
    const saved = { reason, note_length: note.length };
    if (!isDone) void AnalyticsService.trackV2('Task outcome submission button clicked', saved);
    track('Task outcome saved', { task_outcome_status: chosen, ...saved });
    // An empty note is reported as `null`.
    onReport({ outcome: isDone ? 'completed' : 'not_completed', reason, note: note || null });
  };

  // The reason is the key, so another reason mounts a fresh input that starts with its own note.
  // The focus moves to the input after a reason was picked, but not after "done", where the note
  // is optional.
  const noteInput = (isRequired: boolean) => (
    <TextInput
      key={reason}
      testID="outcome-note"
      multiline
      autoFocus={chosen === 'not_done'}
      submitBehavior="blurAndSubmit"
      returnKeyType="done"
      placeholder={t(
        isRequired
          ? 'tasks.essential.outcome.other_placeholder'
          : 'tasks.essential.outcome.other_placeholder_optional',
      )}
      defaultValue={note}
      onChangeText={(text) => setNotes({ ...notes, [answer]: text })}
    />
  );
  // "Other" says nothing by itself, so its note is offered even when `hasNotes` is off, and saving
  // waits for it. For the remaining reasons the choice alone is enough to save.
  const isOther = reason === RegularTaskOutcomeReason.OTHER;
  return (
    <>
      <View style={styles.pair}>
        <OutcomeButton outcome="not_done" chosen={chosen} onPress={choose} />
        <OutcomeButton outcome="done" chosen={chosen} onPress={choose} />
      </View>
      {chosen === 'not_done' ? (
        <View role="radiogroup" aria-label={t('tasks.essential.reason_instructions')}>
          <RequiredLabel style={styles.question}>{t('tasks.essential.reason_instructions')}</RequiredLabel>
          {reasons.map((one) => (
            <View key={one} style={styles.reason}>
              <SelectorItem selected={one === reason} style={styles.option} onPress={() => chooseReason(one)}>
                {t(`tasks.essential.outcome.${one}`)}
              </SelectorItem>
              {one === reason && (isOther || hasNotes) ? noteInput(isOther) : null}
            </View>
          ))}
        </View>
      ) : null}
      {chosen === 'done' ? noteInput(false) : null}
      {chosen ? (
        <SheetFoot>
          <Button
            primary
            text={t('tasks.essential.save_outcome')}
            disabled={chosen === 'not_done' && (!reason || (isOther && !note))}
            clickHandler={save}
          />
        </SheetFoot>
      ) : null}
    </>
  );
}

interface OutcomeButtonProps {
  outcome: Chosen;
  chosen?: Chosen;
  onPress(outcome: Chosen): void;
}

/**
 * Keeps no state of its own: it is highlighted when its outcome equals the chosen one, and hands
 * its outcome back when pressed.
 */
function OutcomeButton({ outcome, chosen, onPress }: OutcomeButtonProps) {
  const { t } = useTranslation();
  return (
    <Button
      secondary
      text={t(`tasks.essential.${outcome}`)}
      icon={
        <SvgIcon name={outcome === 'done' ? 'DoseTaken' : 'DoseNotTaken'} size="lg" iconColour="darkTeal" />
      }
      selected={outcome === chosen}
      clickHandler={() => onPress(outcome)}
      style={[styles.half, outcome === chosen ? styles.chosen : styles.open]}
    />
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: theme.space.xs },
  half: { flex: 1, paddingHorizontal: theme.space.sm },
  open: { borderColor: theme.colors.lightGray },
  chosen: { borderWidth: theme.borderWidths.double, backgroundColor: '#F1F8F8' },
  question: { marginBottom: theme.space.xs },
  reason: { gap: theme.space.xs, marginBottom: theme.space.xs },
  option: { minHeight: 48, paddingVertical: theme.space.xs, boxShadow: 'none' },
});
