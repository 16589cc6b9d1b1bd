import { box, disc, group, type Ink, oval, path } from '../../ui/draw';

/** Drives to the left. Its wheels are separate pictures. The origin is on the road below its middle. */
export const truck = (ink: Ink) =>
  [
    oval(0, 4, 300, 16, { fill: '#26303a', opacity: 0.35 }),
    box(-70, -292, 360, 246, 18, { fill: ink.down('#fffaf0', '#efdcc0') }),
    box(-70, -292, 360, 18, 9, { fill: '#fff' }),
    box(-70, -104, 360, 34, 0, { fill: ink.down('#57b3a5', '#37857f') }),
    box(-82, -62, 380, 24, 8, { fill: ink.down('#5f5a66', '#3a3641') }),
    path('M-84 -46V-226H-176Q-206 -226 -222 -196L-248 -142Q-292 -134 -296 -104V-46Z', {
      fill: ink.down('#79cfc0', '#3f9a90'),
    }),
    path('M-104 -140V-206H-170Q-188 -206 -198 -188L-222 -140Z', { fill: ink.down('#d8f4fb', '#94cfe6') }),
    path('M-190 -148L-160 -202H-142L-168 -148Z', { fill: '#fff', opacity: 0.5 }),
    path('M-96 -130V-56M-96 -130H-228', { stroke: '#2a716b', thick: 4, opacity: 0.5 }),
    box(-120, -118, 22, 7, 3.5, { fill: '#fff5dd' }),
    disc(-282, -96, 14, { fill: ink.round('#fffbe0', '#ffe27a') }),
    box(-304, -62, 60, 18, 8, { fill: '#e8dccb' }),
    // A little house as the movers' sign.
    group(
      { move: 'translate(110 -188)' },
      path('M-52 -6L0 -54L52 -6', { stroke: '#d9607f', thick: 15 }),
      path('M-36 -8V40H36V-8L0 -40Z', { fill: '#ffd98a' }),
      path('M0 30Q-24 10 -13 -3Q-4 -10 0 0Q4 -10 13 -3Q24 10 0 30Z', { fill: '#e8506f' }),
    ),
    path('M-56 -276H276', { stroke: '#fff', thick: 5, opacity: 0.8 }),
  ].join('');

export const wheel = (ink: Ink) =>
  [
    disc(0, 0, 46, { fill: ink.down('#4b4754', '#26232d') }),
    disc(0, 0, 27, { fill: ink.down('#f4efe6', '#c3b9aa') }),
    ...[0, 72, 144, 216, 288].map((turn) => disc(0, -16, 4.5, { fill: '#6d6673', move: `rotate(${turn})` })),
    disc(0, 0, 8, { fill: '#8f8794' }),
  ].join('');

export const brakeLight = (ink: Ink) =>
  [
    disc(0, 0, 44, { fill: ink.round('#ff5a4a/0.8', '#ff5a4a/0.25', '#ff5a4a/0') }),
    box(-7, -18, 14, 36, 6, { fill: '#ff6f5c' }),
  ].join('');
