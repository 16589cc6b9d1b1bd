import {
  BackdropController,
  type BackdropManager,
  DialogComponent,
  type ScenarioManager,
  type WindowManager,
} from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import {
  type PipelineSystem,
  TutorialComponent,
  TutorialSystem,
  type World,
} from '@quorvane/tesselix/engine';
import { isAwaited } from '#scripts/window-manager/answerRefusedTouches';

/** Milliseconds. What a lesson points at may still be on its way. */
const PATIENCE = 5000;

/** The dialog can be touched, too, but it only explains. */
const canLeadOn = (node: Node): boolean =>
  node.activeInHierarchy && !node.getComponent(DialogComponent) && isAwaited(node);

interface Options {
  world: World;
  pipelineSystem: Pick<PipelineSystem, 'process'>;
  scenarios: Pick<ScenarioManager, 'undoAll'>;
  backdropManager: Pick<BackdropManager, 'getController'>;
  windowManager: Pick<WindowManager, 'getCurrentWindow'>;
}

/**
 * Ends a lesson that keeps the player from everything and has nothing left that he could touch. Otherwise he
 * would never get away, as it would go on after a restart.
 */
export function endLostLesson(options: Options): void {
  const { world, pipelineSystem, scenarios, backdropManager, windowManager } = options;
  /** The touches in vain of the last seconds: when they began and ended, and in which step. */
  let vain: { first: number; last: number; step: string } | null = null;
  const answer = (allowedNodes: readonly Node[]): void => {
    const lesson = world.getEnabledComponent(TutorialComponent.KEY);
    const allowed = allowedNodes.map(({ uuid }) => uuid);
    const step = [lesson?.key, lesson?.currentStepIndex, lesson?.isStarted, ...allowed].join();
    const now = Date.now();
    // Nothing can be touched for a moment whenever the screen dims. Two such moments don't add up.
    if (vain?.step !== step || now - vain.last > PATIENCE) vain = { first: now, last: now, step };
    vain.last = now;
    if (windowManager.getCurrentWindow() || allowedNodes.some(canLeadOn)) vain = null;
    if (!vain || now - vain.first < PATIENCE) return;
    vain = null;
    scenarios.undoAll();
    if (!lesson?.isTeaching || !lesson.isStarted) return;
    lesson.isComplete = true;
    world.setState(TutorialSystem.STATE_COMPLETE_TUTORIAL, true);
    pipelineSystem.process();
  };
  backdropManager.getController()?.node.on(BackdropController.EVENT_REFUSED, answer);
}
