/** Requests to the bath scene and its tub, mostly from the story. `onEnd` is called when they are done. */
export const BathSceneEvents = {
  /** Shows the props of the task `taskId` and of all finished ones, and then the tub: { taskId, onEnd }. */
  CHECK_TASK: 'bathScene:checkTaskCompletion',
  /** Fades the props of one task in (`state` true) or out: { state, taskId, onEnd }. */
  SHOW_BY_TASK: 'bathScene:showByTaskId',
  /** Makes the room bright again. */
  HIDE_SHADE: 'bathScene:hideShade',
  /** The bath is over, so the whole scene disappears. */
  END_SCENE: 'bathScene:endScene',
  /** The scene tells the tub that the props are in place, and the tub comes next: { taskId, onEnd }. */
  CHECK_BATHTUB: 'bathScene:checkBathtubState',
  /** Fills the tub: { onEnd }. */
  RUN_BATH: 'bathScene:runBath',
  /** Startles Doravi in the tub: { onEnd }. */
  DORAVI_SURPRISED: 'bathScene:doraviSuprised',
  /** Shows the full tub without Doravi. */
  HIDE_DORAVI: 'bathScene:hideDoravi',
} as const;
