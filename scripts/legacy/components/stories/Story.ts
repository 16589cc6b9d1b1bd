import type { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { itemGroups } from '#scripts/configs/meta/itemGroups';

/** Something that happens on stage. What it promises is waited for. */
export type Cue = () => unknown;

/** A dialog by its name, or a cue. */
export type Beat = string | Cue;

type OneOrMore<T> = T | readonly T[];

export type Condition =
  /** A group of the room's tasks, or one task out of it, by what stands in the room. */
  | { readonly group: number; readonly task?: number }
  /** A task that is ticked off. */
  | { readonly task: number }
  | 'cleaned'
  | 'halfAward'
  /** All is decorated, rewarded, and the next room open. */
  | 'finished'
  | { readonly placed: keyof typeof itemGroups }
  | { readonly resource: keyof typeof resourcesEnum; readonly atLeast: number }
  /** Of the merge board. */
  | { readonly tutorial: string }
  | (() => boolean);

/** When the story moves on, if not once the interface is back. */
export type Pace =
  /** Before the scene: it never plays twice. */
  | 'first'
  /** With the end of the scene, while the interface comes back. */
  | 'early'
  /** With the end of the scene; the interface stays away for what follows. */
  | 'onward'
  /** At once and only to `next`, if there is one: the scene plays once for every visit, and somebody else goes on. */
  | 'stays';

export interface StoryStep {
  /** All of it; without one the step is due at once. */
  readonly when?: OneOrMore<Condition>;
  /** One after the other, with the interface still in sight: people change places. */
  readonly before?: OneOrMore<Cue>;
  /** One after the other, with the interface hidden. */
  readonly play?: OneOrMore<Beat>;
  /** Once the interface is back. */
  readonly after?: OneOrMore<Cue>;
  /** Without one the next in the table; after the last step its number and one. */
  readonly next?: number;
  readonly pace?: Pace;
  /** Values of old saves that have come to mean this step. They stay, as others read them. */
  readonly also?: readonly number[];
  /** The counter takes the step's number at once, whichever value has led here. */
  readonly pins?: true;
  /** The interface stays away until somebody else goes on with the story. */
  readonly keepsStage?: true;
  /** The next step waits for the next check of the room. */
  readonly rests?: boolean;
  /** With this step the player goes on to the next room. */
  readonly leaves?: boolean;
}

export interface Story {
  /** The first that is due is played. Others read the numbers, too: they never change. */
  readonly steps: Readonly<Record<number, OneOrMore<StoryStep>>>;
  /** The early rooms share one counter for the whole game; this is where it stands at least. */
  readonly sharedFrom?: number;
  /** At every check, whatever is due. */
  readonly always?: Cue;
}

export const listOf = <T>(some: OneOrMore<T> | undefined): readonly T[] =>
  some === undefined ? [] : Array.isArray(some) ? some : [some as T];
