/*
 * Gives single routes of the main stack their own header and gesture options. An entry is either a
 * fixed object or a function that receives the opened route and its navigation, so titles, buttons
 * and ways back can depend on the route's parameters. Small builders supply the recurring parts: a
 * title, a fixed way back, no way back, or no header at all. Entries spread a builder's result and
 * add their own keys. Most header buttons go through NavigationService, while the two that merely
 * close their screen use the navigation object handed to them.
 */
import { useTranslation } from 'react-i18next';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { HeaderMedicationButton } from '@/pages/Tasks/HeaderMedicationButton';
import { RaiseConcernButton } from '@/pages/Visits/RaiseConcernButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { HeaderBackChevron } from '@/ui/header/HeaderBackChevron';
import { getHeaderTitleOptions } from '@/ui/header/headerOptions';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { theme } from '@/ui/theme';
import { NavigationService } from './navigationService';
import { MainStackScreen, type RouteName } from './routes';

/**
 * The part of React Navigation's callback argument that is used here. Parameters may be absent
 * altogether, so readers go through `params?.`.
 */
interface Opened {
  navigation: { goBack(): void };
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each route has parameters of its own
  route: { params?: any };
}
/**
 * The function form is needed as soon as an option depends on parameters or on the screen's own
 * `navigation`; the fixed form suits options that are the same for every opening.
 */
type Options = NativeStackNavigationOptions | ((opened: Opened) => NativeStackNavigationOptions);

const noControl = () => null;
const hidden: Options = { headerShown: false };

/**
 * Takes away both the header's control and the swipe. Leaving out either one would still let the
 * user return to the screen before.
 */
const noWayBack: Options = { headerLeft: noControl, gestureEnabled: false };

/** An iPhone's swipe would lead to the screen before. */
const backTo = (onPress: () => void): NativeStackNavigationOptions => ({
  gestureEnabled: false,
  headerLeft: () => <HeaderBackButton onPress={onPress} />,
});

/**
 * The permission decides only how the button looks: a text link for those who may view the care
 * plan, an icon for the others. Both lead to the same details screen, so this is no access check.
 */
function CarePlanButton({ careRecipientId }: { careRecipientId: string }) {
  const { t } = useTranslation();
  const canSeeCarePlan = useHasPermission(RecipientPermissionTemplate.CARE_PLAN_VIEW, careRecipientId);
  // Shared by both variants, so that their destination cannot drift apart.
  const open = () => NavigationService.navigate(MainStackScreen.CARE_RECIPIENT_DETAILS, { careRecipientId });
  return canSeeCarePlan ? (
    <LinkButton
      noUnderline
      maxFontSizeMultiplier={theme.maxFontScale}
      testID="button-care-plan"
      accessibilityLabel={t('spoken.view_client')}
      text={i18n.t('care_recipient.care_plan_button')}
      clickHandler={open}
      style={styles.carePlan}
    />
  ) : (
    <IconButton
      icon="SingleUser"
      accessibilityLabel={t('spoken.view_client')}
      color="darkPurple"
      onPress={open}
    />
  );
}

/**
 * Needs the recipient's id because the history screen is opened with it as a parameter.
 */
const MedicationHistoryButton = ({ recipientId }: { recipientId: string }) => (
  <IconButton
    testID="medication-history-button"
    icon="History"
    accessibilityLabel={i18n.t('spoken.view_medication_history')}
    color="darkPurple"
    onPress={() => NavigationService.navigate(MainStackScreen.MEDICATION_HISTORY, { recipientId })}
  />
);

/** Other languages need more room for what the app itself says than names and messages get. */
const ownTitle = (key: TranslationKey) => ({
  // A component rather than a finished string: the key is translated when the header renders, not
  // when the options are built.
  headerTitle: () => <HeaderTitle title={i18n.t(key)} isWhole />,
});

/** Leaving the proof of presence leads to the visit, wherever it was opened. */
const presenceVerification: Options = ({ route }) =>
  backTo(() =>
    NavigationService.navigate(MainStackScreen.VISIT_PAGE, {
      careRecipientId: route.params?.careRecipientId,
    }),
  );

/**
 * A shift opened with the name "Night" is titled "Night"; a missing name falls back to an empty
 * title instead of undefined.
 */
const shift: Options = ({ route }) => getHeaderTitleOptions(route.params?.shiftName ?? '');

/** Header options of the routes that do not take the stack's defaults. */
export const screenOptions: Partial<Record<RouteName, Options>> = {
  // Closing moves from the left of the header to the right: the usual back control is replaced by
  // nothing, and a cross goes back instead.
  [MainStackScreen.FILTER_MODAL]: ({ navigation }) => {
    return {
      ...ownTitle('filter_modal.header_title.filter_options'),
      headerLeft: noControl,
      // Uses the modal's own `navigation`, so it returns to whichever screen opened the filter.
      headerRight: () => (
        <IconButton
          icon="Close"
          accessibilityLabel={i18n.t('spoken.filter_options')}
          what={i18n.t('callout.dismiss')}
          color="darkPurple"
          onPress={() => navigation.goBack()}
        />
      ),
    };
  },
  [MainStackScreen.CARE_RECIPIENT]: ({ route: { params } }) => ({
    ...getHeaderTitleOptions(params?.fullname ?? ''),
    // The name in the title and the id for the button come from the same parameters, so whoever
    // opens this route has to pass both.
    headerRight: () => <CarePlanButton careRecipientId={params?.careRecipientId} />,
  }),
  [MainStackScreen.VISIT_PAGE]: ({ route }) => ({
    // Sets only the button; the title is left to the other sources of header options.
    headerRight: () => <RaiseConcernButton careRecipientId={route.params?.careRecipientId} />,
  }),
  [MainStackScreen.VISIT_SINGLE_TASKS_LIST]: ({ route }) => ({
    // This route calls its parameter `recipientId`, whereas the button expects `careRecipientId`.
    // Renaming either side needs a change here, and `params` being `any` means the compiler will
    // not point it out.
    headerRight: () => <HeaderMedicationButton careRecipientId={route.params?.recipientId} />,
  }),
  [MainStackScreen.CAREGIVER_LOG_PAGE]: ({ route }) => getHeaderTitleOptions(route.params?.title ?? ''),
  [MainStackScreen.SEARCH_PAGE]: () => ownTitle('search_page.header_title.search'),
  [MainStackScreen.MEDICATION_HISTORY]: () => ownTitle('medication.task_history.title'),
  [MainStackScreen.TODAYS_MEDICATION]: ({ route }) => ({
    ...ownTitle('medication.today.title'),
    // Hands on the same recipient, so the history opens for the person whose medication is shown
    // today.
    headerRight: () => <MedicationHistoryButton recipientId={route.params?.recipientId} />,
  }),
  // Its pages are swiped.
  [MainStackScreen.BODY_MAP_MEDICATION_DETAILS]: { gestureEnabled: false },
  [MainStackScreen.CHECK_IN_CONFIRMATION]: presenceVerification,
  [MainStackScreen.GEO_PRESENCE_VERIFICATION]: presenceVerification,
  [MainStackScreen.QR_PRESENCE_VERIFICATION]: presenceVerification,
  [MainStackScreen.OTP_PRESENCE_VERIFICATION]: presenceVerification,
  // The parameter holds a destination, not a callback as its name suggests: it is passed to
  // `navigate` as the route to open. The screen that asks for the prompt thereby decides where
  // back leads.
  [MainStackScreen.PERMISSION_PROMPT]: ({ route }) =>
    backTo(() => NavigationService.navigate(route.params?.onBackButtonPressed)),
  [MainStackScreen.JUSTIFY_VISIT_DISCREPANCY]: noWayBack,
  [MainStackScreen.CARE_RECIPIENT_UNLINKED]: noWayBack,
  [MainStackScreen.UPCOMING_VISITS]: () => ownTitle('care_recipient.upcoming_visits.title'),
  [MainStackScreen.PROFILE_PAGE_CAMERA]: ({ navigation }) => ({
    headerStyle: { backgroundColor: theme.colors.black },
    // The chevron is white to stand out against the black header set just above. It goes back to
    // the previous screen, unlike `backTo`, whose callers name a destination.
    headerLeft: () => <HeaderBackChevron color="white" onPress={() => navigation.goBack()} />,
  }),
  [MainStackScreen.TIMESHEET]: getHeaderTitleOptions('Your timesheet'),
  [MainStackScreen.ANNUAL_LEAVE]: getHeaderTitleOptions('Annual leave'),
  [MainStackScreen.NOTIFICATION]: () => ownTitle('notifications.page_title'),
  [MainStackScreen.SHIFT_DETAILS]: shift,
  [MainStackScreen.SHIFT_NOTES]: shift,
  [MainStackScreen.WELCOME]: hidden,
  // Its header follows the tabs.
  [MainStackScreen.HOME]: hidden,
  // Each of these holds a stack of its own.
  [MainStackScreen.WELLBEING_REPORT]: hidden,
  [MainStackScreen.NEWS2]: hidden,
  [MainStackScreen.SBARD]: hidden,
  // It asks before it closes; a swipe would not wait for the answer.
  [MainStackScreen.CONCERNS]: { headerShown: false, gestureEnabled: false },
  [MainStackScreen.RECORD_DOSE]: hidden,
  [MainStackScreen.RECORD_BLISTER_PACK_DOSE]: hidden,
};

/**
 * Can stand below its use in CarePlanButton because that component reads it when rendering, after
 * the module has been evaluated.
 */
const styles = StyleSheet.create({ carePlan: { paddingHorizontal: theme.space.xs } });
