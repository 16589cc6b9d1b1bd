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

/** Between a card at the end of the list and the edge of the paper. */
const MARGIN = 24;

/** The rooms of one chapter side by side; the chosen one is large, and in the middle if others lie on both sides. */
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
  /** The card that the strip lies, or comes to lie, for. */
  #aim = 0;
  #isAnimating = false;
  #hasSwiped = false;

  override onEnable(): void {
    for (const [event, handler] of this.#touches) this._roomCardListTouchListener?.on(event, handler, this);
    this._roomCardListTouchListener?.on(NodeEvent.SIZE_CHANGED, this.#follow, this);
    this._roomCardList?.parent?.on(NodeEvent.SCALE_CHANGED, this.#follow, this);
  }

  override onDisable(): void {
    for (const [event, handler] of this.#touches) this._roomCardListTouchListener?.off(event, handler, this);
    this._roomCardListTouchListener?.off(NodeEvent.SIZE_CHANGED, this.#follow, this);
    this._roomCardList?.parent?.off(NodeEvent.SCALE_CHANGED, this.#follow, this);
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
    const { lazyInstantiate, animations } = this.#list;
    const before = this.#selected;
    const left = before === null ? undefined : this.#cards[before];
    const card = this.#addCard(index);
    card.beforeSelect();
    left?.beforeDeselect();
    this.#aim = index;
    const moves = [
      this.#move(animations.move, immediately),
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

  /** Where the strip has to lie for this card. */
  #stripAt(index: number): number {
    const strip = this._roomCardList!;
    const middle = -index * this.#list.cardOffset * strip.scaleX;
    const last = this.#contents.length - 1;
    if (last === 0 || (index > 0 && index < last)) return middle;
    const seen = (this._roomCardListTouchListener?.width ?? 0) / (strip.parent?.scaleX || 1);
    const card = (this.#cards[index]?.node.width ?? 0) * this.#list.animations.zoomIn.scale * strip.scaleX;
    const free = Math.max(0, (seen - card) / 2 - MARGIN);
    return middle + (index === 0 ? -free : free);
  }

  /** The window may find its size before the list has its cards. */
  #follow(): void {
    if (this._roomCardList && this.#contents.length > 0) this._roomCardList.x = this.#stripAt(this.#aim);
  }

  async #move({ duration, easing }: Motion, atOnce: boolean) {
    const x = this.#stripAt(this.#aim);
    if (atOnce) this._roomCardList!.x = x;
    else await tween(this._roomCardList!).to(duration, { x }, { easing }).start().finished;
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
