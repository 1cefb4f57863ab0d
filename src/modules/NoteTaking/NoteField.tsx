/*
 * Sets a titled text input into a page of a form. `FormNoteInput` reads and writes the value, so a
 * `react-hook-form` context must stand around this component, which holds no text itself.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { FormNoteInput } from './FormNoteInput';

interface Props {
  title: string;
  subtitle?: string;
  /** The form's field that it edits. */
  name?: string;
}

/** The carer's own words, beside what is chosen on the same page. */
export function NoteField({ title, subtitle, name }: Props) {
  // A missing `name` reaches `FormNoteInput` as undefined, and its default then makes it the field
  // `note`.
  const { t } = useTranslation();
  return (
    <View style={styles.field}>
      <ThemedText fontWeight="bold">{title}</ThemedText>
      {subtitle ? (
        <ThemedText regular color="darkGray">
          {subtitle}
        </ThemedText>
      ) : null}
      <FormNoteInput
        name={name}
        testID="the note text input"
        aria-label={title}
        placeholder={t('wellbeing_report.note_taking_screen.add_notes')}
        multiline
        disableFullscreenUI
        style={styles.input}
      />
    </View>
  );
}

/**
 * Both styles grow, so the input can take the height left on the page, and keeps `textAreaHeight`
 * as its minimum.
 */
const styles = StyleSheet.create({
  field: { flexGrow: 1, gap: theme.space.xxs, paddingHorizontal: theme.space.med },
  input: { flexGrow: 1, minHeight: theme.space.textAreaHeight, marginTop: theme.space.xxs },
});
