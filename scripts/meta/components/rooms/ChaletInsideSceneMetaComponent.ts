import { component, globalEvents, globals, type Node } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { ActionTasks } from '#scripts/legacy/components/meta/RoomEvents';
import { taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { cover, RoomBehaviour, spriteUnder } from './RoomBehaviour';

/** The tasks that light the fire: for the first time, and again after the monster's night. */
const [FIREPLACE, FIREPLACE_AGAIN] = [12, 36];
/** Step 24 of the story begins the monster's night, with music and without light. Then step 25 comes next. */
const MONSTER_STEP = 25;
/** The only task of this group, waiting for Robin, ends the music. */
const MONSTER_GROUP = 32;

/**
 * The chalet is dark until the fire is lit, and again on the monster's night, when the gramophone plays. At
 * the end skis and sled are gone.
 */
@component('ChaletInsideSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/ChaletInsideSceneMetaComponent' })
export class ChaletInsideSceneMetaComponent extends RoomBehaviour {
  _keyNode: Node | null = null;
  _sledNode: Node | null = null;
  _skiNode: Node | null = null;
  /** Darkens the whole room. */
  _coldMask: Node | null = null;
  _isBlackOutCurrentlyActive = false;
  _isGramophoneCurrentlyActive = false;
  /** Makes `activateGramophone` ignore its next call: an update during the dialog would stop the music. */
  _isGramophoneCurrentlyBlocked = false;

  override onLoad(): void {
    this.updateOnRoomChange();
    this.updateOnceLoaded();
  }

  showKey(visible: boolean): void {
    if (this._keyNode) this._keyNode.active = visible;
  }

  blackout(on: boolean): void {
    const skipAnimation = on === this._isBlackOutCurrentlyActive;
    this._isBlackOutCurrentlyActive = on;
    cover(this._coldMask, on, 0.5);
    if (on) globalEvents.emit(ActionTasks.SNUFF_FIREPLACE);
    else globalEvents.emit(ActionTasks.LIGHT_FIREPLACE, { isTaskComplete: true, skipAnimation });
  }

  activateGramophone(active: boolean, block = false): void {
    if (this._isGramophoneCurrentlyBlocked) {
      this._isGramophoneCurrentlyBlocked = false;
      return;
    }
    if (active === this._isGramophoneCurrentlyActive) return;
    this._isGramophoneCurrentlyActive = active;
    this._isGramophoneCurrentlyBlocked = block;
    globalEvents.emit('playMusic', active ? 'chaletInsideGramophone' : 'musicChaletInside');
    globalEvents.emit(active ? ActionTasks.START_GRAMOPHONE : ActionTasks.STOP_GRAMOPHONE);
  }

  updateSkisAndSled(done: boolean): void {
    if (!done || !this._skiNode || !this._sledNode) return;
    for (const node of [this._skiNode, this._sledNode]) {
      const picture = spriteUnder(node);
      if (picture) picture.node.active = false;
    }
  }

  override _updateState(): void {
    const room = globals.currentRoom;
    const roomConfig = config.meta.roomsConfig[room?.configId ?? -1];
    if (!room || !roomConfig) return;
    const groups = taskMetaHelper.getTasksGroupsInfo(roomConfig, { dontSaveAchievedGroupId: true });
    const isMonsterNight = this.nextStep >= MONSTER_STEP;
    this.updateSkisAndSled(Boolean(room.tasksAwardReceived && room.openNewRoomTaskCompleted));
    this.activateGramophone(isMonsterNight && !groups[MONSTER_GROUP]?.isCompleted);
    this.blackout(!this.isTaskDone(FIREPLACE) || (isMonsterNight && !this.isTaskDone(FIREPLACE_AGAIN)));
  }
}
