import { component, type Node } from '@quorvane/stage';
import { showMoving } from './CastleCourtyardSceneMetaComponent';
import { play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

/** Removing the old statue, which falls against the old vase and breaks it. */
const STATUE_TASK = 15;

@component('CastleHallSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/CastleHallSceneMetaComponent' })
export class CastleHallSceneMetaComponent extends RoomBehaviour {
  _oldVaseNode: Node | null = null;
  _oldArmorNode: Node | null = null;

  override start(): void {
    this._updateState();
  }

  breakTheVase(): void {
    showMoving(this._oldVaseNode, 'animation', 'broken');
  }
  activateArmor(): void {
    play(skeletonUnder(this._oldArmorNode), 'armorStart', 'armorIdle');
  }
  deactivateArmor(): void {
    play(skeletonUnder(this._oldArmorNode), 'armorEnd', 'default');
  }

  override _updateState(): void {
    if (this.isTaskDone(STATUE_TASK)) showMoving(this._oldVaseNode, 'broken');
  }
}
