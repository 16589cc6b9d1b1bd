/** What the story tells the bath scene. The scene calls `onEnd` when it has done so. */
export const BathSceneEvents = {
  /** { taskId, onEnd } */
  CHECK_TASK: 'bathScene:checkTaskCompletion',
  /** { state, taskId, onEnd } */
  SHOW_BY_TASK: 'bathScene:showByTaskId',
  HIDE_SHADE: 'bathScene:hideShade',
  END_SCENE: 'bathScene:endScene',
  /** { taskId, onEnd }: the props are in place, and the tub comes next. */
  CHECK_BATHTUB: 'bathScene:checkBathtubState',
  /** { onEnd } */
  RUN_BATH: 'bathScene:runBath',
  /** { onEnd } */
  DORAVI_SURPRISED: 'bathScene:doraviSuprised',
  HIDE_DORAVI: 'bathScene:hideDoravi',
} as const;
