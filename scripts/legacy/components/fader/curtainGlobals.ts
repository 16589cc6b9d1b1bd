import '@quorvane/stage';
import type { SceneName } from '#scripts/scene-manager/SceneName';

declare module '@quorvane/stage' {
  /** What the curtain of one scene leaves for that of the next. */
  interface Globals {
    /** Some scene has started before. */
    _isLoaded?: boolean;
    /** Since the game was started, a room has been seen. */
    _isMainOnceLoaded?: boolean;
    /** The room whose picture is shown while loading. 0 is the first room, or a scene without one. */
    _loaderBackgroundId?: number;
    /** Meant to be true while the game closes. So far it is only set to false, and nothing reads it. */
    _isGameClosing?: boolean;
  }
}

export interface SceneRequest {
  scene: SceneName;
  /** The game has just been started. */
  isFirstLoad?: boolean;
  /** Called once the new scene is there. */
  onEnd?: () => void;
}
