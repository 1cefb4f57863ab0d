/*
 * Mirrors the phone's notification permission in a switch that cannot change it itself: a press
 * opens the settings, and the position follows from what is read there afterwards.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { notificationTray } from '@/services/phone/notifications';
import { SettingSwitch } from './SettingSwitch';

/** Shows what the phone's settings say, and leads there. */
export function NotificationsPermissionSetting() {
  const { t } = useTranslation();
  const [isAllowed, setIsAllowed] = useState(false);

  useEffect(() => {
    // A failed read leaves the last known value; before the first answer that is off.
    const read = () => void notificationTray.isAllowed().then(setIsAllowed, () => undefined);
    read();
    // Leaving for the phone's settings and returning both change the app's state, so a permission
    // changed there shows up without reopening the page.
    const subscription = AppState.addEventListener('change', read);
    return () => subscription.remove();
  }, []);

  return (
    <SettingSwitch
      text={t('profile_page.permissions.notifications')}
      accessibilityLabel={t('spoken.toggle_notifications')}
      value={isAllowed}
      onChange={() => void notificationTray.openSettings()}
    />
  );
}
