import { BaseSceneManagerAction } from './actions/BaseSceneManagerAction';
import { SceneManagerChangeSceneAction } from './actions/SceneManagerChangeSceneAction';
import type { ILoadSceneOptions as LoadSceneOptions } from './ILoadSceneOptions';
import { SceneManagerActionsConfig } from './SceneManagerActionsConfig';
import { SceneManagerActionsConstants } from './SceneManagerActionsConstants';
import { SceneManagerAnalyticObserver } from './SceneManagerAnalyticObserver';
import { SceneManagerContext } from './SceneManagerContext';
import { SceneManagerController } from './SceneManagerController';
import { SceneManagerDIConfig } from './SceneManagerDIConfig';
import { SceneManagerCleanCurrentSceneState } from './states/SceneManagerCleanCurrentSceneState';
import { SceneManagerFinishState } from './states/SceneManagerFinishState';
import { SceneManagerGameLoaderState } from './states/SceneManagerGameLoaderState';
import { SceneManagerIdleState } from './states/SceneManagerIdleState';
import { SceneManagerLoadSceneState } from './states/SceneManagerLoadSceneState';
import { SceneManagerStartFaderState } from './states/SceneManagerStartFaderState';

/** The public parts of this folder under one name. Not used yet. */
export const SceneManager = {
  Context: SceneManagerContext,
  Controller: SceneManagerController,
  Action: { Base: BaseSceneManagerAction, ChangeScene: SceneManagerChangeSceneAction },
  Analytic: { Observer: SceneManagerAnalyticObserver },
  Config: {
    Actions: SceneManagerActionsConfig,
    ActionsConstants: SceneManagerActionsConstants,
    DI: SceneManagerDIConfig,
  },
  State: {
    CleanCurrentScene: SceneManagerCleanCurrentSceneState,
    Finish: SceneManagerFinishState,
    GameLoader: SceneManagerGameLoaderState,
    Idle: SceneManagerIdleState,
    LoadScene: SceneManagerLoadSceneState,
    StartFader: SceneManagerStartFaderState,
  },
} as const;

export declare namespace SceneManager {
  namespace Types {
    type ILoadSceneOptions = LoadSceneOptions;
  }
}
