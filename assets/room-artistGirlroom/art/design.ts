import {
  build,
  covers,
  hangs,
  lies,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** Three styles: kites in the sky, raspberry castle, a small ship. */
export const design: RoomDesign = {
  space: spaces.attic,
  ruin: 'dust',
  light: 'right',
  view: 'hills',
  shell: {},
  windows: [{ x: 60, width: 150, height: 120 }],
  people: { Doravi: [62, -94], Robin: [-112, -98], Eve: [226, -152] },
  things: {
    Ceiling: covers('ceiling', [
      surface('boards', 'white'),
      surface('stars', 'blush', 'cream'),
      surface('deck', 'birch'),
    ]),
    Floor: covers('floor', [
      surface('planks', 'honey'),
      surface('checks', 'cream', 'blush'),
      surface('deck', 'walnut'),
    ]),
    Walls: covers('walls', [
      surface('dots', 'sky', 'white'),
      surface('flowers/panel', 'blush', 'rose'),
      surface('stripes/panel', 'cream', 'mint', 'blue'),
    ]),
    Curtains: onWall(60, 85, [
      build('curtains/short', 'mustard', 'white', 'mustard'),
      build('curtains/long', 'rose', 'gold', 'cream'),
      build('curtains/blind', 'white', 'oak', 'blue'),
    ]),
    Table: stands(
      250,
      -75,
      [
        build('desk/drawers', 'white', 'mustard', 'mustard'),
        build('desk/cabinet', 'blush', 'gold', 'rose'),
        build('desk/trestle', 'oak', 'blue', 'white'),
      ],
      { faces: 'left', oldStays: false },
    ),
    WorkChair: stands(
      150,
      -110,
      [
        build('workChair/swivel', 'mustard', 'white'),
        build('workChair/star', 'rose', 'gold', 'blush'),
        build('workChair/wooden', 'oak', 'blue', 'white'),
      ],
      { oldStays: false },
    ),
    Chandelier: hangs(0, -100, [
      build('chandelier/balloon', 'rose', 'white', 'mustard'),
      build('chandelier/clouds', 'white', 'gold', 'blush'),
      build('chandelier/ring', 'blue', 'white'),
    ]),
    Carpet: lies(30, -170, [
      build('carpet/patches', 'rose', 'white', 'mustard'),
      build('carpet/round', 'blush', 'white', 'rose'),
      build('carpet/striped', 'white', 'navy', 'blue'),
    ]),
    CoffeeTable: stands(
      40,
      -205,
      [
        build('coffeeTable/round', 'white', 'oak'),
        build('pouf/mushroom', 'rose', 'white'),
        build('coffeeTable/chest', 'oak', 'gold'),
      ],
      { oldStays: false },
    ),
    Shelves: stands(
      -130,
      -45,
      [
        build('shelves/cubes', 'white', 'mustard', 'mustard'),
        build('shelves/bookcase', 'blush', 'white', 'rose'),
        build('shelves/ladder', 'oak', 'blue', 'white'),
      ],
      { oldStays: false },
    ),
    Cabinet: stands(
      -30,
      -40,
      [
        build('cabinet/painted', 'rose', 'white', 'mustard'),
        build('cabinet/house', 'white', 'rose', 'blush'),
        build('cabinet/doors', 'birch', 'blue'),
      ],
      { size: 0.9, oldStays: false },
    ),
    Bed: stands(
      -300,
      -130,
      [
        build('bed/wooden', 'rose', 'white', 'mustard'),
        build('bed/canopy', 'sky', 'white', 'blush'),
        build('bed/boat', 'white', 'blue', 'coral'),
      ],
      { oldStays: false },
    ),
    Toys: stands(310, -190, [
      build('toys/space', 'mustard'),
      build('toys/castle', 'blush', 'rose', 'rose'),
      build('toys/animals', 'blue'),
    ]),
    RabbitBed: stands(-180, -225, [
      build('petBed/house', 'white', 'mustard', 'mustard'),
      build('petBed/cushion', 'rose', 'white', 'cream'),
      build('petBed/basket', 'white', 'oak'),
    ]),
  },
  fixed: {
    boxes: {
      ...stands(-330, -130, [build('site/boxes', 'honey', 'white')]),
      fromTask: 2,
      untilTask: 7,
    },
    moreBoxes: { ...stands(400, -128, [build('site/boxes', 'honey', 'white')]), fromTask: 2, untilTask: 14 },
    paints: {
      ...stands(60, -205, [build('site/paints', 'rose', 'sky', 'mustard')]),
      fromTask: 2,
      untilTask: 5,
    },
    ladder: { ...stands(300, -72, [build('site/ladder', 'birch', 'oak', 'sky')]), fromTask: 2, untilTask: 5 },
    // Eve's own picture of her rabbit, hung up with the last task.
    gift: { ...onWall(255, 130, [build('easel/gift', 'gold', 'white', 'white')]), fromTask: 17 },
    kite: onWall(-235, 165, [build('prop/kite', 'mustard')], { size: 1.5 }),
    bunting: hangs(180, -60, [build('own/bunting', 'mustard', 'white', 'mustard')]),
  },
};
