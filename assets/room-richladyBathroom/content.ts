import { awayFrom, character } from '#assets/rooms/characters';
import { decoratedRoom } from '#assets/rooms/decoratedRoom';
import type { Places } from '#assets/rooms/thingView';
import { bathScene } from './bathScene';

const TUB = { x: -290, y: -96 };
const TUB_HEIGHT = 178;

export const places: Places = {
  Ceiling: 'ceiling',
  Floor: 'floor',
  Walls: 'walls',
  Bathtub: { ...TUB, base: 0, foot: 18 },
  Shower: { x: 660, y: -64, base: 0, foot: 16 },
  Sink: { x: 130, y: -70, base: 0, foot: 16 },
  Mirror: { x: 130, y: 226, base: 0, foot: 145 },
  Toilet: { x: 390, y: -76, base: 0, foot: 16 },
  Painting: { x: -512, y: 260, base: 0, foot: 81 },
  Decor: { x: 880, y: 450, base: 0, foot: 274 },
  FixedShelves: { x: -690, y: -90, base: 190, foot: 21 },
  WallLamp: { x: 516, y: -80, base: 70, foot: 21 },
  Armchair: { x: -690, y: -370, base: 200, foot: 21 },
  FloorLamp: { x: -890, y: -310, base: 90, foot: 21 },
  Cabinet: { x: 900, y: -170, base: 190, foot: 21 },
  Stool: { x: 230, y: -190, base: 100, foot: 21 },
  Plants: { x: -870, y: -150, base: 90, foot: 21 },
  Carpet: { x: 150, y: -420, base: 560, foot: 105 },
  Rug: { x: -290, y: -220, base: 440, foot: 84 },
};

export const room = decoratedRoom({
  room: 'richladyBathroom',
  places,
  ground: { top: -60, bottom: -520, width: 2200, depth: 640 },
  scenery: [
    { picture: 'window', x: -290, y: 240, over: 'backLayer2' },
    { picture: 'sunbeam', x: -60, y: -300, scale: 1.7, over: 'backLayer5' },
  ],
  oldWhenEmpty: ['Ceiling', 'Walls', 'Floor', 'Bathtub', 'Shower', 'Sink', 'Mirror', 'Toilet', 'Painting'],
  oldUntilReplaced: ['FixedShelves', 'Armchair', 'Plants', 'Stool'],
  junk: [
    { picture: 'mess/boxes', x: 860, y: -300, scale: 1.15 },
    { picture: 'mess/planks', x: -330, y: -400, scale: 1.2 },
  ],
  dirt: [
    [
      { picture: 'mess/puddle', x: -180, y: -240, scale: 1.2 },
      { picture: 'mess/puddle', x: 480, y: -430, scale: 1.4, flip: true },
      { picture: 'mess/papers', x: -640, y: -470, scale: 1.3 },
    ],
    [
      { picture: 'mess/dust', x: 560, y: -230, scale: 1.2 },
      { picture: 'mess/dust', x: -560, y: -260, scale: 1.1 },
      { picture: 'mess/dust', x: 60, y: -480, scale: 1.5 },
    ],
    [
      { picture: 'mess/cobweb', x: -728, y: 330, scale: 1.2 },
      { picture: 'mess/cobweb', x: 736, y: 330, scale: 1.2, flip: true },
      { picture: 'mess/stain', x: 390, y: 240 },
      { picture: 'mess/stain', x: -60, y: 190, flip: true },
    ],
  ],
  people: () => [
    character('Character_Doravi', -246, -172, { isRoomOwner: true, isDesigner: true }),
    character('Character_Robin', 0, -186, {
      isRoomOwner: true,
      isDesigner: true,
      // Then he goes into the garden, and Doravi takes a bath.
      hideAfterTutorialStep: 93,
      showIsRoomComplete: true,
    }),
    character('Character_Amber', 590, -230, { isRoomOwner: true, ...awayFrom(91, 'richladyBathroom') }),
    character('Character_Cat', -480, -420, { isRoomOwner: true }),
  ],
  story: () => bathScene({ x: TUB.x, y: TUB.y + TUB_HEIGHT }),
  cleaningSpots: [
    [130, -140],
    [-570, -130],
    [520, -130],
    [60, -430],
  ],
  endSpots: [
    [-246, -172],
    [0, -186],
  ],
  highFiveSpot: [180, -260],
});
