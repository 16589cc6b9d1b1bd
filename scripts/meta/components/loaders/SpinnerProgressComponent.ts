import { Component, component, type Label, type Node, type Tween, tween } from '@quorvane/stage';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';

/** A spinner that also shows how much is done. */
@component('SpinnerProgressComponent')
export class SpinnerProgressComponent extends Component {
  _spinnerNode: Node | null = null;
  /** Seconds of a full turn. */
  _spinnerDuration = 2;
  _progressLabel: Label | null = null;
  #turning: Tween<Node> | null = null;

  override onEnable(): void {
    if (!this._spinnerNode) return;
    this.#turning = tween(this._spinnerNode)
      .set({ angle: 0 })
      .to(this._spinnerDuration, { angle: -360 })
      .forever()
      .start();
  }

  override onDisable(): void {
    this.#turning?.stop();
  }

  /** In whole percent. The counts aren't shown. */
  setProgress(percent: number, _completed?: number, _total?: number): void {
    localisedLabelOn(this._progressLabel?.node)?.setString('percentAmount', [percent]);
  }
}
