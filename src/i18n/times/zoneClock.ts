import { IANAZone, Settings, Zone } from 'luxon';
import { msPerDay } from '@/utils/timeUnits';

/** How a zone's clock goes for some weeks: its offset at the beginning, and at each change since. */
export interface ZoneClock {
  zone: string;
  offsets: [since: number, offset: number][];
  until: number;
}

/** The weeks among which a carer can choose a day. */
const daysAround = 60;

export function readClock(zone: string, now = Date.now()): ZoneClock {
  const offsetAt = (time: number) => IANAZone.create(zone).offset(time);
  const until = now + daysAround * msPerDay;
  const offsets: ZoneClock['offsets'] = [];
  for (let day = now - daysAround * msPerDay; day <= until; day += msPerDay) {
    const offset = offsetAt(day);
    if (offset === offsets.at(-1)?.[1]) continue;
    let [before, since] = [offsets.length ? day - msPerDay : day, day];
    while (since - before > 1) {
      const middle = Math.floor((before + since) / 2);
      if (offsetAt(middle) === offset) since = middle;
      else before = middle;
    }
    offsets.push([since, offset]);
  }
  return { zone, offsets, until };
}

/** Asks the platform only for times that the clock doesn't tell. */
class ClockZone extends Zone {
  constructor(private readonly clock: ZoneClock) {
    super();
  }
  private get platform() {
    return IANAZone.create(this.name);
  }
  override get type() {
    return 'iana';
  }
  override get name() {
    return this.clock.zone;
  }
  override get isUniversal() {
    return false;
  }
  override get isValid(): true {
    return true;
  }
  override offset(time: number) {
    const { offsets, until } = this.clock;
    const known = time <= until ? offsets.findLast(([since]) => since <= time) : undefined;
    return known ? known[1] : this.platform.offset(time);
  }
  override offsetName(...asked: Parameters<Zone['offsetName']>) {
    return this.platform.offsetName(...asked);
  }
  override formatOffset(...asked: Parameters<Zone['formatOffset']>) {
    return this.platform.formatOffset(...asked);
  }
  override equals(other: Zone) {
    return other.type === this.type && other.name === this.name;
  }
}

let clockZone: ClockZone | undefined;

/**
 * From now on every time that is shown or chosen is that of this clock, wherever the phone is: carers, clients and the
 * office must read the same. The platform's first look into its calendars takes a tenth of the app's start: the first
 * screen does without.
 */
export function tellTimesBy(clock: ZoneClock | undefined): void {
  clockZone = clock && new ClockZone(clock);
  Settings.defaultZone = clockZone ?? 'system';
}

export const isZone = (name: string): boolean => clockZone?.name === name || IANAZone.create(name).isValid;

/** The zone of this name, as the date library takes it. */
export const zoneNamed = (name: string | undefined): Zone | string | undefined =>
  clockZone?.name === name ? clockZone : name;
