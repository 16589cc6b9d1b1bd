import { oval, path } from '../../ui/draw';
import { type Builds, card, prop, withoutShadow } from './kit';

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
