import { type QueuedEvent, visitOf } from './eventSenderTypes';

const largestBatch = 10;
const patience = 6;

interface Doubt {
  hasFailedAlone: boolean;
  /** Since then the service has taken another event, so that a further failure is the event's own. */
  isServiceUp: boolean;
  ownFailures: number;
}

/**
 * Chooses what the next request carries: the oldest events of the queue, as many as one may hold. A batch that failed
 * is sent again event by event. One that fails alone as well holds up what follows it in its visit, and no other visit.
 */
export class BatchPlan {
  /** Events of batches that failed, by id; the one tried longest ago comes first. */
  private readonly doubts = new Map<string, Doubt>();

  next(queue: readonly QueuedEvent[]): QueuedEvent[] {
    const stuck = new Map<string, QueuedEvent>();
    const batch: QueuedEvent[] = [];
    for (const event of queue) {
      const visit = visitOf(event) || event.id;
      if (stuck.has(visit)) continue;
      const doubt = this.doubts.get(event.id);
      if (doubt?.hasFailedAlone) stuck.set(visit, event);
      else if (doubt) return batch.length ? batch : [event];
      else if (batch.push(event) === largestBatch) return batch;
    }
    return batch.length ? batch : this.triedLongestAgo([...stuck.values()]);
  }

  private triedLongestAgo(stuck: QueuedEvent[]): QueuedEvent[] {
    const order = [...this.doubts.keys()];
    return stuck.sort((one, other) => order.indexOf(one.id) - order.indexOf(other.id)).slice(0, 1);
  }

  succeeded(batch: readonly QueuedEvent[]) {
    batch.forEach(({ id }) => this.doubts.delete(id));
    this.doubts.forEach((doubt) => (doubt.isServiceUp = true));
  }

  /** True when the service keeps stumbling over the event while it takes others. */
  failed(batch: readonly QueuedEvent[], wasAnswered: boolean): boolean {
    const isAlone = batch.length === 1;
    const isGivenUp = batch.map(({ id }) => {
      const { isServiceUp = false, ownFailures = 0 } = this.doubts.get(id) ?? {};
      const failures = ownFailures + Number(isAlone && isServiceUp && wasAnswered);
      this.doubts.delete(id);
      if (failures === patience) return true;
      this.doubts.set(id, { hasFailedAlone: isAlone, isServiceUp: false, ownFailures: failures });
      return false;
    });
    return isGivenUp.includes(true);
  }
}
