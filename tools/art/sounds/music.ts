import { inRoom, levelled, pitch, play, type Stroke } from './mix';
import type { Sound } from './mp3';
import { chords, type Tune } from './tunes';

const rate = 22050;
const steps = 8;

function melody({ bars, lead }: Tune, step: number): Stroke[] {
  const notes = bars.flatMap(([, row]) => row.split(' '));
  return notes.flatMap((note, i) => {
    if (note === '-' || note === '.') return [];
    let held = 1;
    while (notes[i + held] === '-') held++;
    // The first beat of a bar leans a little, as a hand would play it.
    const level = i % steps === 0 ? 1 : 0.85;
    return [{ voice: lead, at: i * step, hz: pitch(note), length: 0.7 + held * step, level: level * 0.5 }];
  });
}

function accompaniment({ bars, strings, pattern }: Tune, step: number): Stroke[] {
  const figure = pattern.split(' ');
  return bars.flatMap(([name, row], bar) => {
    const chord = chords[name]?.split(' ').map(pitch);
    if (!chord) throw new Error(`no chord "${name}"`);
    if (row.split(' ').length !== steps) throw new Error(`bar ${bar + 1} has not ${steps} steps: "${row}"`);
    const start = bar * steps * step;
    const plucked = figure.flatMap((index, i): Stroke[] =>
      index === '.'
        ? []
        : [
            {
              voice: strings,
              at: start + i * step,
              hz: chord[Number(index)]!,
              length: index === '0' ? 1.8 : 1.1,
              level: index === '0' ? 0.42 : 0.2,
            },
          ],
    );
    const held = chord
      .slice(1, 4)
      .map((hz): Stroke => ({ voice: 'pad', at: start, hz, length: steps * step + 0.6, level: 0.05 }));
    return [...plucked, ...held];
  });
}

/** Goes on from its end to its start without a seam. */
export function makeTune(tune: Tune): Sound {
  const step = 30 / tune.beatsPerMinute;
  const strokes = [...melody(tune, step), ...accompaniment(tune, step)];
  const dry = play(strokes, tuneLength(tune), rate, true);
  return { samples: levelled(inRoom(dry, rate, 0.3, true), 0.4), rate };
}

/** Seconds. */
export const tuneLength = ({ beatsPerMinute, bars }: Tune) => (bars.length * steps * 30) / beatsPerMinute;
