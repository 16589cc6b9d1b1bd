import { at, full, green, orange, own, pink, type Row, red, small, teal, treasure, violet } from '../brush';

/** What the large cabinets show behind glass. */
const hobbies = [
  at('thread', 0.32, 0.29, 0.28),
  at('automobile', 0.69, 0.3, 0.28),
  at('rocket', 0.32, 0.56, 0.26),
  at('teddy-bear', 0.69, 0.56, 0.26),
];

/** The cabinet with its toys, and the sewing corner. */
export const cabinet = {
  cabinet: [
    small(own('nightstand', teal), 0.82),
    [at(own('nightstand', teal), 0.5, 0.62, 0.84), at('thread', 0.5, 0.2, 0.46)],
    own('dresser', teal),
    [at(own('dresser', teal), 0.5, 0.6, 0.84), at('automobile', 0.5, 0.17, 0.5)],
    [
      at(own('cupboard', teal), 0.5, 0.62, 0.8),
      at('teddy-bear', 0.33, 0.2, 0.4),
      at('soccer-ball', 0.68, 0.22, 0.34),
    ],
    own(
      'shelf',
      teal,
      at('thread', 0.34, 0.32, 0.34),
      at('automobile', 0.66, 0.33, 0.34),
      at('yarn', 0.34, 0.69, 0.34),
      at('helicopter', 0.67, 0.69, 0.34),
    ),
    own('vitrine', teal, ...hobbies),
    [
      at(own('vitrine', teal, ...hobbies), 0.5, 0.62, 0.82),
      at('airplane', 0.36, 0.2, 0.42),
      at('yarn', 0.7, 0.2, 0.36),
    ],
    treasure([at(own('vitrine-royal', teal, ...hobbies), 0.5, 0.58, 0.9), at('crown', 0.5, 0.14, 0.42)]),
  ],
  'cabinet-transport': [
    'skateboard',
    'roller-skate',
    'kick-scooter',
    'bicycle',
    // The emoji is as red as the motorcycle, which comes next.
    { name: 'motor-scooter', hue: 180, light: 1.4 },
    'motorcycle',
    'automobile',
    'minibus',
    'speedboat',
    'helicopter',
    'airplane',
    treasure('rocket'),
  ],
  'cabinet-sewing': [
    'sewing-needle',
    'thread',
    own('pincushion', red),
    full('basket', '#b98ad9', 'yarn', 'thread', 'yarn'),
    own('sewing-machine', teal),
    treasure(own('sewing-machine', '#e2a92f')),
  ],
  'cabinet-sewing-broken': [
    [...small(own('pincushion', '#8d7f8f')), at('adhesive-bandage', 0.62, 0.66, 0.4)],
    [
      at(full('basket', '#a08a78', 'thread', 'yarn'), 0.46, 0.46, 0.86, -18),
      at('adhesive-bandage', 0.5, 0.6, 0.42),
      at('yarn', 0.8, 0.8, 0.4),
    ],
    [
      at(own('sewing-machine', '#b5603a'), 0.5, 0.5, 0.9, 14),
      at('adhesive-bandage', 0.52, 0.34, 0.4),
      at('gear', 0.22, 0.8, 0.34),
    ],
  ],
  'sewing-curtains': [
    'yarn',
    own('cloths', pink),
    own('cloth-roll', green),
    own('blinds', '#8fc7e8'),
    own('curtain-short', orange),
    own('curtain-pair', teal),
    own('curtain-tied', violet),
    treasure(own('curtain-royal', '#d93a55')),
  ],
} satisfies Record<string, Row>;
