/*
 * Publishes the world's feature flags as a configuration file in which each value is tagged with
 * its type, and the latest version under a path of its own.
 */
import type { Service } from '../http';

type FlagValue = boolean | number | string;

/** How the flag service's own client reads a value: by its type. */
const setting = (value: FlagValue) => {
  if (typeof value === 'boolean') return { t: 0, v: { b: value } };
  if (typeof value === 'string') return { t: 1, v: { s: value } };
  // JavaScript has one number type, so the value decides: 3 gives { t: 2, v: { i: 3 } } and 0.5
  // gives { t: 3, v: { d: 0.5 } }.
  return Number.isInteger(value) ? { t: 2, v: { i: value } } : { t: 3, v: { d: value } };
};

export const flags: Service = {
  prefix: '/flags',
  open: {
    'GET /configuration-files/.+/config_v6.json': ({ sandbox, baseUrl }) => ({
      p: { u: `${baseUrl}/flags`, r: 0, s: 'sandbox' },
      f: Object.fromEntries(
        Object.entries(sandbox.world.flags).map(([name, value]) => [name, setting(value)]),
      ),
    }),
  },
};

export const latestVersion: Service = {
  prefix: '/version',
  open: { 'GET ': ({ sandbox }) => sandbox.world.latestVersion },
};
