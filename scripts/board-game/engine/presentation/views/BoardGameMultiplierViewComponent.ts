import {
  type Button,
  Component,
  component,
  globalEvents,
  type Node,
  record,
  type SpriteFrame,
  stopTweens,
  tween,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

export const BoardGameMultiplierViewComponentState = {
  /** The player can't choose a multiplier. */
  Disabled: 0,
  /** The player can choose a multiplier. */
  Enabled: 1,
  /** The next throw is multiplied. */
  Active: 2,
} as const;
type ViewState =
  (typeof BoardGameMultiplierViewComponentState)[keyof typeof BoardGameMultiplierViewComponentState];

const { Disabled, Active } = BoardGameMultiplierViewComponentState;

export class BoardGameMultiplierViewComponentButtonData {
  pressed: SpriteFrame | null = null;
  unpressed: SpriteFrame | null = null;

  constructor(fields: Partial<BoardGameMultiplierViewComponentButtonData> = {}) {
    Object.assign(this, fields);
  }
}
record(BoardGameMultiplierViewComponentButtonData);

/** How many unused throws unlock the multipliers, as in the events' `movesResourceToUnlockMultipliers`. */
const UNLOCK_THRESHOLD = 10;
/** Seconds in which the shine or a hint appears or disappears. */
const FADE = 0.15;
/** Seconds for which a hint is fully visible. */
const HINT_DURATION = 1;

/** The button that chooses the multiplier: each throw costs that many times more, and pays more. */
@component('BoardGameMultiplierViewComponent', { menu: 'BoardGame/BoardGameMultiplierViewComponent' })
export class BoardGameMultiplierViewComponent extends Component {
  _label: LocalisedLabel | null = null;
  _hintLabel: LocalisedLabel | null = null;
  _button: Button | null = null;
  _buttonDataDisabled: BoardGameMultiplierViewComponentButtonData | null = null;
  _buttonDataEnabled: BoardGameMultiplierViewComponentButtonData | null = null;
  _buttonDataActive: BoardGameMultiplierViewComponentButtonData | null = null;
  /** Says what the multiplier is now. */
  _hint: Node | null = null;
  /** Says why no multiplier can be chosen. */
  _hintUnavailable: Node | null = null;
  _hintUnavailableLabel: LocalisedLabel | null = null;
  _shine: Node | null = null;
  _boardGameScene: (Component & { handleMultiplierClick(): void }) | null = null;

  #state: ViewState = Disabled;
  readonly #hideHints = (): void => this.#showOnly(null);

  override onLoad(): void {
    for (const node of [this._hint, this._hintUnavailable, this._shine]) if (node) node.opacity = 0;
    this._hintUnavailableLabel?.setString('availableMultiplier', [UNLOCK_THRESHOLD]);
  }

  updateState({ multiplier, state }: { multiplier: number; state: ViewState }): void {
    if (state !== this.#state && this._shine) fade(this._shine, state === Active);
    this.#state = state;
    for (const label of [this._label, this._hintLabel]) label?.setString('resourceAmount', [multiplier || 1]);
    const look = [this._buttonDataDisabled, this._buttonDataEnabled, this._buttonDataActive][state];
    if (!this._button || !look) return;
    const { pressed: pressedSprite, unpressed } = look;
    Object.assign(this._button, {
      normalSprite: unpressed,
      disabledSprite: unpressed,
      hoverSprite: unpressed,
      pressedSprite,
    });
  }

  handleClick(): void {
    // The state before the press decides which hint appears. The new multiplier is shown a little later.
    const state = this.#state;
    this._boardGameScene?.handleMultiplierClick();
    this.#showOnly(state === Disabled ? this._hintUnavailable : this._hint);
    this.scheduleOnce(this.#hideHints, FADE + HINT_DURATION);
    if (state !== Disabled) globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
  }

  #showOnly(hint: Node | null): void {
    this.unschedule(this.#hideHints);
    for (const node of [this._hint, this._hintUnavailable]) if (node) fade(node, node === hint);
  }
}

function fade(node: Node, isShown: boolean): void {
  stopTweens(node);
  tween(node)
    .to(FADE, { opacity: isShown ? 255 : 0 })
    .start();
}
