import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { type Dialog, isSpeakerLeft, type Mood, type Script, speakerOf, wordsOf } from './talk';

/** A row as the game reads it. */
export interface DialogRow {
  /** The dialog's name in its first row, and empty in the others. */
  Conversation: string;
  /** The key of the text. */
  Dialog_ID: string;
  Left: Mood | '';
  Right: Mood | '';
  TalkingCharacter: DialogCharacter | '';
  /** An event that the game sends with this row. The dialogs written here send none. */
  TriggerID: string;
}

const keyOf = ({ name }: Dialog, index: number): string => `${name}-${index + 1}`;

export function rowsOf(dialog: Dialog): DialogRow[] {
  const { name, lines } = dialog;
  const nobody = { Left: '', Right: '', TalkingCharacter: '', TriggerID: '' } as const;
  // No text has this key, and none is needed: the game plays a silence without a speech bubble.
  if (lines.length === 0) return [{ ...nobody, Conversation: name, Dialog_ID: `${name}-silence` }];
  return lines.map((line, index) => {
    const [speaker, listener = ''] = line.slice(0, -1) as [Mood, Mood?];
    const isLeft = isSpeakerLeft(dialog, line);
    return {
      ...nobody,
      Conversation: index === 0 ? name : '',
      Dialog_ID: keyOf(dialog, index),
      Left: isLeft ? speaker : listener,
      Right: isLeft ? listener : speaker,
      TalkingCharacter: speakerOf(line),
    };
  });
}

/** Returns the words of each line with its key. Translations use the same keys. */
export const textsOf = (script: Script): [key: string, words: string][] =>
  script.flatMap((dialog) => dialog.lines.map((line, index) => [keyOf(dialog, index), wordsOf(line)]));
