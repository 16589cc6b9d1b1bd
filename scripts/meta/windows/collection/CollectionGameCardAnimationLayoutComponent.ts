import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type Skeleton, tween, type Vec2 } from '@quorvane/stage';
import type { CollectionEventGameCard } from '#scripts/card-collection/album';
import type { CardContent, CardOptions } from './CollectionGameCardLayoutComponent';

interface Options extends LayoutOptions {
  card?: CardOptions;
}

const MAX_STARS = 5;
/** Degrees. */
const SWAY = 1.2;
const TILT = 24;
/** The top of a card's flight, seen from its place: above it, and nearer to the middle of the row. */
const PEAK = { x: -33, y: 108 };

/** A card on its way out of a pack. */
@component('CollectionGameCardAnimationLayoutComponent')
export class CollectionGameCardAnimationLayoutComponent extends WindowLayoutComponent {
  _cardRoot: Node | null = null;
  /** Moves, turns and floats. */
  _animationNode: Node | null = null;
  /** Only on the best cards. */
  _highlightNodes: Node[] = [];
  /** Shown until the card has come to rest. */
  _topHighlight: Node | null = null;
  _glowSpine: Skeleton | null = null;
  #card: CollectionEventGameCard | null = null;

  override setContent(content: CardContent): void {
    this.#card = content.card;
    if (!this.#isBest) for (const node of this._highlightNodes) node.active = false;
    const { card } = this.getOptions() as Options;
    if (card && this._cardRoot) this._instantiateLayout(this._cardRoot, card, content);
  }

  getCard(): CollectionEventGameCard | null {
    return this.#card;
  }
  getAnimatedNode(): Node | null {
    return this._animationNode;
  }

  glow(): void {
    this._glowSpine?.setAnimation(0, 'start');
  }

  /**
   * Moves the card from a point of the world to its own place, and ends when it is there. `side` is 1 for a
   * card that leaves the pack on the right, and -1 on the left.
   */
  async rise(from: Vec2, side: 1 | -1): Promise<void> {
    const card = this._animationNode;
    if (!card?.parent) return;
    // The prefab's scale is 0, which hides the card until it leaves the pack.
    this.node.scale = 1;
    card.position = card.parent.toLocal(from);
    card.angle = side * TILT;
    card.setScale(0.1, 0.8);
    // A card in the middle rises straight.
    const bow = Math.sign(this.node.x) * PEAK.x;
    const turn = tween(card).to(0.283, { angle: 0 }, { easing: 'sineOut' });
    const unfold = tween(card).to(0.283, { scaleX: 1, scaleY: 1 });
    const move = tween(card)
      .to(0.15, { position: { x: bow, y: PEAK.y } }, { easing: 'sineOut' })
      .to(0.133, { position: { x: 0, y: 0 } }, { easing: 'sineInOut' });
    await tween(card).parallel(turn, unfold, move).start().finished;
    if (card.isValid) this.float();
  }

  float(): void {
    if (this._topHighlight) tween(this._topHighlight).to(0.25, { opacity: 0 }).start();
    const card = this._animationNode;
    if (!card) return;
    const offset = (Math.random() < 0.5 ? 1 : -1) * (this.#isBest ? 3.5 : 2);
    card.y = offset;
    swing(card, { y: -offset }, { y: offset });
    if (!this.#isBest) return;
    card.angle = -SWAY;
    swing(card, { angle: SWAY }, { angle: -SWAY });
  }

  get #isBest(): boolean {
    return this.#card?.getStars() === MAX_STARS;
  }
}

function swing(node: Node, there: { y?: number; angle?: number }, back: typeof there): void {
  const easing = 'sineInOut';
  tween(node).to(1, there, { easing }).to(1, back, { easing }).forever().start();
}
