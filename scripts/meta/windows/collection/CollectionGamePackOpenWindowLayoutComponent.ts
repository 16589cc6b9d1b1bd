import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Layout, type LayoutType, type Node, type Skeleton, tween } from '@quorvane/stage';
import type { CollectionEventGameCard } from '#scripts/card-collection/album';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import type { CollectionGameCardAnimationLayoutComponent } from './CollectionGameCardAnimationLayoutComponent';

export interface PackContent {
  /** The pack's skin, by its number of stars. */
  skin: string;
  cards: readonly CollectionEventGameCard[];
  layoutType: LayoutType;
  eventGame: CollectionEventGame;
  /** Whether the player had none of a card before. */
  cardsNewStatuses: ReadonlyMap<CollectionEventGameCard, boolean>;
}

interface Options extends LayoutOptions {
  cardAnimation?: LayoutOptions;
}

/** Seconds. */
const OPENING_TIME = 0.45;
const CARD_INTERVAL = 0.033;
const GLOW_DELAY = 0.35;
/** Where the first card leaves the pack. Every second card mirrors `x`, and each starts `DEPTH` lower. */
const CARD_EXIT = { x: 77.5, y: -260 };
const DEPTH = 20;

/** A sealed pack, and then what was in it. */
@component('CollectionGamePackOpenWindowLayoutComponent')
export class CollectionGamePackOpenWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_CLICK = Symbol('CollectionGamePackOpenWindowLayoutComponent.EVENT_CLICK');

  _pack: Skeleton | null = null;
  _glow: Skeleton | null = null;
  _cardsRoot: Node | null = null;
  /** Tells the player to tap. */
  _collectText: Node | null = null;
  _cardsLayout: Layout | null = null;
  #cards: CollectionGameCardAnimationLayoutComponent[] = [];
  #skin = '';

  override setContent(content: PackContent): void {
    const { skin, cards, layoutType, eventGame, cardsNewStatuses } = content;
    const { _pack: pack, _glow: glow, _cardsRoot: root } = this;
    const { cardAnimation } = this.getOptions() as Options;
    this.#skin = skin;
    if (this._cardsLayout) this._cardsLayout.type = layoutType;
    // In the prefab, both skeletons already play their first animation: the pack appears.
    if (glow) glow.onComplete = () => glow.setAnimation(0, 'idle', true);
    if (pack) {
      pack.onComplete = () => {
        pack.onComplete = null;
        pack.setAnimation(0, 'idle', true);
        this.#askForTap();
      };
    }
    if (!root || !cardAnimation) return;
    this.#cards = cards.map((card) =>
      this._instantiateLayout(root, cardAnimation, { card, eventGame, isNew: cardsNewStatuses.get(card) }),
    );
  }

  /** Gives the pack its looks, when the window appears. */
  init(): void {
    for (const skeleton of [this._pack, this._glow]) skeleton?.setSkin(this.#skin);
  }

  getCardsRoot(): Node | null {
    return this._cardsRoot;
  }

  /** Ends when the first card has landed. */
  async runOpenAnimation(): Promise<void> {
    const { _pack: pack, _glow: glow, _collectText: prompt } = this;
    if (prompt) Object.assign(prompt, { active: false, scale: 0 });
    if (pack) {
      pack.onComplete = () => {
        pack.onComplete = null;
        pack.node.active = false;
        this.#askForTap();
      };
      pack.setAnimation(0, 'open');
    }
    if (glow) {
      glow.onComplete = () => glow.node.destroy();
      glow.setAnimation(0, 'end');
    }
    await Promise.race(this.#cards.map((card, index) => this.#letOut(card, index)));
  }

  /** The button calls it by name. */
  onClick(): Promise<void> {
    return this.emitWindowEvent(null, CollectionGamePackOpenWindowLayoutComponent.EVENT_CLICK);
  }

  async #letOut(card: CollectionGameCardAnimationLayoutComponent, index: number): Promise<void> {
    await tween(card.node)
      .delay(OPENING_TIME + index * CARD_INTERVAL)
      .start().finished;
    if (!card.isValid) return;
    // Not `cardsNewStatuses`: it misses cards that are in two packs opened at once.
    if (card.getCard()?.isNew()) card.scheduleOnce(() => card.glow(), GLOW_DELAY);
    const side = index % 2 ? -1 : 1;
    await card.rise(this.node.toWorld({ x: side * CARD_EXIT.x, y: CARD_EXIT.y - index * DEPTH }), side);
  }

  #askForTap(): void {
    const prompt = this._collectText;
    if (!prompt?.isValid) return;
    Object.assign(prompt, { active: true, scale: 0.54 });
    tween(prompt).to(0.05, { scale: 1.1 }).to(0.05, { scale: 1 }).start();
  }
}
