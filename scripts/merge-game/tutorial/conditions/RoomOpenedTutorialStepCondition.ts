import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { services } from '../../services';

export class RoomOpenedTutorialStepCondition extends TutorialStepCondition {
  override check({ roomId }: ConditionRecord & { roomId: number }): boolean {
    const room = services.userStorage.getRoomByConfigId(roomId);
    return room !== false && Boolean(room['lockRemoved']);
  }
}
