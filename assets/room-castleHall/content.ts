import { make, node, type Skeleton } from '@quorvane/stage';
import { DETAIL, spotOf } from '#assets/rooms/art/design';
import { changingParts } from '#assets/rooms/changingParts';
import { designedRoom } from '#assets/rooms/designedRoom';
import { piece, skeletonAt } from '#assets/rooms/pieces';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { CastleHallSceneMetaComponent } from '#scripts/meta/components/rooms/CastleHallSceneMetaComponent';
import { design } from './art/design';

const CHOOSE_VASE = 16;
const REMOVE_ARMOUR = 26;
const PLACE_ARMOUR = 29;

const moving = (name: string): Skeleton => skeletonAt(`room-castleHall/scene/${name}`);

/** The vase that breaks and the armour that moves, both behind everybody who stands. */
function haunted() {
  const still = piece({ picture: 'room-castleHall/scene/vase', scale: 1 / DETAIL.thing });
  const falling = node({ name: 'falling', active: false, components: [moving('falling-vase')] });
  const [x, y] = spotOf(design, design.parts!['vase']!);
  const vase = node({ name: 'vase', x, y, zIndex: 15_910, children: [still, falling] });
  const [ax, ay] = spotOf(design, design.parts!['oldArmour']!);
  const armour = node({ name: 'armour', x: ax, y: ay, zIndex: 15_905, components: [moving('old-armour')] });
  return {
    nodes: [vase, armour],
    components: [make(CastleHallSceneMetaComponent, { _oldVaseNode: vase, _oldArmorNode: armour })],
    changing: [
      new taskItemInfo({ taskItemNodes: [vase], requiredTaskId: CHOOSE_VASE }),
      new taskItemInfo({ taskItemNodes: [armour], requiredTaskId: REMOVE_ARMOUR }),
    ],
  };
}

export const { room, places, figure } = designedRoom('castleHall', design, {
  moving: {
    ArmorStand: changingParts('castleHall', design, 'ArmorStand', [
      { part: 'armour', fromTask: PLACE_ARMOUR },
    ]),
  },
  story: haunted,
});
