import { DI } from '@quorvane/corebits';
import type { StateType } from '#scripts/utils/state-machine/BaseState';
import { StateMachineController } from '#scripts/utils/state-machine/StateMachineController';
import { TransitionsConfig } from '#scripts/utils/state-machine/TransitionsConfig';
import { SceneManagerAnalyticObserver } from './SceneManagerAnalyticObserver';
import { SceneManagerContext } from './SceneManagerContext';
import { SceneManagerController } from './SceneManagerController';
import { SceneManagerCleanCurrentSceneState } from './states/SceneManagerCleanCurrentSceneState';
import { SceneManagerFinishState } from './states/SceneManagerFinishState';
import { SceneManagerGameLoaderState } from './states/SceneManagerGameLoaderState';
import { SceneManagerIdleState } from './states/SceneManagerIdleState';
import { SceneManagerLoadSceneState } from './states/SceneManagerLoadSceneState';
import { SceneManagerStartFaderState } from './states/SceneManagerStartFaderState';

/** The states of a scene change. Once it has begun, each leads to the next by itself. */
const states: StateType<SceneManagerContext>[] = [
  SceneManagerStartFaderState,
  SceneManagerCleanCurrentSceneState,
  SceneManagerGameLoaderState,
  SceneManagerLoadSceneState,
  SceneManagerFinishState,
  SceneManagerIdleState,
];

const transitions = {
  initialState: SceneManagerIdleState,
  // The first state follows the last one, which waits for the next change.
  transitions: states.map((to, i) => ({ from: states.at(i - 1)!, to, isAutomatic: i > 0 })),
};

/** The scene manager's part of the game's container. */
export const SceneManagerDIConfig = {
  SceneManager: DI.singleton(SceneManagerController, {
    context: DI.cfg('SceneManagerContext'),
    stateMachine: DI.cfg('SceneManagerStateMachine'),
    gameLoader: DI.cfg('GameLoader'),
  }),
  SceneManagerAnalyticObserver: DI.singleton(SceneManagerAnalyticObserver, {
    context: DI.cfg('SceneManagerContext'),
  }),
  SceneManagerContext: DI.singleton(SceneManagerContext, {
    actionManager: DI.cfg('ActionManager'),
    assetsManager: DI.cfg('AssetsManager'),
    faderManager: DI.cfg('FaderManager'),
    sdks: DI.cfg('sdks'),
    needAgeRating: DI.cfg('NeedAgeRating'),
  }),
  SceneManagerStateMachine: DI.singleton(StateMachineController, {
    context: DI.cfg('SceneManagerContext'),
    config: DI.cfg('SceneManagerStateMachineTransitionConfig'),
  }),
  SceneManagerStateMachineTransitionConfig: DI.singleton(TransitionsConfig, DI.raw(transitions)),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    SceneManagerAnalyticObserver: SceneManagerAnalyticObserver;
    SceneManagerContext: SceneManagerContext;
    SceneManagerStateMachine: StateMachineController;
    SceneManagerStateMachineTransitionConfig: TransitionsConfig;
  }
}
