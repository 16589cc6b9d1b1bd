import { type Ink, oval, path } from '../ui/draw';
import { LINE, smooth } from './strokes';

/** A gull, 200 wide, with its feet at 45. `around` can draw a line around its body. */
export const gull = (ink: Ink, around = (body: string) => body): string =>
  around(
    path(smooth('-62,6 -30,-28 16,-36 36,-66 66,-74 86,-54 78,-26 66,10 20,26 -30,22 -84,22!'), {
      fill: ink.slant('#ffffff', '#fdf8ef', '#d8cfc4'),
    }) +
      path(smooth('-78,14! -40,-16 10,-14 30,0 0,18 -40,20'), { fill: '#9fb0c2' }) +
      path('M84 -56L118 -46L84 -38Z', { fill: '#ffb02e' }),
  ) +
  oval(64, -54, 5, 6, { fill: LINE }) +
  path('M0 26V44M24 26V42', { stroke: '#ff9a2e', thick: 6 });
