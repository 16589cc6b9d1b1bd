import { component, instantiateFrom, type Node, type Prefab } from '@quorvane/stage';
import type { Goal } from '../../engine';
import { ViewComponent } from '../grid/ViewComponent';
import { GoalCounterViewComponent } from './GoalCounterViewComponent';

export interface ShownGoal {
  counterViewNode: Node;
  iconNode: Node;
}

/** The bar with the goals of a level. */
@component('GoalCollectionViewComponent')
export class GoalCollectionViewComponent extends ViewComponent {
  goalCounterPrefab!: Prefab | Node;
  /** One for each goal, or a single one for all. */
  placeholders: Node[] = [];

  protected _goals = new Map<Goal, ShownGoal>();
  protected _placeholdersIndex = 0;

  /** Without a place left the goal is not shown. */
  addGoal(goal: Goal, iconNode: Node): void {
    const placeholder = this.placeholders[this._placeholdersIndex];
    if (!placeholder) return;
    const counterViewNode = instantiateFrom(this.goalCounterPrefab);
    this._goals.set(goal, { counterViewNode, iconNode });
    const view = counterViewNode.getComponent(GoalCounterViewComponent);
    if (view) {
      const { counter, count, total } = goal;
      view.addIcon(iconNode);
      view.setCounter(counter);
      // Some games show a text such as "2/5", which is nothing to reckon with.
      view.setCounterValue(typeof counter === 'number' ? counter : count);
      view.setCounterMaxValue(total);
    }
    placeholder.addChild(counterViewNode);
    if (this.placeholders.length > 1) this._placeholdersIndex++;
  }

  getGoals(): ShownGoal[] {
    return [...this._goals.values()];
  }

  getTargetNodeByGoal(goal: Goal): Node {
    return this._goals.get(goal)!.iconNode;
  }

  setCounter(goal: Goal, value: number | string): void {
    this._getCounterView(goal)?.setCounter(value);
  }

  setDiff(goal: Goal, diff: number): void {
    this._getCounterView(goal)?.setDiff(diff);
  }

  setCompleted(goal: Goal): void {
    this._getCounterView(goal)?.showCompletedIcon();
  }

  isCompleted(goal: Goal): boolean {
    return this._getCounterView(goal)?.isCompleted() === true;
  }

  isCompletedAll(): boolean {
    return [...this._goals.keys()].every((goal) => this.isCompleted(goal));
  }

  protected _getCounterView(goal: Goal): GoalCounterViewComponent | null {
    return this._goals.get(goal)?.counterViewNode.getComponent(GoalCounterViewComponent) ?? null;
  }
}
