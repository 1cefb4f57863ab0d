/*
 * Asks the phone for the location permission and keeps the answer as state for the screen. A round
 * counter drives it: the effect asks once per round, and `check` starts a new round unless a
 * question is still open. Each answer goes through `settle`, which records it and, after a refusal
 * on a focused screen, offers the way to the app settings.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Linking } from 'react-native';
import { useAsk } from '@/modules/Questions/useAsk';
import { askForLocation } from '@/services/phone/location';
import { captureException } from '@/services/vendors/errorReporting';
import type { VerificationType } from '@/state/visit/presenceVerificationSelectors';
import { geolocationTexts } from './geolocationTexts';

/** Asks when the screen opens, and at each `check` from then on. */
export function useLocationPermission(verificationType: VerificationType) {
  const [permission, setPermission] = useState<'unknown' | 'granted' | 'refused'>('unknown');
  const navigation = useNavigation();
  const ask = useAsk();
  const { t } = useTranslation();

  // An effect event reads the verification type, the translations and the navigation of the latest
  // render, so the effect can depend on `round` alone and a new language or parameter does not ask
  // again.
  const settle = useEffectEvent((isGranted: boolean) => {
    setPermission(isGranted ? 'granted' : 'refused');
    // The refusal is recorded even when the carer has moved on; just the question is held back, so
    // that it does not pop up over another screen.
    if (isGranted || !navigation.isFocused()) return;
    ask({
      title: t('presence_verification.geolocation.permission_needed'),
      subtitle: t(geolocationTexts[verificationType].permissionRequired),
      confirmText: t('presence_verification.geolocation.go_to_settings'),
      dismissText: t('global.cancel'),
      onConfirm: () => void Linking.openSettings().catch(captureException),
    });
  });

  // Two checks from the same render both set the same number, say 0 to 1, and so start one round
  // between them.
  const [round, setRound] = useState(0);
  // A ref, because `check` must see the change at once and no render depends on it.
  const isAsking = useRef(false);
  useEffect(() => {
    isAsking.current = true;
    askForLocation()
      .catch((error: unknown) => {
        // A failed request counts as a refusal. Because the catch comes before the `then`, the
        // flag is released after a failure too; otherwise `check` would stay blocked.
        captureException(error);
        return false;
      })
      .then((isGranted) => {
        isAsking.current = false;
        settle(isGranted);
      });
  }, [round]);

  return {
    permission,
    check() {
      // A second tap would ask again right after a refusal, and after two the phone never asks any more.
      if (!isAsking.current) setRound(round + 1);
    },
  };
}
