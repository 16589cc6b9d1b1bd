import type { Node } from '@quorvane/stage';
import { refuse } from '#scripts/common/refuse';

/**
 * Ignores further presses until the first one has been handled. After a failure the player may try again; if
 * a node is given, it tells him so.
 */
export function onePress<A extends unknown[]>(
  answer: (...args: A) => unknown,
  shown?: Node,
): (...args: A) => Promise<void> {
  let isPressed = false;
  return async (...args) => {
    if (isPressed) return;
    isPressed = true;
    try {
      await answer(...args);
    } catch (error) {
      if (shown?.isValid) refuse(shown, 'noConnection');
      throw error;
    } finally {
      isPressed = false;
    }
  };
}
