import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getCovid19SymptomMap } from '@/i18n/observationTexts';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/withProfiler';
import { Checkbox } from '@/ui/Checkbox';
import { QuestionPage } from '@/ui/QuestionPage';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { Covid19SymptomsScreen, NONE, toggleSymptom, type SymptomValues } from './symptomForm';

interface SymptomProps {
  name: string;
  selected: boolean;
  onItemSelected(): void;
}

const Symptom = ({ name, selected, onItemSelected }: SymptomProps) => (
  <Touchable
    role="checkbox"
    aria-checked={selected}
    aria-label="Select Covid-19 symptom"
    aria-valuetext={name}
    onPress={onItemSelected}
    style={[styles.row, selected && styles.selected]}
  >
    <Checkbox checked={selected} />
    <ThemedText fontSize="h5" fontWeight={selected ? 'bold' : 'medium'} color="black" style={styles.name}>
      {name}
    </ThemedText>
  </Touchable>
);

export const SymptomSelection = withProfiler(
  function SymptomSelection() {
    const { t } = useTranslation();
    const { setValue } = useFormContext<SymptomValues>();
    const symptoms = useWatch<SymptomValues, 'symptoms'>({ name: 'symptoms' });
    const choices = [
      ...getCovid19SymptomMap(),
      [NONE, t('wellbeing_report.covid_19_symptoms.none_from_list')],
    ];
    return (
      <QuestionPage
        title={t('wellbeing_report.covid_19_symptoms.new_symptoms')}
        subtitle={t('wellbeing_report.covid_19_symptoms.select_symptoms')}
        button={{
          testID: 'button-add-symptoms',
          text: t('global.continue'),
          accessibilityLabel: 'Add Covid-19 symptoms',
          disabled: !symptoms.length,
          onPress: () => void NavigationService.navigate(Covid19SymptomsScreen.NoteTaking),
        }}
      >
        <View style={styles.list}>
          {choices.map(([code = '', name = '']) => (
            <Symptom
              key={code}
              name={name}
              selected={symptoms.includes(code)}
              onItemSelected={() => setValue('symptoms', toggleSymptom(symptoms, code))}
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
  row: {
    minHeight: theme.space.ctaHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightGray,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.card,
  },
  selected: { backgroundColor: theme.colors.lightestTeal, borderColor: theme.colors.darkTeal },
  name: { flex: 1 },
});
