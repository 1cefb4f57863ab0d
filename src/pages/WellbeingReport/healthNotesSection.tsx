/*
 * Builds the section for notes on physical or on mental health from oneFormSection and a single
 * note screen. The grouping selects the names and headings, and the event type and the remaining
 * translation keys are composed from the same word. A submitted note goes to record, which adds it
 * to the visit and leaves for the list. As components are created here, call it once for each
 * grouping, outside of render.
 */
import { useTranslation } from 'react-i18next';
import { EventType } from '@/domain/eventTypes';
import { HeaderWithPopup } from '@/modules/NoteTaking/BackButtonWithPopup';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { Form } from '@/ui/fields/Form';
import { oneFormSection } from './oneFormSection';
import type { SectionFormProps } from './recordingForm';

/** What differs between the notes about a client's physical and mental health. */
const sections = {
  physical_health: {
    name: 'PhysicalHealth',
    area: 'Physical Health',
    title: 'wellbeing_report.physical_health_note.how_is_physical_health',
    subtitle: 'wellbeing_report.physical_health_note.please_add_note',
  },
  mental_health: {
    name: 'MentalHealth',
    area: 'Mental Health',
    title: 'wellbeing_report.mental_health_note.how_is_mental_health',
    subtitle: 'wellbeing_report.mental_health_note.please_add_note',
  },
} as const;

interface Values {
  note?: string;
}

export function healthNotesSection(grouping: keyof typeof sections) {
  const { name, area, title, subtitle } = sections[grouping];
  // The grouping has to be the stem of the event type: physical_health gives
  // EventType.physical_health_observation.
  const eventType = EventType[`${grouping}_observation`];

  // Without a note nothing is recorded and the submit returns false. The header stands inside Form
  // because confirming its popup has to record what was typed so far.
  function HealthNote({ record }: SectionFormProps<typeof eventType>) {
    const { t } = useTranslation();
    return (
      <Form<Values> initialValues={{}} onSubmit={({ note }) => (note ? record({ note }) : false)}>
        <NoteTakingScreen
          required
          buttonTitle="wellbeing_report.add_notes"
          heading={{ title: t(title), subtitle: t(subtitle) }}
        />
        <HeaderWithPopup />
      </Form>
    );
  }

  // For mental_health the routes become "ListObservations-MentalHealth" and
  // "MentalHealthObservationForm".
  return oneFormSection({
    grouping,
    eventType,
    area,
    title: `wellbeing_report.${grouping}.add_note`,
    finish: `wellbeing_report.${grouping}.finish_observations`,
    routes: { list: `ListObservations-${name}`, form: `${name}ObservationForm` },
    Form: HealthNote,
    isSingleScreen: true,
  });
}
