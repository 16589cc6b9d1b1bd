import {
  build,
  covers,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { GATE, space } from './measures';

const LEFT_STALL = [-390, -100] as const;
const RIGHT_STALL = [404, -92] as const;
const TABLE = [-58, -176] as const;
/** The gate's middle in the picture, where a centimetre at the end of the street is 0.643 units. */
const GATE_X = space.vanish + GATE.x * 0.643;
const fresh = { before: 'nothing' } as const;

/** A long front or its windows: the builds themselves lie to the left or right of the vanishing point. */
const front = (...looks: Parameters<typeof onWall>[2]) => onWall(space.vanish, 0, looks, { detail: 1.1 });

/**
 * Three styles: saffron and indigo as in a palace, striped stone as in a caravanserai, white lime under
 * flowers.
 */
export const design: RoomDesign = {
  space,
  ruin: 'dust',
  light: 'left',
  view: 'desert',
  shell: { floor: surface('sand', 'sand') },
  personHeight: 165,
  people: { Doravi: [-390, -186], Robin: [-255, -164] },
  guests: { Hakim: [123, -159], Sheikh: [256, -165] },
  things: {
    Paving: covers(
      'floor',
      [
        surface('mosaic', 'sand', 'navy'),
        surface('flagstones', 'peach', 'cream'),
        surface('checks', 'white', 'mint'),
      ],
      { detail: 1 },
    ),
    LeftFacade: front(
      build('own/tiledLeft', 'honey', 'gold', 'navy'),
      build('own/stripedLeft', 'peach', 'brick', 'brick'),
      build('own/limeLeft', 'white', 'oak', 'teal'),
    ),
    RightFacade: front(
      build('own/tiledRight', 'honey', 'gold', 'navy'),
      build('own/stripedRight', 'peach', 'brick', 'brick'),
      build('own/limeRight', 'white', 'oak', 'teal'),
    ),
    Arch: onWall(GATE_X, 0, [
      build('own/palaceGate', 'honey', 'gold', 'navy'),
      build('own/caravanGate', 'brick', 'cream', 'wine'),
      build('own/gardenGate', 'mint', 'oak', 'teal'),
    ]),
    LeftWindows: front(
      build('own/boxesLeft', 'navy', 'gold', 'honey'),
      build('own/starsLeft', 'wine', 'cream', 'coral'),
      build('own/balconiesLeft', 'teal', 'oak', 'white'),
    ),
    RightWindows: front(
      build('own/boxesRight', 'navy', 'gold', 'honey'),
      build('own/starsRight', 'wine', 'cream', 'coral'),
      build('own/balconiesRight', 'teal', 'oak', 'white'),
    ),
    Shutters: onWall(-206, 232, [
      build('own/starShutters', 'navy', 'gold', 'gold'),
      build('own/roundShutters', 'wine', 'cream', 'coral'),
      build('own/slatShutters', 'teal', 'oak', 'white'),
    ]),
    Door: onWall(205, 0, [
      build('own/studdedDoor', 'navy', 'gold', 'gold'),
      build('own/camelDoor', 'wine', 'cream', 'gold'),
      build('own/gardenDoor', 'teal', 'oak', 'gold'),
    ]),
    DoorLanterns: onWall(205, 118, [
      build('own/brassLanterns', 'gold', 'dark', 'navy'),
      build('own/bowlLanterns', 'copper', 'dark', 'wine'),
      build('own/paperLanterns', 'oak', 'dark', 'teal'),
    ]),
    Fabrics: onThing(
      RIGHT_STALL[0],
      RIGHT_STALL[1] + 12,
      90,
      [
        build('own/silk', 'navy', 'gold', 'mustard'),
        build('own/kilims', 'wine', 'cream', 'coral'),
        build('own/stripedCloth', 'teal', 'white', 'mustard'),
      ],
      fresh,
    ),
    Spices: onThing(
      RIGHT_STALL[0],
      RIGHT_STALL[1],
      89,
      [
        build('own/spiceBowls', 'gold', 'navy'),
        build('own/spiceSacks', 'cream', 'brick'),
        build('own/spiceJars', 'oak', 'teal'),
      ],
      fresh,
    ),
    CarpetRolls: stands(
      446,
      -186,
      [
        build('own/standingRolls', 'navy', 'gold', 'mustard'),
        build('own/carpetPile', 'wine', 'cream', 'coral'),
        build('own/flyingCarpet', 'teal', 'white', 'mustard'),
      ],
      { size: 0.88 },
    ),
    Counter: stands(
      ...LEFT_STALL,
      [
        build('own/tiledCounter', 'honey', 'gold', 'navy'),
        build('own/chestCounter', 'walnut', 'copper', 'wine'),
        build('own/cartCounter', 'teal', 'oak', 'white'),
      ],
      fresh,
    ),
    Sweets: onThing(
      ...LEFT_STALL,
      91,
      [
        build('own/baklava', 'sand', 'gold'),
        build('own/dates', 'copper', 'cream', 'gold'),
        build('own/oranges', 'oak', 'teal'),
      ],
      fresh,
    ),
    BazaarLamps: onThing(
      LEFT_STALL[0],
      inFrontOf(LEFT_STALL, 2),
      142,
      [
        build('own/brassLamps', 'gold', 'dark', 'navy'),
        build('own/glassLamps', 'coral', 'copper', 'plum'),
        build('own/starLamps', 'teal', 'oak', 'coral'),
      ],
      fresh,
    ),
    Awning: stands(
      LEFT_STALL[0],
      inFrontOf(LEFT_STALL),
      [
        build('own/scallopedAwning', 'navy', 'gold', 'white'),
        build('own/tentAwning', 'wine', 'gold', 'coral'),
        build('own/reedAwning', 'oak', 'walnut', 'honey'),
      ],
      fresh,
    ),
    Pottery: stands(
      346,
      -222,
      [
        build('own/stripedJars', 'navy', 'gold', 'honey'),
        build('own/teaPots', 'copper', 'cream', 'wine'),
        build('own/stackedPots', 'white', 'oak', 'teal'),
      ],
      { size: 0.75 },
    ),
  },
  fixed: {
    boxes: { ...stands(404, -92, [build('site/boxes', 'honey', 'white')]), fromTask: 5, untilTask: 18 },
    newCrates: {
      ...stands(-58, -200, [build('site/crates', 'birch', 'oak', 'navy')]),
      fromTask: 5,
      untilTask: 29,
    },
    ladder: {
      ...stands(-214, -60, [build('site/ladder', 'birch', 'oak', 'coral')]),
      fromTask: 5,
      untilTask: 23,
    },
    sails: {
      ...onThing(space.vanish, space.floor, 0, [build('own/sails', 'mustard', 'cream', 'navy')], {
        detail: 1,
      }),
      fromTask: 5,
    },
    sunbeams: {
      ...onThing(0, space.floor, 0, [build('own/sunbeams', 'gold')], { detail: 0.8 }),
      fromTask: 5,
    },
    darkLamp: {
      ...onThing(GATE_X, -50, 196, [build('own/greatLamp', 'shabby', 'drab', 'shabby')]),
      untilTask: 5,
    },
    greatLamp: {
      ...onThing(GATE_X, -50, 196, [build('own/greatLamp', 'gold', 'mustard', 'navy')]),
      fromTask: 5,
    },
    camel: {
      ...onThing(GATE_X + 14, space.floor, 0, [build('own/camel', 'coral', 'oak', 'mustard')]),
      fromTask: 10,
    },
    pennants: {
      ...onThing(GATE_X, -22, 262, [build('own/pennants', 'mustard', 'white', 'coral')]),
      fromTask: 10,
    },
    pigeonHouse: {
      ...onThing(310, -22, 232, [build('own/dovecote', 'white', 'oak', 'coral')]),
      fromTask: 14,
    },
    trellis: { ...onThing(205, -22, 214, [build('own/trellis', 'green', 'oak')]), fromTask: 16 },
    rightStall: { ...stands(...RIGHT_STALL, [build('own/rightStall', 'honey', 'oak')]), fromTask: 18 },
    rightCover: {
      ...onThing(...RIGHT_STALL, 0, [build('own/rightCover', 'coral', 'oak', 'cream')]),
      fromTask: 19,
    },
    leftStage: { ...stands(...LEFT_STALL, [build('own/leftStage', 'oak', 'honey')]), fromTask: 23 },
    table: { ...stands(...TABLE, [build('own/longTable', 'coral', 'walnut', 'gold')]), fromTask: 29 },
    feast: { ...onThing(...TABLE, 72, [build('own/feast', 'gold')]), fromTask: 30 },
    sandHeap: { ...stands(20, -120, [build('own/sandHeap', 'sand')]), untilTask: 1 },
    scribbles: { ...onThing(-232, -22, 96, [build('own/scribbles', 'coral')]), untilTask: 2 },
    rubbish: { ...stands(190, -80, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 3 },
    crates: { ...stands(390, -100, [build('own/crates', 'shabby', 'drab')], { size: 1.2 }), untilTask: 4 },
    rubble: { ...lies(-70, -150, [build('own/rubble', 'faded', 'drab')]), untilTask: 5 },
    oranges: { ...stands(-574, -300, [build('own/orangeBasket', 'oak', 'walnut')]), isInFront: true },
  },
  parts: {
    pigeons: onThing(290, -22, 213, [build('own/pigeons', 'white')]),
    flock: onThing(250, -22, 270, [build('own/flock', 'white')]),
  },
};
