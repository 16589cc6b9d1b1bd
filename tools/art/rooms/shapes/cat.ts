import type { Look } from '#assets/rooms/art/look';
import { type Paint, paints } from '#assets/rooms/art/paints';
import { disc, type Ink, oval, path } from '../../ui/draw';

type Cat = Extract<Look, { shape: 'cat' }>;

/** A cat's face, with the origin in the middle of the head. */
export const catFace = (ink: Ink, [light, base, deep]: Paint) =>
  [
    path('M-30 -10L-32 -40L-8 -26M30 -10L32 -40L8 -26', { fill: base }),
    path('M-26 -18L-27 -32L-15 -25M26 -18L27 -32L15 -25', { fill: '#ffb3b8' }),
    oval(0, 0, 34, 28, { fill: ink.down(light, base) }),
    path('M-6 -27L-4 -14M6 -27L4 -14M0 -28V-16', { stroke: deep, thick: 4, opacity: 0.7 }),
    oval(0, 10, 15, 10, { fill: '#fff8ea' }),
    ...[-13, 13].flatMap((x) => [
      oval(x, -2, 5, 6.5, { fill: '#3f2a26' }),
      disc(x - 1.5, -4.5, 1.9, { fill: '#fff' }),
    ]),
    path('M-4 5H4L0 9Z', { fill: '#f2708a' }),
    path('M0 9Q-3 15 -8 12M0 9Q3 15 8 12', { stroke: '#6b4438', thick: 2.4 }),
    path('M-20 7L-40 3M-20 11L-39 13M20 7L40 3M20 11L39 13', { stroke: '#fff', thick: 1.8, opacity: 0.8 }),
  ].join('');

/** Sits on the origin. */
export function cat(ink: Ink, { fur }: Cat): string {
  const paint = paints[fur];
  const [light, base, deep] = paint;
  const stripes = { stroke: deep, thick: 5, opacity: 0.55 };
  return [
    oval(0, 0, 52, 9, { fill: '#3f2a30', opacity: 0.25 }),
    path('M28 -8Q74 -4 62 -42Q58 -56 50 -50', { stroke: base, thick: 14 }),
    path('M-36 0Q-48 -62 -16 -76H16Q48 -62 36 0Z', { fill: ink.across(light, base, deep) }),
    path('M-34 -36H-18M34 -36H18M-34 -20H-20M34 -20H20', stripes),
    path('M-13 0Q-18 -40 0 -58Q18 -40 13 0Z', { fill: '#fff8ea' }),
    ...[-14, 14].map((x) => oval(x, -3, 13, 7, { fill: light })),
    `<g transform="translate(0 -88)">${catFace(ink, paint)}</g>`,
  ].join('');
}
