import type { StateMachineContext, StateType } from './BaseState';

export interface Transition<Context extends StateMachineContext = StateMachineContext> {
  from: StateType<Context>;
  to: StateType<Context>;
  /** Whether it follows automatically once `from` has been entered. */
  isAutomatic: boolean;
}

/** Which state may follow which. */
export class TransitionsConfig<Context extends StateMachineContext = StateMachineContext> {
  readonly initialState: StateType<Context>;
  private readonly transitions: readonly Transition<Context>[];

  constructor(options: { initialState: StateType<Context>; transitions: readonly Transition<Context>[] }) {
    this.initialState = options.initialState;
    this.transitions = [...options.transitions];
  }

  getAvailableTransitions(from: StateType<Context>): Transition<Context>[] {
    return this.transitions.filter((transition) => transition.from === from);
  }

  canTransition(from: StateType<Context>, to: StateType<Context>): boolean {
    return this.getAvailableTransitions(from).some((transition) => transition.to === to);
  }

  getNextAutomaticState(from: StateType<Context>): StateType<Context> | null {
    return this.getAvailableTransitions(from).find(({ isAutomatic }) => isAutomatic)?.to ?? null;
  }

  /** Whether the machine stays in this state until it is told to go on. */
  isIdleState(type: StateType<Context>): boolean {
    return this.getNextAutomaticState(type) === null;
  }
}
