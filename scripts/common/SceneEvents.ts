/**
 * Events on the stage's `globalEvents`. All but the last two belong to the change from one scene to the next,
 * which a curtain hides.
 */
export const SceneEvents = {
  /** The new scene is built. Its pictures may still be loading, and the curtain hides it. */
  SCENE_BUILT: 'onSceneBuilt',
  /** The new scene is complete, and the curtain about to open. */
  FADE_OUT_START: 'onFadeOutStart',
  /** The curtain is open. Also sent for "preloader", where it stays closed. */
  FADE_OUT_END: 'onFadeOutEnd',
  /** Once per run: the first playable scene is there. */
  GAME_LOADED: 'gameLoaded',
  /** The scene "loader" begins to load the game. */
  FIRST_LOAD: 'onFirstLoad',
  /** The loading bar of the scene "loader" may run. */
  FADER_OUT: 'faderOut',
  /**
   * The loading bar of the scene "loader" jumps to the first percentage, and then moves on slowly to the
   * second one, if there is one.
   */
  PROGRESS: 'progress',
  RESIZED: 'game:resized',
  /** A frame begins: seconds since the last one. Nothing listens yet. */
  FRAME_UPDATE: 'game:frameUpdate',
} as const;
