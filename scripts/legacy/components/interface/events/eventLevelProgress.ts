import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { userStorage } from '../../saved-data/userStorage';

/** How far the player has come towards the next level of an event. */
export interface EventLevelProgress {
  level: number;
  /** All points that the player has. */
  points: number;
  /** Points since the level began. */
  gathered: number;
  /** 0 at the last level, and until the event has set it. */
  needed: number;
  /** The event is running and has no further level. */
  isTop: boolean;
  /** `gathered` as a share of `needed`, from 0 to 1; 1 when nothing is needed. */
  share: number;
}

export function readLevelProgress(event: EventGame): EventLevelProgress {
  const amountOf = (resource = 0): number => (resource ? userStorage.getResource(resource) : 0);
  const paramOf = (name: string): number => Number(event.getParam(name)) || 0;
  const level = amountOf(event.config.levelResourceType);
  const points = amountOf(event.config.pointsResourceType);
  const needed = Math.max(0, paramOf('pointsNeededForNextLevel'));
  const gathered = points - paramOf('pointsBeforeNewLevel');
  const isTop = event.isActive === true && level > 1 && needed === 0;
  const share = needed > 0 ? Math.max(0, Math.min(gathered, needed)) / needed : 1;
  return { level, points, gathered, needed, isTop, share };
}
