import { globalEvents } from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { firstAnswer, pauseWith } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { findUnpaidLevel, getPlayerLevel, markLevelPaid } from '#scripts/merge-game/scene/levelUpReward';
import { RoomEvents } from '../../meta/RoomEvents';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { taskMetaHelper } from '../../services/taskMetaHelper';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';
import { findTaskToReward, reportComplete } from './tasks';
import { showReward } from './windows';

/** Seconds. Before a window opens, the player first sees the finished work. */
const WINDOW_DELAY = 1;
/** Seconds that the furniture panel may take to close. */
const PANEL_TIMEOUT = 5;

type Prize = 'half' | 'full';

export async function checkLevelUpReward(room: roomManagerMetaComponent): Promise<void> {
  const rewardLevel = findUnpaidLevel();
  if (rewardLevel === null) return;
  await busy.during(GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD, async () => {
    await pauseWith(room, WINDOW_DELAY);
    const options = { rewardLevel, onPaid: () => markLevelPaid(rewardLevel) };
    await showReward(room, ACTIONS.SHOW_NEW_LEVEL_WINDOW, options, () => {
      // More levels are waiting.
      if (rewardLevel !== getPlayerLevel()) room.updateState();
      globalEvents.emit(GameEvents.LEVEL_UP);
    });
  });
}

/** Repeats the thanks for a prize if the game was closed before the player had heard them. */
export function checkThanks({ room }: roomManagerMetaComponent): void {
  if (room.dueThanks) globalEvents.emit(RoomSceneEvents.ROOM_REWARD_RECEIVED, room.dueThanks);
}

/** Gives the prize for half of the tasks, or the one for all of them. */
export async function checkTasksAward(manager: roomManagerMetaComponent): Promise<void> {
  const { room } = manager;
  const prize = room.tasksComplete ? null : duePrize(manager);
  if (prize) {
    await busy.during(GameFlags.AWAIT_RECEIVED_TASKS_AWARD, () => givePrize(manager, prize));
    return;
  }
  if (!room.tasksAwardReceived) return;
  // Set together with `tasksAwardReceived`, but old saves may lack it.
  room.tasksComplete = true;
  if (!room.openNewRoomTaskCompleted) globalEvents.emit(RoomEvents.OPEN_NEW_ROOM_ICON, true);
}

function duePrize(manager: roomManagerMetaComponent): Prize | null {
  const { room, roomConfig } = manager;
  const check = taskMetaHelper.checkNeedForTasksReward(room);
  const isHalfWaiting = room.halfTasksCompleted && !room.tasksHalfAwardReceived;
  if (isHalfWaiting || check.needPrizeForHalfTasks) {
    // The prize stays due, however many tasks are done before the player takes it.
    room.halfTasksCompleted = true;
    return 'half';
  }
  if (!check.needPrizeForAllTasks) return null;
  // The prize completes the room, which then pays for no more tasks. So unpaid ones come first, if possible.
  if (manager.hasPaidTask && findTaskToReward(room, roomConfig) !== undefined) {
    manager.updateState();
    return null;
  }
  return 'full';
}

async function givePrize(manager: roomManagerMetaComponent, prize: Prize): Promise<void> {
  const { tasksReward } = manager.roomConfig;
  const isHalf = prize === 'half';
  const reward = (isHalf ? tasksReward?.percent50 : tasksReward?.allTasks) ?? [];
  // Closes the furniture panel, unless a piece is on trial. The interface stays hidden.
  await firstAnswer({
    waiter: manager,
    event: RoomEvents.SHOW_PANEL,
    limit: PANEL_TIMEOUT,
    question: (onEnd) => [false, false, { skipInterface: true, onEnd }],
  });
  const onPaid = (): void => markPrize(manager.room, prize);
  // Rooms of events have no rewards for this.
  if (reward.length === 0) {
    onPaid();
    announcePrize(manager, prize);
    return;
  }
  await pauseWith(manager, WINDOW_DELAY);
  const rewardSource = isHalf ? 'completeHalfRoom' : 'completeRoom';
  const options = { prizeNumber: isHalf ? 1 : 2, reward, rewardSource, onPaid };
  await showReward(manager, ACTIONS.SHOW_ROOM_PROGRESS_WINDOW, options, () => announcePrize(manager, prize));
}

/** The thanks are noted with the prize: if the game is closed in between, they come next time. */
function markPrize(room: RoomState, prize: Prize): void {
  if (prize === 'half') Object.assign(room, { tasksHalfAwardReceived: true, dueThanks: 'first' });
  else Object.assign(room, { tasksComplete: true, tasksAwardReceived: true, dueThanks: 'second' });
  userStorage.save();
}

function announcePrize(manager: roomManagerMetaComponent, prize: Prize): void {
  if (prize === 'half') {
    globalEvents.emit(RoomSceneEvents.ROOM_REWARD_RECEIVED, 'first');
    // All tasks may be done by now.
    manager.updateState();
  } else {
    globalEvents.emit(RoomSceneEvents.ROOM_REWARD_RECEIVED, 'second');
    globalEvents.emit(RoomSceneEvents.TASKS_LIST_UPDATE);
    globalEvents.emit(InterfaceEvents.CHECK_NEW_ROOMS);
    reportComplete();
  }
}
