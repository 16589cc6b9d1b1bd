import { SceneManager } from '@quorvane/playrig';

/**
 * Only for finding the root component of the running scene, as `scripts/scene-manager` changes the scenes.
 * Not used yet.
 */
export class SimpleSceneManager extends SceneManager {}
