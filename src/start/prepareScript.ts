import { LogBox, TouchableNativeFeedback } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { setErrorReport } from '@/i18n/errorReports';
import envConfig from '@/services/envConfig';
import { notificationTray } from '@/services/phone/notifications';
import { captureException } from '@/services/vendors/errorReporting';

/** What is set once for the whole app when its script loads. */
export function prepareScript() {
  setErrorReport(captureException);
  // Screens that are not visible are not drawn again until they show.
  enableFreeze(true);
  notificationTray.showWhileRunning();
  if (envConfig.DISABLE_LOG_BOX || envConfig.E2E_TESTING) {
    console.error = console.warn;
    LogBox.ignoreAllLogs(true);
  }
  const noRipple = (() => undefined) as never;
  TouchableNativeFeedback.SelectableBackground = noRipple;
  TouchableNativeFeedback.SelectableBackgroundBorderless = noRipple;
}
