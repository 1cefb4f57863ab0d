import { type EnvKey, textSetting } from './envConfig';

/** The address of a page for a web view. A build for the browser may name a path on its own server. */
export function pageAddress(service: EnvKey, path = ''): string {
  const address = textSetting(service) + path;
  return address.startsWith('/') ? globalThis.location.origin + address : address;
}
