export const SceneManagerActionsConstants = {
  SCENE_MANAGER_CHANGE_SCENE: 'sceneManagerChangeScene',
} as const;
