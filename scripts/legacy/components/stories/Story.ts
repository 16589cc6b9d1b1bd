import type { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { itemGroups } from '#scripts/configs/meta/itemGroups';

/** Something that happens on stage. If it returns a promise, the story waits for it. */
export type Cue = () => unknown;

/** A dialog by its name, or a cue. */
export type DialogOrCue = string | Cue;

type OneOrMore<T> = T | readonly T[];

export type Condition =
  /** A group of the room's tasks, or one of them, is done. It is enough that its furniture is in the room. */
  | { readonly group: number; readonly task?: number }
  /** A task that is marked as completed. */
  | { readonly task: number }
  /** The room's first cleaning is over. */
  | 'cleaned'
  /** The player has received the prize for half of the room's tasks. */
  | 'halfAward'
  /** Everything is decorated and rewarded, and the next room is open. */
  | 'finished'
  /** Furniture of this group stands in the room. */
  | { readonly placed: keyof typeof itemGroups }
  | { readonly resource: keyof typeof resourcesEnum; readonly atLeast: number }
  /** A completed lesson of the merge board. */
  | { readonly tutorial: string }
  | (() => boolean);

/** When the story moves on to the next step. */
export type MovesOn =
  /** Before the scene, which therefore never plays twice. */
  | 'beforeScene'
  /** At the end of the scene, without waiting for the interface to come back. */
  | 'atEnd'
  /** After everything else, once the interface is back. */
  | 'afterwards'
  /** Other code moves it on, or another step with the same number. */
  | 'never';

export interface StoryStep {
  /** All conditions must hold. Without any, the step is due at once. */
  readonly when?: OneOrMore<Condition>;
  /** Run one after the other while the interface is still in sight: characters change places. */
  readonly before?: OneOrMore<Cue>;
  /** Played one after the other, with the interface hidden. */
  readonly play?: OneOrMore<DialogOrCue>;
  /** Run once the interface is back. With `atEnd`, or if it stays hidden, they don't wait. */
  readonly after?: OneOrMore<Cue>;
  /** Number of the next step. By default the next in the table, or the last step's number plus one. */
  readonly next?: number;
  /** By default `afterwards`, and `atEnd` for a step with `leaves`. */
  readonly movesOn?: MovesOn;
  /** Counter values of old saves that now mean this step. Other code reads them, so they aren't converted. */
  readonly formerNumbers?: readonly number[];
  /** Sets the counter to the step's number at once, whichever value has led here. */
  readonly setsCounter?: true;
  /** The interface stays hidden for what follows. */
  readonly keepsHudHidden?: true;
  /** The next step waits for the next check of the room, and this one plays only once per visit. */
  readonly rests?: boolean;
  /** The player goes on to the next room, and the story rests. The rooms of events have no such step. */
  readonly leaves?: boolean;
}

/** The story of a room. Its plot and dialogs are in the file of the same name in `assets/dialogs`. */
export interface Story {
  /**
   * By the value of the story's counter; of several steps, the first that is due is played. Other code reads
   * the numbers, too, so they never change: a new step in between gets a fraction.
   */
  readonly steps: Readonly<Record<number, OneOrMore<StoryStep>>>;
  /** The early rooms share one counter for the whole game; this is its lowest value in this room. */
  readonly sharedCounterStart?: number;
  /** Runs at every check, whether or not a step is due. */
  readonly always?: Cue;
}

export const listOf = <T>(some: OneOrMore<T> | undefined): readonly T[] =>
  some === undefined ? [] : Array.isArray(some) ? some : [some as T];
