import { build, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** Three styles: signal red, old harbour, south sea. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 55 },
  ruin: 'flood',
  light: 'right',
  view: 'sea',
  shell: { floor: surface('water', 'water') },
  people: { Doravi: [-208, -126], Robin: [122, -116], William: [-290, -186] },
  things: {
    Floor: lies(
      0,
      -110,
      [
        build('own/jetty', 'birch', 'oak', 'coral'),
        build('own/jetty', 'walnut', 'dark', 'gold'),
        build('own/jetty', 'honey', 'oak', 'teal'),
      ],
      { oldStays: true },
    ),
    House: stands(
      -290,
      -25,
      [
        build('own/hut', 'white', 'coral', 'coral'),
        build('own/lighthouse', 'white', 'walnut', 'navy'),
        build('own/strawBar', 'honey', 'oak', 'teal'),
      ],
      { before: 'nothing' },
    ),
    Sofa: stands(-75, -75, [
      build('sofa/square', 'coral', 'white', 'white'),
      build('sofa/carved', 'navy', 'walnut', 'gold'),
      build('bench/garden', 'teal', 'honey'),
    ]),
    Armchair: stands(
      62,
      -85,
      [
        build('armchair/square', 'navy', 'white', 'mustard'),
        build('armchair/carved', 'white', 'walnut', 'gold'),
        build('armchair/round', 'teal', 'honey', 'cream'),
      ],
      { oldStays: false },
    ),
    Carpet: lies(10, -165, [
      build('carpet/striped', 'coral', 'white', 'white'),
      build('carpet/framed', 'navy', 'gold', 'cream'),
      build('carpet/round', 'honey', 'teal', 'cream'),
    ]),
    Table: stands(
      15,
      -130,
      [
        build('coffeeTable/box', 'white', 'coral', 'coral'),
        build('coffeeTable/chest', 'walnut', 'gold'),
        build('coffeeTable/round', 'honey', 'oak'),
      ],
      { oldStays: false },
    ),
    Sunbed: stands(330, -165, [
      build('sunbed/slats', 'coral', 'white', 'white'),
      build('sunbed/hammock', 'navy', 'walnut', 'gold'),
      build('sunbed/basket', 'teal', 'honey', 'cream'),
    ]),
    Umbrella: stands(400, -95, [
      build('parasol/round', 'coral', 'white', 'white'),
      build('parasol/square', 'navy', 'walnut', 'cream'),
      build('parasol/straw', 'honey', 'oak', 'teal'),
    ]),
    Plants: stands(-458, -196, [
      build('planter/boxes', 'navy', 'white', 'mustard'),
      build('planter/lavender', 'walnut', 'oak', 'gold'),
      build('houseplant/palm', 'teal', 'honey', 'coral'),
    ]),
    BottomPlants: stands(190, -45, [
      build('planter/pots', 'navy', 'white', 'mustard'),
      build('shrub/lavender', 'lilac', 'walnut', 'plum'),
      build('houseplant/monstera', 'honey', 'teal'),
    ]),
    FloorLamp: stands(
      -178,
      -60,
      [
        build('floorLamp/lighthouse', 'coral', 'dark', 'white'),
        build('lantern/street', 'walnut'),
        build('lantern/paper', 'honey', 'oak', 'teal'),
      ],
      { oldStays: false },
    ),
    Decor: stands(
      -375,
      -104,
      [
        build('beach/buoy', 'mustard', 'coral', 'coral'),
        build('beach/fishing', 'walnut'),
        build('beach/surf', 'teal', 'oak', 'cream'),
      ],
      { before: 'nothing' },
    ),
    // Only for the item of this name, which nothing places yet. Players see the `ribbon` below.
    RedRibbon: stands(215, -22, [build('ribbon/red', 'coral', 'gold')], { before: 'nothing' }),
  },
  fixed: {
    buoy: stands(-560, 20, [build('own/buoy', 'coral', 'white')]),
    note: { ...onThing(120, -150, 0, [build('prop/scroll', 'cream')]), untilTask: 1 },
    slime: { ...lies(215, 2, [build('own/slime', 'green')]), untilTask: 3 },
    moreSlime: { ...lies(-478, -52, [build('own/slime', 'green')]), untilTask: 3 },
    finds: { ...stands(-392, -202, [build('own/finds', 'steel')]), fromTask: 3, untilTask: 8 },
    // In front of the yacht, to which it opens the way.
    ribbon: { ...stands(222, -16, [build('ribbon/red', 'coral', 'gold')]), fromTask: 18, untilTask: 19 },
    bags: { ...stands(-194, -222, [build('own/bags', 'coral', 'walnut')]), fromTask: 18, untilTask: 20 },
  },
  parts: {
    yacht: stands(0, 0, [build('own/yacht', 'white', 'coral', 'navy')]),
    newPlanks: { ...lies(0, -110, [build('own/newPlanks', 'birch')]), fromTask: 4, untilTask: 5 },
  },
};
