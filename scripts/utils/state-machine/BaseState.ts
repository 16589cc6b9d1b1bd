import type { StateMachineContext } from './StateMachineContext';

/** One step of a machine. It lives as long as the machine and may keep things from visit to visit. */
export class BaseState<Context extends StateMachineContext = StateMachineContext> {
  constructor(protected readonly context: Context) {}

  getContext(): Context {
    return this.context;
  }

  /** Whether the machine may come here now. */
  async guard(): Promise<boolean> {
    return true;
  }

  async enter(): Promise<void> {}
  async exit(): Promise<void> {}
  update(_dt: number): void {}
  pause(): void {}
  resume(): void {}
}

/** States are known by their class. */
export type StateType<Context extends StateMachineContext = StateMachineContext> = new (
  context: Context,
) => BaseState<Context>;
