import { Action, FunctionAction } from '../action-manager';
import { Scenario } from './Scenario';

/** An action, or a function whose result is awaited. */
export type ScenarioItem = Action | (() => unknown);

/** Collects actions in the order of play. */
export class ScenarioBuilder {
  protected _actions: Action[] = [];

  addAction(item: ScenarioItem): this {
    this._actions.push(item instanceof Action ? item : new FunctionAction(item));
    return this;
  }

  /** Adds actions that run at the same time. If one fails, the group fails at once, but the others go on. */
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
