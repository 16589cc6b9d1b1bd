// What makes an item a booster, and what its effect works with.

import {
  type Cell,
  Component,
  type ComponentKey,
  type Entity,
  type MergeRequest,
} from '@quorvane/tesselix/engine';

export interface BoosterTarget {
  /** Name of a line type, such as "base". */
  targetType: string;
  /** The tables of items give the levels as strings. */
  minTargetLevel: number | string;
  maxTargetLevel: number | string;
}

export interface MergeBoosterOptions {
  type?: string;
  targetTypesData?: readonly BoosterTarget[];
  accelerateTime?: number;
}

/** Makes its owner a booster, which is used up when it is dropped on an item that it can act on. */
export class MergeBoosterComponent extends Component {
  static override readonly KEY: ComponentKey<MergeBoosterComponent> = 'mergeBooster';

  /** "separator", "duplicator" or "accelerator". No booster has the default, "type". */
  readonly type: string;
  readonly targetTypesData: readonly BoosterTarget[];
  /** Milliseconds; may be `Infinity`. */
  readonly accelerateTime: number;

  constructor({ type = 'type', targetTypesData = [], accelerateTime = 0 }: MergeBoosterOptions = {}) {
    super();
    this.type = type;
    this.targetTypesData = targetTypesData;
    this.accelerateTime = accelerateTime;
  }
}

/** A is the booster, B the item that it was dropped on. */
export type BoosterRequest = MergeRequest;

/** What a booster's effect works with. */
export interface EffectData {
  mergeBoosterComponent: MergeBoosterComponent;
  /** Where the booster was dragged from. */
  cellA: Cell;
  entityA: Entity;
  cellB: Cell;
  entityB: Entity;
}
