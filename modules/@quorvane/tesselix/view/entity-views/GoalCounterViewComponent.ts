import { type Clip, ClipPlayer, component, Label, type Node } from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';

/** One goal: its icon and how much is left to do. */
@component('GoalCounterViewComponent')
export class GoalCounterViewComponent extends ViewComponent {
  icon: Node | null = null;
  /** Carries a label. */
  counter: Node | null = null;
  /** Takes the counter's place when the goal is reached. */
  completedIcon: Node | null = null;
  changedAnimation: Clip | null = null;
  completedAnimation: Clip | null = null;

  protected _counterValue = 0;
  protected _counterMaxValue = 0;

  /** Changes what is shown only. */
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

  /** Behind what the icon's place already holds. */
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
