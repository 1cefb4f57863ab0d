/*
 * Asks who was involved and keeps the answer in the concern form. The carer and the client are
 * stored as entries with type and id, while other people are a flag with a free text beside it.
 * All three fields are watched, so ticks, the text field and the Next button follow the form.
 * Names and ids come from the store and from the context of the visit's client.
 */
import { useContext } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import { FormNoteInput } from '@/modules/NoteTaking/FormNoteInput';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getIdentity } from '@/state/user/userSelectors';
import { CheckboxItem } from '@/ui/fields/CheckboxItem';
import { theme } from '@/ui/theme';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { ConcernScreen, type ConcernValues } from './concernForm';
import { ConcernStep } from './ConcernStep';

/**
 * The type of one list entry, taken from the form's values so that the two cannot drift apart.
 */
type Individual = NonNullable<ConcernValues['individuals_involved']>[number];

export function IndividualsInvolved() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<ConcernValues>();
  // The defaults stand in for fields that nobody has touched yet. The first two then read as an
  // empty list and an unticked box, and the text may stay undefined.
  const [individuals = [], isOtherInvolved = false, others] = useWatch<
    ConcernValues,
    ['individuals_involved', 'isOtherInvolved', 'other_individuals_involved']
  >({ name: ['individuals_involved', 'isOtherInvolved', 'other_individuals_involved'] });
  const carer = useSelector((state: RootState) => getIdentity(state)?.user);
  const clientId = useContext(CareRecipientIdContext);
  const client = useSelector((state: RootState) => getRecipientById(state, clientId));

  // Looks at the type alone. That is enough because onIndividualSelected keeps at most one entry
  // of each type.
  const isInvolved = (type: Individual['type']) => individuals.some((person) => person.type === type);
  // Ticks or unticks the carer or the client. On an empty list a first press with id 7 gives [{
  // type, id: 7 }], and a second press gives an empty list again.
  const onIndividualSelected = (type: Individual['type'], id?: string | null) => {
    // The carer or the client may not be known yet. An entry without an id would name nobody, so
    // the press is reported as an error and the box stays as it was.
    if (!id) {
      captureException(new ErrorWithContext('Error selecting individual', { type }));
      return;
    }
    // Taking the type out first serves both cases: it is the whole result when unticking, and it
    // prevents a duplicate when ticking.
    const remaining = individuals.filter((person) => person.type !== type);
    // isInvolved still reads the list from this render, so it tells whether the box was ticked
    // before the press.
    setValue('individuals_involved', isInvolved(type) ? remaining : [...remaining, { type, id }]);
    // Sent for ticking and unticking alike, with the person pressed and not the resulting list.
    void AnalyticsService.track('Raise concern - individuals updated', {
      individuals_involved: { type, id },
    });
  };

  // With the other box ticked, Next waits for the text, even if the carer or the client is ticked
  // too; without it, one ticked person is enough. The text field takes the focus by itself just
  // when it is empty, so the keyboard does not spring up over a finished answer. Unticking hides
  // the field, and the press itself changes nothing but the flag.
  return (
    <ConcernStep
      screen={ConcernScreen.INDIVIDUALS_INVOLVED}
      question={t('wellbeing_report.raise_concern.people_involved_subtitle')}
      testID={t('wellbeing_report.raise_concern.people_involved')}
      isNextDisabled={isOtherInvolved ? !others : !individuals.length}
    >
      <View style={styles.people}>
        <CheckboxItem
          testID="caregiver-checkbox"
          title={t('wellbeing_report.raise_concern.people_involved.carer_label', {
            carerName: getFullname(carer),
          })}
          checked={isInvolved('user')}
          onPress={() => onIndividualSelected('user', carer?.id)}
        />
        <CheckboxItem
          testID="careRecipient-checkbox"
          title={t('wellbeing_report.raise_concern.people_involved.client_label', {
            clientName: getFullname(client),
          })}
          checked={isInvolved('care_recipient')}
          onPress={() => onIndividualSelected('care_recipient', clientId)}
        />
        <CheckboxItem
          testID="other-individual-checkbox"
          title={t('wellbeing_report.raise_concern.people_involved_other')}
          checked={isOtherInvolved}
          onPress={() => setValue('isOtherInvolved', !isOtherInvolved)}
        />
      </View>
      {isOtherInvolved ? (
        <FormNoteInput
          name="other_individuals_involved"
          testID="other-note"
          aria-label={t('wellbeing_report.raise_concern.people_involved_other')}
          placeholder={t('wellbeing_report.raise_concern.people_involved_other_placeholder')}
          autoFocus={!others}
          multiline
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={styles.note}
        />
      ) : null}
    </ConcernStep>
  );
}

/**
 * The minimum height gives the free text the look of a text area before anything is typed.
 */
const styles = StyleSheet.create({
  people: { gap: theme.space.xs },
  note: { minHeight: theme.space.textAreaHeight },
});
