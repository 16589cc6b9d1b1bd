import { DI } from '@quorvane/corebits';
import { CompositeRemoteConfig } from '@quorvane/hostlink';
import { boardLauncher, diceBoardLauncher, roomLauncher } from '#assets/devconsole/launcher';
import { devTools } from '#assets/kit/hud/devTools';
import AppDI from '#scripts/AppDI';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { LocalDIConfig } from '#scripts/configs/LocalDIConfig';
import { BoardGameMoveDevConsoleAction } from '#scripts/devconsole/commands/board-game/BoardGameMoveDevConsoleAction';
import { createDevConsoleMenu } from '#scripts/devconsole/devConsoleMenu';
import { ExtendedDevConsole } from '#scripts/devconsole/ExtendedDevConsole';
import { UserStorageMockRemoteConfig } from '#scripts/remote-config/UserStorageMockRemoteConfig';

/** Adds the developer's console. No other code may import it, or it would end up in the players' game. */
export function install(): void {
  // This console doesn't read the config that its base class needs.
  AppDI.register(
    'DevConsole',
    DI.closure(() => new ExtendedDevConsole({ getValue: () => undefined }, createDevConsoleMenu())),
  );
  // The later config overrides the earlier one.
  AppDI.register(
    'RemoteConfig',
    DI.singleton(CompositeRemoteConfig, {
      defaults: DI.cfg('RemoteConfigDefaults'),
      configs: [
        LocalDIConfig.RemoteConfig,
        DI.instance(UserStorageMockRemoteConfig, { userStorage: DI.cfg('userStorage') }),
      ],
    }),
  );
  Object.assign(ActionConfig, {
    [ACTIONS.BOARD_GAME_MOVE_DEV_CONSOLE_ACTION]: DI.instance(BoardGameMoveDevConsoleAction, {
      context: DI.cfg('BoardEventGameContext'),
      devConsoleState: DI.cfg('DevConsoleState'),
    }),
  });
  Object.assign(devTools, { room: roomLauncher, board: boardLauncher, diceBoard: diceBoardLauncher });
}
