import type { Cell } from '../entities/Cell';
import { type ComponentKey, ComponentKeys } from '../keys';
import { Component } from './Component';

/** The entity covers several cells. The grid notes which when it places the entity. */
export class SizeComponent extends Component {
  static override readonly KEY: ComponentKey<SizeComponent> = ComponentKeys.size;

  readonly rows: number;
  readonly cols: number;
  /** The top left cell. */
  head: Cell | null = null;
  area: Cell[] = [];

  constructor({ rows, cols }: { rows?: number; cols?: number } = {}) {
    super();
    this.rows = rows || 1;
    this.cols = cols || 1;
  }
}
