import { navigationRef } from './navigation/navigationService';
import { onBackButton } from './services/backButton';
import { readLaunchLink } from './services/launchLink.web';
import { makeStylesOnDemand } from './ui/stylesOnDemand.web';

/** A browser's first use of its languages and calendars takes long: another thread reads them meanwhile. */
function prepareLanguages() {
  const firstUse =
    'new Intl.DateTimeFormat(); new Intl.NumberFormat(); new Intl.RelativeTimeFormat(); new Intl.PluralRules()';
  new Worker(URL.createObjectURL(new Blob([firstUse])));
}

/** Phones go back by themselves; freezing, ripples and notifications are theirs alone. */
export function prepareScript() {
  prepareLanguages();
  makeStylesOnDemand();
  readLaunchLink();
  onBackButton(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  });
}
