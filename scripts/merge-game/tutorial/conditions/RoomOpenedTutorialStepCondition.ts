import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

export class RoomOpenedTutorialStepCondition extends TutorialStepCondition {
  override check({ roomId }: ConditionRecord & { roomId: number }): boolean {
    const room = service('userStorage').getRoomByConfigId(roomId);
    return room !== false && Boolean(room['lockRemoved']);
  }
}
