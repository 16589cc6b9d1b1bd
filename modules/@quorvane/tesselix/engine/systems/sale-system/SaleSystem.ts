// Entities are sold, and the last sale can be undone.

import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import type { Entity, SavedEntity } from '../../entities/Entity';
import { type Grid, leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import {
  type ComponentKey,
  ComponentKeys,
  type InputType,
  type StateKey,
  type SystemKey,
  SystemKeys,
} from '../../keys';
import type { ResourceAdapter } from '../../models/ResourceAdapter';
import type { Options, PlaceRecord } from '../../models/records';
import { EmptyCellRetriever } from '../../retrievers/Retriever';
import { CostComponent } from '../collect-resource-system/CostComponent';
import { DestroySystem, type EntitySystem } from '../entity-system/EntitySystem';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** What the player gets for the entity. */
export class SaleComponent extends CostComponent {
  static override readonly KEY: ComponentKey<SaleComponent> = ComponentKeys.sale;
}

/** What was sold and from where. Has nothing to do with the orders of customers. */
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

const KEYS = SystemKeys.SaleSystem;

export interface SaleRecord extends PlaceRecord {
  sale: SaleComponent;
}

/** Sells entities, and undoes the last sale. */
export class SaleSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SaleSystem> = KEYS.KEY;
  static readonly STATE_DO_SALE: StateKey<PlaceRecord> = KEYS.STATE_DO_SALE;
  static readonly STATE_DO_UNDO_SALE: StateKey<null> = KEYS.STATE_DO_UNDO_SALE;
  static readonly STATE_SALE: StateKey<SaleRecord> = KEYS.STATE_SALE;
  static readonly STATE_UNDO_SALE: StateKey<PlaceRecord> = KEYS.STATE_UNDO_SALE;

  constructor(
    private readonly _world: World,
    private readonly _entitySystem: EntitySystem,
    private readonly _resourceAdapter: ResourceAdapter,
  ) {
    super();
  }

  override process(): boolean {
    const request = this._world.getState(SaleSystem.STATE_DO_SALE)?.data;
    if (request) this._sell(request);
    if (this._world.hasState(SaleSystem.STATE_DO_UNDO_SALE)) this._undo();
    return this._world.hasState(SaleSystem.STATE_SALE) || this._world.hasState(SaleSystem.STATE_UNDO_SALE);
  }

  private _sell({ grid, cell, entity }: PlaceRecord): void {
    const sale = entity.getEnabledComponent(SaleComponent.KEY);
    if (!sale || cell.getEntity(entity.layer) !== entity) return;
    if (!this._resourceAdapter.add(sale.resource, sale.cost)) return;
    leaveCells(entity, cell);
    const memory = this._world.getComponent(SaleOrderComponent.KEY);
    if (memory) memory.order = { grid, cell, entity: { type: entity.type, options: entity.serialize() } };
    this._world.setState(SaleSystem.STATE_SALE, { grid, cell, entity, sale });
    this._world.pushState(DestroySystem.STATE_DESTROY, { grid, cell, entity });
  }

  private _undo(): void {
    const memory = this._world.getComponent(SaleOrderComponent.KEY);
    const order = memory?.order;
    if (!memory || !order) return;
    memory.order = null;
    const { type, options } = order.entity;
    // Only an order that other code has put into the component can lack the type.
    if (!type) return;
    const { grid } = order;
    const entity = this._entitySystem.createEntity(type, { ...options } as Options);
    const cell = this._findFreeCell(order, entity);
    const sale = entity.getEnabledComponent(SaleComponent.KEY);
    if (cell && sale && this._resourceAdapter.substract(sale.resource, sale.cost)) {
      cell.setEntity(entity);
      this._world.setState(SaleSystem.STATE_UNDO_SALE, { grid, cell, entity });
    } else {
      // The entity had to be created to learn its layer and its price.
      this._world.pushState(DestroySystem.STATE_DESTROY, { grid, cell: order.cell, entity });
    }
  }

  /** Something else may be in the old cell by now; then the nearest free one is used. */
  private _findFreeCell({ grid, cell }: SaleOrder, entity: Entity): Cell | null {
    if (!cell.getEntity(entity.layer)) return cell;
    return new EmptyCellRetriever({ cell, limit: 1 }).retrieve(grid)[0]?.[0] ?? null;
  }
}

const INPUT = SystemKeys.SaleInputHandler;

/** Sells the entity that the input names, or else the one that the player selected before. */
export class SaleInputHandler extends InputHandler {
  static readonly INPUT_TYPE_SALE: InputType = INPUT.INPUT_TYPE_SALE;
  static readonly INPUT_TYPE_UNDO_SALE: InputType = INPUT.INPUT_TYPE_UNDO_SALE;

  override handle(current: Input, previous: Input | null, world: World): boolean {
    switch (current.type) {
      case SaleInputHandler.INPUT_TYPE_SALE:
        return this._requestSale(current, previous, world);
      case SaleInputHandler.INPUT_TYPE_UNDO_SALE:
        world.setState(SaleSystem.STATE_DO_UNDO_SALE);
        return true;
      default:
        return false;
    }
  }

  private _requestSale({ data }: Input, previous: Input | null, world: World): boolean {
    const { grid, cell } = data.grid && data.cell ? data : (previous?.data ?? data);
    const entity = cell?.getEntity();
    if (!grid || !cell || !entity?.hasEnabledComponent(SaleComponent.KEY)) return false;
    world.setState(SaleSystem.STATE_DO_SALE, { grid, cell, entity });
    return true;
  }
}
