import type { ActionId } from '@quorvane/playrig';
import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, stopTweens, tween } from '@quorvane/stage';
import type { CollectionEventGamePack } from '#scripts/card-collection/album';
import { GameFlags } from '#scripts/common/GameFlags';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';

interface Content {
  pack: CollectionEventGamePack;
  showInfoWindowAction: ActionId;
}

/** Seconds. */
const FADE = 0.15;
const STAY = 2;

/** Tells for a moment what is in a pack, and leads to whoever wants to know more. */
@component('CollectionGameInfoMessageLayoutComponent')
export class CollectionGameInfoMessageLayoutComponent extends WindowLayoutComponent {
  /** A child for each star that a pack can have. */
  _starsRoot: Node | null = null;
  _labelSize: LocalisedLabel | null = null;
  #infoAction: ActionId | null = null;
  #isShowing = false;

  override setContent({ pack, showInfoWindowAction }: Content): void {
    for (const star of this._starsRoot?.children.slice(pack.getStars()) ?? []) star.destroy();
    this._labelSize?.setString('cardsInside', [pack.getSize()]);
    this.#infoAction = showInfoWindowAction;
  }

  show(): void {
    if (this.#isShowing) return;
    this.#isShowing = true;
    stopTweens(this.node);
    this.node.active = true;
    tween(this.node)
      .to(FADE, { opacity: 255 })
      .delay(STAY)
      .call(() => this.hide())
      .start();
  }

  hide(): void {
    if (!this.#isShowing) return;
    this.#isShowing = false;
    stopTweens(this.node);
    // What can't be seen takes no taps.
    tween(this.node).to(FADE, { opacity: 0 }).set({ active: false }).start();
  }

  /** The button calls it by name. */
  async showInfoWindow(): Promise<void> {
    this.hide();
    if (this.#infoAction)
      await runAction(this.#infoAction, { ignoreBlockingGameFlags: [GameFlags.UPDATING_ROOM_STATE] });
  }
}
