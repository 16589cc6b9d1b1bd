import type { Paint } from '#assets/rooms/art/paints';
import { oval, path } from '../../ui/draw';
import { type Builds, card, heaped, prop, type Solid, withoutShadow } from './kit';

/** A full rubbish bag, tied at its neck. */
export const sack = (foot: Solid['at'], [light, base, deep]: Paint): Solid =>
  heaped(
    card(foot, 50, 52, (ink) =>
      [
        path('M-2 -38Q-13 -45 -12 -52Q-5 -53 0 -48Q6 -54 13 -51Q12 -44 3 -38Z', { fill: base }),
        path('M-22 0Q-29 -12 -22 -25Q-17 -34 -4 -39H4Q17 -34 22 -25Q29 -12 22 0C13 8 -13 8 -22 0Z', {
          fill: ink.down(light, base, deep),
        }),
        path('M-3 -36Q-13 -29 -15 -18M1 -36Q2 -26 -3 -15M5 -36Q14 -29 16 -17', { stroke: deep, thick: 2 }),
        path('M-17 -24Q-21 -17 -19 -9', { stroke: light, thick: 3, opacity: 0.7 }),
        path('M-5 -39H5', { stroke: '#f2b53c', thick: 4 }),
      ].join(''),
    ),
  );

/** What is left to clean when a room's first cleaning is over. */
export const mess = {
  // Swept together, but not carried away yet.
  'mess/sweepings': ({ main, trim, accent }) => [
    withoutShadow(
      card([0, 0, 0], 120, 40, (ink) =>
        [
          oval(0, 1, 62, 8, { fill: '#3a1848', opacity: 0.14 }),
          path('M-56 0Q-46 -16 -28 -18T4 -32T34 -16T56 0Q0 9 -56 0Z', { fill: ink.down(...main) }),
          ...[-32, -8, 14, 36].map((x, i) =>
            oval(x, -6 - (i % 2) * 8, 8, 3.4, { fill: i % 2 ? trim[0] : main[2], opacity: 0.7 }),
          ),
          path('M-24 -20L-14 -29L-4 -24L-6 -13L-18 -11Z', { fill: accent[0], stroke: accent[2], thick: 1.4 }),
          path('M18 -17L29 -22L36 -14L29 -6L18 -8Z', { fill: accent[0], stroke: accent[2], thick: 1.4 }),
        ].join(''),
      ),
    ),
    prop('fallen-leaf', -40, 0, 12, 18),
    prop('broom', 58, 0, 6, 74),
  ],
} satisfies Builds;
