import { expect } from 'vitest';
import type { Hand, Target } from '#tools/play/Hand';

/** Its pictures may come after the time that it takes to open; until then it hears no tap. */
const HAS_COME = 'game.isWindowShown() || !game.window()';

/** Ends when the window that comes of a tap has come to rest; null is none. */
export async function opens(hand: Hand, target: Target, window: string | null): Promise<void> {
  await hand.tap(target);
  await hand.run(3);
  await hand.waitFor(HAS_COME);
  expect(await hand.page.evaluate(() => globalThis.window.game.window())).toBe(window);
}
