import { BLACK, type Color, component, LabelOutline } from '@quorvane/stage';
import { showRaw } from '#scripts/common/LocalisedLabel';
import type { MergeOrderReward } from '../../orders/MergeOrder';
import { TaskRewardViewComponent } from './TaskRewardViewComponent';

/** A reward that is an amount of a resource. */
@component('TaskResourceRewardViewComponent', { menu: 'MergeGame/TaskResourceRewardViewComponent' })
export class TaskResourceRewardViewComponent extends TaskRewardViewComponent {
  _amountFormat = '{0}';
  /** Whether the amount has a colour of its own while the order can be handed in. */
  _useCompleteColor = false;
  _completeColor: Readonly<Color> = BLACK;
  _initialColor: Readonly<Color> | null = null;

  override setReward({ amount }: MergeOrderReward): void {
    showRaw(this._resourceAmount, this._amountFormat.replace('{0}', String(amount)));
  }

  override updateState(isActive: boolean): void {
    const label = this._resourceAmount?.node;
    if (!label) return;
    this._initialColor ??= label.color;
    if (!this._useCompleteColor) return;
    label.color = isActive ? this._completeColor : this._initialColor;
    // The outline is only for `_completeColor`, which is pale on the game's cards.
    const edge = label.getComponent(LabelOutline);
    if (edge) edge.enabled = isActive;
  }
}
