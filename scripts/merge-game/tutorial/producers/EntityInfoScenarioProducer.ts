import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';

/** Has the item panel show the board as it is now. */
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
