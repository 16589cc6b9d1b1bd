import { globalEvents } from '@quorvane/stage';
import {
  PipelineProcessSystem,
  type ResourceAdapter,
  SaleComponent,
  SaleSystem,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import { type EventProgress, stepLevelBack } from './eventLevels';

export interface EventSale {
  eventName: string;
  /** The resource that holds the event's points. */
  eventResource: number;
  /** The resource that holds the level reached in the event. */
  eventLevelResource: number;
  /** An item sold for one of these resources also gives its price in event points. */
  triggerResources: readonly number[];
}

/** While a timed event runs, a sold item's price is also paid in event points. */
export class AddEventResourceOnSaleSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<AddEventResourceOnSaleSystem> = Symbol('AddEventResourceOnSaleSystem.KEY');

  constructor(
    private readonly _world: World,
    private readonly _resourceAdapter: ResourceAdapter,
    private readonly _eventSales: readonly EventSale[],
    /** Keyed by event name. */
    private readonly _levels: Readonly<Record<string, EventLevelTable>> = {},
  ) {
    super();
  }

  override process(): boolean {
    const sale = this._world.getState(SaleSystem.STATE_SALE)?.data.sale;
    const undone = this._world.getState(SaleSystem.STATE_UNDO_SALE)?.data.entity;
    const undoneSale = undone?.getEnabledComponent(SaleComponent.KEY);
    const isSold = this._forEachEvent(sale, ({ eventResource }, cost) => {
      this._resourceAdapter.add(eventResource, cost);
    });
    const isUndone = this._forEachEvent(undoneSale, (event, cost) => this._takeBack(event, cost));
    return isSold || isUndone;
  }

  /** Returns whether the item has a price, even if no event gives points for it. */
  private _forEachEvent(
    sale: SaleComponent | null | undefined,
    change: (event: EventSale, cost: number) => void,
  ): boolean {
    if (!sale?.resource || !sale.cost) return false;
    for (const event of this._eventSales) {
      const { active } = service('userStorage').getEventGameData<EventRecord>(event.eventName);
      if (!active || !event.triggerResources.includes(sale.resource)) continue;
      change(event, sale.cost);
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    }
    return true;
  }

  /** Also takes back the current level if the points left are too few for it. */
  private _takeBack({ eventName, eventResource, eventLevelResource }: EventSale, cost: number): void {
    this._resourceAdapter.substract(eventResource, cost);
    const progress = service('userStorage').getEventGameData<EventRecord>(eventName).params as
      | EventProgress
      | undefined;
    const levelStart = progress?.pointsBeforeNewLevel;
    if (!progress || !levelStart || levelStart <= this._resourceAdapter.get(eventResource)) return;
    if (!this._resourceAdapter.substract(eventLevelResource, 1)) return;
    stepLevelBack(progress, this._levels[eventName] ?? {}, this._resourceAdapter.get(eventLevelResource));
  }
}
