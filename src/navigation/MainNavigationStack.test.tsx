/*
 * Opens the signed-in app on a real store and real navigators, and checks which routes are open as
 * rights, passcode, sign-in and connection change. The tests act through the store and the
 * navigation service, then read the routes from the shared navigationRef or the texts on the
 * screen. The helpers wait after each step, because routes follow the state by way of effects and
 * pages that load late.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import type { UnknownAction } from 'redux';
import { AgencyPermissions, composePermission, RecipientPermissionTemplate } from '@/domain/permissions';
import { formOpened } from '@/services/phone/openForms';
import { queryClient } from '@/services/requests/queryClient';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { changeConnectionStatus, SetFamilyMemberOnBoardingStatus } from '@/state/app/appActions';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { hidePasscodeScreen, showPasscodeScreen } from '@/state/passcode/passcodeActions';
import { hideGenericPopup, showGenericPopup } from '@/state/popup/popupActions';
import { shouldShowPasscodeScreen } from '@/state/passcode/passcodeSelectors';
import { needRelogin } from '@/state/relogin/reloginActions';
import { deactivateAccount, loginSuccess } from '@/state/user/userActions';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { createTestStore } from '../../test/createTestStore';
import HomeScreen from './HomeScreen';
import { DateTime } from 'luxon';
import { navigationRef, NavigationService } from './navigationService';
import type { Destination } from './routeParams';

jest.mock('@/services/vendors/errorReporting');
// The stacks are the real ones, the pages are empty.
jest.mock('./tabPages', () => {
  // The names come from the real module, so a page added there is emptied here too.
  const names = Object.keys(jest.requireActual('./tabPages'));
  return Object.fromEntries(names.map((name) => [name, () => null]));
});
jest.mock('./screenComponents', () => {
  const { screenComponents } = jest.requireActual('./screenComponents');
  const pages = Object.keys(screenComponents).map((name) => [name, () => null]);
  // Home stays real because the tests read its tabs and the routes nested in it.
  return { screenComponents: Object.fromEntries([...pages, ['Home', screenComponents.Home]]) };
});

// Its entries would outlive the tests by an hour.
afterAll(() => queryClient.clear());

/** Until what was brought about has been drawn. */
const settle = (cause?: () => unknown) =>
  act(async () => {
    // The timer fires after the promise jobs that the cause has queued, and act then draws what
    // they changed.
    cause?.();
    await new Promise((resolve) => setTimeout(resolve));
  });

/**
 * Drawn beside the navigation container, so popups learn of the lock from the store and not from
 * the open route.
 */
const Popups = () => <PopupLayer isLocked={useSelector(shouldShowPasscodeScreen)} />;

/**
 * Signs in with no rights and returns a dispatch that waits until its effects are drawn. Tests
 * that need rights send another loginSuccess.
 */
async function openApp() {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions: { agency: {} } } }));
  store.dispatch(SetFamilyMemberOnBoardingStatus(true));
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={navigationRef}>
          <HomeScreen />
        </NavigationContainer>
        <Popups />
      </QueryClientProvider>
    </Provider>,
  );
  await settle();
  return { dispatch: (action: UnknownAction) => settle(() => store.dispatch(action)) };
}

/**
 * Takes name and parameters as one tuple, so the types hold each route to its own parameters.
 */
const go = (...[name, params]: Destination) => settle(() => NavigationService.navigate(name, params));

// Nothing is rendered here, so there is no container to navigate in. The reported params are
// compared as a whole: a fullname left among them would fail the test, and only its key may
// appear, under redactedParams.
test('a navigation that fails is reported without the records in its parameters', () => {
  const failure = NavigationService.navigate('CareRecipient', { careRecipientId: 'r1', fullname: 'Ann' });
  expect(failure?.message).toBe('Something went wrong');
  const reported = { name: 'CareRecipient', params: { careRecipientId: 'r1' }, redactedParams: ['fullname'] };
  expect(captureException).toHaveBeenCalledWith(expect.any(Error), expect.objectContaining(reported));
});

/**
 * Routes of the outermost stack, bottom first; empty while no container has a state.
 */
const mainRoutes = () => navigationRef.getRootState()?.routes ?? [];
/**
 * Screens inside the first main route, each as its name and the values of its parameters:
 * VisitPage with { careRecipientId: 'ann' } reads 'VisitPage ann'. Undefined when that route has
 * no navigator of its own.
 */
const openScreens = () =>
  mainRoutes()[0]?.state?.routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));

const { ASSESSMENTS_VIEW, CARE_PLAN_VIEW } = RecipientPermissionTemplate;

/** What the carer may do for Ann and for Bob from now on. */
const allow = (...permissions: RecipientPermissionTemplate[]) =>
  loginSuccess({
    identity: {
      user: { id: 'me' },
      permissions: permissions.flatMap((one) => ['ann', 'bob'].map((id) => composePermission(one, id))),
    },
  });

test('returns to a screen that is open, except that each client has a page of their own', async () => {
  const app = await openApp();
  await app.dispatch(allow(ASSESSMENTS_VIEW, CARE_PLAN_VIEW));
  // The second call for Ann's visit page finds it open, so the task page above it is closed and no
  // second copy is added.
  await go('VisitPage', { careRecipientId: 'ann' });
  await go('RecordUnplannedTask');
  await go('VisitPage', { careRecipientId: 'ann' });
  expect(openScreens()).toEqual(['Home', 'VisitPage ann']);
  await go('SearchPage');
  // As screens do without the service.
  await settle(() => navigationRef.dispatch(CommonActions.navigate('VisitPage', { careRecipientId: 'bob' })));
  // The visit page is one for all clients: the search above it closes, and the page takes Bob's id
  // in place of Ann's.
  expect(openScreens()).toEqual(['Home', 'VisitPage bob']);

  // A client's page is told apart by the client's id, so Bob's lies on top of Ann's instead of
  // taking its place.
  await go('CareRecipient', { fullname: 'Ann', careRecipientId: 'ann', visitId: 'v1' });
  await go('CareRecipient', { fullname: 'Bob', careRecipientId: 'bob' });
  expect(openScreens()?.slice(2)).toEqual(['CareRecipient Ann ann v1', 'CareRecipient Bob bob']);
  await go('CareRecipient', { fullname: 'Ann', careRecipientId: 'ann' });
  // Going to Ann again closes Bob's page above hers. The last call names no visit, yet v1 is still
  // there: an open page keeps the parameters that a call leaves out.
  expect(openScreens()?.slice(2)).toEqual(['CareRecipient Ann ann v1']);

  // If Bob's page were taken for Ann's, opening it would close everything above hers, Bob's client
  // page included, and the step back would lead to Ann. The gallery is in the list because its
  // pages are told apart by their images and not by a client id.
  for (const name of ['AboutMe', 'Category', 'Waterlow', 'ReportDetails', 'Gallery'] as const) {
    const readAbout = (id: string) => {
      const params = {
        careRecipientId: id,
        images: name === 'Gallery' ? [{ source: { uri: id } }] : undefined,
      };
      return go(...([name, params] as unknown as Destination));
    };
    // From the second round on this closes what the round before left above Ann's page.
    await go('CareRecipient', { fullname: 'Ann', careRecipientId: 'ann' });
    await readAbout('ann');
    await go('CareRecipient', { fullname: 'Bob', careRecipientId: 'bob' });
    await readAbout('bob');
    await settle(() => NavigationService.goBack());
    expect(openScreens()?.at(-1)).toBe('CareRecipient Bob bob');
  }

  const filter = { beginFilterDate: DateTime.now() };
  // The log is a tab inside Home: opening it by its own name closes the pages above Home and hands
  // the filter to the tab.
  await go('Log', filter);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Log', params: filter });
  expect(openScreens()).toHaveLength(1);
  // Naming the tab through Home without parameters clears the filter set just before.
  await go('Home', { screen: 'Log' });
  expect(navigationRef.getCurrentRoute()?.params).toBeUndefined();
});

test('a page about a client closes with the right to read it, and with the link to the client', async () => {
  const app = await openApp();
  await app.dispatch(allow(ASSESSMENTS_VIEW, CARE_PLAN_VIEW));
  // Ann has to be in the list of residents first, as the last step takes that link away again.
  await app.dispatch(getResidentsListSuccess([{ id: 'ann' }]));
  const ann = { careRecipientId: 'ann' };
  await go('AboutMe', ann);
  await go('BetaCarePlan', ann);
  await go(...(['Category', ann] as unknown as Destination));
  // Only the care plan right goes. BetaCarePlan and Category depend on it and close; AboutMe asks
  // for no more than the link to the client and stays.
  await app.dispatch(allow(ASSESSMENTS_VIEW));
  expect(openScreens()).toEqual(['Home', 'AboutMe ann']);
  // With the link gone even AboutMe may not stay, and a page that says so is on top instead.
  await app.dispatch(getResidentsListSuccess([]));
  expect(openScreens()?.at(-1)).toBe('CareRecipientUnlinked');
});

test('the tabs follow the rights that arrive after they have shown', async () => {
  const app = await openApp();
  // The test ids come from the route names in lower case, in the order in which the bar draws
  // them.
  const tabs = () => screen.getAllByTestId(/-tab$/).map(({ props }) => props.testID);
  expect(tabs()).toEqual(['clients-tab', 'log-tab']);
  await app.dispatch(
    loginSuccess({ identity: { user: { id: 'me' }, permissions: [AgencyPermissions.SHIFTS_VIEW] } }),
  );
  // Whoever has no list of visits begins them from the clients.
  await go('Log');
  // There is no visits tab yet, so the call ends at the clients and drops the date. Starting from
  // the log shows that it was this call that opened them.
  await go('Visits', { date: '2026-05-12' });
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Clients', params: undefined });
  const permissions = [AgencyPermissions.VISITS_LIST];
  await app.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions } }));
  // The new tab takes its place in front of the others in a navigator that is already mounted.
  expect(tabs()).toEqual(['visits-tab', 'clients-tab', 'log-tab']);
});

test('nothing but the passcode leads out of its screen; what is opened meanwhile lies below', async () => {
  const app = await openApp();
  await app.dispatch(showPasscodeScreen());
  const shown = () => navigationRef.getCurrentRoute()?.name;
  await waitFor(() => expect(shown()).toBe('PasscodeScreen'));

  // From here on each call tries to get past the passcode: a page, the way to the app, a step
  // back, a tab and another page. What they open is kept underneath.
  await go('VisitPage', { careRecipientId: 'ann' });
  await settle(() => NavigationService.navigate('App'));
  await settle(() => NavigationService.goBack());
  await go('Log');
  await go('SearchPage');
  expect(shown()).toBe('PasscodeScreen');

  await app.dispatch(hidePasscodeScreen());
  // The same call that was refused above is let through once the lock is gone, and uncovers the
  // page opened last.
  await settle(() => NavigationService.navigate('App'));
  expect(shown()).toBe('SearchPage');
});

test('with passcode and sign-in both due, the sign-in opens once, after the passcode', async () => {
  const track = jest.spyOn(AnalyticsService, 'track');
  const app = await openApp();
  await app.dispatch(showPasscodeScreen());
  await app.dispatch(needRelogin());
  // The sign-in is due as well but stays out of the stack as long as the passcode is in front.
  await waitFor(() => expect(mainRoutes().map(({ name }) => name)).toEqual(['App', 'Passcode']));
  await app.dispatch(hidePasscodeScreen());
  // The sign-in stands alone: neither the app nor the passcode lies below it to go back to.
  await waitFor(() => expect(mainRoutes().map(({ name }) => name)).toEqual(['Relogin']));
  // The spy has counted since before the app opened, so one call in all means that nothing was
  // tracked twice.
  expect(track).toHaveBeenCalledTimes(1);
  // The tree would be null if the change of routes had left an empty screen.
  expect(screen.toJSON()).not.toBeNull();
});

test('a sign-in that ran out takes nothing of what is being typed: it waits for the form', async () => {
  const app = await openApp();
  // Marks a form as open and returns the function that marks it closed.
  const closeForm = formOpened();
  await app.dispatch(needRelogin());
  expect(mainRoutes().map(({ name }) => name)).toEqual(['App']);
  expect(openScreens()).toEqual(['Home']);
  // Closing the form is enough: the sign-in that was due opens without another action.
  await settle(closeForm);
  await waitFor(() => expect(mainRoutes().map(({ name }) => name)).toEqual(['Relogin']));
});

test('without a signal the work goes on; nobody can sign in there', async () => {
  const app = await openApp();
  const connect = (status: boolean) => app.dispatch(changeConnectionStatus({ status, type: 'wifi' }));
  const shown = () => mainRoutes().map(({ name }) => name);
  await connect(false);
  // The need is remembered while offline, and the sign-in opens as soon as the connection is back.
  await app.dispatch(needRelogin());
  expect(shown()).toEqual(['App']);
  await connect(true);
  await waitFor(() => expect(shown()).toEqual(['Relogin']));
  // Losing the signal with the sign-in already open does not close it; it offers a way back to the
  // app instead.
  await connect(false);
  await settle(() => fireEvent.press(screen.getByText('Continue offline')));
  expect(shown()).toEqual(['App']);

  // Where the passcode is of no use any more, somebody else may hold the phone.
  await app.dispatch(needRelogin(true));
  // Still offline: with true the sign-in opens all the same, and the way back to the app is not
  // offered.
  await waitFor(() => expect(shown()).toEqual(['Relogin']));
  expect(screen.queryByText('Continue offline')).toBeNull();
});

test('popups wait for the passcode, but for those that lead to a logout or a sign-in', async () => {
  const app = await openApp();
  const notice = () => screen.queryByText('Ivy, Paracetamol');
  const question = () => screen.queryByText('Log out?');
  await app.dispatch(showPasscodeScreen());
  await app.dispatch(showGenericPopup({ title: 'Ivy, Paracetamol' }));
  // It was forgotten: the sign-in comes first.
  await app.dispatch(needRelogin(true));
  await waitFor(() => expect(mainRoutes().map(({ name }) => name)).toEqual(['Relogin']));
  // The sign-in is in front, but the passcode is still due in the store, so the notice with a
  // client's name stays hidden.
  expect(notice()).toBeNull();
  await app.dispatch(showGenericPopup({ title: 'Log out?', isForAnybody: true }));
  expect(question()).toBeOnTheScreen();
  // Takes away the question only. The notice is still waiting, as its return after the lock shows.
  await app.dispatch(hideGenericPopup());
  expect([notice(), question()]).toEqual([null, null]);
  await app.dispatch(hidePasscodeScreen());
  expect(notice()).toBeOnTheScreen();
});

test('a closed account needs no passcode until something waits behind it', async () => {
  const app = await openApp();
  await go('SearchPage');
  const shown = () => navigationRef.getCurrentRoute()?.name;
  await app.dispatch(showPasscodeScreen());
  await waitFor(() => expect(shown()).toBe('PasscodeScreen'));
  // The passcode is still due in the store, but with the account closed there is nothing for it to
  // guard, so it leaves by itself.
  await app.dispatch(deactivateAccount());
  await waitFor(() => expect(shown()).toBe('App'));
  const why = () => screen.queryByText("You can't use the app at the moment");
  expect(why()).toBeOnTheScreen();

  // A popup that waits brings the passcode back each time. The third round repeats the first one's
  // text, so a popup like an earlier one must count as new.
  for (const subtitle of ['Harbour Lane', 'You are offline', 'Harbour Lane']) {
    await app.dispatch(showGenericPopup({ title: 'Switch agency', subtitle }));
    await waitFor(() => expect(shown()).toBe('PasscodeScreen'));
    expect(screen.queryByText('Switch agency')).toBeNull();
    // Unlike with an open account, the way back to the app is free here although the passcode is
    // still due.
    await settle(() => NavigationService.navigate('App'));
    expect(shown()).toBe('App');
  }
  await app.dispatch(hidePasscodeScreen());
  // getByText fails on more than one match, so a single popup is left of the three.
  expect(screen.getByText('Switch agency')).toBeOnTheScreen();
  // The app route holds no navigator any more: the page opened at the start is gone and only the
  // explanation is drawn.
  expect(openScreens()).toBeUndefined();
});
