import type { Order } from './Customers';
import type { Room } from './rooms';
import type { Thing } from './things';

/** An item that gives others when it is tapped. */
export interface Source {
  thing: Thing;
  /** What is left of its charge. At 0 it rests. */
  left: number;
}

/** What a player sees of a merge board, and what he can do there. */
export interface Board {
  /** Places in the player's bag, which holds things like the board does. */
  bag: number;
  /** Empty places. */
  readonly free: number;
  readonly sources: readonly Source[];
  /** All other things that can be moved, with the number of each. */
  readonly things: ReadonlyMap<Thing, number>;
  readonly orders: readonly Order[];
  /**
   * Opens a room. From then on its customers come, as long as `needed` is above 0: the coins that the room's
   * tasks cost beyond those that the player has.
   */
  enter(room: Room, needed: () => number): void;
  /** Updates the board after time has passed, and merges what lies under webs with loose things like it. */
  look(): void;
  add(gift: Thing): void;
  /** Returns what the tap gives. Coins and energy don't stay on the board. */
  tap(source: Source): Thing;
  /** Merges two of these into the next level. */
  merge(one: Thing): void;
  sell(one: Thing): void;
  serve(order: Order): void;
}
