import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { type Dialog, emotions, isSpeakerLeft, type Script, wordsOf } from './talk';

/** How many letters can be read in one breath and fit into a narrow bubble. */
const LONGEST = 95;
const ADVERTISING = /!!!|\bwow\b|\bamazing\b/i;

function* faultsOfDialog(dialog: Dialog) {
  const { name, lines } = dialog;
  for (const [index, line] of lines.entries()) {
    const where = `${name}, line ${index + 1}:`;
    const words = wordsOf(line);
    const moods: readonly string[] = line.slice(0, -1);
    for (const mood of moods) {
      const [person = '', emotion = ''] = mood.split('_');
      if (!Object.hasOwn(dialogCharacters, person)) yield `${where} nobody is called "${person}"`;
      if (!emotions.some((one) => one === emotion)) yield `${where} nobody can look "${emotion}"`;
    }
    if (isSpeakerLeft(dialog, line) === undefined)
      yield `${where} who of ${moods.join(' and ')} stands on the left?`;
    if (!words.trim()) yield `${where} no words`;
    if (words.length > LONGEST) yield `${where} ${words.length} letters, at most ${LONGEST} are read`;
    if (ADVERTISING.test(words)) yield `${where} "${ADVERTISING.exec(words)}" is for advertisements`;
  }
}

/** Returns what is wrong with the lines themselves. */
export const faultsOfLines = (script: Script): string[] => script.flatMap((one) => [...faultsOfDialog(one)]);

/** How the game plays a dialog. */
export interface Played {
  readonly name: string;
  /** Its keys are the rows, counted from 0, at which something happens when a tap leads to them. */
  readonly rows?: object;
  /** Its keys are lines, counted from 1. When the last of them is shown in full, a button ends the dialog. */
  readonly lines?: object;
  /** There is no speech bubble: the dialog only waits for a tap. */
  readonly noDialog?: boolean;
}

function neededLines({ rows = {}, lines, noDialog }: Played): [least: number, most: number] {
  if (noDialog) return [0, 0];
  const least = Math.max(1, ...Object.keys(rows).map((row) => Number(row) + 1));
  if (!lines) return [least, Number.POSITIVE_INFINITY];
  const last = Math.max(...Object.keys(lines).map(Number));
  return [last, last];
}

function faultOfLength(played: Played, count: number | undefined): string | undefined {
  const [least, most] = neededLines(played);
  if (count !== undefined && count >= least && count <= most) return undefined;
  const needed = most === 0 ? 'a silence' : `${least === most ? 'exactly' : 'at least'} ${least}`;
  return `${played.name}: ${count === undefined ? 'is missing' : `has ${count} lines`}, needs ${needed}`;
}

/** Returns where a script doesn't match what the game plays in its room. */
export function faultsOfScript(script: Script, played: readonly Played[]): string[] {
  const lengths = new Map(script.map(({ name, lines }) => [name, lines.length]));
  const names = new Set(played.map(({ name }) => name));
  const faults = played.flatMap((one) => faultOfLength(one, lengths.get(one.name)) ?? []);
  const idle = script.filter(({ name }) => !names.has(name));
  return [...new Set(faults), ...idle.map(({ name }) => `${name}: is never played in this room`)];
}
