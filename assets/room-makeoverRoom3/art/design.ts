import {
  build,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';
import { doraviWears, figure } from '#assets/rooms/art/wardrobe';

/** Where Doravi stands. */
const DORAVI = [-134, -236] as const;
const TABLE = [166, -178] as const;
const SIZE = { size: 1.45 };
const served = (
  up: number,
  name: 'meal/dinner' | 'meal/drinks' | 'candles/three' | `own/${string}`,
  fromTask: number,
) => ({
  ...onThing(TABLE[0], inFrontOf(TABLE), up, [build(name, 'mustard', 'gold', 'cream')], { size: 1.35 }),
  fromTask,
});

/** A restaurant, where things appear on and above Doravi's table in the course of the evening. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -520, right: 520, ceiling: 240, vanish: 20 },
  ruin: 'lived',
  light: 'right',
  view: 'night',
  shell: {
    walls: surface('damask/panel', 'navy', 'blue', 'walnut'),
    floor: surface('planks', 'walnut', 'oak'),
    ceiling: surface('boards', 'walnut', 'dark', 'walnut'),
  },
  darkness: {
    paint: 'plum',
    depth: 0.7,
    lights: [
      [170, -40, 330, 'mustard'],
      [-130, 60, 280],
      [0, 110, 360],
      [-420, -10, 190, 'copper'],
    ],
  },
  people: {},
  things: doraviWears(DORAVI),
  fixed: {
    panorama: onWall(30, 66, [build('own/panorama', 'wine', 'gold')]),
    violin: stands(-400, -84, [build('own/violin', 'gold', 'walnut')], { size: 1.2 }),
    carpet: lies(40, -196, [build('carpet/framed', 'wine', 'gold', 'brick')], { size: 1.5 }),
    leftChair: stands(62, -160, [build('chair/dining', 'wine', 'gold')], { faces: 'right', size: 1.5 }),
    rightChair: stands(292, -160, [build('chair/dining', 'wine', 'gold')], { faces: 'left', size: 1.5 }),
    table: stands(...TABLE, [build('table/two', 'cream', 'gold', 'white')], SIZE),
    drinks: served(108, 'meal/drinks', 2),
    candles: served(108, 'candles/three', 3),
    flowers: {
      ...onThing(TABLE[0] + 54, inFrontOf(TABLE), 108, [build('own/bouquet', 'rose')], { size: 1.35 }),
      fromTask: 4,
    },
    food: served(108, 'meal/dinner', 1),
    garland: { ...onThing(30, -60, 300, [build('own/garland', 'mustard', 'gold')]), fromTask: 5 },
    gift: {
      ...onThing(TABLE[0] - 44, inFrontOf(TABLE, 2), 108, [build('own/gift', 'coral', 'gold')]),
      fromTask: 6,
      untilTask: 7,
    },
    tape: {
      ...onThing(
        TABLE[0] - 44,
        inFrontOf(TABLE, 2),
        108,
        [build('own/tapeMeasure', 'mustard', 'gold', 'coral')],
        {
          size: 0.8,
        },
      ),
      fromTask: 7,
    },
    figure: figure(DORAVI),
    palm: { ...stands(560, -330, [build('own/palm', 'green', 'copper')]), isInFront: true },
  },
};
