// The states of a state machine, and what they share.

import { EventObject } from '@quorvane/corebits';

/** What the states of one machine share. */
export class StateMachineContext extends EventObject {
  /** Forgets what belongs to one run of the machine. */
  reset(): void {}
}

/** One state of a machine. It lives as long as the machine, and may keep data between visits. */
export class BaseState<Context extends StateMachineContext = StateMachineContext> {
  constructor(protected readonly context: Context) {}

  getContext(): Context {
    return this.context;
  }

  /** Whether the machine may enter this state now. */
  async guard(): Promise<boolean> {
    return true;
  }

  async enter(): Promise<void> {}
  async exit(): Promise<void> {}
  update(_dt: number): void {}
  pause(): void {}
  resume(): void {}
}

/** A state is identified by its class. */
export type StateType<Context extends StateMachineContext = StateMachineContext> = new (
  context: Context,
) => BaseState<Context>;

/** `resetToState` passes through this state to clear the context. */
export class ContextResetState<
  Context extends StateMachineContext = StateMachineContext,
> extends BaseState<Context> {
  override async enter(): Promise<void> {
    this.context.reset();
  }
}
