/*
 * Lets the carer tick the medicines of a blister pack that were not taken, and turns the ticks
 * into one outcome for each medicine. The ticks live in local state until the carer goes on;
 * `goOn` then writes the whole map into the shared form and opens the step that asks for reasons.
 * Being unsure takes the same path but gives the whole pack one outcome.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import { Button } from '@/ui/Button';
import { Card } from '@/ui/Card';
import { Checkbox } from '@/ui/Checkbox';
import { LinkButton } from '@/ui/LinkButton';
import { PageContainer } from '@/ui/PageContainer';
import { PageHeading } from '@/ui/PageHeading';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { underButton } from '@/ui/underButton';
import { useDose } from './doseContext';
import { type PackValues, sameForAll } from './doseEvents';
import { DoseStep } from './doseSteps';

interface RowProps {
  name: string;
  isTicked: boolean;
  onPress(): void;
}

/**
 * The whole card is the checkbox for touch and screen readers. The inner Checkbox gets no handler
 * and only shows the state.
 */
const MedicineRow = ({ name, isTicked, onPress }: RowProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isTicked}
    aria-label={`Select blister medication as not taken, ${name}`}
    onPress={onPress}
  >
    <Card isPast={isTicked} style={styles.row}>
      <Checkbox checked={isTicked} />
      <ThemedText fontSize="h5" color={isTicked ? 'darkGray' : 'black'} style={styles.name}>
        {name}
      </ThemedText>
    </Card>
  </Touchable>
);

/** Which medicines of a pack were left, when only some were taken. */
export function BlisterPackMedicationNotTakenSelection() {
  const { t } = useTranslation();
  const { medications } = useDose();
  const { setValue } = useFormContext<PackValues>();
  // IDs of what was left: a tick means not taken. While this is empty the confirm button is
  // disabled, as a pack taken in full does not belong on this page.
  const [notTaken, setNotTaken] = useState<readonly string[]>([]);

  // The form is written before the navigation, so the next step finds the outcomes in place. Any
  // ticks are ignored when the carer is unsure.
  const goOn = (administered: PackValues['administered']) => {
    setValue('administered', administered);
    NavigationService.navigate(DoseStep.NOT_FULLY_ADMINISTERED_REASONS);
  };
  // Everything starts as taken, and the ticked ones overwrite that, so the order of the two
  // spreads matters. With a, b and c in the pack and b ticked, a and c are taken and b is not.
  const confirm = () =>
    goOn({
      ...sameForAll(medications, 'regular_medication_taken'),
      ...Object.fromEntries(notTaken.map((id) => [id, 'regular_medication_not_taken'])),
    });
  // Builds a new array each time, since React would not draw again for one that was changed in
  // place.
  const toggle = (id: string) =>
    setNotTaken(notTaken.includes(id) ? notTaken.filter((one) => one !== id) : [...notTaken, id]);

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={underButton}>
        <PageHeading
          title={t('medication.blister_med_outcome_selection.title')}
          subtitle={t('medication.blister_med_outcome_selection.subtitle')}
        />
        {medications.map(({ id, product }) => (
          <MedicineRow
            key={id}
            name={product.full_name}
            isTicked={notTaken.includes(id)}
            onPress={() => toggle(id)}
          />
        ))}
        <LinkButton
          text={t('medication.blister_med_outcome_selection.unsure')}
          accessibilityLabel="Unsure which blister meds were taken"
          clickHandler={() => goOn(sameForAll(medications, 'regular_medication_maybe_taken'))}
        />
      </ScrollView>
      <Button
        primary
        floating
        text={t('medication.blister_med_outcome_selection.confirm')}
        accessibilityLabel="Confirm blister pack dose outcome"
        disabled={!notTaken.length}
        clickHandler={confirm}
      />
    </PageContainer>
  );
}

/**
 * The name takes the width that is left beside the checkbox, so a long one wraps inside the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  name: { flex: 1 },
});
