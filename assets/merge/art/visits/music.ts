import {
  at,
  blue,
  full,
  glinting,
  gold,
  green,
  heap,
  orange,
  own,
  pink,
  type Row,
  red,
  small,
  teal,
  tint,
  treasure,
  violet,
  yellow,
} from '../brush';
import { levelColour, pairs } from '../series';

const instruments = [
  'maracas',
  'flute',
  'long-drum',
  'bell',
  'banjo',
  'drum',
  'accordion',
  'postal-horn',
  'trumpet',
  'guitar',
  'violin',
  'saxophone',
  'radio',
  'headphone',
  'microphone',
  'studio-microphone',
  'megaphone',
  'loudspeaker',
  'musical-score',
  'mirror-ball',
];

/** The garden party: records, notes and the DJ's console. */
export const music = {
  'vinyl-stack': [
    small(own('vinyl-sleeve', orange), 0.84),
    heap(own('vinyl-sleeve', pink), own('vinyl-sleeve', teal)),
    full('crate', '#c98f5a', own('vinyl', red), own('vinyl', blue)),
    full('case-open', teal, own('vinyl', orange), own('vinyl', pink)),
    treasure(full('chest-open', '#4a4168', own('vinyl', pink), own('vinyl', blue), own('vinyl', gold))),
  ],
  vinyl: [
    small(own('vinyl', red), 0.84),
    own('vinyl-sleeve', yellow, at('guitar', 0.36, 0.5, 0.58)),
    tint(own('vinyl', pink), '#ff7aa8'),
    own('vinyl-sleeve', teal, at('saxophone', 0.36, 0.5, 0.58)),
    tint(own('vinyl', blue), '#57a8ff'),
    own('vinyl-sleeve', violet, at('microphone', 0.36, 0.5, 0.58)),
    tint(own('vinyl', green), '#a6f05c'),
    own('vinyl-sleeve', red, at('mirror-ball', 0.36, 0.5, 0.58)),
    own('vinyl-frame', '#cfd6ea'),
    treasure(own('vinyl-frame', gold)),
  ],
  note: [
    own('note', blue),
    own('notes', pink),
    heap(own('note', blue), own('note', pink), own('notes', green)),
    'musical-score',
    treasure(own('notes', gold)),
  ],
  ...pairs('djconsole', instruments, {
    closed: (instrument, level) => [
      own('djconsole', '#8d93ad'),
      at(own('lid', levelColour(level)), 0.5, 0.56),
      at(instrument, 0.5, 0.55, 0.62),
    ],
    open: (instrument, level) =>
      glinting([at(own('djconsole', levelColour(level)), 0.5, 0.6), at(instrument, 0.5, 0.42, 0.7)], 2),
  }),
} satisfies Record<string, Row>;
