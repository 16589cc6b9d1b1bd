import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';

interface TaskCollectionStep extends ScenarioStep {
  action: string;
  /** Names of two cards' nodes. */
  options?: { target?: string; moveAbove?: string };
}

/** Brings an order's card to where the player is to see it. */
export class TaskCollectionScenarioProducer extends ScenarioProducer {
  private _isMaskOff = false;

  constructor(private readonly _orderList: TaskCollectionViewComponent) {
    super();
  }

  override produce({ action, options = {} }: TaskCollectionStep): Scenario {
    return new ScenarioBuilder().addAction(() => this._act(action, options)).build();
  }

  override giveBack(): void {
    if (this._isMaskOff) this._act('enableMask');
  }

  private _act(action: string, { target, moveAbove }: NonNullable<TaskCollectionStep['options']> = {}): void {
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
