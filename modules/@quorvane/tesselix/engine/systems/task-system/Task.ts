// An order, and what a game adds to orders: their source, more places for parts, and payment.

import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Options } from '../../models/records';

/** `type` names the adapter that pays the reward and reads the other fields. */
export interface TaskReward extends Options {
  type: string;
}

/** Numbers of entities by entity type. */
export type PartCounts = Readonly<Record<string, number>>;

export interface TaskOptions {
  /** Unique among the orders of its group. */
  type?: string;
  /** Groups follow one another: the next one is shown when this one is completed. */
  group?: number;
  parts?: PartCounts;
  reward?: readonly TaskReward[];
  payload?: Options;
}

/** An order: the player delivers a number of entities and gets a reward. */
export class Task {
  readonly type: string;
  readonly group: number | undefined;
  readonly parts: PartCounts;
  readonly reward: readonly TaskReward[];
  /** Further data of the game, which the engine doesn't read. */
  readonly payload: Options;
  private _state: PartCounts;
  private _isChanged = false;

  constructor({ type = '', group, parts = {}, reward = [], payload = {} }: TaskOptions = {}) {
    this.type = type;
    this.group = group;
    this.parts = parts;
    this.reward = reward;
    this.payload = payload;
    this._state = this._pick({});
  }

  /** How many of each part there were at the last count, on the board and in other places. */
  get state(): PartCounts {
    return this._state;
  }

  /** Whether the last count changed anything. */
  get isChanged(): boolean {
    return this._isChanged;
  }

  /** Whether the order can be handed in. */
  get isActive(): boolean {
    return Object.entries(this.parts).every(([type, amount]) => this._state[type] >= amount);
  }

  updateState(counts: PartCounts): void {
    const state = this._pick(counts);
    this._isChanged = Object.keys(state).some((type) => state[type] !== this._state[type]);
    this._state = state;
  }

  private _pick(counts: PartCounts): PartCounts {
    return Object.fromEntries(Object.keys(this.parts).map((type) => [type, counts[type] ?? 0]));
  }
}

/** Orders can ask for the entity. A lock that disables this component keeps them from using the entity. */
export class TaskPartComponent extends Component {
  static override readonly KEY: ComponentKey<TaskPartComponent> = ComponentKeys.taskPart;

  private _isActive = false;
  private _isChanged = false;

  get type(): string {
    return this._entity?.type ?? '';
  }

  /** Whether an order that is shown asks for the entity. */
  get isActive(): boolean {
    return this._isActive;
  }

  /** Whether the last count changed `isActive`. */
  get isChanged(): boolean {
    return this._isChanged;
  }

  updateState(isActive: boolean): void {
    this._isChanged = isActive !== this._isActive;
    this._isActive = isActive;
  }
}

/** Where the orders of a board come from. */
export class TaskRegistry {
  getTasks(_group: number): Task[] {
    return [];
  }
}

/** A place other than the board where parts of orders can be. They are taken after those on the board. */
export interface TaskPartPlace<Part = unknown> {
  /** `STATE_COMPLETE_TASK` lists the parts taken from here under this name. */
  readonly name: string;
  /** Returns the parts in the order in which they are taken. */
  getParts(): readonly Part[];
  getType(part: Part): string;
  take(parts: readonly Part[]): void;
}

/** Pays one kind of reward. */
export class TaskRewardAdapter {
  applyReward(_reward: TaskReward): void {}
}
