import type { Node, SpriteFrame } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { TaskListEntry, TaskPrice } from '../../modules/meta-tasks/TaskList';
import type { RoomThing } from './RoomThingComponent';

/**
 * How far the room has come since the player last looked, as shares of the bar and in whole percent. After a
 * completed task, `start` is a little too low, so that the bar is seen to grow.
 */
export interface TasksProgress {
  start: number;
  startPercent: number;
  end: number;
  endPercent: number;
}

/** One task of the list. */
export interface MetaTaskRow {
  taskConfig: TaskListEntry['taskConfig'];
  /** The furniture that the task brings. */
  thing?: RoomThing;
  name: TextKey;
  /** Whether `leftComplete` is shown. It isn't for tasks that ask for a single thing. */
  showInfo: boolean;
  /** How many of the task's things are still to be done, and how many are done. */
  leftComplete: number;
  completedAmount: number;
  rewards: readonly ShownReward[];
  /** Null if the task costs nothing. */
  taskPrice: TaskPrice | null;
  /** Whether the player can pay for the task. */
  showAccent: boolean;
  /** What has changed since the player last saw the list. */
  initialState: {
    /** The row is visible. */
    active: boolean;
    /** The task has been completed. */
    animateComplete: boolean;
    /** The task's group has just begun. */
    needAppearAnim: boolean;
    /** The task's group is done and makes room for the next. */
    needDisappearAnim: boolean;
  };
  /** Emitted with a tap. */
  clickData: { task: TaskListEntry };
  /** Numbers by which the story points at the task. */
  tutorialIds: readonly number[];
}

/** A row as it is drawn. */
export interface MetaTaskContent extends Omit<MetaTaskRow, 'taskConfig'> {
  icon: SpriteFrame | null;
  /** The node into which the button of a completed task falls. */
  windowContent: Node | null;
}

/** The next room, or an unfinished one, or the news that there is no next room yet, or this room's tasks. */
export interface MetaTasksContent {
  nextRoomId: number | null;
  showComingSoon: boolean;
  /** With `showComingSoon`: whether the finished room belongs to an event. */
  isEventComingSoon: boolean;
  /** If there is no next room, another one in which something is left to do. */
  unfinishedRoomId?: number;
  /** The room that the player is in, or the one of `unfinishedRoomId`. */
  roomConfig: RoomRecord;
  progress?: TasksProgress;
  /** Which of the room's prizes are shown: the first for half of the tasks, the second for all. */
  prizes?: { first: boolean; second: boolean };
  tasks?: readonly MetaTaskRow[];
}
