import { box, disc, type Ink, type Picture, path, picture, starPath } from './draw';
import { type Tone, tones } from './palette';

const gold = tones.yellow;
const silver: Tone = { light: '#ffffff', base: '#dfe6f0', deep: '#b4c0d1', lip: '#8493a8', line: '#4c5a70' };
const bronze: Tone = { light: '#ffd9b0', base: '#e39a5c', deep: '#c5773a', lip: '#935020', line: '#5b2d0e' };

/** A medal on a ribbon, with the digit of its place. */
function medal(digit: string, { light, base, deep, line }: Tone): Picture {
  return picture(128, 128, (ink) => [
    path('M34 6H58L72 44L48 56ZM94 6H70L56 44L80 56Z', {
      fill: ink.down(tones.red.light, tones.red.deep),
      stroke: tones.red.line,
      thick: 5,
    }),
    disc(64, 80, 44, { fill: line }),
    disc(64, 79, 39, { fill: ink.down(light, base, deep) }),
    disc(64, 79, 30, { stroke: deep, thick: 4 }),
    path(digit, { stroke: line, thick: 12 }),
    path('M38 62Q44 50 58 47', { stroke: '#fff', thick: 6, opacity: 0.8 }),
  ]);
}

const ONE = 'M56 70L66 62V96';
const TWO = 'M54 70Q56 61 65 62Q76 64 73 74Q70 82 54 96H76';
const THREE = 'M54 64H74L63 76Q76 76 75 87Q72 98 54 95';

/** The better the cup, the more stars it has. */
function cup({ light, base, deep, line }: Tone, stars: number): Picture {
  const bowl = 'M70 40H186V84Q182 148 128 156Q74 148 70 84Z';
  const handles = 'M70 58H40Q34 108 84 118M186 58H216Q222 108 172 118';
  return picture(256, 256, (ink) => [
    path(handles, { stroke: line, thick: 26 }),
    path(handles, { stroke: base, thick: 14 }),
    path('M118 150H138V190H118Z', { fill: deep, stroke: line, thick: 8 }),
    path('M80 196Q80 186 92 186H164Q176 186 176 196V226H80Z', {
      fill: ink.down(tones.wood.base, tones.wood.lip),
      stroke: tones.wood.line,
      thick: 8,
    }),
    path(bowl, { fill: ink.across(light, base, deep), stroke: line, thick: 9 }),
    path('M62 32H194V48H62Z', { fill: ink.down(light, base), stroke: line, thick: 8 }),
    path('M88 60Q86 104 104 130', { stroke: '#fff', thick: 10, opacity: 0.75 }),
    ...Array.from({ length: stars }, (_, index) =>
      path(starPath(128 + (index - (stars - 1) / 2) * 34, 96, 5, 19, 9), {
        fill: '#fff',
        stroke: line,
        thick: 4,
      }),
    ),
  ]);
}

/** The empty steps for the first three places, for players whose place in a championship has no prize. */
function podium(): Picture {
  const { light, base, line } = tones.wood;
  const step = (x: number, y: number, digit: string) => (ink: Ink) => [
    box(x, y, 76, 226 - y, 8, { fill: ink.down(light, base), stroke: line, thick: 9 }),
    // The digits are drawn for the middle of a medal.
    path(digit, { stroke: tones.cream.light, thick: 13, move: `translate(${x - 26} ${y - 36})` }),
  ];
  return picture(256, 256, (ink) =>
    [step(14, 102, TWO), step(166, 126, THREE), step(90, 52, ONE)].flatMap((draw) => draw(ink)),
  );
}

export const medalPictures = (): Record<string, Picture> => ({
  'medals/1': medal(ONE, gold),
  'medals/2': medal(TWO, silver),
  'medals/3': medal(THREE, bronze),
  'medals/cup-bronze': cup(bronze, 1),
  'medals/cup-silver': cup(silver, 2),
  'medals/cup-gold': cup(gold, 3),
  'medals/podium': podium(),
});
