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
  /** Places in the player's bag, where things wait as well as on the board. */
  bag: number;
  /** Empty places. */
  readonly free: number;
  readonly sources: readonly Source[];
  /** What can be moved, with its number. */
  readonly things: ReadonlyMap<Thing, number>;
  readonly orders: readonly Order[];
  /** From now on this room's customers come, as long as its work costs more than the player has. */
  enter(room: Room, needed: () => number): void;
  /** Time has passed. */
  look(): void;
  add(gift: Thing): void;
  /** Says what has come. Coins and energy don't stay on the board. */
  tap(source: Source): Thing;
  /** Two into the next one. */
  merge(one: Thing): void;
  sell(one: Thing): void;
  serve(order: Order): void;
}
