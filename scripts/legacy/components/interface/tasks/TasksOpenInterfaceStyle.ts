import { type Node, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';

/** How the tasks button looks in one room. */
@record
export class TasksOpenInterfaceStyle {
  room: number = rooms.officeFrontYard;
  background: Node | null = null;
  mainIcon: Node | null = null;

  constructor(fields: Partial<TasksOpenInterfaceStyle> = {}) {
    Object.assign(this, fields);
  }
}
