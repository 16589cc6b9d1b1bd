/*
 * Shows the orders as cards and plays how customers come, pay and go. A card takes a slot in
 * _cards, and the slot's index is also that of its place in the scene. Slots are freed and taken
 * before the animations end, so the list is ahead of what can be seen, and add waits for the old
 * card to be destroyed. A click on a ready card only reports the order; the card leaves when
 * complete is called.
 */
import {
  Button,
  CLICK,
  delay,
  ease,
  instantiateFrom,
  Label,
  Layout,
  type Node,
  run,
  Sprite,
  scaleTo,
  sequence,
  type Vec2,
} from '@quorvane/stage';
import type { Task } from '@quorvane/tesselix/engine';
import { itemPicture, playSound, portrait, resourcePicture } from './art';
import type { Flights } from './Flights';
import { breathe, bump, rest } from './moves';

/**
 * A card has one part for each single piece asked for, and isReady is the look it has now, which
 * may be behind the order until _showState runs.
 */
interface Card {
  order: Task;
  node: Node;
  parts: { node: Node; type: string }[];
  isReady: boolean;
}

/** Something taken off the board for an order, and where it lay. */
export interface HandedItem {
  type: string;
  from: Vec2;
}

const create = (name: string): Node => instantiateFrom(`resources/merge/scene/${name}`);

/** The customers who wait, each in a place of their own. */
export class OrderList {
  /**
   * As long as _places, with null for a slot that is free.
   */
  private readonly _cards: (Card | null)[];

  constructor(
    private readonly _places: readonly Node[],
    private readonly _flights: Flights,
    private readonly _handIn: (order: Task) => void,
  ) {
    this._cards = _places.map(() => null);
  }

  /** A new customer comes when the one before has left. */
  async add(order: Task): Promise<void> {
    // Needs a free slot. The board keeps at most three orders and the scene makes three places, so
    // complete has to be called for the old order before add for the new one.
    const index = this._cards.indexOf(null);
    const card = this._createCard(order);
    // Taken before the wait below, or another add in the meantime would choose the same slot.
    this._cards[index] = card;
    const place = this._places[index];
    // The card before may still be shrinking here although its slot is free. The new one waits
    // until that node is destroyed, so two never overlap.
    const last = place.children.at(-1);
    if (last) await new Promise<void>((left) => last.whenDestroyed(left));
    place.addChild(card.node);
    card.node.scale = 0;
    await run(card.node, ease(scaleTo(0.3, 1), 'backOut'));
  }

  update(orders: readonly Task[]): void {
    for (const card of this._cards) if (card && orders.includes(card.order)) this._showState(card);
  }

  /** The items go to the customer, who pays and leaves. */
  async complete(order: Task, items: readonly HandedItem[]): Promise<void> {
    const index = this._cards.findIndex((card) => card?.order === order);
    const card = this._cards[index];
    if (!card) return;
    // Freed at once, so a new order can claim the slot, and update and remind no longer touch a
    // card that is leaving.
    this._cards[index] = null;
    // The card stays visible for a while, and a second click must not hand the order in again.
    card.node.getComponent(Button)!.interactable = false;
    playSound('completeTask');
    // The customer pays once the last item has arrived; the items themselves fly side by side.
    await Promise.all(items.map((item) => this._take(card, item)));
    const rewards = card.node.find('content/rewards')!;
    // Rewards are matched to their pictures by index, which works because _createCard adds them in
    // the order of order.reward.
    const paid = order.reward.map(({ resource, amount }, i) =>
      this._flights.pay(Number(resource), Number(amount), rewards.children[i]),
    );
    // The coins are already on their way while the card waits and shrinks for 0.55 seconds in all.
    // They fly on a layer of their own, so destroying the card doesn't take them along.
    await run(card.node, sequence(delay(0.35), ease(scaleTo(0.2, 0), 'backIn')));
    card.node.destroy();
    await Promise.all(paid);
  }

  /** Reminds of an order that only has to be handed in. */
  remind(): void {
    for (const card of this._cards) if (card?.isReady) bump(card.node, 1.06);
  }

  private async _take(card: Card, { type, from }: HandedItem): Promise<void> {
    const part = card.parts.find((each) => each.type === type);
    if (part) await this._flights.carry(itemPicture(type), from, part.node);
  }

  private _createCard(order: Task): Card {
    const node = create('order');
    // An order for two of one type and one of another gives three parts, so each piece gets its
    // own mark.
    const parts = Object.entries(order.parts).flatMap(([type, amount]) =>
      Array.from({ length: amount }, () => ({ type, node: create('orderPart') })),
    );
    const row = node.find('content/parts')!;
    for (const part of parts) {
      part.node.child('sprite')!.getComponent(Sprite)!.spriteFrame = itemPicture(part.type);
      row.addChild(part.node);
    }
    row.getComponent(Layout)?.refresh();
    for (const { resource, amount } of order.reward) {
      const reward = create('orderReward');
      reward.child('icon')!.getComponent(Sprite)!.spriteFrame = resourcePicture(Number(resource));
      reward.child('amount')!.getComponent(Label)!.string = String(amount);
      node.find('content/rewards')!.addChild(reward);
    }
    const card: Card = { order, node, parts, isReady: false };
    node.on(CLICK, () => this._tap(card));
    // Called before the card has a parent, which is why _setReady plays no sound for an order that
    // can be met from the start.
    this._showState(card);
    return card;
  }

  private _tap({ order, node, isReady }: Card): void {
    if (isReady) this._handIn(order);
    else bump(node, 1.03);
  }

  private _showState(card: Card): void {
    const { order, node } = card;
    // A copy, because the loop below counts it down and the order's own state must stay as it is.
    const present = { ...order.state };
    for (const { type, node: part } of card.parts) {
      // Each part uses up one piece. With two parts of a type and one piece there, the first sees
      // 1 and is marked present, the second sees 0 and is missing. A type without an entry gives
      // NaN, which also counts as missing.
      const isThere = present[type]-- > 0;
      part.child('present')!.active = isThere;
      part.child('missing')!.active = !isThere;
      part.child('check')!.active = isThere;
    }
    // Only a change goes through, so repeated updates don't play the sound or start the breathing
    // again.
    if (order.isActive !== card.isReady) this._setReady(card, order.isActive);
    const face = node.find('content/portrait/face')!.getComponent(Sprite)!;
    // Comes after _setReady, as the face depends on the new value of isReady.
    face.spriteFrame = portrait(String(order.payload['customer']), card.isReady);
  }

  /** A card that can be handed in breathes. */
  private _setReady(card: Card, isReady: boolean): void {
    const { node } = card;
    card.isReady = isReady;
    if (isReady && node.parent) playSound('showGreenMark');
    for (const look of ['content/card', 'content/portrait/frame', 'content/pay']) {
      node.find(`${look}/ready`)!.active = isReady;
      node.find(`${look}/idle`)!.active = !isReady;
    }
    const content = node.child('content')!;
    if (isReady) breathe(content);
    else rest(content);
  }
}
