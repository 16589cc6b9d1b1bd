import type { EventStorage } from '../../modules/events/EventRecord';
import { MetaCondition } from '../MetaCondition';

type Time = Date | string | null | undefined;

/** An event that has ended early enough may run again for a while. */
export class EventRestartCondition extends MetaCondition {
  constructor(
    private readonly eventName: string,
    private readonly endedBefore: Time,
    private readonly availableAfter: Time,
    private readonly availableBefore: Time,
    private readonly eventStorageAdapter: Pick<EventStorage, 'load'>,
  ) {
    super();
  }

  override check(): boolean {
    const { endedBefore, availableAfter, availableBefore } = this;
    if (!endedBefore || !availableAfter || !availableBefore) return false;
    const { endedAt } = this.eventStorageAdapter.load(this.eventName);
    if (!endedAt) return false;
    const [ended, limit, from, to] = [endedAt, endedBefore, availableAfter, availableBefore].map((time) =>
      new Date(time).getTime(),
    );
    const now = Date.now();
    return ended <= limit && from <= now && now <= to;
  }
}
