import { character } from '#assets/rooms/characters';
import { decoratedRoom } from '#assets/rooms/decoratedRoom';
import type { Places } from '#assets/rooms/thingView';

const front = { x: 200, y: -40, base: 0, foot: 16 };

export const places: Places = {
  Facade: front,
  Windows: front,
  Doors: front,
  Path: { x: 370, y: -58, base: 0, foot: 524 },
  Fountain: { x: -160, y: -250, base: 300, foot: 20 },
  Umbrella: { x: -700, y: -150, base: 0, foot: 16 },
  Table: { x: -700, y: -250, base: 200, foot: 16 },
  Chair: { x: -890, y: -250, base: 120, foot: 16 },
  FacadeFlowers: { x: -40, y: -70, base: 290, foot: 16 },
  Tree: { x: 860, y: -90, base: 120, foot: 16 },
  Lanterns: { x: 200, y: -330, base: 60, foot: 16 },
  OutdoorPlants: { x: 590, y: -74, base: 120, foot: 16 },
  GardenFigure: { x: -370, y: -420, base: 90, foot: 16 },
};

export const room = decoratedRoom({
  room: 'richladyGarden',
  places,
  ground: { top: -50, bottom: -520, width: 2300, depth: 1500 },
  scenery: [
    { picture: 'garden', width: 2560, height: 1440 },
    // Amber's audience, of which the dialogs speak.
    { picture: 'things/GardenFigure-1', x: -40, y: -440, foot: 16, over: 'backLayer15' },
  ],
  oldWhenEmpty: ['Facade', 'Windows', 'Doors', 'Path', 'Fountain'],
  oldUntilReplaced: ['Umbrella', 'Table', 'Chair', 'Tree'],
  junk: [
    'FacadeFlowers',
    { picture: 'mess/tyres', x: 640, y: -330, scale: 1.15 },
    { picture: 'mess/barrel', x: -330, y: -140, scale: 1.05 },
    { picture: 'mess/planks', x: -460, y: -430, scale: 1.25 },
  ],
  dirt: [
    [
      { picture: 'mess/leaves', x: -560, y: -330, scale: 1.1 },
      { picture: 'mess/leaves-2', x: 330, y: -190 },
      { picture: 'mess/leaves', x: 640, y: -430, scale: 1.2, flip: true },
      { picture: 'mess/leaves-2', x: 40, y: -440, scale: 1.3 },
    ],
    [
      { picture: 'mess/weeds', x: 560, y: -66, scale: 0.9, foot: 12 },
      { picture: 'mess/weeds-2', x: -250, y: -70, scale: 0.9, foot: 12 },
      { picture: 'mess/weeds', x: 780, y: -120, foot: 12, flip: true },
      { picture: 'mess/weeds-2', x: -1060, y: -190, scale: 1.2, foot: 12 },
      { picture: 'mess/weeds', x: 200, y: -330, scale: 1.1, foot: 12 },
    ],
    [
      { picture: 'mess/stain', x: -40, y: 130, flip: true },
      { picture: 'mess/stain', x: 480, y: 130 },
      { picture: 'mess/puddle', x: -250, y: -470, scale: 1.1 },
    ],
  ],
  people: () => [
    character('Character_Doravi', 62, -280, { isRoomOwner: true, isDesigner: true }),
    character('Character_Robin', 655, -360, { isRoomOwner: true, isDesigner: true }),
    character('Character_Amber', 380, -230, { isRoomOwner: true }),
    // Ravadu only introduces the client, in step 50, the first one of this room's story.
    character('Character_Ravadu', -560, -420, { hideAfterTutorialStep: 50 }),
    character('Character_Cat', 510, -250, { isRoomOwner: true }),
  ],
  spawnPoints: {
    chairA1: [-890, -250],
    chairA2: [-510, -250],
    plantA1: [590, -74],
    plantA2: [730, -82],
    figureA1: [-370, -420],
    figureA2: [790, -330],
    lightingA1: [215, -330],
    lightingA2: [520, -200],
  },
  cleaningSpots: [
    [-385, -120],
    [760, -130],
  ],
  endSpots: [
    [62, -280],
    [655, -360],
  ],
  highFiveSpot: [-100, -280],
});
