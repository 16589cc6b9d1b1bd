import { Action, FunctionAction } from '../action-manager';
import { Scenario } from './Scenario';

/** Something to do: an action, or a function whose result is waited for. */
export type ScenarioItem = Action | (() => unknown);

/** Collects actions in the order of play. */
export class ScenarioBuilder {
  protected _actions: Action[] = [];

  addAction(item: ScenarioItem): this {
    this._actions.push(item instanceof Action ? item : new FunctionAction(item));
    return this;
  }

  /** All at the same time. One that fails ends the waiting, not the others. */
  addGroup(actions: readonly Action[]): this {
    return this.addAction(() => Promise.all(actions.map(async (action) => action.run())));
  }

  /** The builder is empty afterwards. */
  build(): Scenario {
    return this._createScenario(this._actions.splice(0));
  }

  protected _createScenario(actions: readonly Action[]): Scenario {
    return new Scenario(actions);
  }
}
