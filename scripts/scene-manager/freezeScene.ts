import { director, globals, pauseActions, resumeActions } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';

/**
 * Pauses the touches and motions of the current scene while it is being left. A window that opens meanwhile,
 * as after a lost connection, still takes touches.
 */
export function freezeScene(): void {
  const canvas = director.scene?.canvas;
  if (canvas) {
    canvas.pauseInput(true);
    pauseActions(canvas);
  }
  globals[GameFlags.SCENE_IS_LOADING] = true;
}

export function unfreezeScene(): void {
  const canvas = director.scene?.canvas;
  if (canvas) {
    canvas.resumeInput(true);
    resumeActions(canvas);
  }
  globals[GameFlags.SCENE_IS_LOADING] = false;
}

/** Whether the player is leaving the current scene. False for a new one, even while the curtain still hides it. */
export const isSceneFrozen = (): boolean => director.scene?.canvas.inputPaused === true;
