import {
  at,
  blue,
  full,
  gold,
  green,
  heap,
  orange,
  own,
  pink,
  type Row,
  red,
  small,
  steel,
  teal,
  tint,
  treasure,
  violet,
} from '../brush';
import { glowColours, pairs } from '../series';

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

/** Records and the DJ. */
export const music = {
  'vinyl-stack': [
    small(own('vinyl-sleeve', orange), 0.84),
    heap(own('vinyl-sleeve', pink), own('vinyl-sleeve', teal)),
    full('crate', '#c98f5a', own('vinyl', red), own('vinyl', blue)),
    full('case-open', violet, own('vinyl', orange), own('vinyl', green)),
    treasure(full('chest-open', '#4a4168', own('vinyl', pink), own('vinyl', blue), own('vinyl', gold))),
  ],
  vinyl: [
    small(own('vinyl', red), 0.84),
    own('vinyl-sleeve', orange, at('guitar', 0.4, 0.5, 0.46)),
    tint(own('vinyl', pink), '#ff7aa8'),
    own('vinyl-sleeve', teal, at('saxophone', 0.4, 0.5, 0.46)),
    tint(own('vinyl', blue), '#57a8ff'),
    own('vinyl-sleeve', violet, at('microphone', 0.4, 0.5, 0.46)),
    tint(own('vinyl', green), '#66c95c'),
    own('vinyl-sleeve', red, at('mirror-ball', 0.4, 0.5, 0.46)),
    tint(own('vinyl', steel), '#c9cfe2'),
    treasure(tint(own('vinyl', gold), gold)),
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
      at(own('lid', glowColours(level)), 0.5, 0.56),
      at(instrument, 0.5, 0.57, 0.48),
    ],
    open: (instrument, level) => [
      at(instrument, 0.5, 0.25, 0.46),
      at(own('djconsole', glowColours(level)), 0.5, 0.6),
    ],
  }),
} satisfies Record<string, Row>;
