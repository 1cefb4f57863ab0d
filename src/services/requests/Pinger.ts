import { withTimeLimit } from '@/utils/withTimeLimit';

export enum PingMode {
  AGGRESSIVE = 'aggressive',
  RELAXED = 'relaxed',
}

export interface PingParams {
  endpoint: string;
  /** Milliseconds after which a probe is cancelled and has failed. */
  timeout: number;
  /** Milliseconds between the planned starts of a burst's probes. */
  interval: number;
  /** Milliseconds between the starts of bursts. */
  timeBetweenPings: number;
  /** Probes of a burst. */
  maxProbeCount: number;
  /** The share of good probes, in per cent, that a burst has to exceed. */
  successThreshold: number;
}

function checkConfig(params: PingParams) {
  const { maxProbeCount, successThreshold, interval, timeBetweenPings, timeout } = params;
  const require = (isMet: boolean, message: string) => {
    if (!isMet) throw new Error(message);
  };
  require(maxProbeCount >= 2, 'maxProbeCount must be greater than 1');
  require(successThreshold >= 0 && successThreshold <= 100, 'successThreshold must be between 0 and 100');
  require(interval > 0, 'interval must be greater than 0');
  require(timeBetweenPings > 0, 'timeBetweenPings must be greater than 0');
  require(timeout > 0, 'timeout must be greater than 0');
  require(interval * maxProbeCount <
    timeBetweenPings, 'interval * maxProbeCount must be less than timeBetweenPings');
}

type Listener = (hasSucceeded: boolean) => void;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Sends bursts of small requests to learn whether a service can really be reached. */
export class Pinger {
  private currentMode = PingMode.RELAXED;
  private isRunning = false;
  private readonly listeners = new Set<Listener>();
  private nextBurst: ReturnType<typeof setInterval> | undefined;
  private burst = new AbortController();

  constructor(private readonly initParams: Record<PingMode, PingParams>) {
    checkConfig(initParams[PingMode.AGGRESSIVE]);
    checkConfig(initParams[PingMode.RELAXED]);
  }

  getMode = () => this.currentMode;

  start() {
    if (this.isRunning) return;
    this.isRunning = true;
    this.restart();
  }

  stop() {
    this.isRunning = false;
    this.abandonBurst();
  }

  /** While running, a burst of the new mode starts at once. */
  switchMode(mode: PingMode) {
    this.currentMode = mode;
    if (this.isRunning) this.restart();
  }

  /** Tells the listener how each burst went. */
  onPing(listener: Listener) {
    this.listeners.add(listener);
    return { unsubscribe: () => void this.listeners.delete(listener) };
  }

  /** One request; never fails. */
  async doProbe({ timeout, endpoint }: Pick<PingParams, 'timeout' | 'endpoint'>): Promise<boolean> {
    try {
      return await withTimeLimit(timeout, async (signal) => {
        const { ok } = await fetch(endpoint, { method: 'HEAD', cache: 'no-store', signal });
        return ok && !signal.aborted;
      });
    } catch {
      return false;
    }
  }

  private abandonBurst() {
    clearInterval(this.nextBurst);
    this.burst.abort();
  }

  private restart() {
    this.abandonBurst();
    const params = this.initParams[this.currentMode];
    const begin = () => {
      this.burst.abort();
      this.burst = new AbortController();
      void this.runBurst(params, this.burst.signal);
    };
    this.nextBurst = setInterval(begin, params.timeBetweenPings);
    begin();
  }

  private async runBurst(params: PingParams, signal: AbortSignal) {
    const { interval, maxProbeCount, successThreshold } = params;
    const startedAt = performance.now();
    let successes = 0;
    for (let probe = 0; probe < maxProbeCount; probe++) {
      const early = startedAt + probe * interval - performance.now();
      if (early > 0) await pause(early);
      if (signal.aborted) return;
      if (await this.doProbe(params)) successes++;
      if (signal.aborted) return;
    }
    const hasSucceeded = (successes * 100) / maxProbeCount > successThreshold;
    this.listeners.forEach((listener) => listener(hasSucceeded));
  }
}
