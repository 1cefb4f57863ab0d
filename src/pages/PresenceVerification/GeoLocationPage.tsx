/*
 * Lets the carer confirm a check-in or check-out by the position on a map. useGeoCheck holds the
 * permission, the position and the actions; the page picks one of four views from them. These are
 * nothing without an active visit, the request for permission after a refusal, the message while
 * no position is known, and at last the map with its button. The way on without a position is
 * offered in the two views before the map, not on the map itself.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { getFullname } from '@/domain/personNames';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isWifiEnabled } from '@/state/app/appSelectors';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { Button } from '@/ui/buttons/Button';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { FindingYourLocationMessage } from './FindingYourLocationMessage';
import { geolocationTexts } from './geolocationTexts';
import { LocationPermissionRequired } from './LocationPermissionRequired';
import { useBackToVisit } from './useBackToVisit';
import { useGeoCheck } from './useGeoCheck';
import type { PresencePageProps } from './usePresenceCheck';
import { VisitMapView } from './VisitMapView';

function GeoLocationPage({ route: { params } }: PresencePageProps) {
  const { verificationType } = params;
  const { t } = useTranslation();
  const recipient = useSelector(getCurrentVisitRecipient);
  const isOnWifi = useSelector(isWifiEnabled);
  const isLow = useIsLow();
  // ids serves analytics alone, so it is split off from the state and actions that drive the page.
  const { ids, ...check } = useGeoCheck(params);

  useBackToVisit(params.careRecipientId);
  useScreenView(
    verificationType === EventType.check_in ? 'View Geo Check In' : 'View Geo Check Out',
    () => ids,
  );

  // The hooks above run even when the visit is no longer active, so this return cannot move up.
  if (!check.isVisitActive) return null;
  // Shared by the two views without a map, so that both force the same kind of verification.
  const force = { verificationType, onForce: check.forceWithoutPosition };
  // Tested before the position: the other way round, a refusal that leaves no position would show
  // the endless search and no button to retry.
  if (check.permission === 'refused') {
    return (
      <PageContainer hasLip>
        <LocationPermissionRequired {...force} onRetry={check.checkPermission} />
      </PageContainer>
    );
  }
  // Once past this point mapPosition is set, which the map below relies on for the caregiver.
  if (!check.mapPosition) {
    return (
      <PageContainer hasLip>
        <FindingYourLocationMessage {...force} />
      </PageContainer>
    );
  }
  // On a low screen the subtitle is dropped to leave the map more room. The client may still be
  // missing here, in which case the map gets no recipient. The onRecenter handler only reports the
  // tap to analytics, and its promise is deliberately not awaited.
  return (
    <PageContainer>
      <PageHeading
        title={t(geolocationTexts[verificationType].heading)}
        subtitle={isLow ? undefined : t('presence_verification.geolocation.confirm_location')}
        style={styles.heading}
      />
      <VisitMapView
        caregiver={check.mapPosition}
        recipient={
          recipient
            ? { fullName: getFullname(recipient), address: recipient.address?.formatted_address }
            : undefined
        }
        home={check.home}
        zoneRadius={check.zoneRadius}
        showWifiBanner={!isOnWifi}
        onRecenter={() => void AnalyticsService.track(`Re-Centre Geo ${verificationType}`, ids)}
      />
      <Button
        primary
        floating
        text={t(geolocationTexts[verificationType].submit)}
        loading={check.isWorking}
        clickHandler={() => void check.confirmPosition()}
      />
    </PageContainer>
  );
}

/**
 * Wrapped here, so that the navigator that takes the default export gets the profiled page.
 */
export default withProfiler(GeoLocationPage, { name: 'GeoLocationPage' });

// The map goes on behind its round corners.
const styles = StyleSheet.create({ heading: { marginBottom: -theme.radii.sheet } });
