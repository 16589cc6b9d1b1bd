import type { EventLevelTable } from '../../../modules/events/EventLevel';

export interface EventFigures {
  isActive: boolean;
  isCompleted: boolean;
  level: number;
  points: number;
  /** The points with which the level began. */
  base: number;
  /** The points that the level takes; 0 or missing if no level follows, and right after the event's start. */
  needed?: number | null;
  /** Tasks of the event's room that are done. */
  doneTasks: number;
  levels: EventLevelTable;
}

export interface EventProgress {
  /** The level on which the player works. */
  level: number;
  /** The points gained on this level, at most `needed`. */
  gained: number;
  needed: number | null;
  isFinished: boolean;
  /** The player has reached levels that he hasn't used in the room yet. */
  isAhead: boolean;
  /** How full the bar is, from 0 to 1. */
  share: number;
}

/**
 * Returns what the player sees of an event whose levels unlock tasks of a room. If he has reached more levels
 * than he has used there, it is the level of the next task, with a full bar.
 */
export function getEventProgress(figures: EventFigures): EventProgress {
  const { isActive, isCompleted, level, points, base, doneTasks, levels } = figures;
  const task = doneTasks + 1;
  const isAhead = level > task;
  let needed = figures.needed || null;
  let gained = Math.max(0, points - base);
  // Up to level 1, a missing `needed` only means that the event has just started.
  const isFinished = (isActive && level > 1 && !needed) || isCompleted;
  const ofTask = isAhead ? levels[task]?.pointsNeededForNextLevel : null;
  if (ofTask) [gained, needed] = [ofTask, ofTask];
  if (needed) gained = Math.min(gained, needed);
  const share = needed ? gained / needed : 0;
  return {
    level: isAhead ? task : level,
    gained,
    needed,
    isFinished,
    isAhead,
    share: isFinished ? 1 : share,
  };
}
