import { type ComponentKey, ComponentKeys, type StateKey } from '../keys';
import type { Clock } from '../models/Clock';
import { State } from '../models/State';
import { Component } from './Component';

/** The world's states, which all rules can read: one per key, in the order of first use. */
export class StateComponent extends Component {
  static override readonly KEY: ComponentKey<StateComponent> = ComponentKeys.state;

  private readonly _states = new Map<StateKey, State>();

  get states(): State[] {
    return [...this._states.values()];
  }

  /** For `World`, which isn't given the board's clock itself. */
  get clock(): Clock {
    return this._clock;
  }

  setState(state: State): void {
    this._states.set(state.type, state);
  }

  /** Appends to the list under the key. If `data` is a list, its elements are added one by one. */
  pushState({ type, data }: State): void {
    const state = this.getState<unknown[]>(type as StateKey<unknown[]>, [])!;
    state.data = state.data.concat(data);
  }

  /** If there is no such state, it is created with `initial`, unless that is falsy. */
  getState<Data>(type: StateKey<Data>, initial: Data | null = null): State<Data> | null {
    const state = this._states.get(type) as State<Data> | undefined;
    if (state || !initial) return state ?? null;
    const created = new State(type, initial);
    this._states.set(type, created);
    return created;
  }

  removeState(type: StateKey): void {
    this._states.delete(type);
  }

  reset(): void {
    this._states.clear();
  }
}
