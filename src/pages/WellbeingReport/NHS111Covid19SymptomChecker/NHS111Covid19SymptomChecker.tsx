/*
 * Opens one assessment per mount and picks what to show for it: the error page, the web view or
 * the loading state. On mount it stores a new assessment id, and on each focus it has the token
 * validated. The web view appears once the id in the store is its own, nothing is loading and a
 * token is there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import { textSetting } from '@/services/envConfig';
import { CareRecipientIdContext, VisitIdContext } from '@/services/vendors/useScreenView';
import * as actions from '@/state/nhsWebView/nhsWebViewActions';
import * as checker from '@/state/nhsWebView/nhsWebViewSelectors';
import { getCurrentUser } from '@/state/user/userSelectors';
import { useOpenForm } from '@/ui/fields/Form';
import { PageContainer } from '@/ui/page/PageContainer';
import { WellbeingStackScreen } from '../reportRoutes';
import { CheckerWebView } from './CheckerWebView';
import { createSourceUrl } from './createSourceUrl';
import { ErrorState } from './ErrorState';
import { LoadingState } from './LoadingState';

/** Each opening is an assessment of its own, with a token that was checked for it. */
export function NHS111Covid19SymptomChecker() {
  const baseUrl = textSetting('NHS_111_COVID_19_SYMPTOM_CHECKER_BASE_URL');
  const dispatch = useDispatch();
  // The creator is passed as an initialiser, so it runs once per mount and later renders keep the
  // same id.
  const [opening] = useState(actions.createAssessmentId);
  // Kept here because the web view is unmounted while the token is loading; its own state would
  // forget that a page had loaded.
  const [hasLoaded, setHasLoaded] = useState(false);
  const hasError = useSelector(checker.getHasError);
  const hasStarted = useSelector(checker.getHasStartedForm);
  useOpenForm(() => hasStarted && !hasError);
  const isLoading = useSelector(checker.getIsLoading);
  const token = useSelector(checker.getToken);
  const assessment_id = useSelector(checker.getAssessmentId);
  const caregiver_id = useSelector(getCurrentUser)?.id;
  const care_recipient_id = useContext(CareRecipientIdContext) ?? undefined;
  const visit_id = useContext(VisitIdContext) ?? undefined;

  // The cleanup clears location, error and token, so the next opening does not start with what
  // this one left.
  useEffect(() => {
    dispatch(opening);
    return () => {
      dispatch(actions.setLocation(''));
      dispatch(actions.setError(false));
      dispatch(actions.removeToken());
    };
  }, [dispatch, opening]);
  useFocusEffect(
    useCallback(() => {
      dispatch(actions.validateToken());
    }, [dispatch]),
  );

  // On the first render the store can still hold an earlier id; until it matches, neither its
  // error nor its token is used.
  const isOpen = assessment_id === opening.assessment_id;
  if (isOpen && hasError) {
    return (
      <PageContainer hasLip>
        <ErrorState
          onGoToCovid19Symptoms={() =>
            // The way back from there leads to the report, not to this page.
            void NavigationService.replace(WellbeingStackScreen.covid_19_symptoms)
          }
          onGoBackToCareLog={() => void NavigationService.navigate(WellbeingStackScreen.ReportPage)}
        />
      </PageContainer>
    );
  }
  return (
    <PageContainer hasLip>
      {isOpen && !isLoading && token ? (
        <CheckerWebView
          baseUrl={baseUrl}
          uri={createSourceUrl(baseUrl, { care_recipient_id, caregiver_id, assessment_id, visit_id, token })}
          isFirstLoad={!hasLoaded}
          onLoaded={() => setHasLoaded(true)}
        />
      ) : (
        <LoadingState />
      )}
    </PageContainer>
  );
}
