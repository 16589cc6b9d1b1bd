import '@quorvane/stage';
import type { SceneName } from '#scripts/scene-manager/SceneName';

declare module '@quorvane/stage' {
  /** What a scene's curtain leaves for that of the next scene. */
  interface Globals {
    /** Some scene has started before. */
    _isLoaded?: boolean;
    /** The first room has been seen. */
    _isMainOnceLoaded?: boolean;
    /** The room whose picture is shown meanwhile; 0 is none. */
    _loaderBackgroundId?: number;
    _isGameClosing?: boolean;
  }
}

export interface SceneRequest {
  scene: SceneName;
  isFirstLoad?: boolean;
  /** Once the new scene is there. */
  onEnd?: () => void;
}
