import type * as native from './launchLink';

let launchLink: string | null = null;

/**
 * No browser hands over the app's own links, so one comes as `/?link=…`. It leaves the address bar before the page has
 * any history: it may hold a token, and a reload must not follow it again.
 */
export function readLaunchLink() {
  const { pathname, search } = window.location;
  launchLink = new URLSearchParams(search).get('link');
  if (launchLink) window.history.replaceState(null, '', pathname);
}

export const takeLaunchLink: typeof native.takeLaunchLink = async () => launchLink;
