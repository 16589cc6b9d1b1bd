import { make, type Node, node, type Skeleton } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { partOfOld, partsOfWork, placeOn, together } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { fireplaceTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/fireplaceTaskAnimationMetaComponent';
import { gramophoneTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/gramophoneTaskAnimationMetaComponent';
import { taskPartInfo } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { ChaletInsideSceneMetaComponent } from '#scripts/meta/components/rooms/ChaletInsideSceneMetaComponent';
import { design } from './art/design';

const LIGHT_FIRE = 12;
const WAIT_FOR_ROBIN = 34;
const GET_SKIS = 40;

const moving = (name: string): Skeleton =>
  skeletonAt(`room-chaletInside/scene/${name}`, name === 'fire' ? 'idle' : '');

/** The fire. All looks of the fireplace have their hearth in the same place. */
function hearth() {
  const place = placeOn(design, 'Fireplace', 'flame');
  const fire = node({ name: 'fire', ...place, active: false, components: [moving('fire')] });
  const animation = make(fireplaceTaskAnimationMetaComponent, {
    animatingNodes: [fire],
    taskParts: [new taskPartInfo({ taskPartNodes: [fire], requiredTaskId: LIGHT_FIRE })],
  });
  return { nodes: [node({ name: 'hearth', components: [animation], children: [fire] })], animation };
}

const still = (part: string, zIndex: number): Node => {
  const [x, y] = spotOf(design, design.parts![part]!);
  const picture = piece({ picture: `room-chaletInside/scene/${part}`, scale: 1 / DETAIL.thing });
  return node({ name: part, x, y, zIndex, children: [picture] });
};

/** What is found in the cupboards lies in front of the furniture until it is put beside the hearth. */
function found() {
  const { nodes = [], changing } = partsOfWork('chaletInside', design, 'skisFound', 'sledFound')();
  for (const thing of nodes) thing.zIndex = 17_000;
  return { nodes, changing };
}

function chalet() {
  // The key and the gramophone's notes are in front of everybody who stands, sled and skis behind.
  const [keyNode, sledNode, skiNode] = [still('key', 17_500), still('sled', 15_960), still('skis', 15_961)];
  keyNode.active = false;
  const [x, y] = spotOf(design, design.parts!['notes']!);
  const music = moving('music');
  const notes = node({ name: 'music', x, y, zIndex: 17_000, active: false, components: [music] });
  // Frost and dusk, while no fire burns.
  const cold = piece({ picture: 'room-chaletInside/scene/cold', scale: 2, zIndex: 25_400 });
  const gramophone = make(gramophoneTaskAnimationMetaComponent, { animation: music });
  const scene = { _keyNode: keyNode, _sledNode: sledNode, _skiNode: skiNode, _coldMask: cold };
  const taskItemNodes = [sledNode, skiNode];
  return {
    nodes: [keyNode, sledNode, skiNode, notes, cold, node({ name: 'gramophone', components: [gramophone] })],
    changing: [new taskItemInfo({ taskItemNodes, requiredTaskId: GET_SKIS, reversed: true })],
    components: [make(ChaletInsideSceneMetaComponent, scene)],
  };
}

/** After step 25 he is with the monster, until the player has waited for him. */
const robin = {
  stateSystem: true,
  trackByRoomTutorialStep: true,
  activeOnLoad: true,
  stateTask: [
    new stateTask({ tutorialStep: 26, active: false }),
    new stateTask({ taskId: WAIT_FOR_ROBIN, active: true }),
  ],
};

export const { room, places, figure } = designedRoom('chaletInside', design, {
  people: { Robin: robin },
  moving: { Fireplace: hearth },
  story: together(
    partsOfWork('chaletInside', design, 'stoneInSock'),
    partOfOld('chaletInside', design, 'Chest', 'openLid'),
    partOfOld('chaletInside', design, 'Sofa', 'oldSofa'),
    partOfOld('chaletInside', design, 'Table', 'breakfasts'),
    partOfOld('chaletInside', design, 'LeftCupboard', 'leftDoors'),
    partOfOld('chaletInside', design, 'RightCupboard', 'rightDoors'),
    found,
    chalet,
  ),
});
