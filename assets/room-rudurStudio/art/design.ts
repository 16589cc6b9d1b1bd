import {
  build,
  covers,
  hangs,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** The place of the loft bed, and its height. */
const LOFT = [340, -64] as const;
const UP = 165;
const KITCHEN = [-342, -50] as const;
const WINDOW = [2, 118] as const;
const CAMERA = [92, -186] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: a grey loft in neon pink, old Hollywood in wine and gold, a spaceship in teal. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -485, right: 490, ceiling: 300 },
  ruin: 'dust',
  light: 'right',
  view: 'night',
  shell: { ceiling: surface('concrete', 'dark', 'faded') },
  personHeight: 165,
  people: { Doravi: [-175, -93], Rudur: [288, -83] },
  guests: { Robin: [-90, -105], Ravadu: [0, -100] },
  things: {
    Walls: covers('walls', [
      surface('bricks', 'stone', 'white', 'white'),
      surface('damask/panel', 'wine', 'gold', 'walnut'),
      surface('siding', 'white', 'mint', 'teal'),
    ]),
    Floor: covers('floor', [
      surface('planks', 'birch', 'honey'),
      surface('checks', 'cream', 'dark'),
      surface('tiles', 'teal', 'mint'),
    ]),
    Windows: onWall(...WINDOW, [
      build('own/loftWindow', 'dark'),
      build('own/roundWindow', 'gold', 'wine'),
      build('own/twoPaneWindow', 'white'),
    ]),
    Curtains: onWall(
      ...WINDOW,
      [
        build('own/blinds', 'rose', 'dark'),
        build('curtains/long', 'coral', 'gold', 'gold'),
        build('curtains/short', 'teal', 'white', 'mint'),
      ],
      fresh,
    ),
    KitchenSet: stands(
      ...KITCHEN,
      [
        build('own/slimKitchen', 'white', 'dark', 'rose'),
        build('own/dinerKitchen', 'cream', 'gold', 'wine'),
        build('own/shipKitchen', 'mint', 'teal', 'white'),
      ],
      { oldStays: true },
    ),
    KitchenDecor: onThing(
      KITCHEN[0],
      inFrontOf(KITCHEN),
      0,
      [build('own/cups', 'rose'), build('own/shakes', 'wine'), build('own/tins', 'mustard', 'oak', 'coral')],
      fresh,
    ),
    Books: onWall(
      -176,
      158,
      [
        build('own/bookShelf', 'dark', 'white', 'rose'),
        build('own/bookReels', 'walnut', 'gold', 'wine'),
        build('own/bookPlanets', 'white', 'teal', 'mustard'),
      ],
      fresh,
    ),
    WallDecor: onWall(
      -336,
      226,
      [
        build('own/playSign', 'rose', 'dark', 'sky'),
        build('own/starSign', 'gold', 'dark', 'coral'),
        build('own/saucerSign', 'mint', 'dark', 'mustard'),
      ],
      fresh,
    ),
    Rack: stands(
      394,
      -48,
      [
        build('own/pipeRack', 'rose', 'dark', 'white'),
        build('own/starRack', 'wine', 'gold', 'cream'),
        build('own/suitRack', 'white', 'coral', 'teal'),
      ],
      { ...fresh, size: 0.92 },
    ),
    Ladder: stands(
      208,
      -88,
      [
        build('own/pipeLadder', 'rose', 'dark'),
        build('own/clapLadder', 'walnut', 'cream'),
        build('own/shipLadder', 'white', 'teal', 'mustard'),
      ],
      fresh,
    ),
    Bedding: onThing(
      LOFT[0] + 10,
      LOFT[1],
      UP + 30,
      [
        build('own/stripedBed', 'teal', 'dark', 'white'),
        build('own/starBed', 'wine', 'gold', 'cream'),
        build('own/robotBed', 'rose', 'mustard', 'white'),
      ],
      fresh,
    ),
    Fence: onThing(
      LOFT[0],
      inFrontOf(LOFT, 2),
      UP,
      [
        build('own/wireFence', 'dark', 'rose'),
        build('own/velvetFence', 'gold', 'gold', 'coral'),
        build('own/panelFence', 'white', 'teal', 'coral'),
      ],
      fresh,
    ),
    Plant: stands(
      470,
      -96,
      [
        build('houseplant/monstera', 'teal', 'dark', 'white'),
        build('own/pottedTree', 'gold', 'wine'),
        build('houseplant/cactus', 'white', 'teal', 'coral'),
      ],
      { ...fresh, size: 0.8 },
    ),
    Sofa: stands(62, -54, [
      build('sofa/square', 'teal', 'dark', 'rose'),
      build('sofa/carved', 'wine', 'gold', 'gold'),
      build('sofa/round', 'rose', 'white', 'mustard'),
    ]),
    SideTable: stands(
      38,
      -128,
      [
        build('coffeeTable/box', 'white', 'dark', 'rose'),
        build('coffeeTable/chest', 'walnut', 'gold'),
        build('coffeeTable/round', 'white', 'teal'),
      ],
      fresh,
    ),
    Decor: stands(
      -318,
      -196,
      [
        build('own/popcorn', 'mustard', 'dark', 'white'),
        build('own/goldStatue', 'gold', 'dark'),
        build('own/lavaRocket', 'coral', 'white', 'mustard'),
      ],
      fresh,
    ),
    Carpet: lies(
      -64,
      -182,
      [
        build('carpet/striped', 'white', 'dark', 'rose'),
        build('carpet/framed', 'wine', 'gold', 'coral'),
        build('carpet/round', 'white', 'teal', 'mint'),
      ],
      fresh,
    ),
    Table: stands(
      318,
      -198,
      [
        build('desk/drawers', 'white', 'dark', 'rose'),
        build('desk/cabinet', 'walnut', 'gold', 'wine'),
        build('desk/trestle', 'white', 'teal', 'mustard'),
      ],
      fresh,
    ),
    WorkChair: stands(
      196,
      -222,
      [
        build('workChair/swivel', 'teal', 'dark'),
        build('workChair/star', 'wine', 'gold', 'coral'),
        build('workChair/wooden', 'white', 'teal', 'mustard'),
      ],
      { ...fresh, faces: 'right', size: 0.92 },
    ),
    Spotlights: stands(
      -246,
      -118,
      [
        build('own/softbox', 'dark', 'dark'),
        build('own/filmLamp', 'gold', 'dark'),
        build('own/ringLight', 'teal', 'steel'),
      ],
      fresh,
    ),
    Camera: stands(
      ...CAMERA,
      [
        build('own/modernCamera', 'dark', 'dark', 'rose'),
        build('own/reelCamera', 'walnut', 'dark', 'gold'),
        build('own/droneCamera', 'white', 'teal', 'coral'),
      ],
      { ...fresh, size: 0.86 },
    ),
    Chandelier: hangs(-46, -150, [
      build('chandelier/ring', 'rose', 'dark'),
      build('chandelier/candles', 'gold', 'gold', 'cream'),
      build('chandelier/balloon', 'white', 'teal', 'mustard'),
    ]),
  },
  fixed: {
    reel: onWall(-206, 216, [build('own/reel', 'rose', 'steel', 'stone')]),
    film: onWall(50, 284, [build('own/film', 'oak', 'dark')]),
    loft: stands(...LOFT, [build('own/loft', 'dark', 'rose')]),
    bed: {
      ...onThing(LOFT[0] + 10, LOFT[1], UP + 16, [build('own/bedFrame', 'oak', 'walnut')]),
      fromTask: 14,
    },
    pizza: { ...stands(-60, -190, [build('own/pizza', 'oak')]), untilTask: 2 },
    clothes: { ...stands(150, -176, [build('own/clothesHeap', 'coral', 'sky', 'mustard')]), untilTask: 5 },
    dishes: {
      ...onThing(KITCHEN[0] + 36, KITCHEN[1] - 8, 88, [build('own/dishes', 'white')]),
      untilTask: 7,
      isInFront: true,
    },
    grease: {
      ...onThing(KITCHEN[0], KITCHEN[1] - 22, 40, [build('own/grease', 'oak')]),
      untilTask: 8,
      isInFront: true,
    },
    books: { ...stands(-70, -118, [build('own/bookHeap', 'wine', 'navy', 'green')]), untilTask: 17 },
    dustyCamera: {
      ...stands(...CAMERA, [build('own/dustyCamera', 'faded', 'shabby', 'drab')], { size: 0.86 }),
      untilTask: 23,
      isInFront: true,
    },
    chair: { ...stands(-556, -300, [build('own/directorChair', 'rose', 'walnut')]), isInFront: true },
  },
};
