/*
 * Shows the shared note page with the fluid wording; the button title and placeholder are what is
 * set here.
 */
import { useTranslation } from 'react-i18next';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';

export function FluidNote() {
  const { t } = useTranslation();
  return (
    <NoteTakingScreen
      buttonTitle={t('wellbeing_report.fluid_intake.add_drink_to_report')}
      textAreaPlaceholder={t('wellbeing_report.fluid_intake.note_placeholder')}
    />
  );
}
