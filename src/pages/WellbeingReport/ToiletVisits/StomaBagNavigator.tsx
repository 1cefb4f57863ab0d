/*
 * Records a stoma bag observation that consists of a note alone, so the form has a single step.
 */
import { useTranslation } from 'react-i18next';
import { HeaderWithPopup } from '@/modules/NoteTaking/BackButtonWithPopup';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { toiletFlow } from './toiletFlow';

/**
 * Has its own heading, as no earlier question says what the note is about.
 */
function StomaBagNote() {
  const { t } = useTranslation();
  return (
    <>
      <NoteTakingScreen
        heading={{
          title: t('wellbeing_report.stoma_bag.observation'),
          subtitle: t('wellbeing_report.please_add_details'),
        }}
        buttonTitle="wellbeing_report.add_notes"
      />
      <HeaderWithPopup />
    </>
  );
}

/**
 * Starting with an empty string means toObservations needs no default for the note.
 */
export const StomaBagNavigator = toiletFlow<{ note: string }>({
  initialValues: { note: '' },
  steps: { 'StomaBag-NoteTaking': StomaBagNote },
  toObservations: ({ note }) => [{ event_type: 'stoma_bag_observation', note }],
});
