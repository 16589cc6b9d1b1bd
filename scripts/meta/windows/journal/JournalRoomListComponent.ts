import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import {
  component,
  type EasingName,
  type Node,
  NodeEvent,
  reportError,
  type TouchEvent,
  tween,
} from '@quorvane/stage';
import type { JournalRoomCardComponent, JournalRoomCardContent } from './JournalRoomCardComponent';

/** In seconds. */
interface Motion {
  duration: number;
  easing: EasingName;
}
type Zoom = Motion & { scale: number };

export interface JournalRoomListOptions extends LayoutOptions {
  roomCard: LayoutOptions;
  roomCardList: {
    /** From one card to the next. */
    cardOffset: number;
    /** How far a finger goes before it turns the page. */
    touchSlideDelta: number;
    /** Cards are made when the player comes near them. */
    lazyInstantiate: boolean;
    animations: { move: Motion; zoomIn: Zoom; zoomOut: Zoom };
  };
}

export interface JournalRoomListContent {
  roomCards: readonly JournalRoomCardContent[];
  selectedRoomCardIndex: number;
}

/** The rooms of one chapter side by side; the one in the middle is large. */
@component('JournalRoomListComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Journal/JournalRoomListComponent',
})
export class JournalRoomListComponent extends WindowLayoutComponent {
  static readonly EVENT_BEFORE_CARD_SELECT = 'eventBeforeCardSelect';
  static readonly EVENT_AFTER_CARD_SELECT = 'eventAfterCardSelect';

  _roomCardList: Node | null = null;
  _roomCardListTouchListener: Node | null = null;
  /** Turn the page; there is none beyond the first and the last card. */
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

  selectRoomCard(index: number, immediately = false): void {
    if (index === this.#selected || this.#isAnimating || !this.#contents[index]) return;
    this.#select(index, immediately).catch(reportError);
  }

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
    const { lazyInstantiate, cardOffset, animations } = this.#list;
    const before = this.#selected;
    const left = before === null ? undefined : this.#cards[before];
    const card = this.#addCard(index);
    card.beforeSelect();
    left?.beforeDeselect();
    const { duration, easing } = animations.move;
    const strip = this._roomCardList!;
    const move = tween(strip).to(duration, { x: -index * cardOffset * strip.scaleX }, { easing });
    const moves = [
      move.start().finished,
      this.#zoom(card, animations.zoomIn, immediately),
      left && this.#zoom(left, animations.zoomOut, immediately),
    ];
    const further = index + Math.sign(index - (before ?? index));
    if (lazyInstantiate && this.#contents[further]) this.#addCard(further);
    this.#showArrows(index);
    this.#isAnimating = true;
    try {
      await this.window?.events.emit(EVENT_BEFORE_CARD_SELECT, immediately);
      await Promise.all(moves);
    } finally {
      this.#isAnimating = false;
      this.#selected = index;
    }
    if (!this.isValid) return;
    card.onSelect();
    await this.window?.events.emit(EVENT_AFTER_CARD_SELECT, immediately);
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
    const present = this.#cards[index];
    if (present) return present;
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

  /** The last touch may have ended elsewhere. */
  #beginTouch(): void {
    this.#hasSwiped = false;
  }

  #followTouch({ location, startLocation }: TouchEvent): void {
    const way = location.x - startLocation.x;
    if (this.#hasSwiped || Math.abs(way) <= this.#list.touchSlideDelta) return;
    this.#hasSwiped = true;
    this.#swipe(way < 0 ? 1 : -1);
  }

  /** A tap beside the large card brings the next one, and one on it enters the room. */
  #endTouch({ location }: TouchEvent): void {
    if (this.#hasSwiped || this.#selected === null) return;
    const card = this.#cards[this.#selected]!;
    const { x } = card.node.toLocal(location);
    if (Math.abs(x) <= card.node.width / 2) card.handleClick();
    else this.#swipe(x > 0 ? 1 : -1);
  }
}
