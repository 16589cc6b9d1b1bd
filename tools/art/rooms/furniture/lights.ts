import { box, disc, type Ink, oval, path } from '../../ui/draw';
import { times } from '../shapes/scatter';
import { type Builds, body, legs, shade, side } from './build';

const glow = (ink: Ink, x: number, y: number, size: number) =>
  disc(x, y, size, { fill: ink.round('#fff3b4/0.75', '#ffe48a/0.3', '#ffe08a/0') });

export const chandelier: Builds<'chandelier'> = {
  /** Hangs there until the player buys a lamp, and gives no light. */
  bulb: ({ ink }) => [
    path('M0 0V84', { stroke: '#5c4d44', thick: 6 }),
    path('M-22 134Q-24 166 0 168Q24 166 22 134Z', { fill: ink.down('#e9dfc8', '#b9aa90') }),
    path('M-84 140Q-76 88 -16 80H16Q76 88 84 140Q0 156 -84 140Z', { fill: ink.down('#7fae9f', '#4b7568') }),
    path('M-84 140Q0 156 84 140', { stroke: '#3d6157', thick: 6 }),
    path('M30 96l12 14l-8 10l14 16', { stroke: '#3d6157', thick: 4 }),
    box(-14, 70, 28, 16, 5, { fill: '#6f5f54' }),
  ],
  domes: ({ ink, main, trim, accent }) =>
    [-112, 112, 0].map((x, i) => {
      const y = i === 2 ? 96 : 62;
      const paint = i === 2 ? main : accent;
      return [
        path(`M${x * 0.2} 0L${x} ${y}`, { stroke: trim[2], thick: 4 }),
        glow(ink, x, y + 62, 82),
        oval(x, y + 58, 56, 12, { fill: '#fff4bd' }),
        path(
          `M${x - 58} ${y + 58}Q${x - 54} ${y} ${x} ${y}Q${x + 54} ${y} ${x + 58} ${y + 58}Q${x} ${y + 72} ${x - 58} ${y + 58}Z`,
          {
            fill: ink.down(...paint),
          },
        ),
        path(`M${x - 40} ${y + 40}Q${x - 34} ${y + 12} ${x - 8} ${y + 10}`, {
          stroke: '#fff',
          thick: 6,
          opacity: 0.5,
        }),
        box(x - 9, y - 9, 18, 14, 5, { fill: trim[1] }),
      ].join('');
    }),
  ring: ({ ink, main, trim }) => [
    path('M0 0V34M0 34L-118 112M0 34L118 112M0 34V92', { stroke: trim[2], thick: 4 }),
    glow(ink, 0, 130, 150),
    oval(0, 116, 134, 28, { stroke: main[2], thick: 17 }),
    oval(0, 112, 134, 28, { stroke: main[0], thick: 11 }),
    ...times(7, (i) => {
      const x = -114 + i * 38;
      const y = 116 + Math.sqrt(1 - (x / 134) ** 2) * 28;
      return [
        box(x - 6, y - 22, 12, 18, 4, { fill: '#fff8dc' }),
        glow(ink, x, y - 26, 22),
        disc(x, y - 27, 6.5, { fill: '#ffe48a' }),
      ].join('');
    }),
  ],
  crystal: ({ ink, main, trim, accent }) => [
    path('M0 0V54', { stroke: trim[1], thick: 6 }),
    glow(ink, 0, 110, 150),
    disc(0, 60, 14, { fill: ink.round(trim[0], trim[1]) }),
    path('M0 66Q-30 132 -112 92M0 66Q30 132 112 92M0 72Q-14 140 -58 118M0 72Q14 140 58 118', {
      stroke: trim[1],
      thick: 7,
    }),
    ...[-112, -58, 0, 58, 112].map((x, i) => {
      const y = i === 2 ? 104 : i % 2 ? 116 : 92;
      return [
        box(x - 6, y - 34, 12, 28, 4, { fill: '#fff8e6' }),
        path(`M${x - 22} ${y - 30}L${x - 12} ${y - 62}H${x + 12}L${x + 22} ${y - 30}Z`, {
          fill: ink.down(...main),
        }),
        path(`M${x} ${y + 4}l8 14l-8 16l-8 -16Z`, { fill: accent[0] }),
        path(`M${x} ${y + 4}l4 14l-4 16Z`, { fill: '#fff', opacity: 0.6 }),
      ].join('');
    }),
  ],
};

export const floorLamp: Builds<'floorLamp'> = {
  shade: ({ ink, main, trim, isOld }) => [
    shade(ink, 96),
    isOld ? '' : glow(ink, 0, -244, 130),
    side(ink, [-5, -220, 10, 216], 4, trim),
    oval(0, -5, 38, 9, { fill: ink.across(...trim) }),
    path(isOld ? 'M-64 -206L-26 -296L48 -276L56 -186Z' : 'M-64 -206L-40 -300H40L64 -206Z', {
      fill: ink.down(...main),
    }),
    path('M-52 -222H52', { stroke: main[2], thick: 5, opacity: 0.45 }),
    isOld ? '' : path('M-30 -286L-46 -226', { stroke: '#fff', thick: 7, opacity: 0.5 }),
  ],
  tripod: ({ ink, main, trim, accent }) => [
    shade(ink, 130),
    glow(ink, 0, -236, 130),
    path('M-4 -200L-58 0M4 -200L58 0M0 -200V-10', { stroke: trim[1], thick: 10 }),
    path('M-34 -92H34', { stroke: trim[2], thick: 6 }),
    path('M-72 -196Q-70 -282 0 -286Q70 -282 72 -196Q0 -180 -72 -196Z', { fill: ink.down(...main) }),
    path('M-66 -214Q0 -198 66 -214', { stroke: accent[1], thick: 7 }),
  ],
  arc: ({ ink, main, trim }) => [
    shade(ink, 110),
    glow(ink, 62, -212, 110),
    path('M-46 -6V-190Q-44 -306 20 -306Q62 -304 62 -252', { stroke: trim[1], thick: 9 }),
    body(ink, [-84, -16, 76, 16], 7, trim),
    path('M6 -204Q8 -256 62 -258Q116 -256 118 -204Q62 -190 6 -204Z', { fill: ink.down(...main) }),
    oval(62, -203, 52, 9, { fill: '#fff4bd' }),
  ],
  paper: ({ ink, main, trim }) => [
    shade(ink, 100),
    glow(ink, 0, -170, 150),
    legs(ink, [-34, 34], 60, trim, 9, 8),
    ...times(7, (i) => {
      const half = [40, 56, 64, 66, 64, 56, 40][i]!;
      return box(-half, -282 + i * 33, half * 2, 34, 15, { fill: ink.across(main[0], '#fffbe6', main[1]) });
    }),
    ...times(6, (i) => path(`M-50 ${-249 + i * 33}H50`, { stroke: main[2], thick: 3, opacity: 0.45 })),
  ],
};
