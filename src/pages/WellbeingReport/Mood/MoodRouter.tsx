/*
 * Builds the mood section: a grid of moods, then a note, recorded as one mood_observation.
 * oneFormSection gets the route names and texts along with MoodFlow, and TemplatedFlow hands the
 * form values and the step to the note screen to MoodTiles. MoodFlow passes its record callback on
 * as handleSubmit, so recording waits for the flow to be submitted.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Mood } from '@/domain/observationAnswers';
import { getFirstname } from '@/domain/personNames';
import type { EventFields } from '@/domain/recordedEvents';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionGrid } from '@/modules/ObservationRecords/SelectionGrid';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { type FlowInputProps, TemplatedFlow } from '@/modules/TemplatedFlow/TemplatedFlow';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { oneFormSection } from '../oneFormSection';
import type { SectionFormProps } from '../recordingForm';

type Values = EventFields['mood_observation'];

function MoodTiles({ values, setFieldValue, navigateToNoteScreen }: FlowInputProps<Values>) {
  const { t } = useTranslation();
  // The mood is set before the note screen opens. The cast holds because the tiles are keyed by
  // the values of Mood.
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
  // Tapping a tile already moves on, so the input screen goes without a submit button; validate
  // still reports an error while no mood is set.
  return (
    <TemplatedFlow<Values>
      withoutSubmitBtn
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
  grouping: 'mood',
  eventType: 'mood_observation',
  area: 'Mood',
  title: 'wellbeing_report.mood.add_mood_observation',
  finish: 'wellbeing_report.mood.finish_observations',
  routes: { list: 'ListObservations', form: 'MoodObservationForm' },
  Form: MoodFlow,
});
