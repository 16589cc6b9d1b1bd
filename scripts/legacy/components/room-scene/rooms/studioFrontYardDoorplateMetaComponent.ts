import { Component, component, globalEvents, globals, type Skeleton, type Sprite } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { config } from '#scripts/configs/config';
import { playOnce } from '../../meta/items/taskAnimations/playOnce';
import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { taskMetaHelper } from '../../services/taskMetaHelper';
import { isTaskDone } from '../currentRoom';
import { FrontYardEvents } from './FrontYardEvents';

/** The task in which the new plate is hung. */
const HANG_TASK = 6;
/** When this group of tasks is done, the old plate is broken. */
const BREAK_GROUP = 4;

/** The studio's new doorplate. Until it is hung, the old one is in its place. */
@component('studioFrontYardDoorplateMetaComponent', {
  menu: 'Ruzid/Main/Items/StudioFrontYardDoorplateComponent',
})
export class studioFrontYardDoorplateMetaComponent extends Component {
  /** The old one, broken. */
  sprite: Sprite | null = null;
  /** The old one, whole. */
  spine: Skeleton | null = null;
  studioName: LocalisedLabel | null = null;

  override onLoad(): void {
    globalEvents.on(FrontYardEvents.BREAK_DOORPLATE, this.animateBreak, this);
    globalEvents.on(FrontYardEvents.SHOW_STUDIO_NAME, this.show, this);
    globalEvents.on(InterfaceEvents.STUDIO_NAME, this.updateTitle, this);
    this.updateState();
  }

  updateState(): void {
    const isNew = Boolean(globals.currentRoom?.tasksComplete) || isTaskDone(HANG_TASK);
    this.show(isNew);
    const room = config.meta.roomsConfig[globals.currentRoom?.configId ?? -1];
    if (!isNew && room) {
      const info = taskMetaHelper.getTasksGroupsInfo(room, { dontSaveAchievedGroupId: true });
      this.showOld(info[BREAK_GROUP]?.isCompleted === true);
    }
    this.updateTitle();
  }

  updateTitle(): void {
    // The plate is blank until the player has named the studio.
    showRaw(this.studioName, userStorage.getParam<string>('studioName') || ' ');
  }

  animateBreak(callback?: () => void): void {
    const { spine } = this;
    globalEvents.emit(RoomEvents.LOOK_TO_POINT, true, this.node.position);
    if (!spine?.node.activeInHierarchy) {
      callback?.();
      return;
    }
    playOnce(spine, 'play', () => {
      this.showOld(true);
      callback?.();
    });
  }

  private show(isShown?: boolean): void {
    this.node.active = isShown === true;
  }

  private showOld(isBroken: boolean): void {
    if (this.sprite) this.sprite.node.active = isBroken;
    if (this.spine) this.spine.node.active = !isBroken;
  }
}
