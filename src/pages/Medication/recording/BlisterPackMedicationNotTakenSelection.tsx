/*
 * Asks which medicines of a pack were left, and writes one outcome per medicine into the form that
 * DoseFlow holds. Ticks live in local state and reach the form only on confirming; the link for an
 * unsure carer bypasses them and gives every medicine the same outcome. Both ways end in one
 * function that stores the answer with its time and then opens the page for the reasons.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { StatusInfo } from '@/modules/Medication/StatusInfo';
import { NavigationService } from '@/navigation/navigationService';
import { Button } from '@/ui/buttons/Button';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { AnswerList } from '@/ui/fields/AnswerList';
import { CheckboxItem } from '@/ui/fields/CheckboxItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useDose } from './doseContext';
import { type PackValues, sameForAll } from './doseEvents';
import { DoseInHand } from './DoseInHand';
import { DoseStep } from './doseSteps';
import { useAnswer } from './useAnswer';

/** Which medicines of a pack were left, when only some were taken. */
export function BlisterPackMedicationNotTakenSelection() {
  const { t } = useTranslation();
  const { medications } = useDose();
  const { setValue } = useFormContext<PackValues>();
  // Ids of the ticked medicines. A tick means left, not taken, so an empty list is no answer yet.
  const [notTaken, setNotTaken] = useState<readonly string[]>([]);

  const beginAnswer = useAnswer();
  // Sets `administered` as one whole object instead of a field per medicine: ids may contain a
  // full stop, which react-hook-form would read as a path into nested fields. The form is filled
  // before navigating, since the next page shows what was answered.
  const goOn = (administered: PackValues['administered']) => {
    const endAnswer = beginAnswer();
    setValue('administered', administered);
    setValue('answeredAt', new Date().toISOString());
    endAnswer();
    NavigationService.navigate(DoseStep.NOT_FULLY_ADMINISTERED_REASONS);
  };
  // Starts with everything taken and lets the ticked ids override that, so the order of the two
  // spreads matters. With medicines a, b and c and only b ticked, a and c stay
  // `regular_medication_taken` and b becomes `regular_medication_not_taken`.
  const confirm = () =>
    goOn({
      ...sameForAll(medications, 'regular_medication_taken'),
      ...Object.fromEntries(notTaken.map((id) => [id, 'regular_medication_not_taken'])),
    });
  // A second tap takes the id out again, so no id is listed twice. Each tap makes a new array, as
  // React skips the render when state keeps the same reference.
  const toggle = (id: string) =>
    setNotTaken(notTaken.includes(id) ? notTaken.filter((one) => one !== id) : [...notTaken, id]);

  // The confirm button stays disabled without a tick, because confirming an empty list would
  // record the whole pack as taken.
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={underButton}>
        <PageHeading
          showActiveVisitInfo
          title={t('medication.blister_med_outcome_selection.title')}
          subtitle={<DoseInHand>{t('medication.blister_med_outcome_selection.subtitle')}</DoseInHand>}
        />
        <AnswerList>
          {medications.map(({ id, product }) => (
            <CheckboxItem
              key={id}
              title={product.full_name}
              accessibilityLabel={t('spoken.blister_not_taken', { name: product.full_name })}
              checked={notTaken.includes(id)}
              onPress={() => toggle(id)}
            >
              {/* A tick alone would say that it was taken. */}
              {notTaken.includes(id) ? (
                <StatusInfo {...getMedicationLabelWithIcon('regular_medication_not_taken')!} />
              ) : null}
            </CheckboxItem>
          ))}
        </AnswerList>
        <LinkButton
          text={t('medication.blister_med_outcome_selection.unsure')}
          accessibilityLabel={t('spoken.unsure_blister')}
          clickHandler={() => goOn(sameForAll(medications, 'regular_medication_maybe_taken'))}
        />
      </ScrollView>
      <Button
        primary
        floating
        text={t('medication.blister_med_outcome_selection.confirm')}
        accessibilityLabel={t('spoken.confirm_blister')}
        disabled={!notTaken.length}
        clickHandler={confirm}
      />
    </PageContainer>
  );
}
