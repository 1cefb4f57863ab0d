/*
 * Asks for the condition of an incontinence pad and then for a note, and records both as one
 * observation. Choosing a condition stores it in the form and leads straight on to the note, with
 * no button to confirm. Coming back shows the choice as selected, since it is read from the form.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { EventFields } from '@/domain/recordedEvents';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { AddNotes } from './AddNotes';
import { toiletFlow } from './toiletFlow';

/**
 * The form uses the recorded event's own fields, so no conversion is needed at the end.
 */
type Pad = EventFields['incontinence_pad_observation'];
type Condition = Pad['pad_condition'];

const noteRoute = 'IncontinencePad-NoteTaking';
/**
 * `satisfies` makes a condition without an icon a compile error and keeps the icon names literal.
 * The list rendered below has no such check and needs a new condition added by hand.
 */
const icons = { wet: 'urine', soiled: 'bowel', dry: 'dry' } as const satisfies Record<Condition, string>;

function PadCondition() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<Pad>();
  const chosen = useWatch<Pad, 'pad_condition'>({ name: 'pad_condition' });
  // The selection arrives as a plain string. The cast holds as long as the keys of the items below
  // are conditions, because nothing checks it at run time.
  const choose = (condition: string) => {
    // Written before navigating, so the form already has the answer when the next step appears.
    setValue('pad_condition', condition as Condition);
    NavigationService.navigate(noteRoute);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.incontinence_pad.condition')}
      description={t('wellbeing_report.toilet_event_selection.select_from_options')}
      icon={observationIcons.incontinencePad}
      onItemSelected={choose}
    >
      {(['wet', 'soiled', 'dry'] as const).map((condition) => (
        <SelectionItem
          key={condition}
          squareItem
          icon={icons[condition]}
          label={t(`wellbeing_report.incontinence_pad.${condition}`)}
          selected={chosen === condition}
        />
      ))}
    </ItemSelectionScreen>
  );
}

export const IncontinencePadNavigator = toiletFlow<Pad>({
  steps: { 'IncontinencePad-ItemSelection': PadCondition, [noteRoute]: AddNotes },
  // Choosing "wet" gives a record with pad_condition "wet" and whatever note was entered.
  toObservations: (pad) => [{ event_type: 'incontinence_pad_observation', ...pad }],
});
