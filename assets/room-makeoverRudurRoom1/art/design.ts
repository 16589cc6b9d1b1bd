import { build, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';
import { figure, layer, rudurWears } from '#assets/rooms/art/wardrobe';

/** Where Rudur stands. */
export const RUDUR = [10, -236] as const;

// Taken apart, as this room has more layers, which lie between these.
const { Makeup, Underwear, Hair, Earrings, Glasses, Bag, ...clothes } = rudurWears(RUDUR);
/** Moves over her face, so it has no shadow on the ground. */
const tool = (name: string) => onThing(RUDUR[0], RUDUR[1], 0, [build(`own/${name}`, 'gold')]);

export const design: RoomDesign = {
  space: { ...spaces.small, left: -400, right: 460, ceiling: 230, vanish: 20 },
  ruin: 'lived',
  light: 'right',
  view: 'street',
  shell: {
    walls: surface('smallTiles', 'mint', 'white'),
    floor: surface('checks', 'white', 'teal'),
    ceiling: surface('plain', 'white', 'mint', 'white'),
  },
  windows: [{ x: 140, up: 120, width: 88, height: 110 }],
  people: {},
  things: {
    Body: figure(RUDUR),
    Makeup: Makeup!,
    Acne: layer(RUDUR, ['acne', 'coral']),
    Mask: layer(RUDUR, ['mask', 'lilac', 'white']),
    Underwear: Underwear!,
    ...clothes,
    Towel: layer(RUDUR, ['towel', 'teal', 'white']),
    Dirty: layer(RUDUR, ['tired', 'drab', 'faded', 'shabby']),
    Hair: Hair!,
    Earrings: Earrings!,
    HeadTowel: layer(RUDUR, ['turban', 'teal', 'white']),
    Curlers: layer(RUDUR, ['curlers', 'rose']),
    Glasses: { ...Glasses!, before: build('own/squareGlasses', 'shabby') },
    Bag: Bag!,
  },
  fixed: {
    tub: stands(-262, -92, [build('own/showerTub', 'coral', 'white', 'coral')], { size: 1.15 }),
    shelf: stands(262, -60, [build('own/shelf', 'honey', 'honey', 'mustard')], { size: 1.15 }),
    sink: stands(416, -140, [build('own/sink', 'white', 'honey', 'mustard')], { size: 1.15 }),
    basket: stands(-222, -226, [build('own/laundry', 'coral', 'honey', 'blue')], { size: 0.9 }),
    plunger: { ...stands(-562, -330, [build('own/plunger', 'coral', 'honey')]), isInFront: true },
  },
  parts: {
    mist: layer(RUDUR, ['mist', 'sky']),
    drops: layer(RUDUR, ['spray', 'sky']),
    brush: tool('brush'),
    pad: tool('pad'),
    perfume: tool('perfume'),
    powder: tool('powder'),
  },
};
