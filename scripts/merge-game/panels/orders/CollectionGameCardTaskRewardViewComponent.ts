import {
  type Button,
  component,
  instantiate,
  type Node,
  type Prefab,
  ScrollEvent,
  ScrollView,
  type TouchEvent,
} from '@quorvane/stage';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { service } from '#scripts/common/services';
import { CollectionGameInfoMessageLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameInfoMessageLayoutComponent';
import type { MergeOrderReward } from '../../orders/MergeOrder';
import { TaskMergeItemRewardViewComponent } from './TaskMergeItemRewardViewComponent';

/** Returns the node of the scrolling list that contains the order. */
function listAround(node: Node): Node | null {
  for (let at: Node | null = node; at; at = at.parent) if (at.getComponent(ScrollView)) return at;
  return null;
}

/** A pack of cards as a reward. A tap on it shows what is inside. */
@component('CollectionGameCardTaskRewardViewComponent')
export class CollectionGameCardTaskRewardViewComponent extends TaskMergeItemRewardViewComponent {
  _infoMessage: Prefab | null = null;
  _button: Button | null = null;
  #message: CollectionGameInfoMessageLayoutComponent | null = null;

  override setReward(reward: MergeOrderReward): void {
    super.setReward(reward);
    const { event = '', mergeItemId = '' } = reward;
    const season = service('EventGameManager').getEventByName<CollectionEventGame>(event);
    if (!season?.isActive || !this._infoMessage) return;
    const node = instantiate(this._infoMessage);
    this.#message = node.getComponent(CollectionGameInfoMessageLayoutComponent);
    const { showInfoWindowAction } = season.getConfig();
    this.#message?.setContent({ pack: season.getPackByMergeItem(mergeItemId), showInfoWindowAction });
  }

  /** Disables the pack's button once the order can be handed in, as the whole order is a button then. */
  override updateState(isActive: boolean): void {
    if (this._button) this._button.interactable = !isActive;
  }

  override onDestroy(): void {
    this.#message?.node.destroy();
  }

  /** Called by name from the button. Shows the message above all orders, and hides it when they scroll. */
  showInfoMessage(touch?: TouchEvent): void {
    touch?.stopPropagation();
    const message = this.#message;
    const canvas = this.node.scene?.canvas;
    if (!message || !canvas) return;
    if (message.node.parent !== canvas) {
      canvas.addChild(message.node);
      listAround(this.node)?.on(ScrollEvent.SCROLLING, message.hide, message);
    }
    message.node.position = canvas.toLocal(this.node.toWorld({ x: 0, y: 0 }));
    void message.show();
  }
}
