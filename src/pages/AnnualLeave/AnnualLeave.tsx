/*
 * Shows the agency's web app inside a native page and hands it the carer's token through a script
 * that runs before it loads. The web view reports its address, title and history into `page`, and
 * from that state follow the header, the way back and whether a form is open. A form holds off
 * both reloading and pulling down. A link may name an agency and an absence: a foreign agency gets
 * a notice instead of the web app, and an absence of the carer's own agency is opened directly.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { textSetting } from '@/services/envConfig';
import { onBackButton } from '@/services/phone/backButton';
import { buildPath } from '@/services/requests/http';
import type { TokenResponse } from '@/services/requests/oauth';
import { getTokenForPage } from '@/services/requests/session';
import type { RootState } from '@/state/rootState';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { getAgency, getCurrentUser } from '@/state/user/userSelectors';
import { useOpenForm } from '@/ui/fields/Form';
import { usePageHeader } from '@/ui/header/usePageHeader';
import { PullToRefresh } from '@/ui/lists/PullToRefresh';
import { WebPage, type WebPageHandle, type WebPageState } from '@/ui/media/WebPage';
import { LoadingPage } from '@/ui/page/LoadingPage';
import { PageContainer } from '@/ui/page/PageContainer';
import { WrongAgencyNotification } from '@/ui/page/WrongAgencyNotification';
import { HeaderColors } from '@/ui/theme';
import { memoryStorageScript } from './memoryStorage';

/** The page's token, and how often the page has to load again with a new one. */
function usePageToken(isForm: boolean) {
  // Both live in one state, so a raised count is rendered together with its token. Kept apart, the
  // view could reload while its script still held the old one.
  const [{ token, reloads }, setState] = useState<{ token?: TokenResponse; reloads: number }>({ reloads: 0 });
  // The caller decides about reloading once the fresh token has been compared with the known one
  // by identity. The updater form reads the latest state, which lets `read` stay the same function
  // across renders.
  const read = useCallback(
    (mustReload: (isNew: boolean) => boolean) =>
      void getTokenForPage().then(
        (fresh) =>
          setState((known) => ({
            token: fresh,
            reloads: known.reloads + Number(mustReload(fresh !== known.token)),
          })),
        () => undefined, // Without a token the carer is signed out.
      ),
    [],
  );
  // The first token needs no reload: the view is not rendered until it exists.
  useEffect(() => read(() => false), [read]);
  // After a night in the background the page's own token has run out. What stands in a form is not thrown away.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // On a form the new token is still stored, only the count stays put, so a later load picks
      // it up.
      if (state === 'active') read((isNew) => isNew && !isForm);
    });
    return () => subscription.remove();
  }, [read, isForm]);
  // Pulling down asks for a reload in any case, even if the token is unchanged.
  return { token, reloads, refresh: () => read(() => true) };
}

/** The agency's web app for absences, signed in as the carer. */
export default function AnnualLeave() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { agencyId, absenceId } = useRoute<PageRoute<'AnnualLeave'>>().params ?? {};
  const user = useSelector(getCurrentUser);
  const agency = useSelector((state: RootState) => getAgency(state, agencyId));
  const view = useRef<WebPageHandle>(null);
  const [page, setPage] = useState<WebPageState>();
  const [isAtTop, setIsAtTop] = useState(true);
  // Exact comparison with the address of the form for new requests. It is false until the view has
  // first reported its state.
  const isForm = page?.url === textSetting('ZMT_URL') + 'requests/new';
  useOpenForm(() => isForm);
  const { token, reloads, refresh } = usePageToken(isForm);
  // Not before the view has the new token.
  useEffect(() => {
    // Zero means that no reload was asked for, which skips the effect's first run.
    if (reloads) view.current?.reload();
  }, [reloads]);

  // A link without an agency counts as the carer's own. For user agency a1, a link for a2 is
  // elsewhere.
  const isElsewhere = !!agencyId && !!user && agencyId !== user.agency_id;

  const canGoBack = !!page?.canGoBack;
  // Serves the header and the phone's back button alike: first back through the web app's history,
  // then out of the screen.
  const goBack = useCallback(() => {
    if (canGoBack) view.current?.goBack();
    else NavigationService.goBack();
  }, [canGoBack]);
  // Listens only while this screen is focused, so it does not take the back button from a screen
  // opened above it.
  useFocusEffect(
    useCallback(() => {
      const subscription = onBackButton(() => {
        goBack();
        // By then `goBack` has dealt with the press either way, so it is reported as handled.
        return true;
      });
      return () => subscription.remove();
    }, [goBack]),
  );
  usePageHeader({
    title: canGoBack ? page.title : t('annual_leave.page_title'),
    colours: isElsewhere ? HeaderColors.purpleOnWhite : HeaderColors.whiteOnBlue,
    onBack: goBack,
  });

  // The early returns come after the hooks, which React requires to run in the same order on each
  // render.
  if (!user || !token) return <LoadingPage title={t('annual_leave.loading')} />;
  if (isElsewhere) {
    // Given only if the link named an absence; the notice is shown with or without it.
    const link = absenceId && `orvane://${agencyId}/absences/${absenceId}`;
    return <WrongAgencyNotification agency={agency} link={link} />;
  }

  // User "me" and absence "b1" give caregivers/me/absences/b1. Both ids must be present for this
  // path.
  const path = agencyId && absenceId ? buildPath`caregivers/${user.id}/absences/${absenceId}` : '';
  // The message goes into the store, so it does not depend on this page, which closes right after.
  const fail = () => {
    dispatch(showSnackbar({ message: t('profile_page.view_annual_leave_error'), error: true }));
    NavigationService.goBack();
  };
  // The web page scrolls by itself and reports its position; the surrounding ScrollView supplies
  // the pull gesture. That is enabled only at position 0, where pulling down cannot mean scrolling
  // up.
  return (
    <PageContainer>
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={
          <PullToRefresh refreshing={!!page?.loading} enabled={isAtTop && !isForm} onRefresh={refresh} />
        }
      >
        <WebPage
          ref={view}
          testID="annual-leave"
          accessibilityLabel={t('annual_leave.page_title')}
          uri={textSetting('ZMT_URL') + path}
          allowedOrigin={textSetting('ZMT_URL')}
          scriptBeforeLoad={memoryStorageScript({ token: JSON.stringify(token) })}
          onNavigation={setPage}
          onScroll={(y) => setIsAtTop(y === 0)}
          onError={fail}
          renderLoading={() => <LoadingPage title={t('annual_leave.loading')} />}
        />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * Stretches the content to the height of the ScrollView, which the web view then fills.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
