import { build, inFrontOf, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const HOUSE = [20, 20] as const;
const LEFT_TREE = [-455, -45] as const;
const RIGHT_TREE = [470, -50] as const;

/** What hangs on the house: it is drawn from the same middle, and stands just in front. */
const onHouse = (...looks: Parameters<typeof stands>[2]) =>
  stands(HOUSE[0], inFrontOf(HOUSE, 2), looks, { before: 'nothing' });

/** Three styles: laughing pumpkins, a witch's party in violet and green, ghosts in white and blue. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 40 },
  ruin: 'dust',
  light: 'right',
  view: 'night',
  shell: { floor: surface('lawn', 'navy', 'blue') },
  people: { Doravi: [-206, -152], Robin: [112, -112] },
  guests: { Rudur: [206, -188] },
  things: {
    FauxTree: stands(
      ...LEFT_TREE,
      [
        build('own/bareTree', 'walnut', 'dark', 'mustard'),
        build('own/twistedTree', 'plum', 'dark', 'grass'),
        build('own/ghostTree', 'snow', 'stone', 'sky'),
      ],
      { before: 'nothing' },
    ),
    TreeDecor: onThing(
      ...LEFT_TREE,
      0,
      [
        build('own/hangingPumpkins', 'mustard', 'dark'),
        build('own/hangingBats', 'plum', 'grass'),
        build('own/hangingGhosts', 'snow', 'sky'),
      ],
      { before: 'nothing' },
    ),
    FauxTree2: stands(
      ...RIGHT_TREE,
      [
        build('own/twistedTree', 'walnut', 'dark', 'mustard'),
        build('own/bareTree', 'plum', 'dark', 'grass'),
        build('own/ghostTree', 'sky', 'navy', 'snow'),
      ],
      { before: 'nothing' },
    ),
    TreeDecor2: onThing(
      ...RIGHT_TREE,
      0,
      [
        build('own/hangingLanterns', 'mustard', 'dark'),
        build('own/hangingEyes', 'grass', 'plum'),
        build('own/hangingStars', 'sky', 'snow'),
      ],
      { before: 'nothing' },
    ),
    WindowDecor: onHouse(
      build('own/pumpkinWindows', 'mustard', 'dark'),
      build('own/witchWindows', 'plum', 'grass'),
      build('own/ghostWindows', 'snow', 'sky'),
    ),
    GarageDoorDecor: onHouse(
      build('own/monsterDoor', 'mustard', 'dark', 'white'),
      build('own/webDoor', 'snow', 'plum', 'grass'),
      build('own/ghostDoor', 'snow', 'navy', 'sky'),
    ),
    Garland: onHouse(
      build('own/garland', 'mustard', 'dark', 'coral'),
      build('own/garland', 'grass', 'plum', 'lilac'),
      build('own/garland', 'sky', 'navy', 'white'),
    ),
    Fence: stands(
      0,
      -88,
      [
        build('own/crookedFence', 'coral', 'dark', 'mustard'),
        build('own/ironFence', 'dark', 'plum', 'grass'),
        build('own/boneFence', 'cream', 'stone', 'sky'),
      ],
      { before: 'nothing' },
    ),
    Signboard: stands(
      -300,
      -168,
      [
        build('own/woodenSign', 'oak', 'walnut', 'mustard'),
        build('own/arrowSigns', 'grass', 'plum', 'lilac'),
        build('own/tombSign', 'stone', 'dark', 'sky'),
      ],
      { before: 'nothing' },
    ),
    Decor: stands(
      330,
      -178,
      [
        build('own/pumpkins', 'mustard', 'walnut', 'grass'),
        build('own/cauldron', 'dark', 'plum', 'grass'),
        build('own/coffin', 'navy', 'stone', 'snow'),
      ],
      { before: 'nothing' },
    ),
  },
  fixed: {
    house: stands(...HOUSE, [build('own/house', 'white')]),
    path: lies(-25, -110, [build('path/slabs', 'mustard', 'plum', 'plum')], { size: 0.9 }),
    fog: lies(0, -20, [build('own/fog', 'snow')]),
    pumpkin: { ...stands(-560, -262, [build('own/bigPumpkin', 'mustard')]), isInFront: true },
  },
};
