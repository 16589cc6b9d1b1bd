import { type Node, record } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';

/** Parts of the tasks button that are only shown in one room. The default style ignores `room`. */
@record
export class TasksOpenInterfaceStyle {
  room: number = rooms.officeFrontYard;
  background: Node | null = null;
  mainIcon: Node | null = null;

  constructor(fields: Partial<TasksOpenInterfaceStyle> = {}) {
    Object.assign(this, fields);
  }
}
