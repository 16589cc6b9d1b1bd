import { make, node } from '@quorvane/stage';
import { character } from '#assets/rooms/characters';
import { decoratedRoom } from '#assets/rooms/decoratedRoom';
import { skeletonAt } from '#assets/rooms/pieces';
import type { Places, ThingPlace } from '#assets/rooms/thingView';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { fireplaceTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fireplaceTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';

/** The cat comes when floor, walls and ceiling are done. */
const SHELL_DONE = 4;
const LIGHT_FIRE = 18;

const fire: ThingPlace['moving'] = () => {
  const flames = skeletonAt('room-officeChillout/scene/fire', 'idle');
  const fireNode = node({ name: 'fire', y: 24, active: false, components: [flames] });
  const animation = make(fireplaceTaskAnimationMetaComponent, {
    animatingNodes: [fireNode],
    taskParts: [new taskPartInfo({ taskPartNodes: [fireNode], requiredTaskId: LIGHT_FIRE })],
  });
  return { node: node({ name: 'hearth', components: [animation], children: [fireNode] }), animation };
};

export const places: Places = {
  Ceiling: 'ceiling',
  Floor: 'floor',
  Walls: 'walls',
  Curtains: { x: 340, y: 190, base: 0, foot: 200 },
  Fireplace: { x: -330, y: -56, base: 0, foot: 16, moving: fire },
  Shelves: { x: -640, y: -86, base: 190, foot: 16 },
  Aquarium: { x: -20, y: -84, base: 190, foot: 16 },
  WallCatBed: { x: 700, y: -90, base: 170, foot: 16 },
  Tv: { x: -840, y: -220, base: 150, foot: 16 },
  TvStand: { x: -840, y: -236, base: 240, foot: 16 },
  Armchair: { x: -500, y: -310, base: 200, foot: 16 },
  Chair: { x: -220, y: -450, base: 140, foot: 16 },
  Carpet: { x: -360, y: -380, base: 560, foot: 105 },
  Chandelier: { x: 0, y: 500, base: 0, foot: 254 },
  CatBed: { x: 620, y: -330, base: 170, foot: 16 },
  Toys: { x: 190, y: -490, base: 140, foot: 16 },
  FloorLamp: { x: 500, y: -100, base: 90, foot: 16 },
  Plants: { x: 880, y: -290, base: 90, foot: 16 },
};

export const room = decoratedRoom({
  room: 'officeChillout',
  places,
  ground: { top: -60, bottom: -520, width: 2200, depth: 1100 },
  scenery: [
    { picture: 'window', x: 340, y: 182, over: 'backLayer2' },
    { picture: 'portrait', x: -330, y: 316, scale: 0.8, over: 'backLayer2' },
    { picture: 'sunbeam', x: 330, y: -250, scale: 2, over: 'backLayer5' },
  ],
  oldWhenEmpty: ['Ceiling', 'Walls', 'Floor', 'Curtains', 'Chandelier', 'Fireplace'],
  oldUntilReplaced: ['Shelves', 'Armchair', 'Aquarium', 'Tv', 'Plants'],
  junk: [
    { picture: 'mess/boxes', x: 640, y: -160, scale: 1.1 },
    { picture: 'mess/planks', x: -180, y: -450, scale: 1.2 },
    { picture: 'mess/carton', x: 540, y: -440, scale: 1.25 },
  ],
  dirt: [
    [
      { picture: 'mess/papers', x: 330, y: -180 },
      { picture: 'mess/papers', x: -620, y: -430, scale: 1.3, flip: true },
      { picture: 'mess/papers', x: 860, y: -400, scale: 1.2 },
    ],
    [
      { picture: 'mess/dust', x: -260, y: -260, scale: 1.2 },
      { picture: 'mess/dust', x: 240, y: -470, scale: 1.5 },
      { picture: 'mess/dust', x: 900, y: -250, scale: 1.1 },
    ],
    [
      { picture: 'mess/cobweb', x: -728, y: 330, scale: 1.2 },
      { picture: 'mess/cobweb', x: 736, y: 330, scale: 1.2, flip: true },
      { picture: 'mess/stain', x: 660, y: 240 },
      { picture: 'mess/stain', x: -520, y: 290, flip: true },
    ],
  ],
  people: () => [
    character('Character_Doravi', -186, -152, { isRoomOwner: true, isDesigner: true }),
    character('Character_Robin', 186, -138, { isRoomOwner: true, isDesigner: true }),
    // Rudur only looks in from time to time, when the story calls her.
    character('Character_Rudur', 450, -200, { stateSystem: true }),
    // The cat stays in the finished room as an owner, and before that as a designer.
    character('Character_Cat', 380, -330, {
      isRoomOwner: true,
      isDesigner: true,
      stateSystem: true,
      stateTask: [new stateTask({ taskId: SHELL_DONE, active: true })],
    }),
  ],
  cleaningSpots: [
    [-460, -300],
    [420, -240],
    [90, -440],
    [-100, -130],
  ],
  endSpots: [
    [-186, -152],
    [186, -138],
  ],
  highFiveSpot: [140, -250],
});
