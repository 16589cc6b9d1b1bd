import { box, disc, group, type Ink, oval, path } from '../ui/draw';
import { cloth, heart, LINE, leaf, smooth } from './strokes';

/** Things that standing figures carry. Those for one hand are drawn around its middle. */
const drawings = {
  brush: () =>
    path('M-7 -96H7V44H-7Z', { fill: '#c98a4c' }) +
    path('M-21 -122H21V-88H-21Z', { fill: '#c7ccd6' }) +
    path('M-24 -172Q0 -198 24 -172L21 -120H-21Z', { fill: '#ff6f61' }),
  tallBrush: () =>
    path('M-9 -20H9V204H-9Z', { fill: '#d69a5c' }) +
    path('M-27 196H27V232H-27Z', { fill: '#c7ccd6' }) +
    path('M-27 230H27L36 296Q0 310 -36 296Z', { fill: '#f3dcae' }) +
    path('M-32 262L32 262L36 296Q0 310 -36 296Z', { fill: '#3f8fd6' }),
  mug: (ink) =>
    group(
      { move: 'translate(-6 -26) scale(1.15)' },
      path('M30 -30Q56 -30 52 -8Q48 12 28 8', { stroke: '#f3e6d6', thick: 11 }),
      path('M-36 -52H34Q36 14 26 32H-28Q-38 14 -36 -52Z', { fill: cloth(ink, '#fffaf0') }),
      oval(-1, -52, 35, 9, { fill: '#a8623a' }),
      path(heart(-2, -18, 1.1), { fill: '#ea5a86' }),
    ),
  rabbit: (ink) =>
    group(
      { move: 'translate(-4 -44) scale(0.94)' },
      path(
        smooth('-26,-46 -44,-104 -32,-136 -16,-132 -6,-92 -6,-50') +
          smooth('12,-50 22,-98 52,-116 76,-88! 56,-80 36,-44'),
        { fill: cloth(ink, '#d9cfe6') },
      ),
      path(smooth('-32,24 0,8 34,24 50,98 0,112 -48,98'), { fill: cloth(ink, '#d0c4e0') }),
      oval(2, -16, 48, 42, { fill: cloth(ink, '#e6def0') }),
      oval(-15, -20, 7, 9, { fill: LINE }),
      oval(21, -20, 7, 9, { fill: LINE }),
      path('M-5 -4H11L3 6Z', { fill: '#e8708a' }),
      path('M-30 22H36V34H-30Z', { fill: '#ea4b55' }),
    ),
  gift: (ink) =>
    path('M-52 -40H52V70H-52Z', { fill: cloth(ink, '#ea5f86') }) +
    path('M-60 -58H60V-30H-60Z', { fill: '#f27a9c' }) +
    path('M-11 -58H11V70H-11Z', { fill: '#ffe08a' }) +
    path(smooth('0,-58 -42,-98 -62,-76 -40,-58') + smooth('0,-58 42,-98 62,-76 40,-58'), { fill: '#ffd04a' }),
  parrot: (ink) =>
    group(
      { move: 'translate(0 -34) scale(1.1)' },
      path(smooth('-22,8 -34,-40 -26,-84 0,-108 32,-94 40,-60 32,-16 16,14 34,84! -2,84 -12,22'), {
        fill: cloth(ink, '#e8483f'),
      }),
      path(smooth('-26,-50 0,-40 8,-6 -2,38 -22,66! -34,14'), {
        fill: ink.down('#ffd04a', '#3f9fd6', '#2f5fb0'),
      }),
      path(smooth('-22,-88 -54,-76 -58,-48! -38,-58 -20,-58'), { fill: '#f8e2b8' }),
      oval(4, -76, 15, 16, { fill: '#fff8ea' }),
      oval(1, -76, 7, 8, { fill: LINE }),
    ),
  ladle: (ink) =>
    path('M-6 -122H6V42H-6Z', { fill: '#b9c0cc' }) +
    path(smooth('-44,-166! 44,-166! 36,-126 0,-112 -36,-126'), { fill: ink.across('#f4f6fa', '#aab2c0') }) +
    oval(0, -166, 44, 11, { fill: '#f2a33c' }),
  /** A megaphone. */
  horn: (ink) =>
    group(
      { move: 'translate(0 -38) rotate(-14)' },
      path('M-52 -17L54 -62V58L-52 17Z', { fill: cloth(ink, '#fff6e6') }),
      path('M54 -70Q80 -2 54 66Q38 -2 54 -70Z', { fill: '#ea5f86' }),
      path('M-72 -21H-46V21H-72Z', { fill: '#7b4fc9' }),
    ),
  fan: () =>
    [-56, -28, 0, 28, 56]
      .map((angle, i) =>
        group(
          { move: `rotate(${angle})` },
          path('M-6 8L-34 -118Q0 -138 34 -118L6 8Z', { fill: i % 2 ? '#b3263f' : '#dd4760' }),
          path('M0 0V-112', { stroke: '#ffe0b0', thick: 5 }),
        ),
      )
      .join(''),
  /** A clipboard. */
  pad: () =>
    group(
      { move: 'rotate(8)' },
      path('M-44 -88H44V30H-44Z', { fill: '#2a7f74' }),
      path('M-34 -76H36V22H-34Z', { fill: '#fffaf0' }),
      path('M-18 -98H18V-78H-18Z', { fill: '#c7ccd6' }),
      path('M-20 -50H24M-20 -28H24', { stroke: '#c9bba6', thick: 7 }),
      path('M-14 -2l10 11l22 -24', { stroke: '#3fb55a', thick: 9 }),
    ),
  /** A magnifying glass. */
  lens: () =>
    path('M0 34V-34', { stroke: '#7a4a2a', thick: 19 }) +
    disc(0, -84, 46, { fill: '#d9f4ff', stroke: '#e0a83a', thick: 15 }) +
    path(leaf(-30, -78, -26, -108, 0, -114, 6), { fill: '#fff' }),
  letter: (ink) =>
    group(
      { move: 'translate(0 -46) rotate(-8)' },
      path('M-60 -40H60V42H-60Z', { fill: cloth(ink, '#fffaf0') }),
      path('M-60 -40L0 10L60 -40', { stroke: '#d9c4a4', thick: 6 }),
      path(heart(0, 8, 1.9), { fill: '#ea4b68' }),
    ),
  carpet: (ink) =>
    group(
      { move: 'rotate(28)' },
      path('M-40 -250H40V190H-40Z', { fill: ink.across('#5a8fe0', '#3c68b8', '#26427e') }),
      path('M-40 -196H40M-40 -96H40M-40 140H40', { stroke: '#ffd04a', thick: 12 }),
      path('M0 -182L28 -146L0 -110L-28 -146Z', { fill: '#ff8a6b' }),
      oval(0, -250, 40, 16, { fill: '#8fb6f2' }),
      path('M-18 -250a18 7 0 1 0 36 0', { stroke: '#26427e', thick: 5 }),
    ),
  crate: (ink) =>
    group(
      { move: 'scale(1.12)' },
      path('M-34 -52V-96M-34 -92Q-62 -92 -60 -66M-34 -86Q-8 -90 -8 -62', { stroke: '#3f9a4c', thick: 13 }),
      path('M14 -46L24 -92H58L68 -46Z', { fill: '#ffcf5c' }),
      box(-78, -50, 156, 102, 2, { fill: cloth(ink, '#d9a062') }),
      box(-78, -50, 156, 18, 2, { fill: '#b9793f' }),
      path('M-74 8H74', { stroke: '#b9793f', thick: 6 }),
    ),
  /** A cat looks out of it. */
  vase: (ink) =>
    group(
      { move: 'translate(-6 -2) scale(0.86)' },
      path(smooth('-56,-58 -70,-124 -58,-132! -30,-100 0,-104 30,-100 56,-132! 70,-122 58,-60 0,-30'), {
        fill: cloth(ink, '#e9a253'),
      }),
      path('M-36 -68Q-25 -80 -14 -68M14 -68Q25 -80 36 -68', { stroke: LINE, thick: 7 }),
      path('M-8 -56H10L1 -47Z', { fill: '#e8708a' }),
      path(
        smooth('-62,-42 -66,-26 -48,-12 -84,36 -76,96 -44,122 44,122 80,96 86,36 52,-12 70,-26 66,-42 0,-30'),
        { fill: ink.across('#ffffff', '#f2f7fb', '#b9cfe0') },
      ),
      path('M-62 -28Q0 -14 66 -28M-80 34Q0 54 82 34', { stroke: '#3f78c4', thick: 9 }),
    ),
  hen: (ink) =>
    group(
      { move: 'translate(0 6)' },
      path(
        smooth(
          '-84,-52! -62,10 -20,60 40,60 66,-10 58,-84 82,-112 70,-142 42,-146 26,-122 22,-84 -14,-44 -50,-50',
        ),
        { fill: ink.slant('#ffffff', '#fff3e0', '#e2bd96') },
      ),
      path(smooth('30,-138 26,-166 42,-160 50,-180 60,-160 76,-166 72,-136'), { fill: '#e8483f' }),
      path('M78 -126L108 -111L78 -99Z', { fill: '#ffb02e' }),
      path(smooth('70,-100 82,-84 72,-72 62,-88'), { fill: '#e8483f' }),
      oval(58, -122, 7, 8, { fill: LINE }),
      path(smooth('-46,-24 0,-38 34,-26 18,12 -22,14'), { fill: '#e9c9a4' }),
    ),
} satisfies Record<string, (ink: Ink) => string>;

export type Thing = keyof typeof drawings;

export const drawThing = (ink: Ink, thing: Thing): string => drawings[thing](ink);
