/*
 * Maps each world's name to the function that builds it for a given moment, and derives the name
 * type, the list and the check from that one record.
 */
import type { World } from '../world';

import { dayWorld } from './day';
import { germanWorld } from './german';
import { largeWorld } from './large';
import { memberWorld } from './member';

const builders = {
  day: dayWorld,
  large: largeWorld,
  member: memberWorld,
  german: germanWorld,
} satisfies Record<string, (now: Date) => World>;

export type WorldName = keyof typeof builders;

export const worldNames = Object.keys(builders);

/**
 * Own keys count alone, so an inherited name such as 'toString' is refused.
 */
export const isWorldName = (name: unknown): name is WorldName =>
  typeof name === 'string' && Object.hasOwn(builders, name);

export const buildWorld = (name: WorldName, now: Date): World => builders[name](now);
