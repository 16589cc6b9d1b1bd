import { DI } from '@quorvane/corebits';
import { config } from '#scripts/configs/config';
import type { StateType } from '#scripts/utils/state-machine/BaseState';
import { StateMachineController } from '#scripts/utils/state-machine/StateMachineController';
import { TransitionsConfig } from '#scripts/utils/state-machine/TransitionsConfig';
import { GameLoaderContext } from './GameLoaderContext';
import { GameLoaderController } from './GameLoaderController';
import { AdditionalState } from './states/AdditionalState';
import { DialogsState } from './states/DialogsState';
import { IdleState } from './states/IdleState';
import { InterfaceState } from './states/InterfaceState';
import { LogoState } from './states/LogoState';
import { PlayrigState } from './states/PlayrigState';
import { PreciseThrowState } from './states/PreciseThrowState';
import { ResourcesState } from './states/ResourcesState';
import { RoomState } from './states/RoomState';
import { SoundsState } from './states/SoundsState';

/** The steps of loading, in their order. */
const steps: StateType<GameLoaderContext>[] = [
  LogoState,
  AdditionalState,
  SoundsState,
  DialogsState,
  PlayrigState,
  RoomState,
  ResourcesState,
  InterfaceState,
  PreciseThrowState,
  IdleState,
];

/** Loading begins and ends in `IdleState`. Only the first step has to be requested. */
const transitions = {
  initialState: IdleState,
  transitions: steps.map((to, i) => ({ from: steps.at(i - 1)!, to, isAutomatic: i > 0 })),
};

/** Added to the game's container, which must also have the services of the room game. */
export const GameLoaderDIConfig = {
  GameLoader: DI.singleton(GameLoaderController, {
    context: DI.cfg('GameLoaderContext'),
    stateMachine: DI.cfg('GameLoaderStateMachine'),
  }),
  GameLoaderContext: DI.singleton(GameLoaderContext, {
    actionManager: DI.cfg('ActionManager'),
    assetsManager: DI.cfg('AssetsManager'),
    roomMetaHelper: DI.cfg('metaHelper'),
    soundManager: DI.cfg('soundManager'),
    userStorage: DI.cfg('userStorage'),
    timerHelper: DI.cfg('timerHelper'),
    gameHelper: DI.cfg('gameHelper'),
    config: DI.raw(config),
    sdks: DI.cfg('sdks'),
  }),
  GameLoaderStateMachine: DI.singleton(StateMachineController, {
    context: DI.cfg('GameLoaderContext'),
    config: DI.cfg('GameLoaderTransitionConfig'),
  }),
  GameLoaderTransitionConfig: DI.singleton(TransitionsConfig, DI.raw(transitions)),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    GameLoaderContext: GameLoaderContext;
    GameLoaderStateMachine: StateMachineController;
    GameLoaderTransitionConfig: TransitionsConfig;
  }
}
