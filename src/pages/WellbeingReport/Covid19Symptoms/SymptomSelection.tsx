/*
 * Shows the symptoms as checkboxes, with "none" as the last one, and leads on to the note. It
 * keeps no state of its own: the ticks are read from the surrounding form, and each tap writes a
 * new list back to it. It therefore has to be rendered inside that form.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getCovid19SymptomMap } from '@/i18n/texts/observationTexts';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { CheckboxItem } from '@/ui/fields/CheckboxItem';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { theme } from '@/ui/theme';
import { Covid19SymptomsScreen, NONE, toggleSymptom, type SymptomValues } from './symptomForm';

export const SymptomSelection = withProfiler(
  function SymptomSelection() {
    const { t } = useTranslation();
    const { setValue } = useFormContext<SymptomValues>();
    // Watching the field draws the page again after each setValue; the ticks and the button depend
    // on it.
    const symptoms = useWatch<SymptomValues, 'symptoms'>({ name: 'symptoms' });
    // Pairs of code and name. "none" takes the same shape, so the list below needs no special case
    // for it.
    const choices = [
      ...getCovid19SymptomMap(),
      [NONE, t('wellbeing_report.covid_19_symptoms.none_from_list')],
    ];
    // Continue is disabled while nothing is ticked. "none" counts as an answer: ['none'] has
    // length 1 and enables it.
    return (
      <QuestionPage
        title={t('wellbeing_report.covid_19_symptoms.new_symptoms')}
        subtitle={t('wellbeing_report.covid_19_symptoms.select_symptoms')}
        button={{
          testID: 'button-add-symptoms',
          text: t('global.continue'),
          accessibilityLabel: t('spoken.add_covid_symptoms'),
          disabled: !symptoms.length,
          // Nothing is handed over, since the note screen shares the form.
          onPress: () => void NavigationService.navigate(Covid19SymptomsScreen.NoteTaking),
        }}
      >
        <View style={styles.list}>
          {choices.map(([code = '', name = '']) => (
            <CheckboxItem
              key={code}
              aria-label={t('spoken.symptom', { name })}
              title={name}
              checked={symptoms.includes(code)}
              onPress={() => setValue('symptoms', toggleSymptom(symptoms, code))}
            />
          ))}
        </View>
      </QuestionPage>
    );
  },
  { name: 'SymptomSelection' },
);

const styles = StyleSheet.create({
  list: { gap: theme.space.xs, paddingHorizontal: theme.space.med },
});
