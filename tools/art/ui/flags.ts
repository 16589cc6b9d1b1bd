import { box, disc, group, type Ink, type Picture, path, picture } from './draw';
import { colours } from './palette';

/** By language, on a field of 96 × 96 of which a circle is seen. */
const flags: Record<string, () => string[]> = {
  en: () => [
    box(0, 0, 96, 96, 0, { fill: '#2f62b5' }),
    path('M8 8L88 88M88 8L8 88', { stroke: '#fff', thick: 17 }),
    path('M8 8L88 88M88 8L8 88', { stroke: '#e0483f', thick: 6 }),
    path('M48 0V96M0 48H96', { stroke: '#fff', thick: 27 }),
    path('M48 0V96M0 48H96', { stroke: '#e0483f', thick: 15 }),
  ],
};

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
