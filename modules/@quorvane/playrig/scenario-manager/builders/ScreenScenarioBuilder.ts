import type { Node } from '@quorvane/stage';
import type { Action } from '../../action-manager';
import type { Scenario } from '../Scenario';
import { ScenarioBuilder } from '../ScenarioBuilder';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { TemporaryChanges } from '../TemporaryChanges';
import { ScreenScenario } from './ScreenScenario';

export interface ScreenScenarioBuilderOptions {
  /** Without one, all targets must be nodes. */
  targetResolver?: ScenarioTargetResolver;
  /** Shared by all builders of a producer, since a later step undoes what an earlier one did. */
  changes?: TemporaryChanges;
}

/** For steps that act on the screen. Targets are looked up when the action plays. */
export class ScreenScenarioBuilder extends ScenarioBuilder {
  readonly changes: TemporaryChanges;
  protected readonly _targetResolver: ScenarioTargetResolver;

  constructor({
    targetResolver = new ScenarioTargetResolver(),
    changes = new TemporaryChanges(),
  }: ScreenScenarioBuilderOptions = {}) {
    super();
    this._targetResolver = targetResolver;
    this.changes = changes;
  }

  protected override _createScenario(actions: readonly Action[]): Scenario {
    return new ScreenScenario(actions);
  }

  protected _resolve(targets: readonly unknown[]): Node[] {
    return this._targetResolver.resolveTargets(targets);
  }
}
