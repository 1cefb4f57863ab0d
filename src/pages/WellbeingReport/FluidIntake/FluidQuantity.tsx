/*
 * Asks how much was drunk and decides whether the form is submitted or goes on to the note page.
 * The volume, the chosen size and the wish for a note live in the surrounding form, so this page
 * must be rendered inside it. Choosing a size and pressing the button lead to the same decision,
 * except that the button with no volume goes to the note page.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Button } from '@/ui/buttons/Button';
import { CheckboxItem } from '@/ui/fields/CheckboxItem';
import { useSubmission } from '@/ui/fields/Form';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { theme } from '@/ui/theme';
import { CustomFluidQuantity } from './CustomFluidQuantity';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';

function Quantity() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FluidIntakeFormValues>();
  const volume = useWatch<FluidIntakeFormValues, 'volume_ml'>({ name: 'volume_ml' });
  // The field is unset until the checkbox or askForNote touches it, and unset counts as not
  // wanting a note.
  const wantsNote = useWatch<FluidIntakeFormValues, 'wants_note'>({ name: 'wants_note' }) ?? false;
  const { submit, isReadable } = useSubmission();
  // Compared with undefined, not tested for truth, so a volume of 0 would count as given.
  const isEmpty = volume === undefined;
  // Also sets the wish for a note, so after a press without a volume the checkbox is ticked when
  // the user comes back to this page.
  const askForNote = () => {
    setValue('wants_note', true);
    NavigationService.navigate(FluidIntakeScreen.FLUID_NOTE);
  };
  // With a volume of 250 and the box unticked this submits at once; with the box ticked it opens
  // the note page and leaves submitting to a later step.
  const goOn = () => (wantsNote ? askForNote() : void submit());
  return (
    <PageContainer>
      <FormScrollView hasHeader>
        <PageHeading
          showActiveVisitInfo
          title={t('wellbeing_report.fluid_intake_quantity.how_much')}
          subtitle={t('wellbeing_report.fluid_intake_quantity.choose_exact_size')}
        />
        <CustomFluidQuantity
          volume={volume}
          chosenSize={useWatch<FluidIntakeFormValues, 'chosen_size'>({ name: 'chosen_size' })}
          onChange={(value, chosenSize) => {
            // Volume and size are written together, so the stored size belongs to the stored
            // volume.
            setValue('volume_ml', value);
            setValue('chosen_size', chosenSize);
          }}
          onSizeChosen={goOn}
        />
        <CheckboxItem
          title={t('wellbeing_report.add_notes')}
          checked={wantsNote}
          onPress={() => setValue('wants_note', !wantsNote)}
          style={styles.note}
        />
      </FormScrollView>
      <Button
        primary={!isEmpty}
        secondary={isEmpty}
        floating
        testID="custom-add-drinks-button"
        text={t('wellbeing_report.fluid_intake_quantity.add_volume')}
        disabled={!isReadable}
        // A drink without a volume is not recorded by one tap.
        clickHandler={isEmpty ? askForNote : goOn}
      />
    </PageContainer>
  );
}

export const FluidQuantity = withProfiler(Quantity, { name: 'FluidQuantity' });

const styles = StyleSheet.create({
  note: { marginHorizontal: theme.space.med, marginBottom: theme.space.sm },
});
