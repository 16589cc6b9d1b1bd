import { type ConditionRecord, TutorialStepCondition } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

/** The player has taken the reward for reaching the level. */
export class LevelUpRewardReceivedCondition extends TutorialStepCondition {
  override check({ level }: ConditionRecord & { level: number }): boolean {
    const received = service('userStorage').getParam<Record<number, unknown>>('levelUpRewardReceived');
    return Boolean(received?.[level]);
  }
}
