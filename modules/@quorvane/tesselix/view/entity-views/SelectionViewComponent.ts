import { component, ease, elasticInOut, type Node, scaleTo, tween, type Vec2 } from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';

/** Marks the selected cell. */
@component('SelectionViewComponent')
export class SelectionViewComponent extends ViewComponent {
  /** Seconds that the marker takes to grow, and again to shrink back. */
  _duration = 0.1;
  _minScale = 1;
  _maxScale = 1.1;
  target!: Node;

  override onLoad(): void {
    this.hide();
  }

  /** At a point of the screen; completes when the marker has pulsed once. */
  async show(point: Vec2): Promise<void> {
    this.target.active = true;
    this.target.position = this.node.toLocal(point);
    const grow = ease(scaleTo(this._duration, this._maxScale), elasticInOut(2));
    const shrink = scaleTo(this._duration, this._minScale);
    // A tween, since the board waits for the end and somebody may hide the marker meanwhile.
    await tween(this.target).append(grow, shrink).start().finished;
  }

  async hide(): Promise<void> {
    this.target.active = false;
  }
}
