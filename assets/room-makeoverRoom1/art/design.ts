import { build, onThing, onWall, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';
import { doraviWears, figure, layer } from '#assets/rooms/art/wardrobe';

/** Where Doravi stands. She fills the picture. */
export const DORAVI = [-6, -236] as const;

// Taken apart, as this room has more layers, which lie between these.
const { Makeup, Underwear, Hair, Earrings, ...clothes } = doraviWears(DORAVI);
/** Moves over her face, so it has no shadow on the ground. */
const tool = (name: string, colour: PaintName) =>
  onThing(DORAVI[0], DORAVI[1], 0, [build(`own/${name}`, colour)]);

export const design: RoomDesign = {
  space: { ...spaces.small, left: -430, right: 430, ceiling: 236 },
  ruin: 'lived',
  light: 'left',
  view: 'garden',
  shell: {
    walls: surface('smallTiles/panel', 'peach'),
    floor: surface('checks', 'white', 'mint'),
    ceiling: surface('plain', 'cream', 'white', 'white'),
  },
  windows: [{ x: -20, up: 96, width: 190, height: 152, arched: true }],
  people: {},
  things: {
    Body: figure(DORAVI, 1),
    Acne: layer(DORAVI, ['acne', 'coral'], 1),
    Makeup: Makeup!,
    Mask: layer(DORAVI, ['mask', 'sage'], 1),
    Underwear: Underwear!,
    ...clothes,
    Towel: layer(DORAVI, ['towel', 'coral', 'blush'], 1),
    Hair: Hair!,
    HeadTowel: layer(DORAVI, ['turban', 'coral', 'blush'], 1),
    Earrings: Earrings!,
    Dirty: layer(DORAVI, ['dirty', 'blue', 'coral'], 1),
  },
  fixed: {
    tub: stands(-318, -100, [build('own/tub', 'white', 'cream', 'rose')], { size: 1.5 }),
    cubicle: stands(232, -60, [build('own/shower', 'white', 'cream')], { size: 1.2 }),
    vanity: stands(432, -178, [build('own/vanity', 'white', 'birch', 'gold')], { size: 1.25 }),
    towels: stands(-208, -214, [build('own/towels', 'teal', 'mint', 'white')], { size: 1.2 }),
    picture: onWall(-268, 168, [build('painting/flowers', 'teal', 'white', 'blush')], { size: 1.25 }),
    steam: { ...onThing(-60, -70, 30, [build('own/steam', 'white')]), fromTask: 1 },
    orchid: { ...stands(-548, -326, [build('own/orchid', 'rose', 'coral')]), isInFront: true },
  },
  parts: {
    mist: layer(DORAVI, ['mist', 'sky']),
    drops: layer(DORAVI, ['spray', 'sky']),
    brush: tool('brush', 'gold'),
    pad: tool('pad', 'white'),
    perfume: tool('perfume', 'rose'),
    powder: tool('powder', 'gold'),
  },
};
