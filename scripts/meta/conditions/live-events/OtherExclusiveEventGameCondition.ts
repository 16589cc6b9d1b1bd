import type { DI } from '@quorvane/corebits';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import type { LiveFlags } from '../events/EventGameCondition';
import { MetaCondition } from '../MetaCondition';

interface Options extends LiveFlags {
  eventName?: string;
  di: Pick<DI, 'create'>;
  /** Fails without a name. */
  strict?: boolean;
}

const FLAGS = ['isActive', 'isCompleted', 'isEnded', 'isAwaitingExtension', 'isExtended'] as const;

/** How all the events stand that may not run beside the named one. */
export class OtherExclusiveEventGameCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { eventName, di, strict } = this.options;
    if (strict && !eventName) return false;
    const others = di
      .create<EventGameManager>('EventGameManager')
      .getExclusiveEvents()
      .filter((event) => event.eventName !== eventName);
    return FLAGS.every((flag) => {
      const wanted = this.options[flag];
      return wanted == null || others.every((event) => (event[flag] ?? wanted) === wanted);
    });
  }
}
