import { type EventLevelTable, getLevel } from '#scripts/meta/modules/events/EventLevel';

/** The player's progress in an event, as the event's record stores it. */
export interface EventProgress {
  /** Points at which the current level began. */
  pointsBeforeNewLevel?: number;
  /** Counted from there, not from 0. */
  pointsNeededForNextLevel?: number;
}

/** Adapts the progress when the player has fallen back to this level. */
export const stepLevelBack = (progress: EventProgress, levels: EventLevelTable, level: number): void => {
  // Only events that repeat their last level have levels beyond the table.
  const needOf = (each: number): number =>
    getLevel(levels, each, { endlessLevelUp: true })?.pointsNeededForNextLevel ?? 0;
  const needed = needOf(level);
  if (!needed) return;
  const before = Array.from({ length: level }, (_, index) => needOf(index));
  progress.pointsBeforeNewLevel = before.reduce((sum, points) => sum + points, 0);
  progress.pointsNeededForNextLevel = needed;
};
