import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector, useStore } from 'react-redux';
import {
  acceptanceZoneRadius,
  acceptedAccuracy,
  isInAcceptanceZone,
  type Position,
  PresenceVerificationMethod,
} from '@/domain/presenceVerification';
import { SettingType } from '@/domain/settings';
import type { PresenceParams } from '@/navigation/routeParams';
import { getLocationProviderStatus, watchPosition } from '@/services/phone/location';
import type { PositionFix } from '@/services/phone/locationUpdates';
import AnalyticsService from '@/services/vendors/analytics';
import { getCareRecipientSettingValue } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import { showGenericPopup } from '@/state/popup/popupActions';
import type { RootState } from '@/state/rootState';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { distanceInMetres, finiteCoordinates } from '@/utils/distance';
import { geolocationTexts } from './geolocationTexts';
import { useLocationPermission } from './useLocationPermission';
import { usePresenceCheck } from './usePresenceCheck';

type Fix = Position & Pick<PositionFix, 'timestamp'>;

/** The first position inside the zone answers by itself. After one outside, the carer looks at the map and decides. */
export function useGeoCheck(params: PresenceParams) {
  const { verificationType, careRecipientId } = params;
  const { isVisitActive, isAnswered, ids, answer } = usePresenceCheck(PresenceVerificationMethod.GEO, params);
  const { permission, check: checkPermission } = useLocationPermission(verificationType);
  const { dispatch, getState } = useStore<RootState>();
  const { t } = useTranslation();

  const home = finiteCoordinates(useSelector(getCurrentVisitRecipient)?.address?.coordinates);
  const zoneRadius = acceptanceZoneRadius(
    useSelector((state: RootState) =>
      getCareRecipientSettingValue(state, careRecipientId, SettingType.GEO_CHECK_IN_ZONE_RADIUS),
    ),
  );
  const [position, setPosition] = useState<Fix>();
  const [showsMap, setShowsMap] = useState(false);
  // The popup answers with the position of that moment.
  const latest = useRef<Fix>(undefined);

  const track = (event: string, extra?: object) =>
    void AnalyticsService.track(`Geo Visit - ${event}`, {
      ...ids,
      automatic_flow: !showsMap && permission === 'granted',
      location_accuracy: latest.current?.accuracy,
      flow: verificationType,
      ...extra,
    });

  const monitor = async (forced: boolean) => {
    const fix = latest.current;
    await AnalyticsService.track('GEO_LOCATION_MONITORING', {
      type: verificationType,
      radius: zoneRadius,
      accuracy: fix?.accuracy,
      distance: fix && home ? distanceInMetres(fix, home) : null,
      provider_status: await getLocationProviderStatus(),
      last_location_timestamp: fix?.timestamp,
      forced,
    });
  };

  const submit = (forced: boolean, fix?: Fix) => {
    const isTaken = answer({
      ...(fix && { longitude: fix.longitude, latitude: fix.latitude, geo_accuracy: fix.accuracy }),
      geo_verified: !forced,
      geo_timestamp: new Date().toISOString(),
    });
    if (isTaken) monitor(forced).catch(() => undefined);
    return isTaken;
  };

  const submitWhenInZone = (fix: Fix) => {
    if (!home || !isInAcceptanceZone(fix, home, zoneRadius)) return false;
    if (submit(false, fix)) track(`${verificationType} Success`);
    return true;
  };

  const receive = useEffectEvent(({ accuracy, ...fix }: PositionFix) => {
    const isFirst = !latest.current;
    latest.current = { ...fix, accuracy: acceptedAccuracy(accuracy) };
    setPosition(latest.current);
    if (!isFirst || submitWhenInZone(latest.current)) return;
    setShowsMap(true);
    track('Location map viewed', { automatic_flow: false });
  });

  const isWatching = useIsFocused() && isVisitActive && !isAnswered && permission === 'granted';
  useEffect(() => (isWatching ? watchPosition((fix) => receive(fix)) : undefined), [isWatching]);

  return {
    ids,
    isVisitActive,
    permission,
    checkPermission,
    home,
    zoneRadius,
    /** On the map; before there is one, nothing. */
    mapPosition: showsMap ? position : undefined,

    confirmPosition() {
      // A second tap on the button, while its question is being drawn.
      if (!latest.current || getState().popup.displayGenericPopup) return;
      if (submitWhenInZone(latest.current)) return;
      track(`${verificationType} map CTA selected`);
      dispatch(
        showGenericPopup({
          title: t(geolocationTexts[verificationType].outsideZone),
          subtitle: t('presence_verification.geolocation.location_does_not_match'),
          confirmText: t('presence_verification.geolocation.continue'),
          isHarmful: true,
          dismissText: t('presence_verification.geolocation.refresh_location'),
          dismissOnTouchOutside: true,
          onConfirm: () => {
            if (submit(true, latest.current)) track(`Force ${verificationType} with location`);
          },
        }),
      );
    },

    forceWithoutPosition() {
      const forced_reason = permission === 'refused' ? 'permission_denied' : 'location_unavailable';
      track(`Force ${verificationType} without location`, { forced_reason });
      submit(true);
    },
  };
}
