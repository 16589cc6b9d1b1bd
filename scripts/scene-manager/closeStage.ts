import { director, globals, pauseActions, resumeActions } from '@quorvane/stage';
import { GameFlags } from '../common/GameFlags';

/** The scene on stage rests while it is being left: no touches, no motion of its own. */
export function closeStage(): void {
  const canvas = director.scene?.canvas;
  if (canvas) {
    canvas.pauseInput(true);
    pauseActions(canvas);
  }
  globals[GameFlags.SCENE_IS_LOADING] = true;
}

export function openStage(): void {
  const canvas = director.scene?.canvas;
  if (canvas) {
    canvas.resumeInput(true);
    resumeActions(canvas);
  }
  globals[GameFlags.SCENE_IS_LOADING] = false;
}
