/*
 * Provides two screens built on the general note and item selection modules instead of
 * ConcernStep. One takes the required note and, where no category is asked for, also says who will
 * be able to read it. The other stores a severity and goes on to the note. Both work on the
 * surrounding form, and the first also reads the rights from ConcernRightsContext.
 */
import { useContext } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { ConcernScreen, type ConcernValues } from './concernForm';
import { ConcernRightsContext } from './concernRights';
import { severities } from './sharedSteps';

/** Ends the concerns of agencies without the structured questions. */
export function ConcernNote() {
  const { t } = useTranslation();
  const { asksForCategory } = useContext(ConcernRightsContext);
  // May still be undefined here, and the text below then speaks of a public concern.
  const privacy = useWatch<ConcernValues, 'privacy'>({ name: 'privacy' });
  const title = t('wellbeing_report.raise_concern.notes_title');
  const subtitle = t('wellbeing_report.raise_concern.notes_subtitle');
  // Who was not asked must know it all the same: the concern may be about the family, who read whatever is not private.
  const readers = t(`wellbeing_report.raise_concern.privacy_${privacy ?? 'public'}_subtitle`);
  // Where the category is asked for, the subtitle stands alone. Otherwise the sentence about the
  // readers follows it after an empty line.
  return (
    <NoteTakingScreen
      required
      buttonTitle={t('wellbeing_report.raise_concern.add_concern')}
      heading={{ testID: title, title, subtitle: asksForCategory ? subtitle : `${subtitle}\n\n${readers}` }}
    />
  );
}

/** Where the agency doesn't sort its concerns, the severity is all that is asked. */
export function OldSeveritySelection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<ConcernValues>();
  // There is no next button to hold back: choosing an item stores it and moves on in one go.
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.raise_concern.old_severity_title')}
      description={t('wellbeing_report.raise_concern.old_severity_subtitle')}
      icon={observationIcons.concerns}
      onItemSelected={(chosen) => {
        NavigationService.navigate(ConcernScreen.NOTE_TAKING);
        setValue('severity', chosen as ConcernValues['severity']);
      }}
    >
      {severities.map((severity) => {
        // One lowercase name serves the icon, the label and the test id: 'HIGH' gives 'high' and
        // severity_high. The cast is needed because toLowerCase returns a plain string, which the
        // typed translation keys would refuse.
        const name = severity.toLowerCase() as Lowercase<typeof severity>;
        return (
          <SelectionItem
            key={severity}
            squareItem
            icon={name}
            label={t(`wellbeing_report.raise_concern.severity_${name}`)}
            testID={`button-severity-${name}`}
          />
        );
      })}
    </ItemSelectionScreen>
  );
}
