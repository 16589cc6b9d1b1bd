import type { Board, Source } from './Board';
import type { Order } from './Customers';
import { isBox, isOrdered, makerLines, makersOf, piecesPerTap, type Thing } from './things';

export type Move =
  | { act: 'serve'; order: Order }
  | { act: 'merge' | 'sell'; thing: Thing }
  | { act: 'tap'; source: Source }
  /** All that he needs has to fill up first. */
  | { act: 'wait' };

interface Way {
  /** Estimated until there is enough. */
  taps: number;
  /** None while it rests. */
  source?: Source;
}

const NO_WAY: Way = { taps: Number.POSITIVE_INFINITY };
/** With fewer empty cells he tidies up. */
const TIGHT = 3;
const MEMORY = 24;

/** Aims at the orders in sight, and first at the one that is nearest. */
export class Player {
  private orders: readonly Order[] = [];
  /** What the orders ask for. */
  private readonly kept = new Map<Thing, number>();
  private readonly goals = new Map<string, number>();

  /** What he has been asked for, the latest last. */
  private readonly asked = new Set<Thing>();

  constructor(private readonly board: Board) {}

  /** The next move at the board. */
  decide(): Move {
    const { orders } = this.board;
    this.look(orders);
    const order = orders.find(({ parts }) => parts.every(([part, count]) => this.count(part) >= count));
    if (order) {
      for (const [part] of order.parts) this.remember(part);
      return { act: 'serve', order };
    }
    const pair = this.findPair((one) => this.isPart(one));
    if (pair) return { act: 'merge', thing: pair };
    return (this.board.free < TIGHT && this.tidy()) || this.tap();
  }

  private look(orders: readonly Order[]): void {
    this.orders = orders;
    this.kept.clear();
    this.goals.clear();
    for (const [part, count] of orders.flatMap(({ parts }) => parts)) this.aimAt(part, count);
  }

  /** Also at what gives it, where that has to be merged first. */
  private aimAt(one: Thing, count: number): void {
    const { line, level } = one;
    this.goals.set(line, Math.max(level, this.goals.get(line) ?? 0));
    if (!one.work) this.kept.set(one, (this.kept.get(one) ?? 0) + count);
    for (const maker of makersOf(line)) this.aimAt(maker, 1);
  }

  private remember(part: Thing): void {
    for (const maker of makersOf(part.line)) this.remember(maker);
    this.asked.delete(part);
    this.asked.add(part);
    if (this.asked.size > MEMORY) for (const oldest of this.asked) return void this.asked.delete(oldest);
  }

  /** That somebody is likely to ask for next. */
  private highest(line: string): number {
    let level = this.goals.get(line) ?? 0;
    for (const part of this.asked) if (part.line === line) level = Math.max(level, part.level);
    return level;
  }

  private count(one: Thing): number {
    return this.board.things.get(one) ?? 0;
  }

  /** Two of them are needed for something bigger, and there is not enough of the sizes in between. */
  private isPart({ line, next }: Thing): boolean {
    if (isBox(line) || !isOrdered(line)) return true;
    let between = 0;
    for (let bigger = next; bigger && bigger.level <= this.goalOf(line); bigger = bigger.next) {
      const spare = this.count(bigger) - (this.kept.get(bigger) ?? 0);
      if (bigger.work) return true;
      if (spare < 0 && between < -spare * bigger.pieces) return true;
      between += Math.max(0, spare) * bigger.pieces;
    }
    return false;
  }

  private goalOf(line: string): number {
    return this.goals.get(line) ?? makerLines.get(line)?.level ?? 0;
  }

  /** Of those that are of use, the smallest. */
  private findPair(isWanted: (one: Thing) => boolean): Thing | undefined {
    let found: Thing | undefined;
    for (const [one, count] of this.board.things) {
      if (!one.next || (found && found.level <= one.level) || !isWanted(one)) continue;
      if (count - (this.kept.get(one) ?? 0) >= 2) found = one;
    }
    return found ?? this.findBoxes();
  }

  private findBoxes(): Thing | undefined {
    const { sources } = this.board;
    const isPair = ({ thing }: Source, at: number): boolean =>
      isBox(thing.line) &&
      thing.next !== undefined &&
      sources.findIndex((other) => other.thing === thing) < at;
    return sources.find(isPair)?.thing;
  }

  private tidy(): Move | undefined {
    const pair = this.findPair(({ line, level }) => level < this.highest(line));
    if (pair) return { act: 'merge', thing: pair };
    let least: Thing | undefined;
    let worth = Number.POSITIVE_INFINITY;
    const consider = (one: Thing, count: number): void => {
      const its = this.worthOf(one, count);
      if (its >= worth) return;
      least = one;
      worth = its;
    };
    for (const [one, count] of this.board.things) if (this.isSpare(one)) consider(one, count);
    for (const { thing } of this.board.sources)
      if (thing.work!.isUsedUp)
        consider(thing, this.board.sources.filter((other) => other.thing === thing).length);
    return least && { act: 'sell', thing: least };
  }

  private isSpare(one: Thing): boolean {
    if (isBox(one.line) || this.count(one) <= (this.kept.get(one) ?? 0)) return false;
    return one.level >= (this.goals.get(one.line) ?? 0);
  }

  /** The more there are of it, the less he needs one. */
  private worthOf({ line, level, pieces }: Thing, count: number): number {
    const highest = this.highest(line);
    // Too big for what people ask here, and it pays.
    if (highest > 0 && level > highest) return -pieces;
    return ((highest > 0 ? 3 : 1) * pieces) / count ** 2;
  }

  private tap(): Move {
    const free = this.board.sources.find(({ thing, left }) => left > 0 && !thing.work!.takesEnergy);
    if (free && this.board.free > 0) return { act: 'tap', source: free };
    let best = NO_WAY;
    for (const order of this.orders) {
      const way = this.wayToOrder(order);
      if (way.source && way.taps < best.taps) best = way;
    }
    return best.source ? { act: 'tap', source: best.source } : { act: 'wait' };
  }

  private wayToOrder({ parts }: Order): Way {
    let taps = 0;
    let source: Source | undefined;
    for (const [part, count] of parts) {
      if (this.count(part) >= count) continue;
      const way = this.wayTo(part.line, count * part.pieces - this.piecesBelow(part));
      taps += way.taps;
      source ??= way.source;
    }
    return { taps, source };
  }

  private piecesBelow({ line, level }: Thing): number {
    let pieces = 0;
    for (const [one, count] of this.board.things)
      if (one.line === line && one.level <= level) pieces += one.pieces * count;
    return pieces;
  }

  private wayTo(line: string, pieces: number): Way {
    const missing = Math.max(1, pieces);
    let best = NO_WAY;
    for (const source of this.board.sources) {
      const rate = piecesPerTap(source.thing, line);
      if (rate === 0) continue;
      const taps = missing / rate;
      const isBetter = source.left > 0 && (!best.source || taps < best.taps);
      if (isBetter || best === NO_WAY) best = { taps, source: source.left > 0 ? source : undefined };
    }
    return best === NO_WAY ? this.wayToMaker(line, missing) : best;
  }

  /** What gives it has to be merged first. */
  private wayToMaker(line: string, missing: number): Way {
    let best = NO_WAY;
    for (const maker of makersOf(line)) {
      const taps = missing / piecesPerTap(maker, line);
      const way = this.wayTo(maker.line, maker.pieces - this.piecesBelow(maker));
      const all = taps + way.taps * Math.ceil(taps / maker.work!.count);
      if (all < best.taps) best = { taps: all, source: way.source };
    }
    return best;
  }
}
