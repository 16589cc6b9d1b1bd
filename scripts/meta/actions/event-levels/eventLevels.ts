import type { ActionId } from '@quorvane/playrig';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import {
  type EventLevel,
  type EventLevelTable,
  getPaidLevels,
} from '#scripts/meta/modules/events/EventLevel';
import type { EventGame } from '../../modules/events/EventGame';

interface LevelledConfig extends BaseEventGameConfig {
  readonly levelResourceType: number;
  readonly pointsResourceType: number;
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
