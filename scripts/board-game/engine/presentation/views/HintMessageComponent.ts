import { component, type Node, tween } from '@quorvane/stage';
import { PopUpMessageComponent } from '@quorvane/tesselix/view';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';

/** A few words that rise over the player's piece on the dice board. */
@component('HintMessageComponent', { menu: 'BoardGame/HintMessageComponent' })
export class HintMessageComponent extends PopUpMessageComponent {
  _viewNode: Node | null = null;
  _labels: LocalisedLabel[] = [];

  set label(key: TextKey) {
    for (const label of this._labels) label.setString(key);
  }

  /** Resolves when the words are gone; at once if hints are off, or if earlier words are still shown. */
  override async show(key: TextKey): Promise<void> {
    if (this.#view.active) return;
    this.label = key;
    // The piece is mirrored when it looks the other way; its words must not be.
    this.node.scaleX = Math.sign(this.node.parent?.scaleX ?? 1) * Math.abs(this.node.scaleX);
    await this.showAnimation();
  }

  async showAnimation(): Promise<void> {
    const view = this.#view;
    if (!service('StylePreferences').hintEnabled) return;
    Object.assign(view, { x: 0, y: 0, scale: 0, opacity: 0, active: true });
    this.node.active = true;
    const rise = this.node.height + view.height / 2;
    await tween(view)
      .parallel(
        tween<Node>().to(0.25, { opacity: 255, scaleX: 1, scaleY: 1 }),
        tween<Node>().to(0.75, { y: rise }, { easing: 'cubicOut' }),
      )
      .delay(0.35)
      .to(0.4, { opacity: 0 })
      .start().finished;
    if (!this.isValid) return;
    view.active = false;
    this.node.active = false;
  }

  get #view(): Node {
    if (!this._viewNode) throw new ReferenceError('No valid _viewNode in HintMessage');
    return this._viewNode;
  }
}
