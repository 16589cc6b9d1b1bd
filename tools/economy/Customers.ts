import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeOrder, MergeOrderList } from '#scripts/merge-game/orders/MergeOrder';
import { type Thing, thing } from './things';

export interface Order {
  parts: readonly (readonly [thing: Thing, count: number])[];
  money: number;
}

const SHOWN = 4;

export const readOrder = ({ parts, reward }: Pick<MergeOrder, 'parts' | 'reward'>): Order => ({
  parts: Object.entries(parts).map(([name, count]) => [thing(name as MergeItemName), count] as const),
  money: reward[0].amount,
});

/** Who waits beside the board: group after group, and of each as many as the room's work still costs. */
export class Customers {
  private group = 0;
  private coming: Order[] = [];
  private shown: Order[] = [];

  constructor(
    private readonly list: MergeOrderList,
    private readonly needed: () => number,
  ) {}

  get orders(): readonly Order[] {
    if (this.shown.length === 0 && this.coming.length === 0) this.call();
    while (this.shown.length < SHOWN && this.coming.length > 0) this.shown.push(this.coming.shift()!);
    return this.shown;
  }

  leave(order: Order): void {
    this.shown = this.shown.filter((other) => other !== order);
  }

  private call(): void {
    let needed = this.needed();
    if (needed <= 0) return;
    // Who needs more than all of them pay is asked for the last group once more.
    const group = this.list[Math.min(this.group++, this.list.length - 1)];
    for (const order of group) {
      if (needed <= 0) break;
      if (order.payload?.availByMoney) needed -= order.reward[0].amount;
      this.coming.push(readOrder(order));
    }
  }
}
