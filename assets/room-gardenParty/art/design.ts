import {
  build,
  hangs,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const HOUSE = [-20, 44] as const;
const BAR = [326, -34] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: roses and white wood, a masked ball in plum and gold, a night in the meadow. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 46 },
  ruin: 'lived',
  light: 'right',
  view: 'night',
  shell: { floor: surface('lawn', 'green', 'teal') },
  darkness: {
    paint: 'navy',
    depth: 0.72,
    lights: [
      [-20, 60, 420, 'mustard'],
      [-70, -150, 330, 'rose'],
      [-400, -40, 210, 'blue'],
      [390, -60, 240, 'mustard'],
      [430, 190, 190],
    ],
  },
  personHeight: 170,
  people: { Party_Office_Doravi: [-262, -112], Party_Office_Robin: [-45, -120] },
  guests: { Party_Garden_Amber: [-158, -140], Party_Office_Rudur: [70, -96] },
  things: {
    WallLamp: stands(
      HOUSE[0],
      inFrontOf(HOUSE, 2),
      [
        build('own/roseLamps', 'white', 'gold', 'rose'),
        build('own/torches', 'gold', 'plum'),
        build('own/paperMoons', 'white', 'walnut', 'mint'),
      ],
      fresh,
    ),
    Flags: hangs(
      -20,
      28,
      [
        build('garland/paper', 'rose', 'white', 'blush'),
        build('garland/flags', 'plum', 'gold', 'lilac'),
        build('garland/flags', 'mint', 'mustard', 'white'),
      ],
      { ...fresh, up: 126, size: 1.1 },
    ),
    Garlands: hangs(
      0,
      -30,
      [
        build('garland/bulbs', 'cream', 'blush', 'rose'),
        build('garland/bulbs', 'mustard', 'gold', 'plum'),
        build('garland/paper', 'mint', 'white', 'mustard'),
      ],
      { ...fresh, up: 14, size: 1.15 },
    ),
    DiscoBall: hangs(
      -40,
      -110,
      [
        build('disco/ball', 'blush', 'white', 'rose'),
        build('disco/planet', 'gold', 'plum', 'lilac'),
        build('disco/star', 'mint', 'white', 'mustard'),
      ],
      { ...fresh, up: 10 },
    ),
    Bar: stands(
      ...BAR,
      [
        build('own/roseBar', 'white', 'cream', 'rose'),
        build('bar/striped', 'plum', 'gold', 'lilac'),
        build('own/cartBar', 'mint', 'walnut', 'white'),
      ],
      fresh,
    ),
    BarChairs: stands(
      BAR[0],
      -88,
      [
        build('barStools/backed', 'teal', 'white', 'rose'),
        build('barStools/round', 'plum', 'gold', 'lilac'),
        build('barStools/barrels', 'honey', 'walnut', 'mint'),
      ],
      fresh,
    ),
    Cocktails: onThing(
      BAR[0],
      inFrontOf(BAR),
      95,
      [build('cocktails/milk', 'rose'), build('cocktails/neon', 'plum'), build('cocktails/tropical', 'mint')],
      fresh,
    ),
    Cake: stands(
      222,
      -212,
      [
        build('cake/tiers', 'white', 'blush', 'rose'),
        build('cake/record', 'gold', 'plum', 'lilac'),
        build('cake/doughnuts', 'honey', 'walnut', 'mint'),
      ],
      fresh,
    ),
    DjDesk: stands(
      -392,
      -44,
      [
        build('dj/star', 'teal', 'rose', 'blush'),
        build('dj/waves', 'plum', 'gold', 'lilac'),
        build('dj/bamboo', 'honey', 'mint', 'mustard'),
      ],
      fresh,
    ),
    // The stool stands above the panel that shows the next task at the bottom of the screen.
    Stool: stands(
      -338,
      -172,
      [
        build('own/velvet', 'mustard', 'gold', 'blush'),
        build('own/mushrooms', 'plum', 'cream', 'gold'),
        build('own/hay', 'rose', 'walnut', 'mint'),
      ],
      fresh,
    ),
    Food: stands(
      -446,
      -142,
      [
        build('food/sweets', 'white', 'blush', 'rose'),
        build('food/fruit', 'plum', 'gold', 'lilac'),
        build('food/burgers', 'honey', 'walnut', 'mint'),
      ],
      fresh,
    ),
    FoldingScreen: stands(
      472,
      -92,
      [
        build('own/roseScreen', 'cream', 'blush', 'rose'),
        build('own/maskScreen', 'plum', 'gold', 'lilac'),
        build('own/photoScreen', 'sky', 'green', 'white'),
      ],
      { ...fresh, size: 0.8 },
    ),
    Balloons: stands(
      158,
      -6,
      [
        build('balloons/hearts', 'teal', 'rose', 'mustard'),
        build('balloons/column', 'plum', 'lilac', 'gold'),
        build('balloons/bunch', 'mint', 'white', 'mustard'),
      ],
      fresh,
    ),
    DanceFloor: lies(
      -100,
      -128,
      [
        build('danceFloor/rings', 'blush', 'rose', 'white'),
        build('danceFloor/checks', 'plum', 'gold', 'lilac'),
        build('danceFloor/rainbow', 'mint', 'mustard', 'sky'),
      ],
      { ...fresh, size: 1.25 },
    ),
  },
  fixed: {
    // The packed turntables and stools.
    boxes: { ...stands(-392, -60, [build('site/boxes', 'honey', 'white')]), untilTask: 16 },
    crates: { ...stands(-338, -172, [build('site/crates', 'birch', 'oak', 'rose')]), untilTask: 9 },
    ladder: { ...stands(158, -20, [build('site/ladder', 'birch', 'oak', 'plum')]), untilTask: 6 },
    manor: stands(...HOUSE, [build('own/manor', 'peach')]),
    bough: hangs(-40, -60, [build('own/bough', 'green')], { up: 44 }),
    fireflies: { ...onThing(0, -60, 20, [build('own/fireflies', 'gold')]), fromTask: 12 },
    roseBush: { ...stands(-575, -300, [build('own/roseBush', 'rose')]), isInFront: true },
  },
  parts: {
    beams: onThing(-40, -120, 0, [build('own/beams', 'rose', 'gold', 'sky')]),
  },
};
