import {
  at,
  blue,
  full,
  glinting,
  green,
  heap,
  hue,
  inside,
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

const paperball = own('paperball', '#ffdf70');

/** Piñatas, sweets and folded paper. "piata" is the emoji's own name for a piñata. */
export const pinatas = {
  pinata: [
    own(
      'ball',
      orange,
      ...[pink, yellow, blue].map((paint, i) => at(own('band', paint), 0.5, 0.3 + i * 0.18, 0.96)),
    ),
    [own('star', pink), at(own('star', yellow), 0.5, 0.51, 0.66), at(own('star', blue), 0.5, 0.52, 0.36)],
    'piata',
    treasure([own('confetti', red), at(hue('piata', 200), 0.5, 0.56, 0.9)]),
  ],
  'pinata-candy': [
    'candy',
    'lollipop',
    heap('candy', hue('candy', 120), hue('candy', 240)),
    own(
      'jar',
      pink,
      at('candy', 0.36, 0.68, 0.42),
      at(hue('candy', 120), 0.64, 0.68, 0.42),
      at(hue('candy', 240), 0.5, 0.5, 0.42),
    ),
    treasure(full('gift-open', violet, 'lollipop', 'chocolate-bar', 'candy')),
  ],
  'pinata-origami': [
    own('sheet', pink),
    own('kite', orange),
    own('plane', blue),
    own('boat', green),
    own('fish', teal),
    own('bunny', violet),
    treasure(own('crane', '#f5b730')),
  ],
  'waste-paper': [
    small(paperball, 0.9),
    'newspaper',
    heap('rolled-up-newspaper', paperball, 'newspaper'),
    glinting(inside(tint('wastebasket', '#5f9fe0'), paperball, 'newspaper', 'rolled-up-newspaper'), 2),
  ],
} satisfies Record<string, Row>;
