import type { Random } from '@quorvane/corebits';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { MainStateConfig } from '#scripts/merge-game/configs/main/MainStateConfig';
import type { Board, Source } from './Board';
import { Customers, type Order } from './Customers';
import { draw } from './draw';
import type { Room } from './rooms';
import { type Thing, thing } from './things';

interface Box extends Source {
  /** When its whole charge will be back. */
  fullAt: number;
  /** How many times in a row it was emptied. Begins with 0 again after the last of its `rests`. */
  emptied: number;
}

const { rows, cols } = MainStateConfig.tiles;
const CELLS = rows * cols;
/** The cell in which the first lesson leaves a generator. The player opens the boxes from there. */
const START = { row: 2, col: 4 };
/** Cells of the start board without a box. */
const FIRST_OPEN = 3;
/** How many boxes a merge opens on the real board, on average. */
const OPENED_BY_MERGE = 0.3;

/** Returns what the boxes of the start board hold, the nearest to `START` first. */
function boxedThings(): Thing[] {
  const { cells = [] } = MainStateConfig.tiles;
  const distance = ({ row, col }: { row: number; col: number }): number =>
    Math.hypot(row - START.row, col - START.col);
  return [...cells]
    .sort((one, other) => distance(one) - distance(other))
    .flatMap(({ entity }) => Object.keys((entity as { box?: { entities: object } }).box?.entities ?? {}))
    .map((name) => thing(name as MergeItemName));
}

/** A board that only knows which things it holds and how much room is left, but not where they are. */
export class ModelBoard implements Board {
  readonly things = new Map<Thing, number>();
  readonly sources: Box[] = [];
  bag = 0;
  private customers = new Customers([], () => 0);
  private readonly boxed = boxedThings();
  /** Things under a web. A merge with one of their kind frees them. */
  private readonly webbed: Thing[] = [];
  /** Cells and places in the bag that things take, without those in boxes and under webs. */
  private used = 0;
  private merges = 0;

  constructor(
    private readonly random: Random,
    /** Returns the time in seconds. */
    private readonly now: () => number,
  ) {
    // The generator from the first lesson.
    this.add(thing('design-box-4'));
  }

  get free(): number {
    return CELLS + this.bag - this.boxed.length - this.webbed.length - this.used;
  }

  get orders(): readonly Order[] {
    return this.customers.orders;
  }

  enter(room: Room, needed: () => number): void {
    this.customers = new Customers(room.orders, needed);
  }

  look(): void {
    for (const box of this.sources)
      if (box.left === 0 && box.fullAt <= this.now()) box.left = box.thing.work!.count;
    for (let at = this.findWeb(); at >= 0; at = this.findWeb()) {
      // The thing under the web and the loose one like it become the next level.
      const [web] = this.webbed.splice(at, 1);
      this.sell(web);
      this.add(web.next!);
      this.openBoxes();
    }
  }

  add(one: Thing): void {
    this.used++;
    if (one.work) this.sources.push({ thing: one, left: one.work.count, fullAt: 0, emptied: 0 });
    else this.things.set(one, (this.things.get(one) ?? 0) + 1);
  }

  tap(source: Source): Thing {
    const box = source as Box;
    const { gives, rests, leaves } = box.thing.work!;
    box.left--;
    if (rests.length > 0) this.rest(box);
    else if (box.left === 0) {
      this.remove(box);
      if (leaves) this.add(leaves);
    }
    const given = draw(gives, this.random);
    if (!given.definition.resource) this.add(given);
    return given;
  }

  merge(one: Thing): void {
    this.sell(one);
    this.sell(one);
    this.add(one.next!);
    this.openBoxes();
  }

  /** Takes a thing away. Merged and delivered ones go in the same way. */
  sell(one: Thing): void {
    if (one.work) {
      this.remove(this.sources.find((each) => each.thing === one)!);
      return;
    }
    this.used--;
    const rest = this.things.get(one)! - 1;
    if (rest > 0) this.things.set(one, rest);
    else this.things.delete(one);
  }

  serve(order: Order): void {
    for (const [part, count] of order.parts) for (let i = 0; i < count; i++) this.sell(part);
    this.customers.leave(order);
  }

  private findWeb(): number {
    const isThere = (one: Thing): boolean =>
      one.work ? this.sources.some((source) => source.thing === one) : this.things.has(one);
    return this.webbed.findIndex((one) => one.next !== undefined && isThere(one));
  }

  private openBoxes(): void {
    this.merges++;
    if (this.merges * OPENED_BY_MERGE < CELLS - this.boxed.length - FIRST_OPEN) return;
    const opened = this.boxed.shift();
    if (opened) this.webbed.push(opened);
  }

  private remove(box: Box): void {
    this.used--;
    this.sources.splice(this.sources.indexOf(box), 1);
  }

  /**
   * Adds the time until the part of the charge that a tap has used is back. An empty box gives again only
   * when it is full.
   */
  private rest(box: Box): void {
    const { rests, count } = box.thing.work!;
    const now = this.now();
    const time = rests[box.emptied];
    // It has been full for as long as it takes to fill.
    if (now > box.fullAt + time * count) box.emptied = 0;
    box.fullAt = Math.max(box.fullAt, now) + time;
    if (box.left === 0) box.emptied = (box.emptied + 1) % rests.length;
  }
}
