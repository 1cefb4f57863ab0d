/*
 * Asks how much of the food was eaten and takes an optional note on the same page. The choice is
 * written to the surrounding food form, and the submit button stays disabled until there is one.
 * The options come from the shared table that the food list also uses to describe recorded
 * amounts.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { NoteField } from '@/modules/NoteTaking/NoteField';
import { SubmitNotesButton } from '@/modules/NoteTaking/SubmitNotesButton';
import { OPTIONS } from '@/modules/ObservationRecords/foodProportions';
import { Option } from '@/modules/ObservationRecords/Option';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { theme } from '@/ui/theme';
import type { ConsumedPercent, FoodValues } from './foodForm';

export function ConsumedProportion() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FoodValues>();
  const chosen = useWatch<FoodValues, 'consumed_percent'>({ name: 'consumed_percent' });
  // Used twice, as the visible heading and as the label of the radio group, so a screen reader
  // announces the same question.
  const question = t('wellbeing_report.food.proportion_consumed.title');
  // Entries of the table without an option are skipped. The chosen percentage is compared with
  // undefined when disabling the button, because 0 is a real answer: a plain truth test would
  // block submitting food that was not eaten at all. Pressing an option replaces the earlier
  // choice, as there is one value for the group.
  return (
    <PageContainer>
      <FormScrollView hasHeader>
        <PageHeading showActiveVisitInfo title={question} />
        <View role="radiogroup" aria-label={question} style={styles.options}>
          {Object.values(OPTIONS).map(
            (option) =>
              option && (
                <Option
                  key={option.value}
                  {...option}
                  selected={chosen === option.value}
                  onPress={() => setValue('consumed_percent', option.value as ConsumedPercent)}
                />
              ),
          )}
        </View>
        <NoteField
          title={t('wellbeing_report.food.proportion_consumed.notes.title')}
          subtitle={t('wellbeing_report.food.proportion_consumed.notes.subtitle')}
        />
      </FormScrollView>
      <SubmitNotesButton
        title={t('wellbeing_report.food.add_food_to_report')}
        isDisabled={chosen === undefined}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: theme.space.sm,
    marginBottom: theme.space.med,
  },
});
