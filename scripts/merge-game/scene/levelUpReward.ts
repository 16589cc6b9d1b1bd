import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

const PARAM = 'levelUpRewardReceived';
const { experienceLevels, resources } = config.general;

type ReceivedLevels = Record<number, boolean>;

/** Level 1 counts as paid, because starting the game brings no reward. */
function getReceived(): ReceivedLevels {
  const userStorage = service('userStorage');
  const received = userStorage.getParam<ReceivedLevels>(PARAM);
  if (received) return received;
  userStorage.setParam(PARAM, { 1: true });
  return { 1: true };
}

export const getPlayerLevel = (): number => service('userStorage').getResource(resources.experienceLevel);

/** Returns the first level that the player has reached but not been rewarded for, if it has a reward. */
export function findUnpaidLevel(): number | null {
  const received = getReceived();
  const reached = getPlayerLevel();
  const level = Object.keys(experienceLevels)
    .map(Number)
    .find((each) => each <= reached && !received[each]);
  // The entry of each level has the reward for reaching the next one.
  const hasReward = level !== undefined && (experienceLevels[level - 1]?.reward ?? []).length > 0;
  return hasReward ? level : null;
}

export function markLevelPaid(level: number): void {
  service('userStorage').setParam(PARAM, { ...getReceived(), [level]: true });
}
