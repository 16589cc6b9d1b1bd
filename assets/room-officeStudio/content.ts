import { character } from '#assets/rooms/characters';
import { decoratedRoom } from '#assets/rooms/decoratedRoom';
import type { Places } from '#assets/rooms/thingView';
import { fallingLamp } from './fallingLamp';

/** The number of the task with which the neighbour comes to introduce himself, and the door opens. */
const OPEN_DOOR = 9;

export const places: Places = {
  Ceiling: 'ceiling',
  Floor: 'floor',
  Walls: 'walls',
  Curtains: { x: -170, y: 190, base: 0, foot: 200 },
  Sofa: { x: -560, y: -130, base: 400, foot: 16 },
  Armchair: { x: -790, y: -320, base: 200, foot: 16 },
  Table: { x: 735, y: -320, base: 300, foot: 16 },
  WorkChair: { x: 525, y: -360, base: 120, foot: 16 },
  Chandelier: { x: 0, y: 500, base: 0, foot: 254 },
  Carpet: { x: -420, y: -350, base: 560, foot: 105 },
  CoffeeTable: { x: -480, y: -370, base: 190, foot: 16 },
  Shelves: { x: 290, y: -86, base: 190, foot: 16 },
  WallPlants: { x: 720, y: -92, base: 90, foot: 16 },
  BottomPlants: { x: -880, y: -110, base: 90, foot: 16 },
  Cat: { x: -200, y: -420, base: 90, foot: 16 },
};

export const room = decoratedRoom({
  room: 'officeStudio',
  places,
  ground: { top: -60, bottom: -520, width: 2200, depth: 1100 },
  scenery: [
    { picture: 'window', x: -170, y: 182, over: 'backLayer2' },
    { picture: 'pinboard', x: -590, y: 262, scale: 1.25, over: 'backLayer2' },
    { picture: 'door-old', x: 525, y: -50, foot: 26, over: 'backLayer2', untilTask: OPEN_DOOR },
    { picture: 'door', x: 525, y: -50, foot: 26, over: 'backLayer5', fromTask: OPEN_DOOR },
    { picture: 'sunbeam', x: -10, y: -270, scale: 2, over: 'backLayer5' },
  ],
  oldWhenEmpty: ['Ceiling', 'Walls', 'Floor', 'Curtains'],
  oldUntilReplaced: ['Shelves', 'Sofa', 'Table'],
  junk: [
    { picture: 'mess/boxes', x: -880, y: -230, scale: 1.1 },
    { picture: 'mess/planks', x: 300, y: -450, scale: 1.2 },
    { picture: 'mess/carton', x: -330, y: -420, scale: 1.2 },
  ],
  dirt: [
    [
      { picture: 'mess/papers', x: 60, y: -180 },
      { picture: 'mess/papers', x: -640, y: -430, scale: 1.3, flip: true },
      { picture: 'mess/papers', x: 860, y: -450, scale: 1.2 },
    ],
    [
      { picture: 'mess/dust', x: 330, y: -260, scale: 1.2 },
      { picture: 'mess/dust', x: -260, y: -260, scale: 1.1 },
      { picture: 'mess/dust', x: -60, y: -480, scale: 1.5 },
    ],
    [
      { picture: 'mess/cobweb', x: -728, y: 330, scale: 1.2 },
      { picture: 'mess/cobweb', x: 736, y: 330, scale: 1.2, flip: true },
      { picture: 'mess/stain', x: -560, y: 250 },
      { picture: 'mess/stain', x: 690, y: 150, flip: true },
    ],
  ],
  people: () => [
    character('Character_Doravi', -246, -165, { isRoomOwner: true, isDesigner: true }),
    character('Character_Robin', 250, -158, { isRoomOwner: true, isDesigner: true }),
    // Comes when the story calls. As an owner he is also in the finished room.
    character('Character_Ravadu', 400, -170, { isRoomOwner: true, isAlwaysHidden: true }),
  ],
  story: fallingLamp,
  cleaningSpots: [
    [-170, -120],
    [-620, -260],
    [520, -260],
    [60, -420],
  ],
  endSpots: [
    [-246, -165],
    [250, -158],
  ],
  highFiveSpot: [100, -250],
});
