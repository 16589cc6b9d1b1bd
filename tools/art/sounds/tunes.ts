import type { VoiceName } from './voices';

/** A bar has eight steps. "-" holds the note before it, "." is silence. */
export interface Tune {
  beatsPerMinute: number;
  /** Who sings each bar: chord, melody. */
  lead: VoiceName;
  strings: VoiceName;
  /** The steps of a bar on which the strings go through the chord, from its lowest note. */
  pattern: string;
  bars: readonly (readonly [chord: string, melody: string])[];
}

/** From the bass upwards. */
export const chords: Readonly<Record<string, string>> = {
  F: 'f2 f3 a3 c4 e4',
  Dm: 'd2 f3 a3 c4 d4',
  Bb: 'bb2 f3 a3 bb3 d4',
  C: 'c2 e3 g3 c4 d4',
  C7: 'c2 e3 g3 bb3 c4',
  Am: 'a2 e3 g3 c4 e4',
  Gm: 'g2 f3 g3 bb3 d4',
  G: 'g2 d3 g3 b3 d4',
  Em: 'e2 e3 g3 b3 d4',
  CC: 'c3 e3 g3 b3 e4',
  D: 'd2 f#3 a3 d4 e4',
  D7: 'd2 f#3 a3 c4 d4',
  Bm: 'b2 d3 f#3 a3 d4',
  GB: 'b2 d3 g3 b3 d4',
  A7: 'a2 e3 g3 c#4 e4',
};

export const tunes: Readonly<Record<string, Tune>> = {
  // Rooms: an afternoon with the window open.
  musicRoom2: {
    beatsPerMinute: 84,
    lead: 'bell',
    strings: 'pluck',
    pattern: '0 . 1 2 3 . 4 2',
    bars: [
      ['F', 'a4 - c5 - f5 - - e5'],
      ['Dm', 'd5 - - - a4 - - .'],
      ['Bb', 'bb4 - d5 - f5 - - d5'],
      ['C', 'c5 - - - - - . .'],
      ['Am', 'c5 - e5 - g5 - - f5'],
      ['Dm', 'f5 - - e5 d5 - - .'],
      ['Gm', 'd5 - bb4 - d5 - f5 -'],
      ['C7', 'e5 - - - c5 - - .'],
      ['Bb', 'f5 - - g5 a5 - - .'],
      ['C', 'g5 - - e5 c5 - - .'],
      ['Am', 'e5 - - f5 g5 - - .'],
      ['Dm', 'f5 - - d5 a4 - - .'],
      ['Gm', 'bb4 - c5 - d5 - f5 -'],
      ['C7', 'e5 - - d5 c5 - bb4 -'],
      ['F', 'a4 - - c5 f5 - - -'],
      ['F', '. . . . . . . .'],
    ],
  },
  // The dice board: a holiday on an island.
  boardGameMusic: {
    beatsPerMinute: 116,
    lead: 'mallet',
    strings: 'pluck',
    pattern: '0 . 2 3 . 1 4 3',
    bars: [
      ['F', 'c5 . f5 . a5 - f5 -'],
      ['F', 'g5 . f5 . c5 - - .'],
      ['Bb', 'd5 . f5 . bb5 - f5 -'],
      ['C', 'g5 - e5 - c5 - . .'],
      ['F', 'c5 . f5 . a5 - c6 -'],
      ['Dm', 'a5 . f5 . d5 - - .'],
      ['Gm', 'd5 . g5 . bb5 - a5 -'],
      ['C7', 'g5 - - - e5 - . .'],
      ['Bb', 'f5 - f5 g5 f5 - d5 -'],
      ['C', 'e5 - e5 f5 e5 - c5 -'],
      ['Am', 'e5 - a5 - g5 - e5 -'],
      ['Dm', 'f5 - - - d5 - . .'],
      ['Gm', 'bb4 . d5 . g5 - f5 -'],
      ['C7', 'e5 . g5 . bb5 - g5 -'],
      ['F', 'a5 - f5 - c5 - f5 -'],
      ['F', 'f5 - - - . . . .'],
    ],
  },
  // The merge board: light steps on a garden path.
  musicGarden: {
    beatsPerMinute: 108,
    lead: 'mallet',
    strings: 'pluck',
    pattern: '0 . 2 3 1 . 4 3',
    bars: [
      ['G', 'd5 . b4 . d5 - g5 -'],
      ['Em', 'f#5 . e5 . b4 - - .'],
      ['CC', 'e5 . c5 . e5 - g5 -'],
      ['D', 'f#5 - - e5 d5 - . .'],
      ['G', 'd5 . b4 . d5 - g5 -'],
      ['Bm', 'a5 . f#5 . d5 - - .'],
      ['CC', 'e5 - g5 - e5 . c5 .'],
      ['D7', 'd5 - - - . . . .'],
      ['CC', 'e5 - g5 - c6 - - b5'],
      ['GB', 'b5 - g5 - d5 - - .'],
      ['Am', 'c5 - e5 - a5 - - g5'],
      ['G', 'g5 - d5 - b4 - - .'],
      ['CC', 'e5 . g5 . c6 - b5 a5'],
      ['Bm', 'b5 - f#5 - d5 - - .'],
      ['A7', 'e5 - g5 - a5 - g5 e5'],
      ['D7', 'f#5 - - - a4 . c5 .'],
      ['G', 'd5 . b4 . d5 - g5 -'],
      ['Em', 'f#5 . e5 . b4 - - .'],
      ['Am', 'c5 . e5 . a5 - g5 -'],
      ['D7', 'f#5 - - a5 f#5 - . .'],
      ['G', 'g5 - - - . . . .'],
      ['G', '. . . . . . . .'],
    ],
  },
  // Christmas in the lounge: bells, and snow on the sofa.
  musicXmas: {
    beatsPerMinute: 96,
    lead: 'bell',
    strings: 'pluck',
    pattern: '0 2 3 2 1 2 4 2',
    bars: [
      ['F', 'c5 - a4 c5 f5 - - .'],
      ['Dm', 'a5 - f5 - d5 - - .'],
      ['Bb', 'd5 - f5 - bb5 - a5 -'],
      ['C', 'g5 - - - e5 - . .'],
      ['F', 'c5 - a4 c5 f5 - - .'],
      ['Am', 'e5 - g5 - c6 - - .'],
      ['Gm', 'bb5 - a5 - g5 - d5 -'],
      ['C7', 'e5 - - - c5 - . .'],
      ['Bb', 'f5 f5 - d5 bb4 - d5 -'],
      ['F', 'c5 - f5 - a5 - - .'],
      ['Gm', 'g5 g5 - d5 bb4 - d5 -'],
      ['C', 'e5 - g5 - c6 - - .'],
      ['Dm', 'a5 - f5 - d5 - f5 -'],
      ['Bb', 'bb5 - - a5 g5 - f5 -'],
      ['C7', 'e5 - g5 - bb5 - e5 -'],
      ['F', 'f5 - - - . . . .'],
    ],
  },
};
