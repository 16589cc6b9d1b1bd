import type { Options } from '../../models/records';

/** `type` names the adapter that pays the entry; the rest is for the adapter to read. */
export interface TaskReward extends Options {
  type: string;
}

/** Entity type to a number of entities. */
export type PartCounts = Readonly<Record<string, number>>;

export interface TaskOptions {
  /** Unlike that of any other order of its group. */
  type?: string;
  group?: number;
  parts?: PartCounts;
  reward?: readonly TaskReward[];
  payload?: Options;
}

/** An order: bring so many of these, get that. */
export class Task {
  readonly type: string;
  readonly group: number | undefined;
  readonly parts: PartCounts;
  readonly reward: readonly TaskReward[];
  /** For the views. */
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

  /** How many of each part the board held at the last count. */
  get state(): PartCounts {
    return this._state;
  }

  /** Whether the last count found anything new. */
  get isChanged(): boolean {
    return this._isChanged;
  }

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
