/*
 * Decides whether the carer's position proves a check-in or check-out, and gives the page what it
 * shows and what its buttons do. Watched positions go into `latest`, which the checks read, and
 * into `position`, which the map shows. The first one is tried without a press, against the stored
 * client and then against a freshly fetched one; if neither fits, the map opens. There
 * confirmPosition tries again and asks before it forces the check. forceWithoutPosition records a
 * proof without coordinates.
 */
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
import { useAsk } from '@/modules/Questions/useAsk';
import type { PresenceParams } from '@/navigation/routeParams';
import { getLocationProviderStatus, watchPosition } from '@/services/phone/location';
import type { PositionFix } from '@/services/phone/locationUpdates';
import AnalyticsService from '@/services/vendors/analytics';
import { getCareRecipientSettingValue } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { distanceInMetres, finiteCoordinates } from '@/utils/distance';
import { withTimeLimit } from '@/utils/withTimeLimit';
import { geolocationTexts } from './geolocationTexts';
import { useLocationPermission } from './useLocationPermission';
import { useNewestClient } from './useNewestClient';
import { usePresenceCheck } from './usePresenceCheck';

/**
 * Age is counted from `receivedAt`, set on arrival, and not from `timestamp`, which is only passed
 * on to analytics.
 */
type Fix = Position & Pick<PositionFix, 'timestamp'> & { receivedAt: number };

/** So long after it came, a position says where the carer was, not where the carer is. */
const currentForMs = 10_000;
/** The carer stands at the door. */
const patienceInMs = 2000;

/** Resolves once it is done, or takes too long. */
const briefly = (run: () => Promise<unknown>) => withTimeLimit(patienceInMs, run).catch(() => undefined);

const homeOf = (recipient: ReturnType<typeof getCurrentVisitRecipient>) =>
  finiteCoordinates(recipient?.address?.coordinates);

/** A position inside the zone answers by itself, until the map shows: then the carer decides. */
export function useGeoCheck(params: PresenceParams) {
  const { verificationType, careRecipientId } = params;
  const { isVisitActive, isAnswered, ids, answer } = usePresenceCheck(PresenceVerificationMethod.GEO, params);
  const { permission, check: checkPermission } = useLocationPermission(verificationType);
  const { getState } = useStore<RootState>();
  const { t } = useTranslation();
  const ask = useAsk();

  const home = homeOf(useSelector(getCurrentVisitRecipient));
  // Takes the state as an argument, so it serves as a selector for rendering and can also be
  // called on the store's newest state after an await.
  const readRadius = (state: RootState) =>
    acceptanceZoneRadius(
      getCareRecipientSettingValue(state, careRecipientId, SettingType.GEO_CHECK_IN_ZONE_RADIUS),
    );
  const zoneRadius = useSelector(readRadius);
  const fetchNewestClient = useNewestClient(careRecipientId);
  const [position, setPosition] = useState<Fix>();
  const [showsMap, setShowsMap] = useState(false);
  // A ref beside the state: functions that have waited must see the newest position, not the one
  // of the render they began in.
  const latest = useRef<Fix>(undefined);

  // `extra` is spread last and so can override the fields above it.
  const track = (event: string, extra?: object) =>
    void AnalyticsService.track(`Geo Visit - ${event}`, {
      ...ids,
      automatic_flow: !showsMap && permission === 'granted',
      location_accuracy: latest.current?.accuracy,
      flow: verificationType,
      ...extra,
    });

  // Runs after the answer and is not waited for. The distance is null without a position or a
  // home.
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

  // Without a fix the proof has no coordinates. A failure in monitoring is swallowed, as the
  // answer has already been given by then.
  const submit = (forced: boolean, fix?: Fix) => {
    const isTaken = answer({
      ...(fix && { longitude: fix.longitude, latitude: fix.latitude, geo_accuracy: fix.accuracy }),
      geo_verified: !forced,
      geo_timestamp: new Date().toISOString(),
    });
    if (isTaken) monitor(forced).catch(() => undefined);
    return isTaken;
  };

  // A position 9,999 ms old still counts; at 10,000 ms it does not.
  const isCurrent = () => !!latest.current && Date.now() - latest.current.receivedAt < currentForMs;

  const submitWhenInZone = () => {
    const fix = latest.current;
    // Home and radius are read from the store again, since a fetch may have changed them since the
    // last render.
    const place = homeOf(getCurrentVisitRecipient(getState()));
    if (!fix || !isCurrent() || !place || !isInAcceptanceZone(fix, place, readRadius(getState())))
      return false;
    // True means "in the zone, nothing more to do", even if `answer` declined the proof; then just
    // the event is missing.
    if (submit(false, fix)) track(`${verificationType} Success`);
    return true;
  };

  const answerByItself = async () => {
    if (submitWhenInZone()) return;
    // The office may have corrected the address.
    await briefly(fetchNewestClient);
    if (submitWhenInZone()) return;
    setShowsMap(true);
    // `showsMap` is still false in this closure although it was just set, so automatic_flow is
    // given by hand.
    track('Location map viewed', { automatic_flow: false });
  };

  const arrived = useRef<() => void>(undefined);
  const [isWorking, setIsWorking] = useState(false);
  /** After a press: an old position is waited for anew, for a while. */
  const submitOnceInZone = async () => {
    if (submitWhenInZone()) return true;
    // Also restarts the watch below, which is what brings a new position.
    setIsWorking(true);
    // With a position 12 s old, isCurrent is false and the promise waits for `receive`; with one 3
    // s old it resolves at once, and just the fetch is waited for.
    const nextPosition = new Promise<void>((resolve) => {
      if (isCurrent()) resolve();
      else arrived.current = resolve;
    });
    // Two seconds for both together. Late or failed, the check after it runs with whatever has
    // arrived.
    await briefly(() => Promise.all([nextPosition, fetchNewestClient()]));
    setIsWorking(false);
    return submitWhenInZone();
  };
  const force = async () => {
    // The position may have settled while the carer read the question.
    if (await submitOnceInZone()) return;
    // Still outside the zone, or with no current position: the last known one is recorded, however
    // old.
    if (submit(true, latest.current)) track(`Force ${verificationType} with location`);
  };

  // An effect event sees the values of the latest render without being a dependency, so a render
  // does not restart the watch.
  const receive = useEffectEvent(({ accuracy, ...fix }: PositionFix) => {
    const isFirst = !latest.current;
    // Written before `arrived` is called, because whoever is waiting reads it next. Calling
    // `arrived` again later does nothing, as its promise is already settled.
    latest.current = { ...fix, accuracy: acceptedAccuracy(accuracy), receivedAt: Date.now() };
    setPosition(latest.current);
    arrived.current?.();
    if (isFirst) void answerByItself();
  });

  // The watch stops as soon as one of these fails, for instance when the page loses focus or the
  // check is answered.
  const isWatching = useIsFocused() && isVisitActive && !isAnswered && permission === 'granted';
  // Whoever waits for a position gets a new one, also from a phone that tells only of changes.
  useEffect(() => (isWatching ? watchPosition((fix) => receive(fix)) : undefined), [isWatching, isWorking]);

  return {
    ids,
    isVisitActive,
    permission,
    checkPermission,
    home,
    zoneRadius,
    /** On the map; before there is one, nothing. */
    mapPosition: showsMap ? position : undefined,
    isWorking,

    async confirmPosition() {
      // A second tap on the button, while its question is being drawn.
      if (getState().popup.displayGenericPopup || (await submitOnceInZone())) return;
      track(`${verificationType} map CTA selected`);
      ask({
        title: t(geolocationTexts[verificationType].outsideZone),
        subtitle: t('presence_verification.geolocation.location_does_not_match'),
        confirmText: t('presence_verification.geolocation.continue'),
        isHarmful: true,
        dismissText: t('presence_verification.geolocation.refresh_location'),
        dismissOnTouchOutside: true,
        onConfirm: () => void force(),
      });
    },

    forceWithoutPosition() {
      // Any permission other than 'refused' is reported as an unavailable location.
      const forced_reason = permission === 'refused' ? 'permission_denied' : 'location_unavailable';
      track(`Force ${verificationType} without location`, { forced_reason });
      submit(true);
    },
  };
}
