import { ActionSheetIOS, Platform } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { openUrl } from './openUrl';

export interface Place {
  address?: string | null;
  coordinates?: { latitude: number; longitude: number } | null;
}

function positionOf({ coordinates }: Place) {
  const position = [coordinates?.latitude, coordinates?.longitude];
  return position.every(Number.isFinite) ? position.join() : undefined;
}

/** Where each map app, or its website, shows the place. Without a position the app searches for the address. */
export function mapAddresses(place: Place) {
  const position = positionOf(place);
  const search = encodeURIComponent(place.address || position || '');
  return {
    'Google Maps': `https://www.google.com/maps/search/?api=1&query=${search}`,
    'Apple Maps': `https://maps.apple.com/?q=${search}${position ? `&ll=${position}` : ''}`,
  };
}

let isChoosing = false;

/** The phone lays the choice over every page, that of the passcode too, and the map tells where a client lives. */
export function closeChoiceOfMap() {
  if (isChoosing) ActionSheetIOS.dismissActionSheet();
  isChoosing = false;
}

/** An iPhone asks in which of its two map apps; elsewhere there is but one. */
export function openMap(place: Place): void {
  const addresses = mapAddresses(place);
  if (Platform.OS !== 'ios') {
    void openUrl(addresses['Google Maps']);
    return;
  }
  const apps = Object.entries(addresses);
  isChoosing = true;
  ActionSheetIOS.showActionSheetWithOptions(
    { options: [...apps.map(([name]) => name), i18n.t('global.cancel')], cancelButtonIndex: apps.length },
    (index) => {
      isChoosing = false;
      const address = apps[index]?.[1];
      if (address) void openUrl(address);
    },
  );
}
