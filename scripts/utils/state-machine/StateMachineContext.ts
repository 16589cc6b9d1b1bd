import { EventObject } from '@quorvane/corebits';

/** What the states of one machine share. */
export class StateMachineContext extends EventObject {
  /** Forgets what belongs to one run. */
  reset(): void {}
}
