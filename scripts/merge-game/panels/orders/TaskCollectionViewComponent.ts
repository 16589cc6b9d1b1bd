import { Random } from '@quorvane/corebits';
import {
  Component,
  component,
  globalEvents,
  instantiate,
  type Mask,
  type Node,
  NodeEvent,
  type Prefab,
  rectContains,
  type ScrollView,
  type SpriteFrame,
} from '@quorvane/stage';
import type { Task } from '@quorvane/tesselix/engine';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { picturesReady } from '#scripts/common/picturesReady';
import { service } from '#scripts/common/services';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { LayoutSortComponent } from '../layout/LayoutSortComponent';
import { worldPosition } from '../places';
import { FlashSale, type FlashSaleBuilder } from './FlashSale';
import { type EventInfo, type KeyCharacterIcon, portraitSequence, type TaskGroupInfo } from './portraits';
import { compareOrders, countReady, type ShownOrder } from './sortOrders';
import { TasksAvailabilityViewComponent } from './TasksAvailabilityViewComponent';
import { eventsOf, TaskViewComponent } from './TaskViewComponent';

/** Keeps new cards hidden until the pictures on them can be drawn. */
async function showWhenLoaded(cards: Iterable<TaskViewComponent>): Promise<void> {
  const nodes = [...cards].map(({ node }) => node);
  // Not by opacity, or the other cards would already make room.
  for (const node of nodes) node.scale = 0;
  await Promise.all(nodes.map(picturesReady));
  for (const node of nodes) if (node.isValid) node.scale = 1;
}

/** The customers beside the board, one card each. */
@component('TaskCollectionViewComponent', { menu: 'MergeGame/TaskCollectionViewComponent' })
export class TaskCollectionViewComponent extends Component {
  /** Emitted with the order that the player wants to hand in. */
  static readonly EVENT_INPUT = 'input';

  _taskPrefab: Prefab | null = null;
  _taskHolder: Node | null = null;
  _scrollView: ScrollView | null = null;
  /** Shown while there are no cards. */
  noTasks: Node | null = null;
  _eventIcons: EventInfo[] = [];
  _characterIcons: KeyCharacterIcon[] = [];
  _mask: Mask | null = null;
  /** Sorts everything in the column beside the board. */
  _layoutSortComponent: LayoutSortComponent | null = null;

  /** In the order in which they were created. */
  #cards = new Map<Task, TaskViewComponent>();
  /** From the top down. */
  #shown: readonly ShownOrder[] = [];
  /** Ids of the cards that had a complete part at the last sorting. */
  #begun = new Set<string>();
  /** Counts the sortings. Cards store it in `sortIdx`. */
  #sortings = 0;
  #hasCreated = false;
  /** Kept by reference, because its owner refills this same array. */
  #activeEvents: readonly string[] = [];
  #getGroupInfo = (): TaskGroupInfo => ({ groupIdx: 0, groupSize: 1 });
  readonly #sale = new FlashSale();
  readonly #random = new Random();

  setActiveEvents(names: readonly string[]): void {
    this.#activeEvents = names;
  }

  setLegacyOfferGroupContentBuilder(key: FlashSaleBuilder): void {
    this.#sale.setBuilder(key);
  }

  setTaskGroupInfoGetter(getter: () => TaskGroupInfo): void {
    this.#getGroupInfo = getter;
  }

  init(): void {
    // The list begins at its top once the first cards have been laid out.
    this._taskHolder?.once(NodeEvent.SIZE_CHANGED, () => this.updateScroll(), this);
    const onPurchase = (offerId: string): void => {
      if (this.#sale.includes(offerId)) this.#showSale();
    };
    // The event names only one of the renewed categories, so the sale may always be among them.
    const onRenewal = (): void => {
      if (this.#sale.isOn) this.#showSale();
    };
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, onPurchase, this);
    globalEvents.on(ShopEvents.CATEGORY_UPDATE, onRenewal, this);
    globalEvents.on(GameEvents.LEVEL_UP, () => this.#lookForSale(), this);
    // The cache will do, as the shop has just been updated for the whole scene.
    this.#showSale(true);
    this.#showEmptiness();
  }

  /** Completes when the new cards have appeared. The first ones are there at once. */
  async createTasks(orders: readonly Task[]): Promise<void> {
    const groupInfo = this.#getGroupInfo();
    const created = new Set(orders.map((order) => this.#createCard(order, groupInfo)));
    this.#showEmptiness();
    this.sortTasks();
    const isStart = !this.#hasCreated;
    this.#hasCreated = true;
    if (isStart) return;
    await showWhenLoaded(created);
    if (!this.isValid) return;
    let left = created.size;
    const appearances = this.#shown.flatMap(({ card }, place) => {
      if (!created.has(card)) return [];
      // True if only new cards follow.
      const isAtEnd = left === this.#shown.length - place;
      left--;
      return card.isValid ? [card.animateAppear(isAtEnd)] : [];
    });
    await Promise.all(appearances);
  }

  updateTasks(orders: readonly Task[]): void {
    for (const order of orders) this.getTaskView(order)?.updateTask(order, this.#activeEvents);
    this.sortTasks();
  }

  /** Completes when the card has left. */
  async completeTask(order: Task): Promise<void> {
    this.#lookForSale();
    const card = this.getTaskView(order);
    if (!card) return;
    await card.animateDisappear();
    // All cards may have been removed in the meantime.
    if (!this.isValid || this.getTaskView(order) !== card) return;
    this.#cards.delete(order);
    card.node.destroy();
    this.#showEmptiness();
    this.sortTasks();
    this.updateScroll();
  }

  clean(): void {
    for (const { node } of this.#cards.values()) node.destroy();
    this.#cards = new Map();
    // Not at once: usually, other orders come in the same frame.
    this.scheduleOnce(() => this.#showEmptiness());
  }

  getTaskView(order: Task): TaskViewComponent | null {
    return this.#cards.get(order) ?? null;
  }

  /** The newest card of the type. */
  getTaskViewByType(type: string): TaskViewComponent | null {
    const found = [...this.#cards].findLast(([order]) => order.type === type);
    return found?.[1] ?? null;
  }

  /** The oldest visible card whose order can be handed in. */
  getTopVisibleTaskView(): TaskViewComponent | null {
    const isInSight = ({ node }: TaskViewComponent): boolean =>
      rectContains(
        this.node.boundingBox(),
        this.node.parent?.toLocal(worldPosition(node)) ?? worldPosition(node),
      );
    const cards = [...this.#cards.values()];
    return cards.find((card) => card._hintIsRunning && card.isRunning && isInSight(card)) ?? null;
  }

  /** A card that moves because one more of its parts is complete disappears, and appears in its new place. */
  sortTasks(): void {
    const before = this.#shown;
    const entries = [...this.#cards].map(([order, card]) => ({ order, card, ready: countReady(order) }));
    this.#stamp(entries);
    const shown = entries.sort(compareOrders);
    this.#shown = shown;
    const leaving = shown.flatMap(({ card, ready }, place) => {
      const oldPlace = before.findIndex((entry) => entry.card === card);
      const hasMoved = oldPlace >= 0 && oldPlace !== place;
      return hasMoved && ready > before[oldPlace].ready ? [this.#reappear(card)] : [];
    });
    if (leaving.length === 0) this.#arrange(shown);
    else void Promise.all(leaving).then(() => this.#arrange(shown));
  }

  /** Scrolls back to the top. */
  updateScroll(instant = false): void {
    this._scrollView?.scrollToTop(instant ? 0 : 0.5);
  }

  /** Tutorials switch the mask off to lift cards out of the list. */
  switchMask(isOn: boolean): void {
    if (this._mask) this._mask.enabled = isOn;
  }

  /** Moves one part of the column beside the board above another. Both are names of nodes. */
  changeElementIndex(target: string, moveAbove: string): void {
    this._layoutSortComponent?.changeElementIndex(target, moveAbove);
  }

  #createCard(order: Task, groupInfo: TaskGroupInfo): TaskViewComponent {
    const node = instantiate(this._taskPrefab!);
    const card = node.getComponent(TaskViewComponent)!;
    card.initialize();
    card.createTask(order, this.#activeEvents);
    card.updateSale(order, this.#sale.items);
    card.idx = Math.max(1, service('mergeHelper').parseLastNumber(order.type));
    const portrait = this.#choosePortrait(order, card.idx, groupInfo);
    if (portrait?.spriteFrame) card.setCharacterIcon(portrait.spriteFrame, portrait.happyFrame);
    const submitOrder = (): void => this.node.emit(TaskCollectionViewComponent.EVENT_INPUT, order);
    node.on(TaskViewComponent.EVENT_INPUT, submitOrder, this);
    this._taskHolder?.addChild(node);
    this.#cards.set(order, card);
    return card;
  }

  #choosePortrait(order: Task, number: number, groupInfo: TaskGroupInfo): Partial<KeyCharacterIcon> | null {
    const events = eventsOf(order).filter((event) => this.#activeEvents.includes(event));
    const guests = events.flatMap((event) =>
      this._eventIcons.filter((info) => info.event === event && info.icons.length > 0),
    );
    if (guests.length > 0) return { spriteFrame: this.#chooseGuest(guests[0]) };
    const room = service('userStorage').getCurrentRoom().configId;
    const sequence = portraitSequence(this._characterIcons, groupInfo, room);
    const index = sequence[Math.min(number, sequence.length) - 1];
    return this._characterIcons[index] ?? null;
  }

  /** Avoids guests who already have a card, as long as there are others. */
  #chooseGuest({ icons }: EventInfo): SpriteFrame | undefined {
    const seen = [...this.#cards.values()].map((card) => card._characterSprite?.spriteFrame);
    const others = icons.filter((icon) => !seen.includes(icon));
    return this.#random.sample(others.length > 0 ? others : icons);
  }

  /** Gives a card a new `sortIdx` when its first part is complete, and when no part is complete any more. */
  #stamp(entries: readonly ShownOrder[]): void {
    const begun = new Set<string>();
    for (const { card, ready } of entries) {
      if (!this.#begun.has(card.id)) continue;
      if (ready > 0) begun.add(card.id);
      else card.sortIdx = this.#sortings;
    }
    this.#sortings++;
    for (const { card, ready } of entries) {
      if (ready === 0 || begun.has(card.id)) continue;
      card.sortIdx = this.#sortings;
      begun.add(card.id);
    }
    this.#begun = begun;
  }

  async #reappear(card: TaskViewComponent): Promise<void> {
    await card.animateDisappear();
    if (card.isValid) void card.animateAppear();
  }

  /** Ignores every sorting but the newest. */
  #arrange(shown: readonly ShownOrder[]): void {
    if (shown !== this.#shown || !this.isValid) return;
    shown.forEach(({ card }, place) => {
      if (card.isValid) card.node.siblingIndex = place;
    });
    this.updateScroll();
  }

  #showEmptiness(): void {
    const { noTasks } = this;
    if (!noTasks) return;
    const wasShown = noTasks.active;
    noTasks.active = this.#cards.size === 0;
    if (wasShown || !noTasks.active) return;
    void noTasks.getComponent(TasksAvailabilityViewComponent)?.animateAppear();
  }

  /** Looks again if the shop had no sale so far: one may have begun while the board is open. */
  #lookForSale(): void {
    if (!this.#sale.isOn) this.#showSale();
  }

  #showSale(cachedOnly = false): void {
    if (!this.#sale.refresh(cachedOnly)) return;
    for (const { order, card } of this.#shown) if (card.isValid) card.updateSale(order, this.#sale.items);
  }
}
