import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

interface RoomTaskRecord extends ConditionRecord {
  roomConfigId: number;
  taskId: number;
}

export class RoomTaskCompletedTutorialStepCondition extends TutorialStepCondition {
  override check({ roomConfigId, taskId }: RoomTaskRecord): boolean {
    const room = service('userStorage').getRoomByConfigId(roomConfigId);
    return room !== false && Boolean(room.tasks?.[taskId]?.completed);
  }
}
