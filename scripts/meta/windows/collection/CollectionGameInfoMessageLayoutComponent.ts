import { type ActionId, WindowLayoutComponent } from '@quorvane/playrig';
import { component, delay, fadeIn, fadeOut, type Node, run, sequence, stopAllActions } from '@quorvane/stage';
import type { CollectionEventGamePack } from '#scripts/card-collection/album';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { opensDuring } from '#scripts/common/opensDuring';
import { runAction } from '#scripts/common/runAction';

export interface PackInfo {
  pack: Pick<CollectionEventGamePack, 'getStars' | 'getSize'>;
  /** The action that explains what packs are good for. */
  showInfoWindowAction: ActionId;
}

/** Seconds. */
const FADE = 0.15;
const STAY = 2;

/** Shows for a moment what is in a pack. A tap on it tells more. */
@component('CollectionGameInfoMessageLayoutComponent')
export class CollectionGameInfoMessageLayoutComponent extends WindowLayoutComponent {
  /** Holds as many stars as a pack can have. */
  _starsRoot: Node | null = null;
  _labelSize: LocalisedLabel | null = null;
  #infoAction: ActionId | null = null;
  #isShowing = false;

  override setContent({ pack, showInfoWindowAction }: PackInfo): void {
    for (const star of this._starsRoot?.children.slice(pack.getStars()) ?? []) star.destroy();
    this._labelSize?.setString('cardsInside', [pack.getSize()]);
    this.#infoAction = showInfoWindowAction;
  }

  async show(): Promise<void> {
    if (this.#isShowing) return;
    this.#isShowing = true;
    const { node } = this;
    stopAllActions(node);
    node.active = true;
    await run(node, sequence(fadeIn(FADE), delay(STAY), fadeOut(FADE)));
    this.#deactivate();
  }

  async hide(): Promise<void> {
    if (!this.#isShowing) return;
    this.#isShowing = false;
    stopAllActions(this.node);
    await run(this.node, fadeOut(FADE));
    this.#deactivate();
  }

  /** The bubble's button calls it by name. */
  showInfoWindow(): void {
    if (this.#infoAction) void runAction(this.#infoAction, opensDuring.roomUpdate);
    void this.hide();
  }

  /** Deactivates the hidden node, so that it takes no taps. */
  #deactivate(): void {
    this.#isShowing = false;
    if (this.node.isValid) this.node.active = false;
  }
}
