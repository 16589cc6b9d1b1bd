import { rudurHair } from '#assets/rooms/art/hairstyles';
import type { Paint } from '#assets/rooms/art/paints';
import { type Build, type Builds, ball, block, card, drum, glow, prop } from '#tools/art/rooms/builds/kit';
import { wardrobe } from '#tools/art/rooms/builds/wardrobe';
import { box, disc, oval, path } from '#tools/art/ui/draw';

const steel: Paint = ['#eef4f5', '#c3d0d6', '#8a9aa6'];
const white: Paint = ['#ffffff', '#f4f8f6', '#c9dad4'];

const clothes = wardrobe('Rudur', rudurHair);

/** What the story moves over Rudur's face. */
const tool =
  (emoji: string): Build =>
  () => [prop(emoji, 0, 0, 0, 54)];

export const builds: Builds = {
  ...clothes,
  /** A tub with a shower; in front of it, a curtain with ducks hangs from a rail. */
  showerTub: ({ main, trim, accent }) => [
    block([0, 0, 0], [210, 56, 80], white, 12),
    block([0, 54, 0], [218, 8, 88], white, 4),
    drum([88, 60, -20], 3, 140, steel),
    drum([76, 196, -12], 17, 6, steel, 9),
    block([0, 214, 38], [216, 5, 5], steel, 2),
    card(
      [-52, 18, 42],
      120,
      198,
      (ink) =>
        path('M-56 -196H52L60 0Q44 -10 30 0T0 0T-30 0T-60 0Z', {
          fill: ink.across(main[0], main[1], main[0], main[1]),
        }) +
        Array.from({ length: 12 }, (_, i) => {
          const [x, y] = [-38 + (i % 3) * 36, -172 + Math.floor(i / 3) * 44];
          return (
            disc(x, y, 7, { fill: '#ffdc5e' }) +
            disc(x + 6, y - 6, 5, { fill: '#ffdc5e' }) +
            path(`M${x + 10} ${y - 6}l6 2l-6 2Z`, { fill: '#f28a3c' })
          );
        }).join('') +
        path('M-30 -190L-26 -8M24 -190L30 -8', { stroke: trim[0], thick: 3, opacity: 0.5 }),
    ),
    prop('duck', 44, 60, 20, 36),
    ball([70, 62, 24], 14, accent, 0.8),
  ],
  shelf: ({ main, trim, accent }) => [
    ...[0, 62, 124].map((y) => block([0, y, 0], [130, 6, 34], trim, 2)),
    ...[-60, 60].map((x) => block([x, -8, 0], [5, 180, 28], trim, 1)),
    ...[
      'lotion-bottle',
      'sponge',
      'toothbrush',
      'soap',
      'razor',
      'roll-of-paper',
      'banana',
      'ball',
      'radio',
    ].flatMap((name, i) =>
      // A plain ball, for which there is no emoji.
      name === 'ball'
        ? [ball([-20, 130, 6], 12, accent)]
        : [prop(name, -44 + (i % 4) * 29, 6 + Math.floor(i / 4) * 62, (i % 2) * 6, 30)],
    ),
    card([30, 96, 18], 60, 40, () =>
      path('M-22 -30Q-26 0 -14 0Q-6 -4 -8 -30ZM-8 -30Q10 -4 20 -8Q22 -18 4 -32Z', { fill: main[1] }),
    ),
  ],
  sink: ({ trim, accent }) => [
    drum([0, 0, 0], 15, 70, white, 12),
    drum([0, 66, 0], 26, 18, white, 46),
    drum([0, 84, -22], 3, 18, steel),
    block([0, 100, -14], [5, 5, 18], steel, 2),
    card(
      [0, 124, -26],
      110,
      110,
      (ink) =>
        box(-46, -104, 92, 100, 12, { fill: trim[1] }) +
        box(-39, -97, 78, 86, 8, { fill: ink.down('#f4fdff', '#c9e6e4') }) +
        path('M-24 -24L2 -86M-8 -20L14 -74', { stroke: '#ffffff', thick: 6 }) +
        box(14, -46, 30, 30, 2, { fill: '#fff3a8' }) +
        path('M20 -36H38M20 -28H34', { stroke: '#8a7a40', thick: 2 }),
    ),
    glow([0, 236, -10], 60),
    block([0, 232, -20], [70, 9, 10], accent, 4),
  ],
  plunger: ({ main, trim }) => [
    drum([0, 0, 0], 34, 26, main, 20),
    drum([0, 26, 0], 5, 120, trim),
    ball([0, 144, 0], 8, trim),
  ],
  laundry: ({ main, trim, accent }) => [
    drum([0, 0, 0], 36, 60, trim, 42),
    ...[12, 34].map((y) => drum([0, y, 0], 39 + y * 0.06, 4, main)),
    ball([-14, 52, 6], 20, accent, 0.7),
    card([18, 50, 18], 50, 44, () =>
      path('M-20 0Q-18 -34 4 -34Q24 -30 22 -8L12 14Q0 4 -20 0Z', { fill: main[1] }),
    ),
    prop('socks', -30, 46, 26, 34),
  ],
  /** Yesterday's pyjamas, and the face after a short night. */
  tired: (kit) => [
    ...clothes['plainHair']!(kit),
    ...clothes['face']!(kit),
    card(
      [0, 0, 0],
      190,
      330,
      () =>
        [-15.6, 15.6]
          .map((x) =>
            path(`M${x - 7} -250Q${x} -244 ${x + 7} -250`, { stroke: '#4a2a30', thick: 2.4, opacity: 0.6 }),
          )
          .join('') + oval(0, -233, 9, 4, { fill: '#5a2a30' }),
    ),
    ...clothes['sweater']!(kit),
    ...clothes['trousers']!({ ...kit, main: kit.trim }),
  ],
  brush: tool('paintbrush'),
  pad: tool('sponge'),
  perfume: tool('lotion-bottle'),
  powder: tool('sparkles'),
};
