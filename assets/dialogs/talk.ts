import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';

export type Emotion = 'calm' | 'happy' | 'sad' | 'angry' | 'surprised' | 'thinking' | 'love' | 'wink';
export type Mood = `${DialogCharacter}_${Emotion}`;

/** A row as the game reads it. */
export interface DialogRow {
  Conversation: string;
  /** The key of the words: the dialog's name and the line's number. */
  Dialog_ID: string;
  Left: Mood | '';
  Right: Mood | '';
  TalkingCharacter: DialogCharacter | '';
  TriggerID: string;
}

/** Who speaks in which mood, and the mood of whoever listens. */
export type Line = readonly [speaker: Mood, listener?: Mood];

const nameOf = (mood: Mood): DialogCharacter => mood.split('_')[0] as DialogCharacter;

/** Everybody keeps their side: those named first stand on the left. */
export function talk(name: string, left: DialogCharacter, lines: readonly Line[]): DialogRow[] {
  return lines.map((line, index) => {
    const at = (isLeft: boolean): Mood | '' =>
      line.find((mood) => mood && (nameOf(mood) === left) === isLeft) ?? '';
    return {
      Conversation: index === 0 ? name : '',
      Dialog_ID: `${name}-${index + 1}`,
      Left: at(true),
      Right: at(false),
      TalkingCharacter: nameOf(line[0]),
      TriggerID: '',
    };
  });
}

/** Nobody speaks: the game only waits for the player to do something. */
export function silence(name: string): DialogRow[] {
  return [
    {
      Conversation: name,
      Dialog_ID: `${name}-silence`,
      ...{ Left: '', Right: '', TalkingCharacter: '', TriggerID: '' },
    },
  ];
}
