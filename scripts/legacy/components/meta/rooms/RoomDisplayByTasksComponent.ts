import { Component, component, globalEvents, globals, record } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { ActionTasks, RoomEvents } from '../RoomEvents';

@record
export class DisplayByTaskConfig {
  /** Despite its name, a number of completed tasks: `active` applies from there on. */
  taskId = 0;
  active = false;
  /** When the node is hidden, its parent shrinks to nothing, so that no gap remains. Not used yet. */
  shrinkParentIfInactive = false;

  constructor(fields: Partial<DisplayByTaskConfig> = {}) {
    Object.assign(this, fields);
  }
}

/** These events update the node. Only `CHECK_COMPLETION` names a task. */
const events: readonly string[] = [
  RoomEvents.BEFORE_UPDATE_ITEMS,
  ActionTasks.CHECK_COMPLETION,
  GameEvents.ROOM_MANAGER_UPDATE_STATE,
];

/** Shows or hides its node, depending on how many tasks of the room are done. */
@component('RoomDisplayByTasksComponent', { menu: 'Ruzid/Main/Rooms/RoomDisplayByTasksComponent' })
export class RoomDisplayByTasksComponent extends Component {
  /** Whether the node is shown before the first of `taskConfigs` applies. */
  isActiveOnLoad = false;
  taskConfigs: DisplayByTaskConfig[] = [];

  override onLoad(): void {
    this.updateState();
    for (const event of events) globalEvents.on(event, this.updateState, this);
  }

  /** While a task is carried out, its number counts instead of the number of completed tasks. */
  updateState(request?: { taskId?: number }): void {
    const tasks = Object.values(globals.currentRoom?.tasks ?? {});
    const reached = request?.taskId || tasks.filter(({ completed }) => completed).length;
    const { node } = this;
    let isShown = this.isActiveOnLoad;
    for (const { taskId, active, shrinkParentIfInactive } of this.taskConfigs) {
      if (taskId <= reached) isShown = active;
      if (!isShown && shrinkParentIfInactive) node.parent?.setSize(0, 0);
    }
    node.active = isShown;
  }
}
