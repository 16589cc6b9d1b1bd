import type { StateComponent } from '../components/StateComponent';
import { type ComponentKey, ComponentKeys, type StateKey } from '../keys';
import { type Clock, deviceClock } from '../models/Clock';
import { State } from '../models/State';
import type { InputComponent } from '../systems/input-system/InputSystem';
import { Entity } from './Entity';

const STATE: ComponentKey<StateComponent> = ComponentKeys.state;
const INPUT: ComponentKey<InputComponent> = ComponentKeys.input;

/** The root of a board. Its rules communicate through states that all can read, and never call each other. */
export class World extends Entity {
  /** The factory passes a record; everything else passes an id. */
  constructor(type = 'world', id?: string | { id?: string }, layer?: number) {
    super(type, typeof id === 'object' ? id.id : id, layer);
  }

  /** The board's clock. Only components are given it, so it is read from one of them. */
  get clock(): Clock {
    return this.getComponent(STATE)?.clock ?? deviceClock;
  }

  lockInput(): void {
    this.getComponent(INPUT)?.lock();
  }

  unlockInput(): void {
    this.getComponent(INPUT)?.unlock();
  }

  resetLock(): void {
    this.getComponent(INPUT)?.resetLock();
  }

  /** Sets the state of the key, replacing the last one. */
  setState<Data>(type: StateKey<Data> = '', data: Data = null as Data): void {
    this.getEnabledComponent(STATE)?.setState(new State(type, data));
  }

  /** Appends to the list under the key. If `data` is a list, its elements are added one by one. */
  pushState<Entry>(type: StateKey<Entry[]> = '', data: Entry | Entry[] = null as Entry): void {
    this.getEnabledComponent(STATE)?.pushState(new State<unknown>(type, data));
  }

  /** If there is no such state, it is created with `initial`, unless that is falsy. */
  getState<Data>(type: StateKey<Data>, initial: Data | null = null): State<Data> | null {
    return this.getEnabledComponent(STATE)?.getState(type, initial) ?? null;
  }

  /** The records pushed under the key in this pass. */
  getRecords<Entry>(type: StateKey<Entry[]>): readonly Entry[] {
    return this.getState(type)?.data ?? [];
  }

  hasState(type: StateKey): boolean {
    return this.getState(type) !== null;
  }

  removeState(type: StateKey): void {
    this.getEnabledComponent(STATE)?.removeState(type);
  }

  resetState(): void {
    this.getEnabledComponent(STATE)?.reset();
  }
}
