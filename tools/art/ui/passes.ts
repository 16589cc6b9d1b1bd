import { seasonTones } from '#scripts/configs/windows/emblems';
import { fill, track } from './bars';
import { box, disc, group, type Picture, path, picture, starPath } from './draw';
import { colours, type ToneName, tones } from './palette';
import { plump, plumpDisc } from './plump';
import { seasonFrame, seasonWallpaper, sheet } from './windows';

const { yellow, blue } = tones;

/** A ticket with a notch at each end and a crown on it. */
const ticket = (tone: ToneName): Picture =>
  picture(300, 200, (ink) => {
    const { light, base, deep, lip, line } = tones[tone];
    const shape = (by: number) => {
      const [left, top, right, bottom] = [12 + by, 24 + by, 288 - by, 176 - by];
      const bite = 20 + by;
      return `M${left + 18} ${top}H${right - 18}Q${right} ${top} ${right} ${top + 18}V${100 - bite}A${bite} ${bite} 0 0 0 ${right} ${100 + bite}V${bottom - 18}Q${right} ${bottom} ${right - 18} ${bottom}H${left + 18}Q${left} ${bottom} ${left} ${bottom - 18}V${100 + bite}A${bite} ${bite} 0 0 0 ${left} ${100 - bite}V${top + 18}Q${left} ${top} ${left + 18} ${top}Z`;
    };
    const crown = 'M104 128L94 72L126 94L150 58L174 94L206 72L196 128Q150 140 104 128Z';
    return [
      path(shape(0), { fill: line, opacity: 0.3, move: 'translate(0 8)', filter: ink.blur(4) }),
      path(shape(0), { fill: line }),
      path(shape(6), { fill: lip }),
      path(shape(6), { fill: ink.down(light, base, base, deep), move: 'translate(0 -5)' }),
      path(shape(18), { stroke: '#fff', thick: 4, opacity: 0.65, dash: '2 12', move: 'translate(0 -4)' }),
      path(crown, { fill: line, stroke: line, thick: 14 }),
      path(crown, { fill: ink.down('#fffdf0', light), stroke: '#fffdf0', thick: 2 }),
      ...[94, 150, 206].map((x, i) =>
        disc(x, i === 1 ? 56 : 71, 8, { fill: tones.red.base, stroke: line, thick: 4 }),
      ),
    ];
  });

/** A steel box with a wheel on its door. */
const safe = (): Picture =>
  picture(240, 240, (ink) => [
    ...[48, 164].map((x) => box(x, 206, 30, 24, 8, { fill: blue.line })),
    plump(ink, { x: 14, y: 14, width: 212, height: 204, corner: 40 }, blue, 16, 7),
    box(38, 36, 164, 146, 26, { fill: blue.line }),
    box(44, 42, 152, 134, 21, { fill: ink.down(blue.base, blue.deep) }),
    ...[66, 146].map((y) => box(192, y - 14, 22, 30, 8, { fill: yellow.deep, stroke: blue.line, thick: 5 })),
    plumpDisc(ink, 116, 110, 44, yellow, 9, 5),
    group(
      {},
      ...[0, 60, 120].map((turn) =>
        path('M116 82V138', { stroke: yellow.line, thick: 9, move: `rotate(${turn} 116 110)` }),
      ),
    ),
    disc(116, 110, 11, { fill: colours.paper, stroke: yellow.line, thick: 5 }),
  ]);

/** A star on which the number of a level is shown. */
const level = (tone: ToneName): Picture =>
  picture(120, 120, (ink) => {
    const { light, base, deep, line } = tones[tone];
    const star = starPath(60, 62, 8, 47, 40);
    return [
      path(star, { fill: line, stroke: line, thick: 16 }),
      path(star, { fill: ink.down(light, base, deep), stroke: ink.down(light, base, deep), thick: 5 }),
      disc(60, 62, 30, { stroke: '#fff', thick: 4, opacity: 0.5 }),
    ];
  });

/** A golden card with a green rim, for the offer that can be taken now. */
const offerCard = (): Picture =>
  picture(356, 552, (ink) => [
    box(4, 8, 348, 542, 42, { fill: colours.bark, opacity: 0.3, filter: ink.blur(4) }),
    box(4, 4, 348, 542, 42, { fill: tones.green.line }),
    box(10, 10, 336, 530, 37, { fill: ink.down(tones.green.light, tones.green.base, tones.green.deep) }),
    box(24, 24, 308, 502, 26, { fill: ink.down('#fffdf0', '#fff1c4', '#ffe08a') }),
    box(29, 29, 298, 492, 22, { stroke: '#fff', thick: 4, opacity: 0.8 }),
  ]);

/** The curved upper edge of the paper below an event's picture, as wide as that. Fades out at the bottom. */
const bow = (): Picture =>
  picture(1423, 96, (ink) => [
    path('M0 46Q711 -30 1423 46V96H0Z', {
      fill: ink.down(...Array(4).fill(colours.paper), `${colours.paper}/0`),
    }),
    path('M0 46Q711 -30 1423 46', { stroke: '#fff', thick: 7 }),
  ]);

/** Rays on paper, behind a prize or the emblem of an event. */
const rays = (): Picture =>
  picture(260, 260, (ink) => [
    path(starPath(130, 130, 12, 128, 74, -80), { fill: ink.round('#ffe48c', '#ffdf78/0.9', '#ffe48c/0.15') }),
  ]);

/** The beginning of a bar, with room for the sign of its event. */
const sign = (): Picture =>
  picture(160, 160, (ink) => [
    disc(80, 84, 72, { fill: colours.bark, opacity: 0.3, filter: ink.blur(4) }),
    disc(80, 78, 74, { fill: colours.bark }),
    disc(80, 78, 68, { fill: ink.down('#fff', colours.paperShade) }),
  ]);

/** Pictures for the windows of passes and events, some in the colours of each season. */
export const passPictures = (): Record<string, Picture> => ({
  ...Object.fromEntries(
    seasonTones.flatMap((tone) => [
      [`passes/${tone}/frame`, seasonFrame(tones[tone])],
      [`passes/${tone}/wallpaper`, seasonWallpaper(tones[tone])],
      [`passes/${tone}/bar`, fill(59, tones[tone])],
    ]),
  ),
  'passes/track': track(75),
  'passes/bow': bow(),
  'passes/rays': rays(),
  'passes/sign': sign(),
  'passes/gold': sheet(['#fff3b4', '#ffd767'], '#cf8f17', 0.75),
  'passes/ticket': ticket('yellow'),
  'passes/emerald-ticket': ticket('teal'),
  'passes/safe': safe(),
  'passes/offer-card': offerCard(),
  'passes/level': level('clay'),
  'passes/level-reached': level('yellow'),
});
