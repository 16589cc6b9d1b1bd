import { globals } from '@quorvane/stage';
import { findShop } from '#scripts/common/findShop';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import type { roomCharactersAnimationsMetaComponent } from '../characters/roomCharactersAnimationsMetaComponent';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';
import { checkAfterwards, runUnblocked } from './windows';

/** Seconds. */
const GREETING_TIMEOUT = 10;

/** Lets the characters greet the player, once after each start of the game. Gives up if one gets stuck. */
export async function checkGreeting(room: roomManagerMetaComponent): Promise<void> {
  if (globals.hideRoomCharacters) globals.charactersGreetingsComplete = true;
  const scene = room.node.scene;
  const characters = scene?.getComponentInChildren<roomCharactersAnimationsMetaComponent>(
    'roomCharactersAnimationsMetaComponent',
  );
  if (!characters || globals.charactersGreetingsComplete) return;
  await new Promise<void>((resolve, reject) => {
    const onTimeout = (): void => {
      globals.charactersGreetingsComplete = true;
      reject(new Error(`Time out [${GREETING_TIMEOUT}s]`));
    };
    room.scheduleOnce(onTimeout, GREETING_TIMEOUT);
    characters.tryGreetings(() => {
      room.unschedule(onTimeout);
      globals.charactersGreetingsComplete = true;
      resolve();
    });
  });
}

export const checkNeedTermsWindow = (room: roomManagerMetaComponent): Promise<void> =>
  runUnblocked(room, ACTIONS.CHECK_NEED_TERMS_WINDOWS_ON_LOAD_BY_PLATFORM_AND_USER_CREATION_DATE);

export const trackSessionSceneOpenings = (): Promise<void> =>
  service('ActionManager').run(ACTIONS.TRACK_SESSION_SCENES_OPENED);

export function checkSyncPurchases(): void {
  if (findShop()) service('PaymentHelper').syncPurchasesOnce();
}

export async function checkAuthReward(): Promise<void> {
  try {
    await service('TaskGameManager').tryExecuteTask(TaskIds.GIVE_REWARD_BY_SIGN_IN);
  } catch (error) {
    // The next checks try again.
    console.debug('Cannot give the reward for signing in:', error);
  }
}

export async function checkSupportMessages(room: roomManagerMetaComponent): Promise<void> {
  const support = service('SupportModule');
  if (!support.needShowSupportWindow) return;
  const supportMessage = support.getFirstMessage();
  await service('ActionManager').run(ACTIONS.SHOW_SUPPORT_MESSAGE_WINDOW, {
    ...checkAfterwards(room),
    supportMessage,
  });
}

/** The window has a gift, so it opens in spite of the same flags as the one for a new level. */
export const checkWelcomeBackWindow = (): Promise<void> =>
  service('ActionManager').run(ACTIONS.TRY_SHOW_WELCOME_BACK_WINDOW, opensDuring.levelUp);

export async function checkShowMetaTask(room: roomManagerMetaComponent): Promise<void> {
  const isAskedFor = globals.needAutoShowMetaTaskWindow;
  globals.needAutoShowMetaTaskWindow = false;
  if (!isAskedFor || service('WindowsHelper').isWindowLockedToShow(WINDOWS.META_TASKS)) return;
  await service('ActionManager').run(ACTIONS.SHOW_META_TASKS_WINDOW, checkAfterwards(room));
}

export async function checkShowInviteWindow(room: roomManagerMetaComponent): Promise<void> {
  const friends = service('ViralModule');
  if (!friends.needAutoShowInviteWindow) return;
  await service('ActionManager').run(ACTIONS.SHOW_INVITE_FULLSCREEN_WINDOW, checkAfterwards(room));
  friends.completeInviteWindowAutoShow();
}

export async function checkFriendsMessages(room: roomManagerMetaComponent): Promise<void> {
  const friends = service('ViralModule');
  if (!friends.canCheckWindowAutoShow || friends.windowAutoShowChecked) return;
  if (friends.needAutoShowWindow) {
    const options = { layouts: { content: { defaultActiveTab: 'mail' } } };
    const window = { key: WINDOWS.FRIENDS, options };
    await service('ActionManager').run(ACTIONS.SHOW_FRIENDS_WINDOW, { ...checkAfterwards(room), window });
  }
  friends.completeWindowAutoShowCheck();
}
