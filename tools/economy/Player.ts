import type { Board, Source } from './Board';
import type { Order } from './Customers';
import { isBox, isOrdered, makersOf, piecesPerTap, type Thing } from './things';

export type Move =
  | { act: 'serve'; order: Order }
  | { act: 'merge' | 'sell'; thing: Thing }
  | { act: 'tap'; source: Source }
  /** Every item that could help is refilling. */
  | { act: 'wait' };

/** How to get the items that an order still lacks. */
interface Way {
  /** Estimated number of taps until all of them are there. */
  taps: number;
  /** The item to tap. Missing while it rests. */
  source?: Source;
}

const NO_WAY: Way = { taps: Number.POSITIVE_INFINITY };

/** Decides on moves that lead to the visible orders, the nearest one first. */
export class Player {
  /** What the orders ask for. */
  private readonly wanted = new Map<Thing, number>();
  /** The highest level that is worth merging for them, by line. */
  private readonly goals = new Map<string, number>();
  /** The same for all orders that the player has ever seen. */
  private readonly seen = new Map<string, number>();

  constructor(private readonly board: Board) {}

  decide(): Move {
    this.look();
    const { orders, free } = this.board;
    const order = orders.find(({ parts }) => parts.every(([part, count]) => this.count(part) >= count));
    if (order) return { act: 'serve', order };
    const pair = this.findPair(this.goals) ?? (free > 0 ? undefined : this.findPair(this.seen));
    if (pair) return { act: 'merge', thing: pair };
    const spare = free > 0 ? undefined : this.findSpare();
    return spare ? { act: 'sell', thing: spare } : this.tap();
  }

  private look(): void {
    this.wanted.clear();
    this.goals.clear();
    for (const { parts } of this.board.orders) for (const [part, count] of parts) this.addGoal(part, count);
  }

  /** Also aims at whatever gives the thing, if that has to be merged first. */
  private addGoal(one: Thing, count: number): void {
    const { line, level } = one;
    for (const levels of [this.goals, this.seen]) levels.set(line, Math.max(level, levels.get(line) ?? 0));
    if (!one.work) this.wanted.set(one, (this.wanted.get(one) ?? 0) + count);
    for (const maker of makersOf(line)) this.addGoal(maker, 1);
  }

  private count(one: Thing): number {
    return this.board.things.get(one) ?? 0;
  }

  private countSpare(one: Thing): number {
    return this.count(one) - (this.wanted.get(one) ?? 0);
  }

  /** Returns the smallest spare pair that may grow to these levels. Boxes and unordered things always may. */
  private findPair(levels: ReadonlyMap<string, number>): Thing | undefined {
    const canGrow = ({ line, level, next }: Thing): boolean =>
      next !== undefined && (isBox(line) || !isOrdered(line) || level < (levels.get(line) ?? 0));
    let found: Thing | undefined;
    for (const one of this.board.things.keys())
      if (canGrow(one) && this.countSpare(one) >= 2 && !(found && found.level <= one.level)) found = one;
    return found ?? this.findBoxPair();
  }

  /** Returns a box of which there are two. */
  private findBoxPair(): Thing | undefined {
    const boxes = this.board.sources
      .map(({ thing }) => thing)
      .filter(({ line, next }) => next && isBox(line));
    return boxes.find((box, at) => boxes.indexOf(box) < at);
  }

  /** Returns what the player misses least: something small, or something that he has several of. */
  private findSpare(): Thing | undefined {
    const numbers = new Map<Thing, number>();
    for (const [one, count] of this.board.things)
      if (this.countSpare(one) > 0 && one.level >= (this.goals.get(one.line) ?? 0)) numbers.set(one, count);
    for (const { thing } of this.board.sources)
      if (thing.work!.getsUsedUp) numbers.set(thing, (numbers.get(thing) ?? 0) + 1);
    const loss = (one: Thing): number => one.pieces / numbers.get(one)! ** 2;
    return [...numbers.keys()].sort((one, other) => loss(one) - loss(other))[0];
  }

  private tap(): Move {
    const { sources, orders } = this.board;
    const gift = sources.find(({ thing, left }) => left > 0 && !thing.work!.takesEnergy);
    if (gift) return { act: 'tap', source: gift };
    const ways = orders.map((order) => this.wayToOrder(order)).sort((one, other) => one.taps - other.taps);
    const isLost = ways.every(({ taps }) => taps === NO_WAY.taps);
    // If the right box is missing, its parts may come from the others.
    const source = isLost ? sources.find(({ left }) => left > 0) : ways.find((way) => way.source)?.source;
    return source ? { act: 'tap', source } : { act: 'wait' };
  }

  private wayToOrder({ parts }: Order): Way {
    let taps = 0;
    let source: Source | undefined;
    for (const [part, count] of parts) {
      if (this.count(part) >= count) continue;
      const way = this.wayTo(part.line, count * part.pieces - this.piecesUpTo(part));
      taps += way.taps;
      source ??= way.source;
    }
    return { taps, source };
  }

  private piecesUpTo({ line, level }: Thing): number {
    let pieces = 0;
    for (const [one, count] of this.board.things)
      if (one.line === line && one.level <= level) pieces += one.pieces * count;
    return pieces;
  }

  /** Returns the way to this many pieces of the first level. A new source is merged only if there is none. */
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

  /** Returns the way to something that has to be merged before it can give this line. */
  private wayToMaker(line: string, missing: number): Way {
    let best = NO_WAY;
    for (const maker of makersOf(line)) {
      const taps = missing / piecesPerTap(maker, line);
      const way = this.wayTo(maker.line, maker.pieces - this.piecesUpTo(maker));
      const all = taps + way.taps * Math.ceil(taps / maker.work!.count);
      if (all < best.taps) best = { taps: all, source: way.source };
    }
    return best;
  }
}
