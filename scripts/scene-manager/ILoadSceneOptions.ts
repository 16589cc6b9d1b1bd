import type { SceneName } from './SceneName';

/** One change of scene. */
export interface ILoadSceneOptions {
  sceneName: SceneName;
  /** Whether this is the first change after the start. */
  isFirstLoad?: boolean;
  /** With "default", the plain curtain is shown instead of that of the event or room. Other values have no effect. */
  faderConfigOverride?: string;
  /**
   * Whether the curtain shows its progress bar. It never does for a scene or room that was loaded
   * before in this run.
   */
  enableProgress?: boolean;
  showPercent?: boolean;
  showAgeRating?: boolean;
  /** Called when the new scene is running, while the curtain still hides it. */
  onEnd?: () => void;
}
