import {
  build,
  covers,
  hangs,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const BED = [-388, -132] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: patchwork from the farm, a stargazer's night, a dancer's rose. */
export const design: RoomDesign = {
  space: { ...spaces.box, floor: -36, left: -410, right: 410, ceiling: 242, distance: 700 },
  ruin: 'dust',
  light: 'left',
  view: 'hills',
  shell: {
    walls: surface('flowers', 'peach', 'cream', 'birch'),
    floor: surface('planks', 'oak'),
    ceiling: surface('boards', 'white', 'birch', 'white'),
  },
  personHeight: 165,
  people: { Doravi: [-82, -110], Robin: [-206, -93], Vincent: [137, -95] },
  guests: { Eve: [-20, -121], Annette: [61, -105], William: [212, -92], Surfer: [285, -98] },
  things: {
    Walls: covers('walls', [
      surface('flowers/panel', 'mint', 'white', 'white'),
      surface('stars', 'navy', 'mustard', 'sky'),
      surface('stripes/panel', 'blush', 'white', 'white'),
    ]),
    Ceiling: covers('ceiling', [
      surface('boards', 'white', 'mint', 'white'),
      surface('boards', 'blue', 'navy', 'navy'),
      surface('boards', 'blush'),
    ]),
    Floor: covers('floor', [
      surface('planks', 'honey', 'oak'),
      surface('planks', 'walnut', 'oak'),
      surface('herringbone', 'birch', 'white'),
    ]),
    Lamps: hangs(-90, -140, [
      build('own/shadeLamp', 'coral', 'oak', 'white'),
      build('own/planetLamp', 'coral', 'gold', 'gold'),
      build('chandelier/clouds', 'white', 'blush', 'lilac'),
    ]),
    Windows: onWall(0, 128, [
      build('own/barWindow', 'white'),
      build('own/archWindow', 'mustard', 'gold'),
      build('own/shutterWindow', 'white', 'rose', 'white'),
    ]),
    Toys: stands(
      -118,
      -212,
      [
        build('own/toyFarm', 'coral', 'white', 'oak'),
        build('own/toySpace', 'blue', 'mustard'),
        build('own/toyStage', 'rose', 'white', 'gold'),
      ],
      fresh,
    ),
    Bedding: onThing(
      ...BED,
      46,
      [
        build('own/patchwork', 'coral', 'teal', 'cream'),
        build('own/starry', 'blue', 'navy', 'mustard'),
        build('own/frilled', 'rose', 'white', 'lilac'),
      ],
      fresh,
    ),
    TeddyBear: stands(
      -248,
      -206,
      [
        build('own/bear', 'oak', 'oak', 'coral'),
        build('own/bearOnMoon', 'mustard', 'oak', 'gold'),
        build('own/bearInBasket', 'rose', 'honey'),
      ],
      fresh,
    ),
    Table: stands(
      428,
      -136,
      [
        build('desk/trestle', 'honey', 'white', 'coral'),
        build('desk/drawers', 'blue', 'gold', 'mustard'),
        build('desk/cabinet', 'white', 'rose', 'lilac'),
      ],
      { ...fresh, faces: 'left' },
    ),
    Chairs: stands(
      348,
      -150,
      [
        build('chair/wooden', 'white', 'honey', 'coral'),
        build('workChair/star', 'navy', 'gold', 'blue'),
        build('chair/round', 'rose', 'white'),
      ],
      { ...fresh, faces: 'right' },
    ),
    Mirror: onWall(
      -142,
      138,
      [
        build('own/mirrorFlowers', 'honey', 'white', 'coral'),
        build('own/mirrorPorthole', 'gold', 'walnut'),
        build('own/mirrorCrown', 'rose', 'gold'),
      ],
      fresh,
    ),
    Plant: stands(
      -398,
      -44,
      [
        build('houseplant/ficus', 'coral', 'oak', 'white'),
        build('houseplant/monstera', 'gold', 'navy', 'mustard'),
        build('houseplant/palm', 'white', 'rose', 'gold'),
      ],
      fresh,
    ),
    Books: onWall(
      -276,
      152,
      [
        build('own/bookBoard', 'honey', 'teal', 'coral'),
        build('own/bookHouse', 'blue', 'mustard', 'coral'),
        build('own/bookSwing', 'white', 'rose', 'lilac'),
      ],
      fresh,
    ),
    BedsideTable: stands(
      -288,
      -46,
      [
        build('sideTable/box', 'honey', 'white', 'coral'),
        build('sideTable/round', 'gold', 'navy'),
        build('sideTable/carved', 'white', 'rose', 'lilac'),
      ],
      { ...fresh, size: 1.15 },
    ),
    Photos: onWall(
      150,
      150,
      [
        build('own/photoLine', 'teal', 'oak', 'coral'),
        build('own/photoStars', 'gold', 'coral', 'sky'),
        build('own/photoHeart', 'white', 'rose', 'lilac'),
      ],
      fresh,
    ),
    Decor: onWall(
      268,
      176,
      [
        build('own/bunting', 'coral', 'teal', 'cream'),
        build('own/comet', 'sky', 'gold', 'mustard'),
        build('own/balletShoes', 'rose', 'gold', 'lilac'),
      ],
      fresh,
    ),
    Armchair: stands(
      236,
      -214,
      [
        build('armchair/round', 'coral', 'oak', 'cream'),
        build('armchair/square', 'blue', 'gold', 'mustard'),
        build('armchair/carved', 'rose', 'white', 'lilac'),
      ],
      { faces: 'left', size: 0.9, before: build('own/dustSheet', 'white') },
    ),
    Closet: stands(
      372,
      -44,
      [
        build('cabinet/painted', 'teal', 'white', 'coral'),
        build('cabinet/doors', 'navy', 'gold', 'mustard'),
        build('cabinet/house', 'white', 'gold', 'rose'),
      ],
      { before: build('own/tallDustSheet', 'white') },
    ),
    Carpet: lies(
      30,
      -168,
      [
        build('carpet/patches', 'coral', 'teal', 'cream'),
        build('carpet/star', 'mustard', 'gold'),
        build('carpet/round', 'blush', 'white', 'rose'),
      ],
      fresh,
    ),
    Plant2: onWall(
      0,
      130,
      [
        build('own/flowerSill', 'coral', 'white', 'mustard'),
        build('own/cactusSill', 'gold', 'coral'),
        build('own/tulipSill', 'white', 'rose'),
      ],
      fresh,
    ),
  },
  fixed: {
    wagon: stands(...BED, [build('own/wagon', 'honey', 'walnut', 'coral')]),
    ruler: onWall(-340, 84, [build('own/growthChart', 'cream', 'walnut', 'coral')]),
    boxes: { ...stands(40, -190, [build('own/boxes', 'oak')]), untilTask: 2 },
    openBoxes: { ...stands(40, -190, [build('own/openBoxes', 'oak')]), fromTask: 2, untilTask: 7 },
    archive: {
      ...stands(-288, -46, [build('own/archiveBoxes', 'mint', 'white')]),
      fromTask: 7,
      untilTask: 25,
    },
    brokenShelf: { ...onWall(-142, 156, [build('own/brokenShelf', 'drab', 'shabby')]), untilTask: 6 },
    shelf: { ...onWall(-142, 156, [build('own/shelf', 'honey', 'walnut')]), fromTask: 6, untilTask: 20 },
    awards: { ...onWall(-142, 161, [build('own/awards', 'gold')]), fromTask: 8, untilTask: 20 },
    ladder: {
      ...stands(16, -152, [build('site/ladder', 'birch', 'oak', 'mint')]),
      fromTask: 7,
      untilTask: 10,
    },
    bulbLight: { ...hangs(-90, -140, [build('own/bulbLight', 'gold')]), fromTask: 10 },
    toyBox: { ...stands(-118, -212, [build('own/toyBox', 'teal', 'mustard')]), untilTask: 12 },
    photoBox: { ...stands(110, -226, [build('own/photoBox', 'oak')]), untilTask: 16 },
    openPhotoBox: { ...stands(110, -226, [build('own/openPhotoBox', 'oak')]), fromTask: 16, untilTask: 19 },
    skyBooks: { ...stands(104, -230, [build('own/skyBooks', 'navy', 'gold', 'blue')]), fromTask: 24 },
    picture: { ...onWall(92, 233, [build('own/picture', 'gold')]), fromTask: 19 },
    horse: { ...stands(-570, -300, [build('own/rockingHorse', 'coral', 'walnut')]), isInFront: true },
  },
};
