import type { EventLevelTable } from '../../meta/modules/events/EventLevel';

/** How far the player is in an event, as the event's record has it. */
export interface EventProgress {
  /** Points at which the present level began. */
  pointsBeforeNewLevel?: number;
  pointsNeededForNextLevel?: number;
}

/** The player is back on the given level. */
export const stepLevelBack = (progress: EventProgress, levels: EventLevelTable, level: number): void => {
  const needed = levels[level]?.pointsNeededForNextLevel;
  if (!needed) return;
  const before = Array.from({ length: level }, (_, index) => levels[index]?.pointsNeededForNextLevel ?? 0);
  progress.pointsBeforeNewLevel = before.reduce((sum, points) => sum + points, 0);
  progress.pointsNeededForNextLevel = needed;
};
