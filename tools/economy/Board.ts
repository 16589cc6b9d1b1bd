import type { Order } from './Customers';
import type { Room } from './rooms';
import type { Thing } from './things';

/** Something that gives for a tap. */
export interface Source {
  thing: Thing;
  /** Of its charge; with none it rests. */
  left: number;
}

/** What a player sees of a merge board, and what he can do there. */
export interface Board {
  /** Empty cells. */
  readonly free: number;
  readonly sources: readonly Source[];
  /** What can be moved, with its number. */
  readonly things: ReadonlyMap<Thing, number>;
  readonly orders: readonly Order[];
  /** The orders are now those of this room, as long as it needs money beyond the player's own. */
  enter(room: Room, needed: () => number): void;
  /** Time has passed. */
  look(): void;
  add(gift: Thing): void;
  /** Says what has come. Coins and energy are taken at once. */
  tap(source: Source): Thing;
  /** Two into the next one. */
  merge(one: Thing): void;
  sell(one: Thing): void;
  serve(order: Order): void;
}
