// The levels of an event, and what they have paid.

import type { ActionId } from '@quorvane/playrig';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { EventGame } from './EventGame';

export interface EventLevel {
  /** Missing, null or 0 for the last level, unless that repeats for ever. */
  pointsNeededForNextLevel?: number | null;
  reward?: readonly RewardRecord[];
}

/** By level number; some tables begin with 0, others with 1. */
export type EventLevelTable = Readonly<Record<number, EventLevel | undefined>>;

export type PaidLevels = Record<number, boolean>;

export const getPaidLevels = (eventGame: EventGame): PaidLevels =>
  eventGame.getParam<PaidLevels>('levelUpRewardReceived') ?? {};

/** Returns the reached levels whose rewards are due: level k + 1 pays the reward in entry k of the table. */
export function getDueLevels(eventGame: EventGame, levels: EventLevelTable, reached: number): number[] {
  const paid = getPaidLevels(eventGame);
  const all = Array.from({ length: reached }, (_, index) => index + 1);
  return all.filter((level) => !paid[level] && levels[level - 1]?.reward);
}

/** Whether the points suffice for the next level, to which the event's next update raises the player. */
export function isLevelDue(eventGame: EventGame, points: number): boolean {
  const needed = eventGame.getParam<number | false | null>('pointsNeededForNextLevel');
  const levelStart = eventGame.getParam<number>('pointsBeforeNewLevel') ?? points;
  return Boolean(needed) && points - levelStart >= Number(needed);
}

declare module '#scripts/common/services' {
  interface Services {
    /** By the event's name. */
    EventLevels: Readonly<Record<string, EventLevelTable | undefined>>;
  }
}

interface LevelledConfig extends BaseEventGameConfig {
  readonly levelResourceType: number;
  readonly pointsResourceType: number;
  /** What the player pays with to skip a level. Only the makeovers have it. */
  readonly levelSkipResource: number;
  readonly showNewLevelWindowAction: ActionId;
  readonly showEventWindowAction: ActionId;
}

/** An event in which points bring levels. */
export type LevelledEvent = EventGame<LevelledConfig>;

/** Events that go on for ever repeat their last level. */
export function getLevel(
  table: EventLevelTable,
  level: number,
  { endlessLevelUp }: Pick<BaseEventGameConfig, 'endlessLevelUp'>,
): EventLevel | undefined {
  if (!endlessLevelUp) return table[level];
  return table[Math.min(level, Math.max(...Object.keys(table).map(Number)))];
}

export const setPaid = (eventGame: EventGame, level: number, isPaid: boolean): void =>
  eventGame.setParam('levelUpRewardReceived', { ...getPaidLevels(eventGame), [level]: isPaid });

const beingPaid = new WeakSet<object>();

/** Returns false, and does nothing, while the event is already being paid. */
export async function oncePerEvent(eventGame: object, pay: () => Promise<unknown>): Promise<boolean> {
  if (beingPaid.has(eventGame)) return false;
  beingPaid.add(eventGame);
  try {
    await pay();
  } finally {
    beingPaid.delete(eventGame);
  }
  return true;
}
