import { DI } from '@quorvane/corebits';
import { windowFollowUps } from '#scripts/meta/actions/windows/windowFollowUps';
import { ShowNewRoomAvailableWindowCondition } from '#scripts/meta/conditions/roomsOfStory';
import { RoomTasksFullRewardReceivedCondition } from '#scripts/meta/conditions/roomTasks';
import { config } from '../../config';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { type RoomKey, rooms } from '../../meta/rooms';
import { all, isFreeInRoom, played } from '../conditions';
import { notice, offerGift } from '../hooks/taskHooks';
import { before, task } from '../recipes/scene';

const userStorage = DI.cfg('userStorage');

type Chapter = 'CAPTAIN_JETTY' | 'SURFER_WEDDING' | 'RUDUR_GALLERY' | 'OLD_THEATRE' | 'MUSIC_BAR';

/** Offers the chapter's reward after the prize for its last room. */
const chapter = (key: Chapter, room: RoomKey) =>
  task(
    TaskIds[`SHOW_${key}_CHAPTER_COMPLETE_WINDOW`],
    all(
      isFreeInRoom(),
      DI.instance(RoomTasksFullRewardReceivedCondition, { userStorage, roomConfigId: rooms[room] }),
    ),
    before((actions, self) =>
      offerGift(actions, self, ACTIONS[`SHOW_${key}_CHAPTER_COMPLETE_WINDOW`], {
        reward: config.meta.roomsConfig[rooms[room]]?.completionWindowReward,
      }),
    ),
  );

/** In the order of the story. Only the first chapter has another window, which announces the next one. */
export const chapterEnds = [
  chapter('CAPTAIN_JETTY', 'captainJetty'),
  task(
    TaskIds.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW,
    all(isFreeInRoom(), played(TaskIds.SHOW_CAPTAIN_JETTY_CHAPTER_COMPLETE_WINDOW)),
    before(notice(ACTIONS.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW)),
  ),
  chapter('SURFER_WEDDING', 'surferWedding'),
  chapter('RUDUR_GALLERY', 'rudurGallery'),
  chapter('OLD_THEATRE', 'oldTheatre'),
  chapter('MUSIC_BAR', 'musicBar'),
];

/** Played again after each finished room: its storage adapter keeps a separate record for each of them. */
export const newRoom = task(
  TaskIds.SHOW_NEW_ROOM_AVAILABLE_WINDOW,
  all(isFreeInRoom(), DI.instance(ShowNewRoomAvailableWindowCondition)),
  {
    storageAdapter: DI.cfg('LastRoomTaskGameStorageAdapter'),
    onBeforeExecute: notice(windowFollowUps.SHOW_NEW_ROOM_AVAILABLE),
  },
);
