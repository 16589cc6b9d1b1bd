import { expect } from 'vitest';
import type { Hand, Target } from '#tools/play/Hand';

/** A window's pictures may load longer than it takes to open; until then it ignores taps. */
const WINDOW_READY = 'game.isWindowShown() || !game.window()';

/** Taps, and waits until the window that opens has come to rest. `null` means that none opens. */
export async function opens(hand: Hand, target: Target, window: string | null): Promise<void> {
  await hand.tap(target);
  await hand.run(3);
  await hand.waitFor(WINDOW_READY);
  expect(await hand.page.evaluate(() => globalThis.window.game.window())).toBe(window);
}
