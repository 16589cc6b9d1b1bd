import { build, inFrontOf, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';
import { figure, rudurWears } from '#assets/rooms/art/wardrobe';

/** Where Rudur stands. */
const RUDUR = [-134, -236] as const;
const TABLE = [176, -176] as const;
/** The height of the table with its cloth, in centimetres. */
const TABLE_HEIGHT = 104;

/** Things that appear on the table as the evening goes on, in front of its cloth. */
const served = (dx: number, name: string, main: PaintName, accent: PaintName, fromTask: number) => ({
  ...onThing(TABLE[0] + dx, inFrontOf(TABLE), TABLE_HEIGHT, [build(`own/${name}`, main, 'gold', accent)], {
    size: 1.3,
  }),
  fromTask,
});

/** Rudur lays the table for a birthday party, and doesn't know that it is her own. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: -30, horizon: 215 },
  ruin: 'lived',
  light: 'left',
  view: 'dusk',
  shell: { floor: surface('deck', 'copper', 'brick') },
  people: {},
  things: rudurWears(RUDUR),
  fixed: {
    parapet: stands(0, -34, [build('own/parapet', 'brick', 'sand', 'copper')]),
    telescope: stands(-384, -110, [build('own/telescope', 'teal', 'gold')], { size: 1.5 }),
    carpet: lies(110, -196, [build('carpet/patches', 'teal', 'mustard', 'coral')], { size: 1.5 }),
    leftChair: {
      ...stands(66, -160, [build('chair/dining', 'teal', 'honey')], { faces: 'right', size: 1.4 }),
      fromTask: 3,
    },
    rightChair: {
      ...stands(304, -160, [build('chair/dining', 'teal', 'honey')], { faces: 'left', size: 1.4 }),
      fromTask: 3,
    },
    table: { ...stands(...TABLE, [build('own/bareTable', 'honey', 'oak')], { size: 1.4 }), fromTask: 2 },
    cloth: {
      ...onThing(TABLE[0], TABLE[1], 0, [build('own/cloth', 'cream', 'gold', 'white')], { size: 1.42 }),
      fromTask: 4,
    },
    lamps: { ...onThing(60, -40, 330, [build('own/paperLamps', 'mustard', 'coral', 'teal')]), fromTask: 5 },
    flowers: served(-4, 'flowerPot', 'coral', 'cream', 6),
    candles: {
      ...stands(-20, -70, [build('candles/jars', 'mustard', 'gold', 'cream')], { size: 1.5 }),
      fromTask: 7,
    },
    dishes: served(0, 'dishes', 'teal', 'cream', 8),
    drinks: {
      ...onThing(TABLE[0] + 50, inFrontOf(TABLE), TABLE_HEIGHT, [build('cocktails/tropical', 'coral')], {
        size: 0.9,
      }),
      fromTask: 9,
    },
    cake: served(-2, 'cake', 'rose', 'gold', 10),
    figure: figure(RUDUR),
    herbs: { ...stands(572, -330, [build('own/herbs', 'honey', 'oak')]), isInFront: true },
  },
};
