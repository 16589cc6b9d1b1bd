/** What the game hears of the way from scene to scene, on the stage's `globalEvents`. */
export const SceneEvents = {
  /** The new scene has put itself together. Its pictures may still come, and the curtain hides it. */
  SCENE_BUILT: 'onSceneBuilt',
  /** The new scene is complete, and the curtain about to open. */
  FADE_OUT_START: 'onFadeOutStart',
  /** The curtain is down and the new scene can be seen. */
  FADE_OUT_END: 'onFadeOutEnd',
  /** Once a run: the first scene to play in is there. */
  GAME_LOADED: 'gameLoaded',
  FIRST_LOAD: 'onFirstLoad',
  /** The first loading bar may run. */
  FADER_OUT: 'faderOut',
  /** From and to which percent the first loading bar goes. */
  PROGRESS: 'progress',
  RESIZED: 'game:resized',
  /** Seconds since the last frame. */
  FRAME_UPDATE: 'game:frameUpdate',
} as const;
