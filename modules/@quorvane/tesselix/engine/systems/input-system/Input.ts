import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { InputType } from '../../keys';

/** The data of the board's own inputs. Other rules add fields of their own. */
export interface InputData {
  grid?: Grid;
  cell?: Cell;
  entity?: Entity;
  /** Where a drag began; its `cell` is the one under the finger. */
  startCell?: Cell;
  /** Where the finger is during a drag, in the coordinates of the view. */
  position?: unknown;
  /** The finger slid from another entity onto this one. */
  move?: boolean;
  /** The type of the input that a hold repeats; without it, a touch. */
  inputType?: InputType;
  readonly [key: string]: unknown;
}

export interface InputOptions {
  type?: InputType;
  data?: InputData;
}

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  if (value === null || typeof value !== 'object') return value;
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, copy(inner)]));
};

/** Something the player, or a rule on the player's behalf, did to the board. */
export class Input {
  /** A touch on a cell. The handlers decide whether it selects or taps. */
  static readonly TYPE_RAW = 'raw';
  static readonly TYPE_HOLD_START = 'holdstart';
  static readonly TYPE_HOLD_END = 'holdend';
  static readonly TYPE_DRAG = 'drag';
  static readonly TYPE_DRAG_START = 'dragstart';
  static readonly TYPE_DRAG_ENTER = 'dragenter';
  static readonly TYPE_DRAG_LEAVE = 'dragleave';
  static readonly TYPE_DROP = 'drop';

  readonly type: InputType;
  readonly data: InputData;

  constructor({ type = '', data = {} }: InputOptions = {}) {
    this.type = type;
    this.data = data;
  }

  /** Ignores data that only the other input has. */
  isEqual(other: Input): boolean {
    return (
      this.type === other.type &&
      Object.entries(this.data).every(([key, value]) => key in other.data && other.data[key] === value)
    );
  }

  /** Plain records are copied; grids, cells and entities are shared. */
  toJSON(): Required<InputOptions> {
    return { type: this.type, data: copy(this.data) as InputData };
  }
}
