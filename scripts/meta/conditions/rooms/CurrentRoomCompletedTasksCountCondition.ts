import { globals } from '@quorvane/stage';
import '#scripts/legacy/components/meta/roomNotes';
import { MetaCondition } from '../MetaCondition';

/** The room that the player has seen last has exactly so many tasks done. */
export class CurrentRoomCompletedTasksCountCondition extends MetaCondition {
  constructor(private readonly count: number) {
    super();
  }

  override check(): boolean {
    return globals.currentRoom?.completedTasksInTasksWindow?.length === this.count;
  }
}
