import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { ChangeableEvent, EventGameConfig } from '../neighbours';

export interface EventLevel {
  /** Nothing in the last level. */
  pointsNeededForNextLevel?: number | null;
  reward?: readonly RewardRecord[];
}

/** By level number; some tables begin with 0, others with 1. */
export type EventLevelTable = Readonly<Record<number, EventLevel | undefined>>;

/** Events that go on for ever repeat their last level. */
export function getLevel(
  table: EventLevelTable,
  level: number,
  { endlessLevelUp }: Pick<EventGameConfig, 'endlessLevelUp'>,
): EventLevel | undefined {
  if (!endlessLevelUp) return table[level];
  return table[Math.min(level, Math.max(...Object.keys(table).map(Number)))];
}

export type PaidLevels = Record<number, boolean>;

export const getPaidLevels = (eventGame: ChangeableEvent): PaidLevels =>
  eventGame.getParam<PaidLevels>('levelUpRewardReceived') ?? {};

export const setPaid = (eventGame: ChangeableEvent, level: number, isPaid: boolean, save = true): void =>
  eventGame.setParam('levelUpRewardReceived', { ...getPaidLevels(eventGame), [level]: isPaid }, save);

/** Events whose reward is just being handed over. Whoever asks meanwhile must not hand it over again. */
const busy = new WeakSet<object>();

/** False, and nothing done, while it already happens. */
export async function oncePerEvent(eventGame: object, pay: () => Promise<unknown>): Promise<boolean> {
  if (busy.has(eventGame)) return false;
  busy.add(eventGame);
  try {
    await pay();
  } finally {
    busy.delete(eventGame);
  }
  return true;
}
