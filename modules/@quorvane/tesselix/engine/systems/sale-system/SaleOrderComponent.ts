import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import type { SavedEntity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface SaleOrder {
  grid: Grid;
  cell: Cell;
  entity: { type: string; options: SavedEntity };
}

/** The world's memory of the last sale, which can be undone. */
export class SaleOrderComponent extends Component {
  static override readonly KEY: ComponentKey<SaleOrderComponent> = ComponentKeys.saleOrder;

  order: SaleOrder | null = null;
}
