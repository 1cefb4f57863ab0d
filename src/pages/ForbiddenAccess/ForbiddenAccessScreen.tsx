/*
 * Tells somebody without access why, and holds them on the page while recorded work is still being
 * sent. `explain` derives the texts and the logout reason from the user state; that reason also
 * decides whether the page keeps asking for clients. While work is unsent, logging out is offered
 * only after a minute of trying with a signal, and then through a question. With nothing unsent,
 * the agency switch and a direct logout take its place.
 */
import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { TranslationKey } from '@/i18n/i18n';
import { SignInPage } from '@/modules/SignIn/SignInPage';
import { SwitchAgencyButton } from '@/modules/SwitchAgency/SwitchAgencyButton';
import { reinitializeApp } from '@/state/app/appActions';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getResidentsList } from '@/state/careRecipients/careRecipientsActions';
import { hasUnsentWork } from '@/state/logoutObstacle';
import { askToLogOut } from '@/state/logoutObstaclePopup';
import type { RootState } from '@/state/rootState';
import { logout } from '@/state/user/userActions';
import { getAgencies, hasBeenCareCircleMember, hasLostFamilyAccess } from '@/state/user/userSelectors';
import { LogoutReason } from '@/state/user/userTypes';
import { Button } from '@/ui/buttons/Button';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { I18nText } from '@/ui/text/I18nText';
import { msPerMinute } from '@/utils/timeUnits';

interface Explanation {
  texts: TranslationKey[];
  /** How it comes to an end. */
  prospect?: TranslationKey;
  /**
   * Handed on with either way of logging out, and also what `useOpenOnceLinked` goes by.
   */
  reason: LogoutReason;
}

/**
 * The first case that fits wins. A changed phone number is looked at before any missing link, so
 * an account with both reads about the number.
 */
function explain(state: RootState): Explanation {
  const { hasPhoneNumberChanged, hasBeenUnlinkedFromAllRecipients } = state.user;
  if (hasPhoneNumberChanged) {
    return {
      texts: ['forbidden_access_screen.instructions1', 'forbidden_access_screen.instructions4'],
      reason: LogoutReason.PHONE_NUMBER_CHANGED,
    };
  }
  // Former members of a care circle get texts of their own and no prospect, but the same reason as
  // others who are unlinked. The page therefore keeps asking for them as well.
  const isUnlinked = hasBeenUnlinkedFromAllRecipients || hasLostFamilyAccess(state);
  if (isUnlinked && hasBeenCareCircleMember(state)) {
    return {
      texts: ['forbidden_access_screen.family', 'forbidden_access_screen.instructions6'],
      reason: LogoutReason.NOT_LINKED_TO_ANY_RECIPIENTS,
    };
  }
  return isUnlinked
    ? {
        texts: ['forbidden_access_screen.instructions2', 'forbidden_access_screen.instructions6'],
        prospect: 'forbidden_access_screen.instructions8',
        reason: LogoutReason.NOT_LINKED_TO_ANY_RECIPIENTS,
      }
    : {
        texts: ['forbidden_access_screen.instructions3', 'forbidden_access_screen.instructions6'],
        prospect: 'forbidden_access_screen.instructions7',
        reason: LogoutReason.ACCOUNT_INACTIVE,
      };
}

/** Asks again whenever somebody looks: the office may have linked a client, or given a right back. */
function useOpenOnceLinked(reason: LogoutReason) {
  const dispatch = useDispatch();
  // An inactive account or a changed number starts no timer, and so triggers no reinitialisation
  // on leaving either.
  const canEnd = reason === LogoutReason.NOT_LINKED_TO_ANY_RECIPIENTS;
  useEffect(() => {
    if (!canEnd) return undefined;
    // The change event also fires on the way to the background, and the interval knows nothing of
    // the app's state. This check drops both cases.
    const ask = () => void (AppState.currentState === 'active' && dispatch(getResidentsList()));
    const timer = setInterval(ask, msPerMinute);
    const subscription = AppState.addEventListener('change', ask);
    // Runs when the page goes away, but also when the reason changes to one that cannot end by a
    // new link.
    return () => {
      clearInterval(timer);
      subscription.remove();
      // What else the app shows was not fetched meanwhile.
      dispatch(reinitializeApp(true));
    };
  }, [canEnd, dispatch]);
}

const longestSavingInMs = 60_000;

/** With a signal, saving takes seconds: after this the services take nothing from an account whose sign-in has run out. */
function useIsSavingInVain(isSaving: boolean) {
  // Both are needed for the clock to run. If the signal drops after 40 seconds, the timer is
  // cleared and the next signal starts a full 60 seconds.
  const isTrying = useSelector(isNetworkAvailable) && isSaving;
  const [isInVain, setIsInVain] = useState(false);
  useEffect(() => {
    const timer = isTrying ? setTimeout(() => setIsInVain(true), longestSavingInMs) : undefined;
    // On a run that set no timer this clears undefined, which does nothing.
    return () => clearTimeout(timer);
  }, [isTrying]);
  // Nothing sets it back, so the link does not vanish again when the connection flickers.
  return isInVain;
}

/** All that an inactive account shows; it keeps the app open until everything recorded has been sent. */
export default function ForbiddenAccessScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  // `explain` builds a new object and a new array each time. Without the deep comparison, every
  // change in the store would draw the page anew.
  const { texts, prospect, reason } = useSelector(explain, isEqual);
  useOpenOnceLinked(reason);
  const isSaving = useSelector(hasUnsentWork);
  const isSavingInVain = useIsSavingInVain(isSaving);
  // Reduced to a boolean inside the selector, so a new list of agencies matters only when it
  // crosses from one to several.
  const hasOtherAgencies = useSelector((state: RootState) => getAgencies(state).length > 1);

  return (
    <SignInPage title={t('forbidden_access_screen.title')}>
      {texts.map((text) => (
        <I18nText key={text} i18n={text} regular />
      ))}
      {isSaving ? (
        <>
          <LoadingIndicator color="primary" />
          <I18nText i18n="forbidden_access_screen.instructions5" aria-live="polite" />
          {isSavingInVain ? (
            <LinkButton
              text={t('forbidden_access_screen.button')}
              clickHandler={() => dispatch(askToLogOut(getState(), reason))}
              testID="inactive-logout"
            />
          ) : null}
        </>
      ) : (
        <>
          {prospect ? <I18nText i18n={prospect} regular /> : null}
          {hasOtherAgencies && <SwitchAgencyButton />}
          <Button
            primary
            size="fullWidth"
            text={t('forbidden_access_screen.button')}
            clickHandler={() => dispatch(logout(false, reason))}
            testID="inactive-logout"
          />
        </>
      )}
    </SignInPage>
  );
}
