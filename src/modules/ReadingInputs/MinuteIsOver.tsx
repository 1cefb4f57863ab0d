import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Vibration } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

/** For a carer whose eyes are on the client's chest: heard and felt. */
export function MinuteIsOver() {
  const { t } = useTranslation();
  const text = t('wellbeing_report.timer.over');
  useAnnouncement(text);
  useEffect(() => Vibration.vibrate(), []);
  return (
    <ThemedText role="alert" aria-live="assertive" fontWeight="bold" textAlign="center" color="darkTeal">
      {text}
    </ThemedText>
  );
}
