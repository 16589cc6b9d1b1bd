import type { Goal, State } from '../../engine';
import type { GoalCollectionViewComponent } from '../entity-views';
import type { PrefabFactory } from './PrefabFactory';
import { Renderer } from './Renderer';

export interface GoalsBarRendererOptions {
  goalsView: GoalCollectionViewComponent;
  /** Knows the icon of each type of goal. */
  prefabFactory: PrefabFactory;
}

export class GoalsBarRenderer extends Renderer {
  constructor(private readonly _options: GoalsBarRendererOptions) {
    super();
  }

  override render({ data: goals }: State<readonly Goal[] | null>): void {
    const { goalsView, prefabFactory } = this._options;
    for (const goal of goals ?? []) goalsView.addGoal(goal, prefabFactory.createNode(goal.type));
  }
}
