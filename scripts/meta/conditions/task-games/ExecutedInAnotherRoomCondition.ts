import { globals } from '@quorvane/stage';
import type { PlayedTask } from '#scripts/meta/modules/tasks/TaskGame';
import '#scripts/legacy/components/meta/roomNotes';
import type { TaskGameQuestion } from './CompositeTaskGameCondition';

/** The player has moved on since it played. */
export class ExecutedInAnotherRoomCondition implements TaskGameQuestion {
  check(task: PlayedTask): boolean {
    const { currentRoom } = globals;
    // Old records hold the number as a text.
    return (
      currentRoom !== undefined && String(task.getParam('executedInRoom')) !== String(currentRoom.configId)
    );
  }
}
