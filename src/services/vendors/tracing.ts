import type { NavigationContainerRef } from '@react-navigation/native';
import { call } from 'typed-redux-saga';
import envConfig from '@/services/envConfig';
import { lateClient } from './lateClient';

export enum SpanType {
  REDUX_ACTION = 'redux_action',
  SELECTOR = 'selector',
  SAGA = 'saga',
  REACT_MOUNT = 'react_mount',
  REACT_UNMOUNT = 'react_unmount',
  REACT_UPDATE = 'react_update',
}

type Client = typeof import('./clients/monitoringClient');
type Attributes = Record<string, unknown>;

export const isTracingEnabled =
  !!envConfig.DATADOG_CLIENT_TOKEN &&
  !!envConfig.DATADOG_APPLICATION_ID &&
  ['staging', 'prod', 'dev'].includes(String(envConfig.ENV));

const client = lateClient(isTracingEnabled, () => import('./clients/monitoringClient'));
/** What is measured never waits for the measuring, nor fails because of it. */
const tell = (task: (client: Client) => unknown) => void client?.(task).catch(() => undefined);

const longSpanInMs = 100;

export async function traceSpan(
  name: string,
  type: SpanType,
  context: Attributes,
  start: number,
  end: number,
): Promise<void> {
  if (!isTracingEnabled) return;
  tell(({ recordSpan }) => recordSpan(name, { ...context, span_type: type }, start, end));
  if (envConfig.ENV === 'dev' && !envConfig.DEBUG_PERF && end - start > longSpanInMs)
    // eslint-disable-next-line no-console -- for developers only
    console.log(name, `${end - start}ms`, { type, context });
}

/** A selector of the same arguments and result that is known by its name in measurements. */
export function traceSelector<Args extends unknown[], Result>(
  name: string,
  selector: (...args: Args) => Result,
): (...args: Args) => Result {
  if (!isTracingEnabled) return selector;
  // Memoised selectors count how often they really computed.
  const { recomputations } = selector as { recomputations?: () => number };
  const traced = (...args: Args) => {
    const start = Date.now();
    const before = recomputations?.();
    const result = selector(...args);
    const end = Date.now();
    if (end - start > 1) {
      const count = recomputations?.() ?? 0;
      const context = { didRecompute: before !== 0 && before !== count, recomputations: count };
      void traceSpan(`selector(${name})`, SpanType.SELECTOR, context, start, end);
    }
    return result;
  };
  return Object.defineProperty(traced, 'name', { value: name });
}

/** A worker of the same arguments and result whose runs are measured under the name. */
export function traceSaga<Args extends unknown[], Result>(
  name: string,
  worker: (...args: Args) => Result,
): (...args: Args) => Result {
  if (!isTracingEnabled) return worker;
  return function* (...args: Args) {
    const start = Date.now();
    const result = yield* call(worker, ...args);
    void traceSpan(`saga(${name})`, SpanType.SAGA, {}, start, Date.now());
    return result;
  } as unknown as typeof worker;
}

/** Whose phone is measured; nobody's after a logout. */
export const setUser = (user?: { id: string; agency_id?: string }): void =>
  tell((monitoring) => monitoring.setUser(user));

export const setAttributes = (attributes: Attributes): void =>
  tell((monitoring) => monitoring.setAttributes(attributes));

/** Tells which value of a flag the carer's screens follow. */
export const addFeatureFlagEvaluation = (name: string, value: boolean): void =>
  tell((monitoring) => monitoring.addFeatureFlagEvaluation(name, value));

/** Measures each screen that the container shows from now on. */
export const startTrackingViews = (container: NavigationContainerRef<object>): void =>
  tell((monitoring) => monitoring.startTrackingViews(container));
