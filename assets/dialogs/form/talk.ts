import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';

/** Every character has a face for each of these. */
export const emotions = ['calm', 'happy', 'sad', 'angry', 'surprised', 'thinking', 'love', 'wink'] as const;
export type Mood = `${DialogCharacter}_${(typeof emotions)[number]}`;

/** The speaker with a mood, the listener (if any) with a mood, and the words. */
export type Line =
  readonly [speaker: Mood, listener: Mood, words: string] | readonly [speaker: Mood, words: string];

export interface Dialog {
  readonly name: string;
  /** Who stands on the left. If two of these talk to each other, only the first one listed does. */
  readonly left: readonly DialogCharacter[];
  readonly lines: readonly Line[];
}

/** Defines a dialog. `left` names one or several characters; all others stand on the right. */
export const talk = (
  name: string,
  left: DialogCharacter | readonly DialogCharacter[],
  lines: readonly Line[],
): Dialog => ({ name, left: [left].flat(), lines });

/** Nobody speaks: the game only waits for the player to do something. */
export const silence = (name: string): Dialog => ({ name, left: [], lines: [] });

/** All dialogs of a file, roughly in the order in which they are heard. */
export type Script = readonly Dialog[];

export const speakerOf = ([mood]: Line): DialogCharacter => nameOf(mood);
export const listenerOf = (line: Line): DialogCharacter | undefined =>
  line.length === 3 ? nameOf(line[1]) : undefined;
export const wordsOf = (line: Line): string => line[line.length - 1]!;

/** Returns undefined when it can't be told which of the two stands on the left. */
export function isSpeakerLeft({ left }: Dialog, line: Line): boolean | undefined {
  const speaker = speakerOf(line);
  const listener = listenerOf(line);
  const first = left.find((name) => name === speaker || name === listener);
  if (listener && (!first || speaker === listener)) return undefined;
  return first === speaker;
}

const nameOf = (mood: Mood): DialogCharacter => mood.slice(0, mood.indexOf('_')) as DialogCharacter;
