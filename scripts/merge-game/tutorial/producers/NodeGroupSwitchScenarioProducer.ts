import {
  type Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
  type ScenarioTargetResolver,
} from '@quorvane/playrig';
import type { RenderGroup } from '@quorvane/stage';
import { Changes } from './Changes';

interface GroupStep extends ScenarioStep {
  group: RenderGroup;
  targets: readonly unknown[];
}

/** Lifts nodes over others that are drawn later, and puts them back. */
export class NodeGroupSwitchScenarioProducer extends ScenarioProducer {
  private readonly _changes = new Changes();

  constructor(private readonly _targetResolver: ScenarioTargetResolver) {
    super();
  }

  override produce({ group, targets }: GroupStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => {
        for (const node of this._targetResolver.resolveTargets(targets)) {
          this._changes.set(node, 'group', group);
        }
      })
      .build();
  }

  override giveBack(): void {
    this._changes.undoAll();
  }
}
