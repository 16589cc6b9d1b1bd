import { box, disc, group, type Ink, type Picture, path, picture } from './draw';
import { colours } from './palette';

/** By language, on a field of 96 × 96 of which a circle is seen. */
const flags: Record<string, () => string[]> = {
  de: () => stripes(['#39332f', 32], ['#e0483f', 32], ['#ffc93c', 32]),
  en: () => [
    box(0, 0, 96, 96, 0, { fill: '#2f62b5' }),
    path('M8 8L88 88M88 8L8 88', { stroke: '#fff', thick: 17 }),
    path('M8 8L88 88M88 8L8 88', { stroke: '#e0483f', thick: 6 }),
    path('M48 0V96M0 48H96', { stroke: '#fff', thick: 27 }),
    path('M48 0V96M0 48H96', { stroke: '#e0483f', thick: 15 }),
  ],
  es: () => stripes(['#d8403a', 28], ['#ffc93c', 40], ['#d8403a', 28]),
  ja: () => [box(0, 0, 96, 96, 0, { fill: '#fdfbf6' }), disc(48, 48, 21, { fill: '#e0483f' })],
};

/** From top to bottom, each with its height. */
function stripes(...rows: [colour: string, height: number][]): string[] {
  let top = 0;
  return rows.map(([fill, height]) => {
    top += height;
    return box(0, top - height, 96, height, 0, { fill });
  });
}

const round = (ink: Ink, parts: string[]): string[] => [
  disc(48, 49, 45, { fill: colours.ink }),
  group({ mask: ink.mask(disc(48, 48, 39, { fill: '#fff' })) }, ...parts),
  disc(48, 48, 37, { stroke: '#fff', thick: 4, opacity: 0.5 }),
];

export const flagPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(flags).map(([locale, draw]) => [
      `flags/${locale}`,
      picture(96, 96, (ink) => round(ink, draw())),
    ]),
  );
