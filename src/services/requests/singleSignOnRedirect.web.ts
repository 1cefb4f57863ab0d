import type * as native from './singleSignOnRedirect';

// A browser cannot receive the app's own links.
const path = '/sso/azure/login';

export const singleSignOnRedirect: typeof native.singleSignOnRedirect = () => window.location.origin + path;

export const isSingleSignOnWindow: typeof native.isSingleSignOnWindow = () =>
  window.location.pathname === path && !!window.opener;
