import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import {
  component,
  type EasingName,
  type Node,
  NodeEvent,
  reportError,
  type TouchEvent,
  tween,
} from '@quorvane/stage';
import { hideRefusal } from '#scripts/common/refuse';
import { APPEAR_DELAY } from '#scripts/window-manager/WindowAnimationMixin';
import type { JournalRoomCardComponent, JournalRoomCardContent } from './JournalRoomCardComponent';

interface Motion {
  /** Seconds. */
  duration: number;
  easing: EasingName;
}
type Zoom = Motion & { scale: number };

export interface JournalRoomListOptions extends LayoutOptions {
  roomCard: LayoutOptions;
  roomCardList: {
    /** From one card to the next. */
    cardOffset: number;
    /** How far a finger has to move to choose the next card. */
    touchSlideDelta: number;
    /** Creates a card only when the player comes near it. */
    lazyInstantiate: boolean;
    animations: { move: Motion; zoomIn: Zoom; zoomOut: Zoom };
  };
}

export interface JournalRoomListContent {
  roomCards: readonly JournalRoomCardContent[];
  selectedRoomCardIndex: number;
}

/**
 * Resolves as soon as the window begins to appear, or is destroyed. If it is appearing already, resolves when
 * it has appeared.
 */
const waitUntilShown = ({ events }: WindowComponent): Promise<void> =>
  new Promise((resolve) => {
    const { EVENT_SHOW, EVENT_SHOWN, EVENT_DESTROY } = WindowComponent;
    for (const event of [EVENT_SHOW, EVENT_SHOWN, EVENT_DESTROY]) events.once(event, () => resolve());
  });

/** The rooms of one chapter side by side; the chosen one is large and in the middle. */
@component('JournalRoomListComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Journal/JournalRoomListComponent',
})
export class JournalRoomListComponent extends WindowLayoutComponent {
  /** A card was chosen and begins to move to the middle. Argument: `immediately` of `selectRoomCard`. */
  static readonly EVENT_BEFORE_CARD_SELECT = 'eventBeforeCardSelect';
  /** The chosen card is in the middle and has its full size. Nothing listens yet. */
  static readonly EVENT_AFTER_CARD_SELECT = 'eventAfterCardSelect';

  _roomCardList: Node | null = null;
  _roomCardListTouchListener: Node | null = null;
  /** Arrows to the neighbouring cards. `_previous` is hidden at the first card, `_next` at the last. */
  _previous: Node | null = null;
  _next: Node | null = null;
  #contents: readonly JournalRoomCardContent[] = [];
  readonly #cards: (JournalRoomCardComponent | undefined)[] = [];
  #selected: number | null = null;
  #isAnimating = false;
  #hasSwiped = false;

  override onEnable(): void {
    for (const [event, handler] of this.#touches) this._roomCardListTouchListener?.on(event, handler, this);
  }

  override onDisable(): void {
    for (const [event, handler] of this.#touches) this._roomCardListTouchListener?.off(event, handler, this);
  }

  override setContent({ roomCards, selectedRoomCardIndex }: JournalRoomListContent): void {
    this.#contents = roomCards;
    const { lazyInstantiate } = this.#list;
    for (const index of roomCards.keys())
      if (!lazyInstantiate || Math.abs(index - selectedRoomCardIndex) <= 1) this.#addCard(index);
    this.selectRoomCard(selectedRoomCardIndex, true);
  }

  /**
   * `immediately` is for the first card, which the content chooses and not the player: it has its full size
   * at once, and the dropdown with the chapters stays open.
   */
  selectRoomCard(index: number, immediately = false): void {
    if (index === this.#selected || this.#isAnimating || !this.#contents[index]) return;
    this.#select(index, immediately).catch(reportError);
  }

  /** Chooses the card on the right. The arrows call this method and the next one by name. */
  swipeRoomCardsRight(): void {
    this.#swipe(1);
  }
  swipeRoomCardsLeft(): void {
    this.#swipe(-1);
  }

  get #list(): JournalRoomListOptions['roomCardList'] {
    return (this.getOptions() as JournalRoomListOptions).roomCardList;
  }

  get #touches(): [event: string, handler: (event: TouchEvent) => void][] {
    return [
      [NodeEvent.TOUCH_START, this.#beginTouch],
      [NodeEvent.TOUCH_MOVE, this.#followTouch],
      [NodeEvent.TOUCH_END, this.#endTouch],
    ];
  }

  #swipe(step: 1 | -1): void {
    const index = (this.#selected ?? 0) + step;
    this.selectRoomCard(Math.max(0, Math.min(index, this.#contents.length - 1)));
  }

  async #select(index: number, immediately: boolean): Promise<void> {
    const { EVENT_BEFORE_CARD_SELECT, EVENT_AFTER_CARD_SELECT } = JournalRoomListComponent;
    const { lazyInstantiate, animations } = this.#list;
    const formerIndex = this.#selected;
    const formerCard = formerIndex === null ? undefined : this.#cards[formerIndex];
    const card = this.#addCard(index);
    // Set at once, as a quick tap is already meant for this card.
    this.#selected = index;
    // It was about the former card.
    hideRefusal();
    card.beforeSelect();
    formerCard?.beforeDeselect();
    const moves = [
      formerIndex === null ? this.#comeIn(card) : this.#glideTo(card),
      this.#zoom(card, animations.zoomIn, immediately),
      formerCard && this.#zoom(formerCard, animations.zoomOut, immediately),
    ];
    // The card that comes next if the player goes on in the same direction.
    const further = index + Math.sign(index - (formerIndex ?? index));
    if (lazyInstantiate && this.#contents[further]) this.#addCard(further);
    this.#showArrows(index);
    this.#isAnimating = true;
    try {
      await this.window?.events.emit(EVENT_BEFORE_CARD_SELECT, immediately);
      await Promise.all(moves);
    } finally {
      this.#isAnimating = false;
    }
    if (!this.isValid) return;
    card.onSelect();
    await this.window?.events.emit(EVENT_AFTER_CARD_SELECT, immediately);
  }

  /** Lets the card glide in from the side, once the player can see it. */
  async #comeIn(card: JournalRoomCardComponent): Promise<void> {
    const strip = this._roomCardList!;
    const isUnseen = this.window?.isShowed === false;
    // Placed first, because a window waits for the pictures of the cards that are in view.
    strip.x = this.#stripAt(card);
    if (isUnseen) await waitUntilShown(this.window!);
    strip.x += this.#list.cardOffset * strip.scaleX;
    await this.#glideTo(card, isUnseen ? APPEAR_DELAY : 0);
  }

  async #glideTo(card: JournalRoomCardComponent, wait = 0): Promise<void> {
    const { duration, easing } = this.#list.animations.move;
    const x = this.#stripAt(card);
    await tween(this._roomCardList!).delay(wait).to(duration, { x }, { easing }).start().finished;
  }

  /** Returns the position of the strip with this card in the middle. */
  #stripAt({ node }: JournalRoomCardComponent): number {
    return -node.x * this._roomCardList!.scaleX;
  }

  async #zoom({ node }: JournalRoomCardComponent, { duration, easing, scale }: Zoom, atOnce: boolean) {
    if (atOnce) node.scale = scale;
    else await tween(node).to(duration, { scaleX: scale, scaleY: scale }, { easing }).start().finished;
  }

  #showArrows(index: number): void {
    if (this._previous) this._previous.active = index > 0;
    if (this._next) this._next.active = index < this.#contents.length - 1;
  }

  #addCard(index: number): JournalRoomCardComponent {
    const existing = this.#cards[index];
    if (existing) return existing;
    const { roomCard } = this.getOptions() as JournalRoomListOptions;
    const { cardOffset, animations } = this.#list;
    const card = this._instantiateLayout<JournalRoomCardComponent>(
      this._roomCardList!,
      roomCard,
      this.#contents[index],
    );
    card.node.x = index * cardOffset;
    card.node.scale = animations.zoomOut.scale;
    this.#cards[index] = card;
    return card;
  }

  /** Resets the swipe, as the last touch may have ended elsewhere. */
  #beginTouch(): void {
    this.#hasSwiped = false;
  }

  #followTouch({ location, startLocation }: TouchEvent): void {
    const shift = location.x - startLocation.x;
    if (this.#hasSwiped || Math.abs(shift) <= this.#list.touchSlideDelta) return;
    this.#hasSwiped = true;
    this.#swipe(shift < 0 ? 1 : -1);
  }

  /**
   * A tap anywhere on the strip counts as one on the chosen card. While the window is still opening, a tap is
   * meant for the scene behind.
   */
  #endTouch(): void {
    if (this.#hasSwiped || this.#selected === null || !this.window?.isShowed) return;
    this.#cards[this.#selected]?.handleClick();
  }
}
