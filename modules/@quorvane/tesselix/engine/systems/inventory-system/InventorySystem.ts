import { Random } from '@quorvane/corebits';
import { Component } from '../../components/Component';
import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import { Entity } from '../../entities/Entity';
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
import type { CellRecord, PlaceRecord } from '../../models/records';
import { EmptyCellRetriever } from '../../retrievers/Retriever';
import type { EntitySystem } from '../entity-system/EntitySystem';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import type { InventoryAdapter, InventoryStrategy } from './InventoryStrategy';

/** The entity may be put into the inventory. */
export class InventoryItemComponent extends Component {
  static override readonly KEY: ComponentKey<InventoryItemComponent> = ComponentKeys.inventoryItem;
}

const KEYS = SystemKeys.InventorySystem;

type GridKey = ComponentKey<GridComponent>;
type SlotIndex = number | null;

/** `cell` is the item's own cell, even while the finger drags the item elsewhere. */
export interface AddItemRequest extends PlaceRecord {
  /** Without one, the inventory chooses a slot. */
  slotIndex?: SlotIndex;
}

export interface GetItemRequest {
  entityId: string;
  /** Key of the world's grid component. */
  grid: GridKey;
  /** Without one, any free cell will do. */
  targetCell?: Cell | null;
  /** The slot that the item comes from. An entity that has to make room for the item goes there. */
  slotIndex?: SlotIndex;
}

export interface InventoryRecord extends CellRecord {
  /** As in the request: the grid itself if an item was to be stored, its key if one was to be taken out. */
  grid: Grid | GridKey;
  slotIndex?: SlotIndex;
}

export interface GetItemRecord extends CellRecord {
  /** As in the request. `cell` is where the item really went. */
  targetCell?: Cell | null;
}

const STATE_DESTROY: StateKey<InventoryRecord[]> = SystemKeys.DestroySystem.STATE_DESTROY;

/** Moves items between the board and the player's inventory. */
export class InventorySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<InventorySystem> = KEYS.KEY;
  static readonly STATE_DO_ADD_ITEM: StateKey<AddItemRequest> = KEYS.STATE_DO_ADD_ITEM;
  static readonly STATE_ADD_ITEM: StateKey<InventoryRecord> = KEYS.STATE_ADD_ITEM;
  /** The inventory refused the item, usually for lack of room. */
  static readonly STATE_NO_ADD_ITEM: StateKey<InventoryRecord> = KEYS.STATE_NO_ADD_ITEM;
  /**
   * The entity can't be stored, or is no longer in its cell. If it was to make room for an item from the
   * inventory, this is only set when the inventory doesn't take that item back.
   */
  static readonly STATE_INVALID_ITEM: StateKey<InventoryRecord> = KEYS.STATE_INVALID_ITEM;
  static readonly STATE_DO_GET_ITEM: StateKey<GetItemRequest> = KEYS.STATE_DO_GET_ITEM;
  static readonly STATE_GET_ITEM: StateKey<GetItemRecord> = KEYS.STATE_GET_ITEM;
  static readonly STATE_NO_GET_ITEM: StateKey<{ entityId: string }> = KEYS.STATE_NO_GET_ITEM;
  static readonly STATE_NO_EMPTY_CELL: StateKey<{ entityId: string }> = KEYS.STATE_NO_EMPTY_CELL;

  constructor(
    private readonly _world: World,
    private readonly _entitySystem: EntitySystem,
    private readonly _inventoryAdapter: InventoryAdapter,
    private readonly _inventoryStrategy: InventoryStrategy,
  ) {
    super();
  }

  override process(): boolean {
    const add = this._world.getState(InventorySystem.STATE_DO_ADD_ITEM)?.data;
    if (add) this._addItem(add);
    const get = this._world.getState(InventorySystem.STATE_DO_GET_ITEM)?.data;
    if (get) this._getItem(get);
    return (
      this._world.hasState(InventorySystem.STATE_ADD_ITEM) ||
      this._world.hasState(InventorySystem.STATE_GET_ITEM)
    );
  }

  /** An item may leave the board while it is being dragged. Storing it then would bring it back. */
  private _addItem({ grid, cell, entity, slotIndex }: AddItemRequest): void {
    const isStorable = entity?.hasEnabledComponent(InventoryItemComponent.KEY);
    if (isStorable && cell.getEntity(entity.layer) === entity) {
      this._store({ grid, cell, entity, slotIndex });
    } else {
      this._world.setState(InventorySystem.STATE_INVALID_ITEM, { grid, cell, entity });
    }
  }

  private _store({ grid, cell, entity, slotIndex }: InventoryRecord): boolean {
    if (!this._inventoryAdapter.addItem(entity, { slotIndex })) {
      this._world.setState(InventorySystem.STATE_NO_ADD_ITEM, { grid, cell, entity });
      return false;
    }
    leaveCells(entity, cell);
    this._world.setState(InventorySystem.STATE_ADD_ITEM, { grid, cell, entity, slotIndex });
    this._world.pushState(STATE_DESTROY, { grid, cell, entity });
    return true;
  }

  private _getItem(request: GetItemRequest): void {
    const { entityId, grid, targetCell, slotIndex } = request;
    const cell = targetCell ?? this._findEmptyCell(grid);
    if (!cell) {
      this._world.setState(InventorySystem.STATE_NO_EMPTY_CELL, { entityId });
      return;
    }
    const entity = this._takeOut(request);
    if (!entity) {
      this._world.setState(InventorySystem.STATE_NO_GET_ITEM, { entityId });
      return;
    }
    const occupant = cell.getEntity();
    if (!occupant) {
      this._place(entity, cell, targetCell);
    } else if (this._inventoryStrategy.updateFilledCell({ grid, cell, targetEntity: occupant, entity })) {
      this._world.setState(InventorySystem.STATE_GET_ITEM, { cell, entity, targetCell });
    } else if (!occupant.hasEnabledComponent(InventoryItemComponent.KEY)) {
      const isBack = this._giveBack(request, cell, entity);
      if (!isBack) this._world.setState(InventorySystem.STATE_INVALID_ITEM, { grid, cell, entity: occupant });
    } else if (this._store({ grid, cell, entity: occupant, slotIndex })) {
      this._place(entity, cell, targetCell);
    } else {
      this._giveBack(request, cell, entity);
    }
  }

  private _findEmptyCell(gridKey: GridKey): Cell | null {
    const grid = this._world.getEnabledComponent(gridKey)?.grid;
    if (!grid) return null;
    const [cells] = new EmptyCellRetriever().retrieve(grid);
    return new Random().shuffle(cells)[0] ?? null;
  }

  /** An item that the configuration no longer knows goes back to its slot, for a later version to restore. */
  private _takeOut({ entityId, slotIndex }: GetItemRequest): Entity | null {
    const item = this._inventoryAdapter.getItem(entityId);
    if (!item?.type) return null;
    try {
      return this._entitySystem.createEntity(item.type, item.options);
    } catch (error) {
      console.error(`Can't take ${item.type} out of the storage`, error);
      const placeholder = new Entity(item.type, entityId);
      if (!this._inventoryAdapter.addItem(placeholder, { slotIndex })) {
        this._inventoryAdapter.keepItem(placeholder, { slotIndex });
      }
      return null;
    }
  }

  private _place(entity: Entity, cell: Cell, targetCell?: Cell | null): void {
    cell.setEntity(entity);
    this._world.setState(InventorySystem.STATE_GET_ITEM, { cell, entity, targetCell });
  }

  /**
   * Returns false if the inventory refuses its own item. So that it isn't lost, the item then goes into the
   * nearest free cell, or to `keepItem` if the board is full.
   */
  private _giveBack({ grid, targetCell, slotIndex }: GetItemRequest, cell: Cell, entity: Entity): boolean {
    if (this._inventoryAdapter.addItem(entity, { slotIndex })) {
      // The entity never reached the board, but its creation has been announced.
      this._world.pushState(STATE_DESTROY, { grid, cell, entity });
      return true;
    }
    const board = this._world.getComponent(grid)?.grid;
    const [free] = board ? new EmptyCellRetriever({ cell, limit: 1 }).retrieve(board)[0] : [];
    if (free) this._place(entity, free, targetCell);
    else this._inventoryAdapter.keepItem(entity, { slotIndex });
    return false;
  }
}

const INPUT = SystemKeys.InventoryInputHandler;

export class InventoryInputHandler extends InputHandler {
  static readonly INPUT_TYPE_ADD_ITEM: InputType = INPUT.INPUT_TYPE_ADD_ITEM;
  static readonly INPUT_TYPE_GET_ITEM: InputType = INPUT.INPUT_TYPE_GET_ITEM;

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    switch (type) {
      case InventoryInputHandler.INPUT_TYPE_ADD_ITEM:
        world.setState(InventorySystem.STATE_DO_ADD_ITEM, data as unknown as AddItemRequest);
        return true;
      case InventoryInputHandler.INPUT_TYPE_GET_ITEM:
        world.setState(InventorySystem.STATE_DO_GET_ITEM, data as unknown as GetItemRequest);
        return true;
      default:
        return false;
    }
  }
}
