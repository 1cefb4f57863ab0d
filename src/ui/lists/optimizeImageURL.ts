import { textSetting } from '@/services/envConfig';

/** "uploads.example=pictures.example,…": each upload host with the host that delivers its pictures resized. */
const deliveryHosts = new Map(
  textSetting('IMAGE_DELIVERY_HOSTS')
    .split(',')
    .map((pair) => pair.split('=').map((host) => host.trim()))
    .filter((pair): pair is [string, string] => pair.length === 2 && pair.every(Boolean)),
);

/** The address from which an uploaded picture comes in the given width; any other address as it is. */
export function optimizeImageURL(address: string, width?: number): string {
  const [, scheme, host = '', rest = ''] = /^(https?:\/\/)([^/?#]+)([^#]*)/i.exec(address) ?? [];
  const deliveryHost = deliveryHosts.get(host.toLowerCase());
  if (deliveryHost === undefined) return address;
  const size = width === undefined ? '' : `${rest.includes('?') ? '&' : '?'}w=${width}`;
  return `${scheme}${deliveryHost}${rest}${size}`;
}
