// The goals of a level, and how much is left of each.

import {
  type Clip,
  ClipPlayer,
  component,
  instantiateFrom,
  Label,
  type Node,
  type Prefab,
} from '@quorvane/stage';
import type { Goal } from '../../engine';
import { ViewComponent } from '../grid/ViewComponent';

/** One goal: its icon and how much is left to do. */
@component('GoalCounterViewComponent')
export class GoalCounterViewComponent extends ViewComponent {
  /** The place for the goal's icon. */
  icon: Node | null = null;
  /** The node with the label. */
  counter: Node | null = null;
  /** Takes the counter's place when the goal is reached. */
  completedIcon: Node | null = null;
  changedAnimation: Clip | null = null;
  /** If set, it has to activate `completedIcon`, which marks the goal as completed. */
  completedAnimation: Clip | null = null;

  protected _counterValue = 0;
  protected _counterMaxValue = 0;

  /** Only changes what is shown. */
  setCounter(value: number | string): void {
    if (!this.counter) return;
    const label = this.counter.getComponent(Label);
    if (label) label.string = String(value);
    this._playAnimation(this.changedAnimation);
  }

  setCounterValue(value: number): void {
    this._counterValue = value;
  }

  setCounterMaxValue(value: number): void {
    this._counterMaxValue = value;
  }

  setDiff(diff: number): void {
    this._counterValue = Math.min(Math.max(this._counterValue + diff, 0), this._counterMaxValue);
    this.setCounter(this._counterValue);
  }

  showCompletedIcon(): void {
    if (this.completedAnimation) {
      this._playAnimation(this.completedAnimation);
    } else if (this.completedIcon) {
      if (this.counter) this.counter.active = false;
      this.completedIcon.active = true;
    }
  }

  isCompleted(): boolean {
    return this.completedIcon?.active === true;
  }

  /** Adds the icon behind what its place already contains. */
  addIcon(node: Node): void {
    this.icon?.addChild(node, -1);
  }

  protected _playAnimation(clip: Clip | null): void {
    if (!clip) return;
    const player = this.getComponent(ClipPlayer) ?? this.node.addComponent(ClipPlayer);
    player.addClip(clip);
    player.playAdditive(clip.name);
  }
}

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

  /** If no place is left, the goal isn't shown. */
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
      // Some games show a text such as "2/5", which can't be used as a number.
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
