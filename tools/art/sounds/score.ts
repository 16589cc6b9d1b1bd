import { type InstrumentName, instruments } from './instruments';
import { pitch } from './mix';

/** What one voice plays in a section. */
export interface Part {
  voice: string;
  instrument: InstrumentName;
  /** Its loudness in comparison with the other parts. */
  level: number;
  /** The signs of each bar. */
  bars: readonly (readonly string[])[];
}

export interface Section {
  /** The notes of each bar's chord, in hertz. */
  chords: readonly (readonly number[])[];
  parts: readonly Part[];
}

/** A tune as it is written down in `scores/`, whose README says how to read one. */
export interface Score {
  beatsPerMinute: number;
  beatsInBar: number;
  /** Where the second eighth note falls in its beat. 0.5 is straight. */
  swing: number;
  /** In the order in which they are played. */
  sections: readonly Section[];
}

/** The lines of the head by name, or those of a section by voice. Each value is a whole line. */
type Lines = Map<string, string>;

const isInstrument = (name = ''): name is InstrumentName => name in instruments;

function splitBars(row: string): string[][] {
  const bars: string[][] = [];
  for (const bar of row.split('|')) {
    const signs = bar.trim().split(/\s+/);
    // "%" repeats the previous bar.
    bars.push(signs[0] === '%' ? bars.at(-1)! : signs);
  }
  return bars;
}

function readPart(name: string, row: string, beatsInBar: number): Part {
  const [voice = '', instrument, level] = name.split(' ');
  if (!isInstrument(instrument)) throw new Error(`unknown instrument in "${name}"`);
  const bars = splitBars(row);
  // The shortest notes are a quarter of a beat. Signs that don't divide the bar evenly must be a mistake.
  const wrong = bars.find(({ length }) => (4 * beatsInBar) % length);
  if (wrong)
    throw new Error(
      `a bar of "${name}" has ${wrong.length} signs, which do not divide it evenly: "${wrong.join(' ')}"`,
    );
  return { voice, instrument, level: Number(level), bars };
}

function splitText(text: string) {
  const head: Lines = new Map();
  const sections = new Map<string, Lines>();
  let lines = head;
  for (const line of text.split('\n').map((one) => one.trim())) {
    if (!line || line.startsWith('#')) continue;
    const [, title, model = ''] = /^\[(\w+)(?: = (\w+))?\]$/.exec(line) ?? [];
    if (title) {
      // "[B = A]" starts with the lines of A.
      lines = new Map(sections.get(model));
      sections.set(title, lines);
      continue;
    }
    const [name = '', row = ''] = line.split(/:(.*)/);
    // The first word identifies a section's voice, so that another instrument can take it over.
    const [voice = ''] = name.split(' ');
    lines.set(lines === head ? name : voice, `${name}:${row}`);
  }
  return { head, sections };
}

export function readScore(text: string): Score {
  const { head, sections } = splitText(text);
  const value = (name: string) => head.get(name)?.split(':')[1]?.trim();
  // Reads "3/4" as 3.
  const beatsInBar = Number.parseInt(value('metre') ?? '4', 10);

  const chord = (name: string) => {
    const notes = value(`chord ${name}`);
    if (!notes) throw new Error(`unknown chord "${name}"`);
    return notes.split(' ').map(pitch);
  };

  const section = (name: string): Section => {
    const lines = sections.get(name);
    if (!lines) throw new Error(`unknown section "${name}"`);
    const rows = [...lines.values()].map((line) => line.split(/:(.*)/) as [string, string]);
    const played = rows.filter(([label, row]) => label !== 'chords' && row.trim());
    return {
      chords: splitBars(lines.get('chords')!.split(':')[1]!).map(([one]) => chord(one!)),
      parts: played.map(([label, row]) => readPart(label, row, beatsInBar)),
    };
  };

  return {
    beatsPerMinute: Number(value('tempo')),
    beatsInBar,
    swing: Number(value('swing') ?? 0.5),
    sections: value('form')!.split(' ').map(section),
  };
}
