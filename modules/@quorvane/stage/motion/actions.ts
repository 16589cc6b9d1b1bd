import type { Node } from '../nodes';
import type { Action, ActionTag } from './Action';
import { nodeActions, Running, runningOn } from './running';

/**
 * Runs the action on the node. The promise resolves when the action ends or the node is destroyed, never when
 * the action is stopped. The action pauses while the node isn't live.
 */
export function run(node: Node, action: Action, tag: ActionTag | undefined = action.tag): Promise<void> {
  const running = new Running(node, action, tag, node);
  nodeActions.start(running);
  return running.ended;
}

/** Stops what carries the tag, tweens included. */
export function stopAction(node: Node, tag: ActionTag): void {
  for (const running of runningOn(node)) if (running.tag === tag) running.stop();
}

/** Stops actions and tweens of the node alike. */
export function stopAllActions(node: Node): void {
  for (const running of runningOn(node)) running.stop();
}

export function runningAction(node: Node, tag: ActionTag): Action | null {
  return runningOn(node).find((running) => running.tag === tag)?.action ?? null;
}

/** Pauses what the node is doing now; anything that starts later runs. */
export function pauseActions(node: Node): void {
  for (const running of runningOn(node)) running.isPaused = true;
}

export function resumeActions(node: Node): void {
  for (const running of runningOn(node)) running.isPaused = false;
}
