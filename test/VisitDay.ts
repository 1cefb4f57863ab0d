import { DateTime } from 'luxon';
import type { Dispatch } from 'redux';
import type { SandboxControl } from '../e2e/SandboxControl';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { NavigationService } from '@/navigation/navigationService';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { eventSubmissionSaga } from '@/state/eventSender/eventSubmissionSaga';
import { hideGenericPopup } from '@/state/popup/popupActions';
import { startVisitSaga } from '@/state/startVisit/startVisitSaga';
import { tasksSaga } from '@/state/tasks/tasksSaga';
import { loginSuccess } from '@/state/user/userActions';
import { getCurrentUser } from '@/state/user/userSelectors';
import { userSaga } from '@/state/user/userSaga';
import { attemptCheckIn, attemptCheckOut, attemptStartVisit } from '@/state/visit/visitActions';
import { visitSaga } from '@/state/visit/visitSaga';
import { getOngoingVisit } from '@/state/visit/visitSelectors';
import { attemptGetVisits } from '@/state/visits/visitsActions';
import { visitsSaga } from '@/state/visits/visitsSaga';
import { getVisitsToExecute, isLoadingVisits } from '@/state/visits/visitsSelectors';
import { setTime } from './basics/setTime';
import { signIn } from './signIn';
import { TestPhone } from './TestPhone';

const zone = 'Europe/London';
const today = '2026-05-12';

/** The first person of the "day" world works through the visits of 12 May 2026; `jest.useRealTimers()` ends it. */
export class VisitDay {
  phone!: TestPhone;
  /** The screens that were opened, with their parameters, the latest last. */
  readonly screens: [name: string, params?: Record<string, unknown>][] = [];

  private constructor(private readonly sandbox: SandboxControl) {}

  /** `prepare` changes the world before the carer signs in. */
  static async begin(sandbox: SandboxControl, prepare?: () => Promise<unknown>) {
    const day = new VisitDay(sandbox);
    jest.spyOn(NavigationService, 'navigate').mockImplementation((name, params) => {
      day.screens.push([name, params as Record<string, unknown> | undefined]);
      return undefined;
    });
    day.setClock('08:50');
    await sandbox.reset('day', day.at('08:50').toISO()!);
    await prepare?.();
    const { user } = await signIn(sandbox);
    await day.openApp();
    day.phone.dispatch(loginSuccess(user));
    await day.fetch();
    return day;
  }

  async openApp() {
    const workers = [eventSubmissionSaga, startVisitSaga, tasksSaga, userSaga, visitSaga, visitsSaga];
    this.phone = await TestPhone.start(...workers);
    this.phone.connect(true);
  }

  /** Kills the app once everything is on the disk, and opens it again. */
  async restart() {
    await this.phone.persistor.flush();
    this.phone.kill();
    await this.openApp();
  }

  at = (time: string) => DateTime.fromISO(`${today}T${time}`, { zone });
  setClock = (time: string) => setTime(this.at(time).toMillis());

  async fetch() {
    this.phone.dispatch(attemptGetVisits(this.at('12:00')));
    await this.phone.until((state) => !isLoadingVisits(state, today));
  }

  get me() {
    return getCurrentUser(this.phone.state)!.id;
  }
  get active() {
    return getOngoingVisit(this.phone.state)!;
  }
  get popup() {
    return this.phone.state.popup;
  }
  get screen() {
    return this.screens.at(-1);
  }

  /** The client's first visit, or that at the given time. */
  visitOf = (firstname: string, time = '') =>
    getVisitsToExecute(this.phone.state, this.at('12:00')).find(
      ({ careRecipient, start_at }) => careRecipient?.firstname === firstname && start_at.includes(time),
    )!;

  tap({ care_recipient_id, id }: ScheduledVisit) {
    this.phone.dispatch(attemptStartVisit(care_recipient_id, this.me, id));
  }

  /** Answers the popup, by the name of an action where it has some. */
  press(button: 'confirm' | 'dismiss' | (string & {})) {
    const { displayGenericPopup, onConfirm, onDismiss, actions } = this.popup;
    if (!displayGenericPopup) throw new Error('There is no popup');
    const action = actions?.find(({ name }) => name === button)?.handle;
    this.phone.dispatch(hideGenericPopup());
    (action ?? (button === 'confirm' ? onConfirm : onDismiss))(this.phone.dispatch as Dispatch);
  }

  /** Checks in without any proof of presence. */
  checkIn() {
    const { visitId } = this.active;
    this.phone.dispatch(attemptCheckIn(undefined, visitId));
    this.phone.dispatch(
      attemptCheckIn({ presence_verification: { presence_verification_method: ['none'] } }, visitId),
    );
  }
  /** Checks out although tasks are open. */
  checkOut() {
    this.phone.dispatch(attemptCheckOut({ skip_visit_task_validation: true }, this.active.visitId));
  }

  /** What has reached the services, once nothing waits any more. */
  async sent() {
    await this.phone.until(({ eventSender }) => !eventSender.buffer.length);
    return (await this.sandbox.events()).events;
  }

  async end() {
    const { failures } = this.phone;
    // A request under way would arrive in the next test's world.
    await this.sandbox.release();
    await this.phone.until(
      (state) =>
        !isNetworkAvailable(state) ||
        !state.eventSender.buffer.length ||
        !!state.eventSender.failedAttempts.length,
    );
    // Nothing of this day may be written into the next one.
    await this.phone.persistor.flush();
    this.phone.kill();
    jest.restoreAllMocks();
    jest.useRealTimers();
    expect(failures).toEqual([]);
  }
}
