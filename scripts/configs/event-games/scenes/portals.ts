import { DI } from '@quorvane/corebits';
import {
  DialogCrazyGamesAuthProvider,
  DialogMicrosoftStartAuthProvider,
  DialogYandexGamesAuthProvider,
} from '@quorvane/hostlink';
import type { TextKey } from '#assets/locales/TextKey';
import { service } from '#scripts/common/services';
import { CurrentAppPlatformCondition } from '#scripts/meta/conditions/device';
import { RoomTasksCompletedCondition } from '#scripts/meta/conditions/roomTasks';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { ACTIONS } from '../../constants/ActionConstants';
import { type TaskId, TaskIds } from '../../constants/TaskIds';
import { APP_DISTRIBUTION_PLATFORM, type DistributionPlatform } from '../../general/platformConfigConstants';
import { rooms } from '../../meta/rooms';
import { all, isFreeInRoom } from '../conditions';
import { showWindow } from '../hooks/hookKit';
import { before, task } from '../recipes/scene';

interface SignInPrompt {
  taskId: TaskId;
  appPlatform: DistributionPlatform;
  authType: string;
  /** A text key. */
  message: string;
  /** Only set if it differs from `authType`. */
  authProviderType?: string;
}

/** After the first room, asks players once to connect the game to their account. */
export const showAuthWindowTaskGame = ({
  taskId,
  appPlatform,
  authType,
  message,
  authProviderType = authType,
}: SignInPrompt) =>
  task(
    taskId,
    all(
      isFreeInRoom(),
      DI.instance(CurrentAppPlatformCondition, { appPlatforms: [appPlatform] }),
      DI.instance(RoomTasksCompletedCondition, {
        userStorage: DI.cfg('userStorage'),
        roomConfigId: rooms.officeFrontYard,
      }),
    ),
    before(async (actions) => {
      const { auth = [] } = service('userStorage').data;
      const { BINDED_STATUS } = AuthConfig;
      if (auth.some(({ type, status }) => type === authType && status === BINDED_STATUS)) return undefined;
      const window = ACTIONS.SHOW_ACCOUNT_CONNECT_WITH_REWARD_WINDOW;
      const isSeen = await showWindow(actions, window, { message, authType, authProviderType });
      return isSeen ? undefined : { preventTaskExecute: true };
    }),
  );

const { MicrosoftStart, YandexGames, CrazyGames } = APP_DISTRIBUTION_PLATFORM;
const message: TextKey = 'accountConnectText';

/** Each of these portals has a sign-in dialog of its own, which `authProviderType` selects. */
export const portalSignIns = [
  showAuthWindowTaskGame({
    taskId: TaskIds.SHOW_MICROSOFT_START_AUTH_WINDOW,
    appPlatform: MicrosoftStart,
    authType: MicrosoftStart,
    message,
    authProviderType: DialogMicrosoftStartAuthProvider.PROVIDER_TYPE,
  }),
  showAuthWindowTaskGame({
    taskId: TaskIds.SHOW_YANDEX_GAMES_AUTH_WINDOW,
    appPlatform: YandexGames,
    authType: YandexGames,
    message,
    authProviderType: DialogYandexGamesAuthProvider.PROVIDER_TYPE,
  }),
  showAuthWindowTaskGame({
    taskId: TaskIds.SHOW_CRAZY_GAMES_AUTH_WINDOW,
    appPlatform: CrazyGames,
    authType: CrazyGames,
    message,
    authProviderType: DialogCrazyGamesAuthProvider.PROVIDER_TYPE,
  }),
];
