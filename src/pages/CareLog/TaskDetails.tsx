/*
 * Draws one task as a row: a tick or a cross, then whatever the task has of title, reason,
 * instructions and note. Empty fields take no space, so a task with just a description is a single
 * line. The instructions are folded away behind a touchable title, and the note is always open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { LogTask } from '@/domain/careLog';
import { nameOfReason } from '@/i18n/texts/observationTexts';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { Pill } from '@/ui/lists/Pill';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { LabelledText } from './LabelledText';

/**
 * The text is not rendered at all while closed; aria-expanded tells screen readers which state it
 * is in, as the chevron does for the eye.
 */
function AccordionItem({ title, text }: { title: string; text: string }) {
  // Each item keeps its own state and starts closed, so opening one task's instructions leaves the
  // others as they are.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.accordion}>
        <ThemedText color="darkPurple" style={styles.text}>
          {title}
        </ThemedText>
        <SvgIcon name={isOpen ? 'ChevronUp' : 'ChevronDown'} size="sm" iconColour="darkPurple" />
      </Touchable>
      {isOpen ? <ThemedText regular>{text}</ThemedText> : null}
    </>
  );
}

/** A task that was done, or why it was not. */
export function TaskDetails({ task, isDone }: { task: LogTask; isDone: boolean }) {
  const { t } = useTranslation();
  const { task_definition_description: title, task_schedule_note: instructions, note } = task;
  // The reason depends on isDone as well: a task that was done shows none, even if its data has
  // one.
  return (
    <View style={styles.row}>
      <SvgIcon
        name={isDone ? 'Check' : 'Close'}
        iconColour={isDone ? 'darkTeal' : 'red'}
        style={styles.sign}
      />
      <View style={styles.text}>
        {title ? <ThemedText>{title}</ThemedText> : null}
        {task.reason && !isDone ? (
          <Pill text={nameOfReason(task.reason)} color="lightGray" textColor="charcoal" />
        ) : null}
        {instructions ? (
          <AccordionItem title={t('report_details.has_tasks.tasks.task_instructions')} text={instructions} />
        ) : null}
        {note ? (
          <LabelledText label={t('report_details.has_tasks.completed_tasks.task_notes')} text={note} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The accordion's minimum height keeps a one-line title large enough to touch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.sm },
  sign: { marginTop: theme.space.xxxs },
  text: { flex: 1 },
  accordion: {
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
  },
});
