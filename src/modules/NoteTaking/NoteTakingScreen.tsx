/*
 * Lays out the closing page of a form: a heading, a text input, optional photos and the button
 * that hands the form in. `FormNoteInput` writes the text into the surrounding form and
 * `SubmitNotesButton` reads it there, so it never passes through this screen's state. Photos take
 * another path: the caller owns `images`, and the screen passes the wish to add or delete one back
 * up.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { FormPhoto } from '@/domain/media';
import { useSubmission } from '@/ui/fields/Form';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading, type PageHeadingProps } from '@/ui/page/PageHeading';
import { Popup } from '@/ui/popups/Popup';
import { theme } from '@/ui/theme';
import { FormNoteInput } from './FormNoteInput';
import { ImageUpload } from './ImageUpload';
import { SubmitNotesButton, type SubmitNotesButtonProps } from './SubmitNotesButton';

/**
 * The props that the function does not take apart, such as `onComplete`, travel on to the button
 * in `...button`.
 */
interface Props extends Pick<SubmitNotesButtonProps, 'required' | 'emptyStateButtonColor' | 'onComplete'> {
  buttonTitle: SubmitNotesButtonProps['title'];
  /** Instead of the question whether there is anything to add. */
  heading?: PageHeadingProps & { title: string };
  textAreaPlaceholder?: string;
  /**
   * Shown only while an optional note has neither text nor photo. A required one keeps
   * `buttonTitle` and is disabled instead.
   */
  emptyStateButtonText?: string;
  onTextChange?(text: string): void;
  hasImageUpload?: boolean;
  /**
   * One photo is enough to hand in a required note without text. The count goes to the button even
   * when `hasImageUpload` is off.
   */
  images?: readonly FormPhoto[];
  /** The carer wants to take a photo, and knows the agency's rules. */
  onAddImage?(): void;
  onDeleteImage?(photo: FormPhoto): void;
}

/** The last step of a form: the carer's own words, in its field `note`. */
export function NoteTakingScreen({
  buttonTitle,
  heading,
  textAreaPlaceholder,
  emptyStateButtonText,
  onTextChange,
  hasImageUpload = false,
  images = [],
  onAddImage,
  onDeleteImage,
  required = false,
  ...button
}: Props) {
  const { t } = useTranslation();
  const { isSubmitted } = useSubmission();
  // Adding a photo takes two steps: the press opens the popup, and `onAddImage` runs once the
  // reminder is confirmed. No earlier answer is remembered, so it returns for each photo.
  const [isReminding, setIsReminding] = useState(false);
  // A given heading replaces the default as a whole: with only a `title`, no default subtitle
  // appears. The title also labels the input.
  const question = heading ?? {
    title: t('wellbeing_report.note_taking_screen.anything_else'),
    subtitle: t('wellbeing_report.note_taking_screen.add_extra_details'),
  };
  return (
    <PageContainer>
      <FormScrollView hasHeader keyboardDismissMode="interactive">
        <PageHeading showActiveVisitInfo {...question} />
        <View style={styles.note}>
          <FormNoteInput
            testID="the note text input"
            aria-label={question.title}
            placeholder={textAreaPlaceholder ?? t('wellbeing_report.note_taking_screen.add_notes')}
            onChangeText={onTextChange}
            multiline
            disableFullscreenUI
            autoFocus={required}
            style={styles.input}
          />
        </View>
        {hasImageUpload ? (
          <ImageUpload
            images={images}
            disabled={isSubmitted}
            onAddImage={() => setIsReminding(true)}
            onDeleteImage={(photo) => onDeleteImage?.(photo)}
          />
        ) : null}
      </FormScrollView>
      <Popup
        show={isReminding}
        title={t('wellbeing_report.note_taking_screen.ensure_data_protection_policy_alignment')}
        confirmText={t('wellbeing_report.note_taking_screen.understood')}
        onConfirm={() => {
          // The screen controls `show` itself, so without this the popup would stay up after the
          // confirmation.
          setIsReminding(false);
          onAddImage?.();
        }}
      />
      <SubmitNotesButton
        {...button}
        required={required}
        imagesAttached={images.length > 0}
        title={buttonTitle}
        emptyStateButtonTitle={
          emptyStateButtonText ?? t('wellbeing_report.note_taking_screen.continue_without_notes')
        }
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  // Wherever one taps below the question, one writes.
  note: { flexGrow: 1, paddingHorizontal: theme.space.med },
  input: { flexGrow: 1, minHeight: theme.space.textAreaHeight },
});
