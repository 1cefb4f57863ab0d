import type { Action, Middleware, UnknownAction } from 'redux';
import createSagaMiddleware, { stdChannel, type Task } from 'redux-saga';
import { call, delay } from 'redux-saga/effects';
import stateStorage from '@/services/disk/stateStorage';
import { endSession, followAgencyOfApp } from '@/services/requests/session';
import { changeConnectionStatus } from '@/state/app/appActions';
import { setReduxPersistPersistor } from '@/state/persistence/persistenceHolder';
import { createPersistor } from '@/state/persistence/persistor';
import { persistedSlices } from '@/state/rootReducer';
import type { RootState } from '@/state/rootState';
import { createAppStore } from '@/state/store';
import { getCurrentUserAgencyId } from '@/state/user/userSelectors';

type Worker = () => Generator;

const { fn: pauseOfWorkers } = delay(0).payload;
const longestForPeople = 5000;

/** The store and some of its workers on a phone whose storage outlives them. */
export class TestPhone {
  /** Every action since the start. */
  readonly seen: UnknownAction[] = [];
  private readonly channel = stdChannel<Action>();
  private readonly saga = createSagaMiddleware({
    channel: this.channel,
    onError: (error) => void this.failures.push(error),
    effectMiddlewares: [
      (next) => (effect) =>
        next(effect?.payload?.fn === pauseOfWorkers ? call(this.pause, effect.payload.args[0]) : effect),
    ],
  });
  private readonly pauses: (() => void)[] = [];
  readonly failures: unknown[] = [];
  private tasks: Task[] = [];

  private readonly pause = (ms: number) =>
    new Promise<true>((resolve) => {
      const end = () => resolve(true);
      // Longer ones wait for a service.
      if (ms <= longestForPeople) this.pauses.push(end);
      setTimeout(end, ms).unref();
    });

  private readonly note: Middleware = () => (next) => (action) => {
    this.seen.push(action as UnknownAction);
    return next(action);
  };
  private readonly store = createAppStore((error) => void this.failures.push(error), this.saga, this.note);
  readonly persistor = createPersistor(this.store, persistedSlices);

  static readonly started = new Set<TestPhone>();

  static killAll = () => TestPhone.started.forEach((phone) => phone.kill());

  /** Leaves nothing of what an earlier test has stored, or was about to store when it ended. */
  static async wipe() {
    TestPhone.killAll();
    await Promise.allSettled([...TestPhone.started].map(({ persistor }) => persistor.flush()));
    TestPhone.started.clear();
    const stored = [...(await stateStorage.read('')).keys()];
    await stateStorage.write({ set: [], remove: stored });
  }

  /** Starts the app with what lies on the phone. */
  static async start(...workers: Worker[]) {
    const phone = new TestPhone();
    TestPhone.started.add(phone);
    setReduxPersistPersistor(phone.persistor);
    followAgencyOfApp(() => getCurrentUserAgencyId(phone.state));
    await phone.persistor.restoreRest();
    phone.tasks = workers.map((worker) => phone.saga.run(worker));
    return phone;
  }

  get state(): RootState {
    return this.store.getState();
  }

  dispatch = (action: UnknownAction) => this.store.dispatch(action);

  /** Resolves when the worker has come to its end. */
  run = (worker: Worker) => this.saga.run(worker).toPromise();

  connect = (isConnected: boolean | null) =>
    this.dispatch(changeConnectionStatus({ status: isConnected, type: isConnected ? 'wifi' : 'none' }));

  /** How often an action of this type was seen. */
  count = (type: string) => this.seen.filter((action) => action.type === type).length;

  /** Ends the workers at once, and what they were about to send. What they had not written is lost. */
  kill() {
    this.tasks.forEach((task) => task.cancel());
    // Spawned workers are nobody's: they end with what they wait for.
    this.channel.close();
    endSession();
  }

  /** Resolves as soon as the state is as wanted. */
  async until(isReached: (state: RootState) => boolean, limitInMs = 5000) {
    // The test may have stopped the clock.
    const end = performance.now() + limitInMs;
    while (!isReached(this.state)) {
      if (performance.now() > end)
        throw new Error(`Not reached; last seen: ${this.seen.slice(-5).map(({ type }) => type)}`);
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
  }

  /** Nobody waits for the pauses that workers make for people: what comes after them comes now. */
  async endPauses() {
    this.pauses.splice(0).forEach((end) => end());
    await new Promise((resolve) => setTimeout(resolve));
  }

  /** The same as `until`, without those pauses. */
  later = (isReached: (state: RootState) => boolean) =>
    this.until((state) => {
      void this.endPauses();
      return isReached(state);
    });
}

// Each test begins with an empty phone; nothing of the last one keeps the process waiting.
beforeEach(TestPhone.wipe);
afterAll(TestPhone.killAll);
