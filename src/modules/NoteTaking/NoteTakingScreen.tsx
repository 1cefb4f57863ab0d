import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FormScrollView } from '@/ui/FormScrollView';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { theme } from '@/ui/theme';
import { placeholder } from '@/utils/placeholder';
import { FormNoteInput } from './FormNoteInput';
import { SubmitNotesButton, type SubmitNotesButtonProps } from './SubmitNotesButton';

placeholder('Wellbeing report', 'photos of a note, and the question before a note is left');

interface Props extends Pick<SubmitNotesButtonProps, 'required' | 'emptyStateButtonColor' | 'onComplete'> {
  buttonTitle: string;
  /** Instead of the question whether there is anything to add. */
  header?: ReactNode;
  textAreaPlaceholder?: string;
  emptyStateButtonText?: string;
  onTextChange?(text: string): void;
}

/** The last step of a form: the carer's own words, in its field `note`. */
export function NoteTakingScreen({
  buttonTitle,
  header,
  textAreaPlaceholder,
  emptyStateButtonText,
  onTextChange,
  required = false,
  ...button
}: Props) {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <FormScrollView hasHeader keyboardDismissMode="interactive">
        {header ?? (
          <PageHeading
            showActiveVisitInfo
            title={t('wellbeing_report.note_taking_screen.anything_else')}
            subtitle={t('wellbeing_report.note_taking_screen.add_extra_details')}
          />
        )}
        <View style={styles.note}>
          <FormNoteInput
            testID="the note text input"
            placeholder={textAreaPlaceholder ?? t('wellbeing_report.note_taking_screen.add_notes')}
            onChangeText={onTextChange}
            multiline
            disableFullscreenUI
            autoFocus={required}
            style={styles.input}
          />
        </View>
      </FormScrollView>
      <SubmitNotesButton
        {...button}
        required={required}
        title={buttonTitle}
        emptyStateButtonTitle={
          emptyStateButtonText ?? t('wellbeing_report.note_taking_screen.continue_without_notes')
        }
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: theme.space.med },
  input: { height: theme.space.textInputHeight, borderWidth: theme.borderWidths.double },
});
