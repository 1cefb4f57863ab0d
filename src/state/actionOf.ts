// eslint-disable-next-line @typescript-eslint/no-explicit-any -- a creator with types of its own takes no narrower ones
type Made<Creator> = Creator extends (...args: any) => infer Action
  ? Extract<Action, { type: string }>
  : never;
/**
 * Turns a module's exports into the union of the actions they make. The mapped type replaces each
 * export by its action, or by never if it is no function or returns nothing with a string `type`;
 * the lookup by keyof then joins the results, and never drops out. For agencySettingsActions,
 * `types` gives never and getAgencySettingsSuccess gives its action with the payload, so that one
 * action is left. A module can therefore export constants beside its creators. The `type` of each
 * action must stay a literal: a creator with a plain string there would widen AppAction['type'] to
 * string, and ActionOf could no longer find its action.
 */
type ActionsOf<Creators> = { [Name in keyof Creators]: Made<Creators[Name]> }[keyof Creators];

/** Whatever can happen: each action as its creator makes it. */
export type AppAction =
  | ActionsOf<typeof import('./agencySettings/agencySettingsActions')>
  | ActionsOf<typeof import('./app/appActions')>
  | ActionsOf<typeof import('./banner/bannerActions')>
  | ActionsOf<typeof import('./careLog/careLogActions')>
  | ActionsOf<typeof import('./carePlan/carePlanActions')>
  | ActionsOf<typeof import('./careRecipientRota/careRecipientRotaActions')>
  | ActionsOf<typeof import('./careRecipientSettings/careRecipientSettingsActions')>
  | ActionsOf<typeof import('./careRecipients/careRecipientsActions')>
  | ActionsOf<typeof import('./caregivers/caregiversActions')>
  | ActionsOf<typeof import('./deepLink/deepLinkActions')>
  | ActionsOf<typeof import('./errorStore/errorStoreActions')>
  | ActionsOf<typeof import('./eventSender/eventSenderActions')>
  | ActionsOf<typeof import('./familyMembers/familyMembersActions')>
  | ActionsOf<typeof import('./halfWritten/halfWrittenActions')>
  | ActionsOf<typeof import('./i18nSettings/i18nSettingsActions')>
  | ActionsOf<typeof import('./mediaSender/mediaSenderActions')>
  | ActionsOf<typeof import('./medicationTaskHistory/medicationTaskHistoryActions')>
  | ActionsOf<typeof import('./multipleCareRecipientsRotas/multipleCareRecipientsRotasActions')>
  | ActionsOf<typeof import('./networkState/networkStateActions')>
  | ActionsOf<typeof import('./nhsWebView/nhsWebViewActions')>
  | ActionsOf<typeof import('./oAuth/oAuthActions')>
  | ActionsOf<typeof import('./orvaneFeatureFlags/orvaneFeatureFlagsActions')>
  | ActionsOf<typeof import('./passcode/passcodeActions')>
  | ActionsOf<typeof import('./persistence/persistenceActions')>
  | ActionsOf<typeof import('./popup/popupActions')>
  | ActionsOf<typeof import('./profile/profileActions')>
  | ActionsOf<typeof import('./receipts/receiptsActions')>
  | ActionsOf<typeof import('./regionSettings/regionSettingsActions')>
  | ActionsOf<typeof import('./relogin/reloginActions')>
  | ActionsOf<typeof import('./sessionsConfig/sessionsConfigActions')>
  | ActionsOf<typeof import('./shifts/shiftsActions')>
  | ActionsOf<typeof import('./snackbar/snackbarActions')>
  | ActionsOf<typeof import('./tasks/tasksActions')>
  | ActionsOf<typeof import('./user/userActions')>
  | ActionsOf<typeof import('./userSettings/userSettingsActions')>
  | ActionsOf<typeof import('./visit/presenceVerificationActions')>
  | ActionsOf<typeof import('./visit/visitActions')>
  | ActionsOf<typeof import('./visits/visitsActions')>;

/** The action of a type, for the worker that takes it. */
export type ActionOf<Type extends AppAction['type']> = Extract<AppAction, { type: Type }>;
