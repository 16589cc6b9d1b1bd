import { globals } from '@quorvane/stage';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import type { roomCharactersAnimationsMetaComponent } from '../characters/roomCharactersAnimationsMetaComponent';
import { findShop, roomServices } from '../neighbours';
import '../sceneNotes';
import type { CheckedRoom } from './CheckedRoom';
import { checkAfterwards, OWN_FLAGS, runUnblocked } from './windows';

/** Seconds. */
const GREETING_LIMIT = 10;

/** Once a run. Whoever is held up in the middle of it doesn't hold up the game. */
export async function checkGreeting(room: CheckedRoom): Promise<void> {
  if (globals.hideRoomCharacters) globals.charactersGreetingsComplete = true;
  const scene = room.node.scene;
  const characters = scene?.getComponentInChildren<roomCharactersAnimationsMetaComponent>(
    'roomCharactersAnimationsMetaComponent',
  );
  if (!characters || globals.charactersGreetingsComplete) return;
  await new Promise<void>((resolve, reject) => {
    const giveUp = (): void => {
      globals.charactersGreetingsComplete = true;
      reject(new Error(`Time out [${GREETING_LIMIT}s]`));
    };
    room.scheduleOnce(giveUp, GREETING_LIMIT);
    characters.tryGreetings(() => {
      room.unschedule(giveUp);
      globals.charactersGreetingsComplete = true;
      resolve();
    });
  });
}

export const checkNeedTermsWindow = (room: CheckedRoom): Promise<void> =>
  runUnblocked(room, ACTIONS.CHECK_NEED_TERMS_WINDOWS_ON_LOAD_BY_PLATFORM_AND_USER_CREATION_DATE);

export const trackSessionSceneOpenings = (): Promise<void> =>
  roomServices.actionManager.run(ACTIONS.TRACK_SESSION_SCENES_OPENED);

/** Nobody waits for the shop's answer. */
export function checkSyncPurchases(): void {
  if (findShop()) roomServices.paymentHelper.syncPurchasesOnce();
}

export async function checkAuthReward(): Promise<void> {
  try {
    await roomServices.taskGameManager.tryExecuteTask(TaskIds.GIVE_REWARD_BY_SIGN_IN);
  } catch (error) {
    console.debug('No reward for signing in:', error);
  }
}

export async function checkSupportMessages(room: CheckedRoom): Promise<void> {
  const { support, actionManager } = roomServices;
  if (!support.needShowSupportWindow) return;
  const supportMessage = support.getFirstMessage();
  await actionManager.run(ACTIONS.SHOW_SUPPORT_MESSAGE_WINDOW, { ...checkAfterwards(room), supportMessage });
}

export const checkWelcomeBackWindow = (): Promise<void> =>
  roomServices.actionManager.run(ACTIONS.TRY_SHOW_WELCOME_BACK_WINDOW, {
    ignoreBlockingGameFlags: OWN_FLAGS,
  });

export async function checkShowMetaTask(room: CheckedRoom): Promise<void> {
  const isAskedFor = globals.needAutoShowMetaTaskWindow;
  globals.needAutoShowMetaTaskWindow = false;
  if (!isAskedFor || roomServices.windowsHelper.isWindowLockedToShow(WINDOWS.META_TASKS)) return;
  await roomServices.actionManager.run(ACTIONS.SHOW_META_TASKS_WINDOW, checkAfterwards(room));
}

export async function checkShowInviteWindow(room: CheckedRoom): Promise<void> {
  const { friends, actionManager } = roomServices;
  if (!friends.needAutoShowInviteWindow) return;
  await actionManager.run(ACTIONS.SHOW_INVITE_FULLSCREEN_WINDOW, checkAfterwards(room));
  friends.completeInviteWindowAutoShow();
}

export async function checkFriendsMessages(room: CheckedRoom): Promise<void> {
  const { friends, actionManager } = roomServices;
  if (!friends.canCheckWindowAutoShow || friends.windowAutoShowChecked) return;
  if (friends.needAutoShowWindow) {
    const options = { layouts: { content: { defaultActiveTab: 'mail' } } };
    const window = { key: WINDOWS.FRIENDS, options };
    await actionManager.run(ACTIONS.SHOW_FRIENDS_WINDOW, { ...checkAfterwards(room), window });
  }
  friends.completeWindowAutoShowCheck();
}
