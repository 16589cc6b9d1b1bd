import type { Node } from '@quorvane/stage';
import { refuse } from '#scripts/common/refuse';

/**
 * Returns a handler that ignores presses while it is still busy with the last one. After a failure it works
 * again, and a bubble at `bubblePlace` says that there is no connection.
 */
export function onePress<A extends unknown[]>(
  answer: (...args: A) => unknown,
  bubblePlace?: Node,
): (...args: A) => Promise<void> {
  let isPressed = false;
  return async (...args) => {
    if (isPressed) return;
    isPressed = true;
    try {
      await answer(...args);
    } catch (error) {
      if (bubblePlace?.isValid) refuse(bubblePlace, 'noConnection');
      throw error;
    } finally {
      isPressed = false;
    }
  };
}
