import type { Node, Prefab } from '@quorvane/stage';
import type { ScenarioStep } from '../ScenarioStep';

export interface SpeechEmotion {
  /** The emotion while the speech is being typed. */
  speech?: string;
  /** The emotion after that. */
  complete?: string;
}

/** Who speaks, and with which emotion. */
export type Speech = string | { speaker: string; emotion?: SpeechEmotion };

export interface DialogRecord {
  id?: string;
  /** The key of the text. For a list of speeches, an index is appended: "key.0", "key.1". */
  translation?: string;
  speech?: Speech | readonly Speech[];
  /** The heroes who take part. */
  speakers?: Readonly<Record<string, { emotion?: SpeechEmotion }>>;
  /** Stored in the dialog box, for event listeners. */
  options?: unknown;
}

export interface DialogStep extends ScenarioStep {
  /** The target in which the dialog box is placed. */
  holder: unknown;
  /** The dialog box to create if the holder has none. */
  prefab?: Prefab | Node | string;
  /** Stored in the dialog box, for event listeners. */
  id?: unknown;
  dialog?: DialogRecord | readonly DialogRecord[];
  /** The id of the first record to play. */
  dialogBegin?: string;
  /**
   * The id of the first record after which the player has to tap. Between the speeches of one record a tap is
   * always needed.
   */
  dialogStart?: string;
  /** The id of the last record to play. */
  dialogEnd?: string;
  /** Passed to `show` and `hide` of the dialog box. */
  duration?: unknown;
  /** What happens after the speeches; by default "close". */
  state?: DialogState;
  skippable?: boolean;
}

/**
 * "close" removes the dialog box, all others leave it for the next step. "skip" never waits for a tap after a
 * record. The box's `end` is called after the last speech, but not for "stay"; for "end", it is called again
 * after the last tap.
 */
export type DialogState = 'show' | 'close' | 'stay' | 'skip' | 'end';

export function listOf<T>(value: T | readonly T[] | undefined): readonly T[] {
  if (value === undefined || value === null) return [];
  return Array.isArray(value) ? value : [value as T];
}

/**
 * Returns the indexes of the first and the last record that a step plays, and as `start` that of the first
 * one after which the player has to tap. Unknown ids are ignored.
 */
export function rangeOf(
  records: readonly DialogRecord[],
  { dialogBegin, dialogStart, dialogEnd }: DialogStep,
): { begin: number; start: number; end: number } {
  const first = (id: string | undefined, fallback: number): number => {
    const index = id === undefined ? -1 : records.findIndex((record) => record.id === id);
    return index < 0 ? fallback : index;
  };
  const begin = first(dialogBegin, 0);
  const last = dialogEnd === undefined ? -1 : records.findLastIndex((record) => record.id === dialogEnd);
  return { begin, start: first(dialogStart, begin), end: last < 0 ? records.length - 1 : last };
}
