import { build, hangs, lies, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';
import { doraviWears, figure } from '#assets/rooms/art/wardrobe';

/** Where Doravi stands. */
const DORAVI = [-6, -236] as const;

export const design: RoomDesign = {
  space: { ...spaces.small, left: -470, right: 470, ceiling: 234, vanish: -10 },
  ruin: 'lived',
  light: 'right',
  view: 'garden',
  shell: {
    walls: surface('damask/panel', 'lilac', 'white', 'gold'),
    floor: surface('herringbone', 'honey', 'birch'),
    ceiling: surface('plain', 'white', 'lilac', 'gold'),
  },
  people: {},
  things: doraviWears(DORAVI),
  fixed: {
    rail: stands(-318, -76, [build('rail/clothes', 'rose', 'gold', 'teal')], { size: 1.3 }),
    mirror: stands(186, -58, [build('mirror/bulbs', 'white', 'gold')], { size: 1.1 }),
    hats: stands(392, -84, [build('shelves/hats', 'white', 'gold', 'coral')], { size: 1.2 }),
    carpet: lies(-6, -226, [build('carpet/round', 'teal', 'white', 'gold')], { size: 1.1 }),
    lamp: hangs(-184, -90, [build('chandelier/ring', 'gold', 'white')]),
    cushions: stands(-300, -226, [build('own/cushions', 'mustard', 'gold', 'lilac')]),
    figure: figure(DORAVI),
    hatBoxes: { ...stands(556, -330, [build('own/hatBoxes', 'teal', 'mustard', 'rose')]), isInFront: true },
  },
};
