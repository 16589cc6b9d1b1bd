import { type InstrumentName, instruments } from './instruments';
import { loudestMoment, loudness } from './loudness';
import { addReverb, pitch } from './mix';
import type { Sound } from './mp3';
import { type Part, readScore, type Score, type Section } from './score';

/** Samples per second. */
const rate = 24000;
/** In LUFS. Low enough for the quietest effect to be heard over the music, and for both never to clip. */
const MUSIC_LOUDNESS = -24;
/** Seconds between the strings of a strummed chord. */
const STRUM_DELAY = 0.013;

/** A soft and a strong beat. Of the instruments that play them, only `tick` has the pitch `hz`. */
const strokes: Readonly<Record<string, { hz: number; level: number }>> = {
  o: { hz: 900, level: 0.6 },
  x: { hz: 1150, level: 1 },
};

interface Note {
  /** Beats from the start of the section. */
  at: number;
  beats: number;
  sign: string;
}

function notesOf({ bars }: Part, { chords }: Section, beatsInBar: number): Note[] {
  const notes: Note[] = [];
  for (let bar = 0; bar < chords.length; bar++) {
    const signs = bars[bar % bars.length]!;
    const beats = beatsInBar / signs.length;
    signs.forEach((sign, i) => {
      const last = notes.at(-1);
      if (sign !== '-') notes.push({ at: bar * beatsInBar + i * beats, beats, sign });
      else if (last) last.beats += beats;
    });
  }
  // Pauses are left out only now, as a "-" after one prolongs it.
  return notes.filter(({ sign }) => sign !== '.');
}

/** Returns the strength of a note: full on the first beat of a bar, and lowest between the beats. */
const weight = (beat: number, beatsInBar: number) =>
  beat % beatsInBar === 0 ? 1 : beat % 1 === 0 ? 0.92 : 0.84;

/** Returns when a beat or a part of it is played. The second half of each beat starts at `swing`. */
const swung = (beat: number, swing: number) => {
  const part = beat % 1;
  return beat - part + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing));
};

/** Factors that make each instrument as loud as its `level` asks, measured at its typical pitch. */
const gains = new Map<InstrumentName, number>();
function gainOf(name: InstrumentName): number {
  const { play, home, level } = instruments[name];
  const gain = gains.get(name) ?? level / loudestMoment(play(home, 0.5, rate), rate);
  gains.set(name, gain);
  return gain;
}

/** Mixes a tune. What still rings at the end continues at the start. */
function mix({ sections, beatsInBar, beatsPerMinute, swing }: Score): Float64Array {
  const secondsPerBeat = 60 / beatsPerMinute;
  const sound = new Float64Array(Math.round(tuneLength({ sections, beatsInBar, beatsPerMinute }) * rate));
  const played = new Map<string, Float64Array>();
  const add = (instrument: InstrumentName, hz: number, holdTime: number, at: number, level: number): void => {
    const key = `${instrument} ${hz} ${holdTime.toFixed(3)}`;
    const note = played.get(key) ?? instruments[instrument].play(hz, holdTime, rate);
    played.set(key, note);
    const start = Math.round(at * rate);
    const loud = level * gainOf(instrument);
    for (let i = 0; i < note.length; i++) sound[(start + i) % sound.length]! += loud * note[i]!;
  };

  let begin = 0;
  for (const section of sections) {
    for (const part of section.parts) {
      for (const { at, beats, sign } of notesOf(part, section, beatsInBar)) {
        const start = (begin + swung(at, swing)) * secondsPerBeat;
        const held = (swung(at + beats, swing) - swung(at, swing)) * secondsPerBeat;
        const level = part.level * weight(at, beatsInBar);
        const stroke = strokes[sign];
        const chord = section.chords[Math.floor(at / beatsInBar)]!;
        // Digits stand for notes of the bar's chord.
        const strings = /^\d+$/.test(sign) ? [...sign].map((string) => chord[Number(string)]!) : [];
        for (const [i, hz] of strings.entries())
          add(part.instrument, hz, held, start + i * STRUM_DELAY, level);
        if (stroke) add(part.instrument, stroke.hz, held, start, level * stroke.level);
        else if (!strings.length) add(part.instrument, pitch(sign), held, start, level);
      }
    }
    begin += section.chords.length * beatsInBar;
  }
  return sound;
}

/** Returns a tune that repeats without a seam. */
export function makeTune(text: string): Sound {
  const room = addReverb(mix(readScore(text)), rate, { wet: 0.3, loops: true });
  const gain = 10 ** ((MUSIC_LOUDNESS - loudness(room, rate)) / 20);
  return { samples: room.map((value) => value * gain), rate, kilobitsPerSecond: 40 };
}

/** Returns the length in seconds. */
export function tuneLength({ sections, beatsInBar, beatsPerMinute }: Omit<Score, 'swing'>): number {
  const bars = sections.reduce((sum, { chords }) => sum + chords.length, 0);
  return (bars * beatsInBar * 60) / beatsPerMinute;
}
