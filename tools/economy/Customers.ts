import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeOrder, MergeOrderList } from '#scripts/merge-game/orders/MergeOrder';
import { type OrderEvent, pointsFor } from './eventPoints';
import { type Thing, thing } from './things';

export interface Order {
  parts: readonly (readonly [thing: Thing, count: number])[];
  money: number;
  /** Its pay counts towards what the room still needs. */
  counts: boolean;
  /** Extra points while one of these events runs. */
  points: Record<OrderEvent, number>;
}

const MAX_SHOWN = 4;
/** An order is big if its things are made of more pieces of the first level than this. */
const BIG_ORDER = 24;

export const readOrder = ({ parts, reward, payload }: Omit<MergeOrder, 'type'>): Order => ({
  parts: Object.entries(parts).map(([name, count]) => [thing(name as MergeItemName), count] as const),
  money: reward[0].amount,
  counts: Boolean(payload?.availByMoney),
  points: { officePartyNew: pointsFor('officePartyNew', reward), swimDay: pointsFor('swimDay', reward) },
});

export const isBig = ({ parts }: Order): boolean =>
  parts.reduce((sum, [{ pieces }, count]) => sum + pieces * count, 0) > BIG_ORDER;

/** The customers beside the board. Of each group, only as many come as the room's work still needs. */
export class Customers {
  /** Index of the next group. */
  private group = 0;
  /** Orders of the current group that the room hasn't needed yet. */
  private remaining: Order[] = [];
  /** Orders for which there is no place beside the board yet. */
  private coming: Order[] = [];
  private shown: Order[] = [];

  constructor(
    private readonly list: MergeOrderList,
    private readonly needed: () => number,
  ) {}

  get orders(): readonly Order[] {
    if (this.shown.length === 0 && this.coming.length === 0) this.call();
    this.shown.push(...this.coming.splice(0, MAX_SHOWN - this.shown.length));
    return this.shown;
  }

  leave(order: Order): void {
    this.shown = this.shown.filter((other) => other !== order);
  }

  private call(): void {
    // If all groups together don't pay enough, the last one comes again.
    if (this.remaining.length === 0)
      this.remaining = this.list[Math.min(this.group++, this.list.length - 1)].map(readOrder);
    for (let needed = this.needed(); needed > 0 && this.remaining.length > 0; ) {
      const order = this.remaining.shift()!;
      if (order.counts) needed -= order.money;
      this.coming.push(order);
    }
  }
}
