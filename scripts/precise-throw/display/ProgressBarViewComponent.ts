import { component, type Node, type ProgressBar, tween } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { type EntityRenderer, ViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import type { Milestone } from '../engine/Milestone';
import { MilestoneViewComponent } from './MilestoneViewComponent';

/** Seconds that the bar takes to grow by one level. */
const GROW_TIME = 0.5;

/** Shows the player's progress from bottom to top, with a reward for each level. */
@component('ProgressBarViewComponent', { menu: 'MergeGame/ProgressBarViewComponent' })
export class ProgressBarViewComponent extends ViewComponent {
  /** Contains the rewards, and is as high as the bar is long. */
  _milestonesNode!: Node;
  _progressBar!: ProgressBar;
  private _levelsAmount = 1;

  init(level: number, levelsAmount: number): void {
    this._levelsAmount = levelsAmount;
    void this.setProgress(level, true);
  }

  async setProgress(level: number, instant = false): Promise<void> {
    const progress = level / this._levelsAmount;
    if (instant) this._progressBar.progress = progress;
    else await tween(this._progressBar).to(GROW_TIME, { progress }).start().finished;
  }

  /** A reward that is already here stays where it is. */
  addMilestone(milestone: Milestone, renderer: Pick<EntityRenderer, 'render'>, count: number): void {
    renderer.render(milestone);
    this.updateMilestone(milestone);
    const node = viewNodeOf(milestone);
    if (!node || node.parent) return;
    this._milestonesNode.addChild(node);
    node.y = (this._milestonesNode.height / count) * this._milestonesNode.children.length;
  }

  updateMilestone(milestone: Milestone): void {
    viewOf(milestone)?.updateView(milestone);
  }

  /** Returns the node that contains the icons of the milestone's rewards, one child for each. */
  getRewardNode(milestone: Milestone): Node | null {
    return viewOf(milestone)?.getRewards() ?? null;
  }

  async completeTick(milestone: Milestone): Promise<void> {
    await viewOf(milestone)?.completeTick();
  }
}

const viewOf = (milestone: Entity): MilestoneViewComponent | null => {
  const node = viewNodeOf(milestone);
  return node?.isValid ? node.getComponent(MilestoneViewComponent) : null;
};
