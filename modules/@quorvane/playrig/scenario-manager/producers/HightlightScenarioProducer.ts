import type { RenderGroup } from '@quorvane/stage';
import type { Scenario } from '../Scenario';
import type { ScenarioStep } from '../ScenarioStep';
import { TargetScenarioProducer } from './TargetScenarioProducer';

export interface HighlightStep extends ScenarioStep {
  targets: readonly unknown[];
  action?: string;
  /** Whether the targets can be touched, too; by default they can. */
  input?: boolean;
  /** The render group that the targets move into; by default the one that is drawn above the backdrop. */
  group?: RenderGroup;
}

/** Highlights targets, or ends that if the action is "unhighlight". */
export class HightlightScenarioProducer extends TargetScenarioProducer {
  override produce(step: HighlightStep): Scenario {
    const builder = this._createBuilder();
    if (step.action === 'unhighlight') builder.removeHighlight(step.targets);
    else builder.addHighlight(step.targets, step);
    return builder.build();
  }
}
