import { randomInt } from 'node:crypto';

import type { CollectedEvent, World } from './world';
import { buildWorld, type WorldName } from './worlds/buildWorld';

/** One running sandbox: its world, what it was sent, and the time it lives in. */
export class Sandbox {
  world: World;
  /** What was accepted since the reset, in the order of its arrival, each event once. */
  readonly events = new Map<string, CollectedEvent>();
  /** Ids of events that arrived again, once for each time. */
  repeatedEvents: string[] = [];
  /** Texted sign-in codes that wait to be typed, by phone number. */
  readonly codes = new Map<string, string>();
  /** Codes of single sign-on, on their way back to the app. */
  readonly authCodes = new Map<string, { personId: string; redirect_uri: string; code_challenge: string }>();
  /** Refresh tokens that were used, and sessions that were ended. */
  readonly voided = new Set<string>();
  /** Bytes in the object store, by key. */
  readonly stored = new Map<string, { type: string; bytes: Buffer }>();
  private clockOffset = 0;

  constructor(
    readonly log: (line: string) => void,
    worldName: WorldName,
    now?: string,
  ) {
    this.world = this.reset(worldName, now);
  }

  /** With `now` (ISO 8601) the world is laid around that moment, and time goes on from there. */
  reset(worldName: WorldName, now?: string): World {
    this.clockOffset = now === undefined ? 0 : Date.parse(now) - Date.now();
    this.events.clear();
    this.repeatedEvents = [];
    this.codes.clear();
    this.authCodes.clear();
    this.voided.clear();
    this.stored.clear();
    this.world = buildWorld(worldName, this.now());
    return this.world;
  }

  now(): Date {
    return new Date(Date.now() + this.clockOffset);
  }

  textCode(phoneNumber: string): void {
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.codes.set(phoneNumber, code);
    this.log(`Code for ${phoneNumber}: ${code}`);
  }
}
