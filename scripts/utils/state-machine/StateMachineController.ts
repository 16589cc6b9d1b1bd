import { EventObject } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';
import { type BaseState, ContextResetState, type StateMachineContext, type StateType } from './BaseState';
import type { TransitionsConfig } from './TransitionsConfig';

interface Change<Context extends StateMachineContext> {
  newStateType: StateType<Context>;
  /**
   * Whether to change even during another change, and against the guard and the table of transitions. No
   * automatic transition follows.
   */
  force?: boolean;
}

/** Moves from state to state, waiting for each. If it refuses a change, it only warns. */
export class StateMachineController<
  Context extends StateMachineContext = StateMachineContext,
> extends EventObject {
  private readonly context: Context;
  private readonly config: TransitionsConfig<Context>;
  private readonly states = new Map<StateType<Context>, BaseState<Context>>();
  private current: BaseState<Context> | null = null;
  private starting: Promise<void> = Promise.resolve();
  private isPaused = false;
  /** How many changes are running, as forced ones may run inside others. */
  private running = 0;

  constructor({ context, config }: { context: Context; config: TransitionsConfig<Context> }) {
    super();
    this.context = context;
    this.config = config;
  }

  start(): void {
    if (this.current) {
      console.warn('State machine already started');
      return;
    }
    this.starting = this.changeState({ newStateType: this.config.initialState }).catch(reportError);
  }

  /**
   * Takes the first transition out of the current state. Completes when nothing more follows automatically.
   */
  async next(): Promise<void> {
    await this.starting;
    const [transition] = this.current ? this.config.getAvailableTransitions(typeOf(this.current)) : [];
    if (!transition) throw new Error('No transition leaves the current state');
    await this.changeState({ newStateType: transition.to });
  }

  async changeState({ newStateType, force = false }: Change<Context>): Promise<void> {
    if (this.running > 0 && !force) {
      console.warn('State transition already in progress');
      return;
    }
    this.running++;
    try {
      let next: StateType<Context> | null = newStateType;
      while (next) next = await this.goTo(next, force);
    } finally {
      this.running--;
    }
  }

  async resetToState(type: StateType<Context>): Promise<void> {
    await this.changeState({ newStateType: ContextResetState, force: true });
    await this.changeState({ newStateType: type, force: true });
  }

  /** Restarts after a failure, without calling `exit` on a state whose `enter` never finished. */
  async recover(): Promise<void> {
    this.current = null;
    await this.changeState({ newStateType: this.config.initialState, force: true });
  }

  update(dt: number): void {
    if (!this.isPaused && this.running === 0) this.current?.update(dt);
  }

  pause(): void {
    if (!this.current || this.isPaused) return;
    this.current.pause();
    this.isPaused = true;
  }

  resume(): void {
    if (!this.current || !this.isPaused) return;
    this.current.resume();
    this.isPaused = false;
  }

  getCurrentState(): BaseState<Context> | null {
    return this.current;
  }

  getContext(): Context {
    return this.context;
  }

  resetContext(): void {
    this.context.reset();
  }

  getOrCreateState(type: StateType<Context>): BaseState<Context> {
    const cached = this.states.get(type);
    if (cached) return cached;
    const state = new type(this.context);
    this.states.set(type, state);
    return state;
  }

  /** Enters the state unless it is refused, and returns the one that follows automatically. */
  private async goTo(type: StateType<Context>, force: boolean): Promise<StateType<Context> | null> {
    const state = this.getOrCreateState(type);
    if (!force && !(await state.guard())) {
      console.warn(`Guard check failed for state ${type.name}, returning to InitialState`);
      await this.changeState({ newStateType: this.config.initialState, force: true });
      return null;
    }
    if (this.current) {
      const from = typeOf(this.current);
      if (!force && !this.config.canTransition(from, type)) {
        console.warn(`Invalid state transition from ${from.name} to ${type.name}`);
        return null;
      }
      await this.current.exit();
    }
    this.current = state;
    // A state that is reached during a pause is never entered, not even by `resume`.
    if (this.isPaused) return null;
    await state.enter();
    return force ? null : this.config.getNextAutomaticState(type);
  }
}

function typeOf<Context extends StateMachineContext>(state: BaseState<Context>): StateType<Context> {
  return state.constructor as StateType<Context>;
}
