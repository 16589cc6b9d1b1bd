import { type IconComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node, type Skeleton } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { DelayAnimation } from '#scripts/animations/sequences';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { Entrance, POP_TIME, play } from '../awards/entrance';
import { closeOnTouch } from './closeOnTouch';
import type { PageOptions } from './PageOptions';

/** Seconds between the hint that a tap closes the page and the first tap that does. */
const CLOSE_DELAY = 0.67;

/** Shows the finished item of a long order. */
@component('LongOrderCompleteLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/LongOrderCompleteLayoutComponent',
})
export class LongOrderCompleteLayoutComponent extends WindowLayoutComponent {
  _headerNode: Node | null = null;
  _title: LocalisedLabel | null = null;
  /** The ribbon behind the title, in the colours of the event. */
  _ribbon: IconComponent | null = null;
  _itemNode: Node | null = null;
  /** The hint that a tap closes the page. */
  _closeNode: Node | null = null;
  _fireworks: Skeleton[] = [];
  _background: Button | null = null;
  _itemLabel: LocalisedLabel | null = null;
  _itemTitleLabel: LocalisedLabel | null = null;
  _itemIcon: IconComponent | null = null;

  override initialize(options: PageOptions & { itemLocale?: TextKey; item?: MergeItemName } = {}): void {
    super.initialize(options);
    const { title, emblem, item, itemLocale } = options;
    if (title) this._title?.setString(title);
    if (emblem) this._ribbon?.setIcon(emblem);
    if (item) this._itemIcon?.setIcon(item);
    if (!itemLocale) return;
    this._itemLabel?.setString('longOrderEndReward');
    showRaw(this._itemTitleLabel, service('languageHelper').get(itemLocale, ''));
  }

  override onLoad(): void {
    const entrance = new Entrance(this.window);
    play(
      entrance.fadeIn(this._headerNode, 0, 0.2, [
        [0.9, 0.2],
        [1.1, 0.2],
        [1, 0.2],
      ]),
      entrance.fadeIn(this._itemNode, 0.27, 0.2, [
        [1.1, 0.23],
        [0.95, POP_TIME],
        [1, POP_TIME],
      ]),
      this.#offerClosing(entrance),
    );
    entrance.lightFireworks(this._fireworks, 0.33);
  }

  async #offerClosing(entrance: Entrance): Promise<void> {
    const targetNode = this._closeNode;
    await entrance.pop(targetNode, 0.67, [
      [1.1, POP_TIME],
      [0.9, POP_TIME],
      [1, POP_TIME],
    ]);
    await new DelayAnimation({ targetNode, duration: CLOSE_DELAY }).run();
    if (this.isValid) closeOnTouch(this, this._background);
  }
}
