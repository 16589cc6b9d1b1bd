import { service } from '#scripts/common/services';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';
import {
  checkAuthReward,
  checkFriendsMessages,
  checkGreeting,
  checkNeedTermsWindow,
  checkShowInviteWindow,
  checkShowMetaTask,
  checkSupportMessages,
  checkSyncPurchases,
  checkWelcomeBackWindow,
  trackSessionSceneOpenings,
} from './notices';
import {
  checkConsumeSyncedPurchases,
  checkEventPacks,
  checkEvents,
  checkGameTasks,
  checkRoomPackWindow,
  checkStarterPack,
} from './offers';
import { checkLevelUpReward, checkTasksAward, checkThanks } from './rewards';
import {
  checkInterfaceTasks,
  checkInterfaceTasksComplete,
  checkNewTasks,
  checkTasksCompletion,
} from './tasks';
import { untilLanded } from './windows';

export type RoomCheck = (room: roomManagerMetaComponent) => unknown;

/** A dialog that the story opens ends this round of checks; the next round begins after it. */
async function checkStory(room: roomManagerMetaComponent): Promise<void> {
  const story = service('tutorialMetaHelper');
  // Without a dialog, nothing has to wait for the rewards, and the player can go on.
  if (story.isStoryDue) await untilLanded(room);
  story.checkTutorial();
}

/** In this order: what the room's tasks have earned comes before the story. */
export const roomChecks: readonly RoomCheck[] = [
  checkGreeting,
  checkNeedTermsWindow,
  trackSessionSceneOpenings,
  checkSyncPurchases,
  checkAuthReward,
  checkSupportMessages,
  checkWelcomeBackWindow,
  checkThanks,
  checkInterfaceTasksComplete,
  checkTasksCompletion,
  checkLevelUpReward,
  checkTasksAward,
  checkNewTasks,
  checkInterfaceTasks,
  checkShowMetaTask,
  checkStory,
];

/** What the player may buy or play comes last, and never hides furniture that has just been placed. */
export const offerChecks: readonly RoomCheck[] = [
  checkStarterPack,
  checkRoomPackWindow,
  checkEvents,
  checkGameTasks,
  checkEventPacks,
  checkShowInviteWindow,
  checkFriendsMessages,
  checkConsumeSyncedPurchases,
];
