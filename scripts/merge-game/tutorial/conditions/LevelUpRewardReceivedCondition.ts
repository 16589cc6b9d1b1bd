import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { services } from '../../services';

/** The player has taken the reward for reaching the level. */
export class LevelUpRewardReceivedCondition extends TutorialStepCondition {
  override check({ level }: ConditionRecord & { level: number }): boolean {
    const received = services.userStorage.getParam<Record<number, unknown>>('levelUpRewardReceived');
    return Boolean(received?.[level]);
  }
}
