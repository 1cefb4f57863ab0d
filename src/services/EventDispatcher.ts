/*
 * Keeps lists of handlers by event name and passes a dispatched payload to those registered under
 * that name. Handlers are only added, so one registered twice runs twice.
 */
import type { NetworkStateValues } from '@/domain/networkState';

interface Events {
  'network-state-change': { networkState: NetworkStateValues };
  unauthorized: Record<string, never>;
  'invalid-token': Record<string, never>;
  'need-relogin': Record<string, never>;
}

type Handler<Name extends keyof Events> = (payload: Events[Name]) => unknown;

/** How code outside the store reaches it. */
export class EventDispatcher {
  private handlers: { [Name in keyof Events]?: Handler<Name>[] } = {};

  on<Name extends keyof Events>(name: Name, handler: Handler<Name>) {
    const handlers: Handler<Name>[] = (this.handlers[name] ??= [] as never);
    handlers.push(handler);
  }

  dispatch<Name extends keyof Events>(name: Name, payload: Events[Name]): Promise<unknown[]> | null {
    const handlers = this.handlers[name] as Handler<Name>[] | undefined;
    // Null means that nothing registered for the event. Otherwise the results come in order of
    // registration, and one rejection rejects them all.
    return handlers ? Promise.all(handlers.map((handler) => handler(payload))) : null;
  }
}

export default new EventDispatcher();
