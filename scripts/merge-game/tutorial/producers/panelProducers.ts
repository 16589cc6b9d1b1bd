// Tutorial steps that control the board's panels: orders, event bar and item info.

import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import type { EventBarComponent } from '../../panels/event-bar/EventBarComponent';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';

interface TaskCollectionStep extends ScenarioStep {
  action: string;
  /** For "changeElementIndex": names of two nodes in the column beside the board. */
  options?: { target?: string; moveAbove?: string };
}

/** Brings the orders, or another part of the column beside the board, to where the player can see them. */
export class TaskCollectionScenarioProducer extends ScenarioProducer {
  private _isMaskOff = false;

  constructor(private readonly _orderList: TaskCollectionViewComponent) {
    super();
  }

  override produce({ action, options = {} }: TaskCollectionStep): Scenario {
    return new ScenarioBuilder().addAction(() => this._runAction(action, options)).build();
  }

  override undoAll(): void {
    if (this._isMaskOff) this._runAction('enableMask');
  }

  private _runAction(
    action: string,
    { target, moveAbove }: NonNullable<TaskCollectionStep['options']> = {},
  ): void {
    if (action === 'disableMask' || action === 'enableMask') {
      this._isMaskOff = action === 'disableMask';
      this._orderList.switchMask(!this._isMaskOff);
    }
    if (action === 'updateScroll') this._orderList.updateScroll(true);
    if (action === 'changeElementIndex' && target && moveAbove) {
      this._orderList.changeElementIndex(target, moveAbove);
    }
  }
}

interface EventBarStep extends ScenarioStep {
  action: string;
  /** `holderKey` is the key of an element of the bar. */
  options?: { holderKey?: string };
}

/** Brings an element of the event bar into view and keeps it there. */
export class EventBarScenarioProducer extends ScenarioProducer {
  private _isScrollOff = false;

  constructor(private readonly _eventBar: EventBarComponent) {
    super();
  }

  override produce({ action, options }: EventBarStep): Scenario {
    return new ScenarioBuilder().addAction(() => this._runAction(action, options?.holderKey)).build();
  }

  override undoAll(): void {
    if (this._isScrollOff) this._runAction('enableScroll');
  }

  private _runAction(action: string, element?: string): unknown {
    if (action === 'disableScroll' || action === 'enableScroll') {
      this._isScrollOff = action === 'disableScroll';
      return this._eventBar[action]();
    }
    if (!element) return null;
    if (action === 'scrollTo') return this._eventBar.scrollTo(element);
    if (action === 'accentElement' || action === 'resetElement') this._eventBar[action](element);
    return null;
  }
}

/** Refreshes what the item panel shows about the selected item. */
export class EntityInfoScenarioProducer extends ScenarioProducer {
  constructor(private readonly _itemPanel: EntityInfoComponent) {
    super();
  }

  override produce({ action }: ScenarioStep): Scenario {
    const builder = new ScenarioBuilder();
    if (action === 'update') builder.addAction(() => this._update());
    return builder.build();
  }

  private _update(): void {
    const [entity, cell] = [this._itemPanel.getCurrentEntity(), this._itemPanel.getCurrentCell()];
    if (entity && cell) this._itemPanel.showEntityInfo(entity, cell);
  }
}
