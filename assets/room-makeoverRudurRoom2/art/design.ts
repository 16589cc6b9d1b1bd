import { build, lies, onWall, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';
import { figure, rudurWears } from '#assets/rooms/art/wardrobe';

/** Where Rudur stands. */
const RUDUR = [8, -236] as const;

export const design: RoomDesign = {
  space: { ...spaces.attic, left: -480, right: 450, ceiling: 244 },
  ruin: 'lived',
  light: 'right',
  view: 'dusk',
  shell: {
    walls: surface('boards', 'navy', 'blue'),
    floor: surface('planks', 'plum', 'lilac'),
    ceiling: surface('boards', 'blue', 'navy', 'white'),
  },
  darkness: {
    paint: 'navy',
    depth: 0.55,
    lights: [
      [-170, 110, 260, 'rose'],
      [10, -60, 380, 'plum'],
      [250, 60, 240, 'teal'],
      [0, -240, 300],
    ],
  },
  people: {},
  things: rudurWears(RUDUR),
  fixed: {
    neonStar: onWall(-176, 150, [build('own/neonStar', 'rose', 'teal')], { size: 1.1 }),
    polaroids: onWall(196, 216, [build('screen/polaroids', 'mustard', 'white', 'teal')]),
    jeans: stands(-300, -90, [build('own/jeans', 'blue', 'white', 'rose')], { size: 1.2 }),
    rail: stands(238, -72, [build('rail/clothes', 'teal', 'white', 'rose')], { size: 1.1 }),
    skateboard: stands(400, -66, [build('own/skateboard', 'rose', 'white', 'mustard')], { size: 1.2 }),
    carpet: lies(8, -226, [build('carpet/star', 'rose', 'teal')], { size: 1.3 }),
    beanbag: stands(-268, -226, [build('own/beanbag', 'mustard', 'coral', 'mustard')]),
    figure: figure(RUDUR),
    amp: { ...stands(575, -345, [build('own/amp', 'dark', 'brick', 'gold')]), isInFront: true },
  },
};
