import { useTranslation } from 'react-i18next';
import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import type { TranslationKey } from '@/i18n/i18n';
import { textOrElse } from '@/i18n/texts/textOrElse';
import AnalyticsService from '@/services/vendors/analytics';
import { Button } from '@/ui/buttons/Button';
import { useSubmission } from '@/ui/fields/Form';
import type { Colour } from '@/ui/theme';

export interface SubmitNotesButtonProps {
  /** Product analytics knows the form by it: as a key in every language alike. Or a text as it is to be shown. */
  title: TranslationKey | (string & {});
  /** Instead of the title while there is no note; without it the button stays as it is. */
  emptyStateButtonTitle?: string;
  emptyStateButtonColor?: Colour;
  /** Without a note or a photo there is nothing to press. */
  required?: boolean;
  imagesAttached?: boolean;
  /** Something else on the page is still to be answered. */
  isDisabled?: boolean;
  onComplete?(): void;
}

/** Most forms are handed in at once: nothing flickers for that. */
const noticedInMs = 300;

/** Hands in the form around it. */
export function SubmitNotesButton({
  title,
  emptyStateButtonTitle,
  emptyStateButtonColor,
  required = false,
  imagesAttached = false,
  isDisabled = false,
  onComplete,
}: SubmitNotesButtonProps) {
  const { t } = useTranslation();
  const { getValues } = useFormContext();
  const { submit } = useSubmission();
  const [isWaiting, setIsWaiting] = useState(false);
  const isEmpty = !useWatch({ name: 'note' }) && !imagesAttached;
  const showsEmptyState = isEmpty && !required && !!emptyStateButtonTitle;

  const press = async () => {
    // The form may be emptied by its own submission.
    const { concern_category, privacy, severity, note } = getValues();
    const timer = setTimeout(() => setIsWaiting(true), noticedInMs);
    const isAccepted = await submit().finally(() => {
      clearTimeout(timer);
      setIsWaiting(false);
    });
    if (!isAccepted) return;
    onComplete?.();
    void AnalyticsService.track('Submit concern/observation note', {
      concern_category,
      privacy,
      severity,
      context: title,
      note_length: note?.length ?? 0,
    });
  };

  return (
    <Button
      primary={!showsEmptyState}
      secondary={showsEmptyState}
      floating
      testID="the note submit button"
      accessibilityLabel={t('spoken.submit_note')}
      text={showsEmptyState ? emptyStateButtonTitle : textOrElse(title, title)}
      color={showsEmptyState ? emptyStateButtonColor : undefined}
      loading={isWaiting}
      disabled={isDisabled || (required && isEmpty)}
      clickHandler={() => void press()}
    />
  );
}
