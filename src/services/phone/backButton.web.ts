import type * as native from './backButton';

const handlers: (() => boolean)[] = [];

/** One step back in the browser's history is a press; the step is given back unless the press leaves the app. */
function onPopState() {
  const isHandled = [...handlers].reverse().some((handler) => handler());
  if (isHandled) window.history.pushState(null, '');
  else window.history.back();
}

let isWatching = false;

function watchBrowser() {
  if (isWatching) return;
  isWatching = true;
  window.history.pushState(null, '');
  window.addEventListener('popstate', onPopState);
}

/** The browser's back button stands in for the phone's. */
export const onBackButton: typeof native.onBackButton = (handler) => {
  watchBrowser();
  handlers.push(handler);
  return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
};
