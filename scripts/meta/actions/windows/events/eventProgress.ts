import type { EventLevelTable } from '../../../modules/events/EventLevel';

export interface EventFigures {
  isActive: boolean;
  isCompleted: boolean;
  level: number;
  points: number;
  /** Those with which the level began. */
  base: number;
  /** Nothing: there is no further level. */
  needed?: number | null;
  /** Tasks of the event's room that are done. */
  doneTasks: number;
  levels: EventLevelTable;
}

export interface EventProgress {
  /** The level on which the player works. */
  level: number;
  /** No more than is needed. */
  gained: number;
  needed: number | null;
  isFinished: boolean;
  /** He has reached levels that he hasn't used in the room yet. */
  isAhead: boolean;
  /** Of the bar, from 0 to 1. */
  share: number;
}

/** What a player sees of an event whose levels open the tasks of a room: he works on one after the other. */
export function getEventProgress(figures: EventFigures): EventProgress {
  const { isActive, isCompleted, level, points, base, doneTasks, levels } = figures;
  const task = doneTasks + 1;
  const isAhead = level > task;
  let needed = figures.needed || null;
  let gained = Math.max(0, points - base);
  const isFinished = (isActive && level > 1 && !needed) || isCompleted;
  const ofTask = isAhead ? levels[task]?.pointsNeededForNextLevel : null;
  if (ofTask) {
    needed = ofTask;
    for (let passed = task; passed < level; passed++) gained += levels[passed]?.pointsNeededForNextLevel ?? 0;
  }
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
