import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { services } from '../../services';

interface RoomTaskRecord extends ConditionRecord {
  roomConfigId: number;
  taskId: number;
}

export class RoomTaskCompletedTutorialStepCondition extends TutorialStepCondition {
  override check({ roomConfigId, taskId }: RoomTaskRecord): boolean {
    const room = services.userStorage.getRoomByConfigId(roomConfigId);
    return room !== false && Boolean(room.tasks?.[taskId]?.completed);
  }
}
