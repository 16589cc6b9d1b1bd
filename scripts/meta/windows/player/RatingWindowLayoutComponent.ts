import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, tween } from '@quorvane/stage';
import type { RatingMood } from './RatingWindowCharacterLayoutComponent';

/** Seconds. */
const FADE = 0.15;

/** Lets the player give the game one to five stars. */
@component('RatingWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/RatingWindow/RatingWindowLayoutComponent',
})
export class RatingWindowLayoutComponent extends WindowLayoutComponent {
  /** The player has chosen a number of stars. Emitted with `{ starsCount }`, like `EVENT_RATE_CLICK`. */
  static readonly CHANGE_STAR = Symbol('RatingWindowLayoutComponent.CHANGE_STAR');
  static readonly EVENT_LATER_CLICK = Symbol('RatingWindowLayoutComponent.EVENT_LATER_CLICK');
  static readonly EVENT_RATE_CLICK = Symbol('RatingWindowLayoutComponent.EVENT_RATE_CLICK');

  /** One node for each rating; only that of the current one is shown. */
  _stars: Node[] = [];
  /** Asks for a star. */
  _help: Node | null = null;
  /** The coloured face of the button, which is gray until a star is chosen. */
  _rateButton: Node | null = null;
  /** The question. With few stars, `_decribeProblem` is shown instead. */
  _decription: Node | null = null;
  _decribeProblem: Node | null = null;
  #chosen = -1;

  override setContent({ isPositive }: RatingMood): void {
    if (this._decription) this._decription.active = isPositive;
    if (this._decribeProblem) this._decribeProblem.active = !isPositive;
  }

  /** `customData` is the star's index, from 0. */
  async starButtonHandler(_event: unknown, customData: string): Promise<void> {
    const index = Number(customData);
    if (!Number.isInteger(index) || index === this.#chosen) return;
    if (this.#chosen === -1) {
      fade(this._help, 0);
      fade(this._rateButton, 255);
    }
    for (const [place, stars] of this._stars.entries()) stars.active = place === index;
    this.#chosen = index;
    await this.emitWindowEvent({ starsCount: index + 1 }, RatingWindowLayoutComponent.CHANGE_STAR);
  }

  async laterButtonHandler(): Promise<void> {
    await this.emitWindowEvent(undefined, RatingWindowLayoutComponent.EVENT_LATER_CLICK);
  }

  async rateButtonHandler(): Promise<void> {
    const starsCount = this.#chosen + 1;
    // Only needed for a prefab that hides the help at first.
    if (starsCount === 0) fade(this._help, 255);
    else await this.emitWindowEvent({ starsCount }, RatingWindowLayoutComponent.EVENT_RATE_CLICK);
  }
}

function fade(node: Node | null, opacity: number): void {
  if (node) tween(node).to(FADE, { opacity }).start();
}
