/*
 * Reads a client's medical history and shows it as lines under a label. Until there are entries,
 * the same place holds the reason or a loading sign. Failures also go to the error store and the
 * snackbar.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { useMedicalHistory } from '@/services/records/medicalHistory';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { reportError } from '@/state/errorStore/errorStoreActions';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { LabelledFact } from './FactList';

/** It is never kept on the phone. */
export function MedicalHistory({ recipientId }: { recipientId: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOnline = !!useSelector(isNetworkAvailable);
  const { data: entries, error } = useMedicalHistory(recipientId, isOnline);
  const failure = t('about_me.medical_history.error_retrieving_medical_history');
  // Dispatching belongs in an effect, not in drawing. With these dependencies a failure is told
  // once, not at every redraw.
  useEffect(() => {
    if (!error) return;
    dispatch(reportError(error));
    dispatch(showSnackbar({ message: failure, error: true }));
  }, [error, failure, dispatch]);

  // Only an answer without entries hides the section; entries still undefined go on to the reason
  // below.
  if (entries?.length === 0) return null;
  const getReason = () => {
    if (!isOnline) return t('about_me.medical_history.medical_history_offline');
    return error ? failure : undefined;
  };
  // Online, without entries or error, this gives [undefined]: one empty line, drawn as the loading
  // sign. Entries win over any reason.
  const lines = entries?.map(({ selected_term }) => `- ${selected_term}`) ?? [getReason()];
  return (
    <LabelledFact label={t('about_me.medical_history.medical_history')}>
      {lines.map((line, index) =>
        line ? (
          <ThemedText key={index} regular color={entries ? undefined : 'darkGray'}>
            {line}
          </ThemedText>
        ) : (
          <LoadingIndicator key={index} testID="medical-history-loader" />
        ),
      )}
    </LabelledFact>
  );
}
