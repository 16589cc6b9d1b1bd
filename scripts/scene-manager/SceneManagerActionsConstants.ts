import type { ILoadSceneOptions } from './ILoadSceneOptions';

export const SceneManagerActionsConstants = {
  SCENE_MANAGER_CHANGE_SCENE: 'sceneManagerChangeScene',
} as const;

declare module '@quorvane/playrig' {
  interface ActionIds {
    sceneManager: (typeof SceneManagerActionsConstants)[keyof typeof SceneManagerActionsConstants];
  }
  interface RunOptions {
    [SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE]: ILoadSceneOptions;
  }
}
