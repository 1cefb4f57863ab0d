import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { Mood } from '@/domain/observationAnswers';
import { ObservationGrouping } from '@/domain/observationGroupings';
import { getFirstname } from '@/domain/personNames';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionGrid } from '@/modules/ObservationRecords/SelectionGrid';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { type FlowInputProps, TemplatedFlow } from '@/modules/TemplatedFlow/TemplatedFlow';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { oneFormSection } from '../oneFormSection';
import type { SectionFormProps } from '../recordingForm';

interface Values {
  mood: Mood;
  note?: string;
}

function MoodTiles({ values, setFieldValue, navigateToNoteScreen }: FlowInputProps<Values>) {
  const { t } = useTranslation();
  const choose = (mood: string) => {
    setFieldValue('mood', mood as Mood);
    navigateToNoteScreen();
  };
  return (
    <SelectionGrid onItemSelected={choose}>
      {Object.values(Mood).map((mood) => (
        <SelectionItem
          key={mood}
          squareItem
          icon={mood}
          label={t(`wellbeing_report.mood.${mood}`)}
          selected={values.mood === mood}
        />
      ))}
    </SelectionGrid>
  );
}

function MoodFlow({ record }: SectionFormProps<'mood_observation'>) {
  const { t } = useTranslation();
  const name = getFirstname(useSelector(getCurrentVisitRecipient));
  return (
    <TemplatedFlow<Values>
      withoutSubmitBtn
      initialValues={{}}
      inputIcon={observationIcons.mood}
      inputTitle={t('wellbeing_report.mood.what_mood')}
      inputDescription={t('wellbeing_report.mood.select_mood', { name })}
      InputComponent={MoodTiles}
      validate={({ mood }) => (mood ? undefined : { mood: 'required' })}
      handleSubmit={record}
    />
  );
}

export default oneFormSection({
  name: 'MoodRouter',
  grouping: ObservationGrouping.mood,
  eventType: EventType.mood_observation,
  routes: { list: 'ListObservations', form: 'MoodObservationForm' },
  texts: {
    title: 'wellbeing_report.mood.add_mood_observation',
    subtitle: 'wellbeing_report.mood.add_mood_observation_description',
    finish: 'wellbeing_report.mood.finish_observations',
  },
  screenViews: {
    list: 'Observations list - Mood Observations',
    form: 'Add Mood Observation - Mood Observations',
  },
  Form: MoodFlow,
});
