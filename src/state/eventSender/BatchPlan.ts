import type { QueuedEvent } from './eventSenderTypes';

const largestBatch = 10;
const patience = 6;

/**
 * Chooses what the next request carries: the oldest events of the queue, as many as one may hold. A batch that failed
 * is sent again event by event, so that one which the service stumbles over does not hold up the others.
 */
export class BatchPlan {
  /** Events from batches that failed, by id; true once they have failed alone as well. */
  private readonly sentAlone = new Map<string, boolean>();
  /** Ids that failed alone while the service took others; the one tried longest ago comes first. */
  private readonly keptForLast = new Set<string>();

  /** `failures`: attempts since the last one that succeeded. */
  next(queue: readonly QueuedEvent[], failures: number): QueuedEvent[] {
    if (!queue.length) this.sentAlone.clear();
    const ready = queue.filter(({ id }) => !this.keptForLast.has(id));
    const [first] = ready;
    if (!first) return this.retryLast(queue);
    if (this.sentAlone.has(first.id)) {
      // After some tries of the oldest a younger one goes: only that tells a stuck event from a service that is down.
      return [ready[Math.max(0, failures - patience) % ready.length]!];
    }
    const end = ready.findIndex(({ id }, index) => index === largestBatch || this.sentAlone.has(id));
    return end < 0 ? ready : ready.slice(0, end);
  }

  /** `failures`: as it was when the batch was chosen. */
  failed(batch: readonly QueuedEvent[], failures: number) {
    const [event] = batch;
    if (batch.length > 1) batch.forEach(({ id }) => this.sentAlone.set(id, false));
    else if (event) {
      const failedBefore = this.sentAlone.get(event.id);
      const isStuck = this.keptForLast.delete(event.id) || (failedBefore && failures === 0);
      if (isStuck) this.keptForLast.add(event.id);
      else this.sentAlone.set(event.id, true);
    }
  }

  private retryLast(queue: readonly QueuedEvent[]): QueuedEvent[] {
    for (const id of this.keptForLast) {
      const event = queue.find((queued) => queued.id === id);
      if (event) return [event];
      this.keptForLast.delete(id);
    }
    return [];
  }
}
