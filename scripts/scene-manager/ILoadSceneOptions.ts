import type { SceneName } from './SceneName';

/** One change of scene. */
export interface ILoadSceneOptions {
  sceneName: SceneName;
  /** Whether this is the first change after the start. */
  isFirstLoad?: boolean;
  /** The kind of curtain to show instead of the one that fits. */
  faderConfigOverride?: string;
  /** Whether the curtain shows its progress bar. */
  enableProgress?: boolean;
  showPercent?: boolean;
  showAgeRating?: boolean;
  /** Called when the scene is there, with the curtain still up. */
  onEnd?: () => void;
}
