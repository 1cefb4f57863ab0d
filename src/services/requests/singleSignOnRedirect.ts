/** Where the single sign-on returns to. */
export const singleSignOnRedirect = (): string => 'orvane://sso/azure/login';

/** This window was opened for a single sign-on, and only has to hand its address over. */
export const isSingleSignOnWindow = (): boolean => false;
