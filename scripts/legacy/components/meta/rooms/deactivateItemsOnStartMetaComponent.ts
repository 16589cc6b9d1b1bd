import { Component, component, globalEvents, globals, type Node, record } from '@quorvane/stage';
import type { RoomState } from '../../saved-data/SavedData';
import { ActionTasks } from '../RoomEvents';

@record
export class ItemInfo {
  itemNode: Node | null = null;
  isDeactivateBeforeTask = false;
  deactivateBeforeTaskId = 0;
  isDeactivateAfterTask = false;
  deactivateAfterTaskId = 0;

  constructor(fields: Partial<ItemInfo> = {}) {
    Object.assign(this, fields);
  }
}

/** Hides parts of the room before or after a task; other components show them. */
@component('deactivateItemsOnStartMetaComponent', {
  menu: 'Ruzid/Main/Rooms/DeactivateItemsOnStartMetaComponent',
})
export class deactivateItemsOnStartMetaComponent extends Component {
  itemsToDeactivateOnStart: ItemInfo[] = [];
  room: RoomState | undefined = undefined;

  override onLoad(): void {
    this.room = globals.currentRoom;
    globalEvents.on(ActionTasks.CHECK_COMPLETION, this.checkTaskCompletion, this);
    this.checkTaskCompletion();
  }

  checkTaskCompletion(): void {
    const isDone = (taskId: number) => this.room?.tasks?.[taskId]?.completed === true;
    for (const info of this.itemsToDeactivateOnStart) {
      const isEarly = info.isDeactivateBeforeTask && !isDone(info.deactivateBeforeTaskId);
      const isLate = info.isDeactivateAfterTask && isDone(info.deactivateAfterTaskId);
      if (info.itemNode && (isEarly || isLate)) info.itemNode.active = false;
    }
  }
}
