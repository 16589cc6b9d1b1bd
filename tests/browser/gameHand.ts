import { expect } from 'vitest';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { PATIENCE, type Point } from './boardHand';
import { type OpenPage, openPage } from './page';

/** Opens the game at `?screen=…` for somebody who has played before. */
export const openFor = (player: SavedData, query: string): Promise<OpenPage> =>
  openPage(`/${query}`, { session: { [query]: JSON.stringify(player) } });

/** A finger on whatever the game shows: by the path of a thing, or by the words on it. */
export function gameHand({ page }: OpenPage) {
  const placeOf = (thing: string) =>
    page.evaluate((thing) => window.game?.placeOf(thing) ?? window.game?.placeOfWords(thing), thing);
  const touch = ({ x, y }: Point) => page.touchscreen.tap(x, y);
  const window_ = () => page.evaluate(() => window.game?.window() ?? null);

  /** Taps on it again and again, as things still move or load, until the condition holds. */
  async function tapUntil(thing: string, isDone: () => Promise<unknown>, result: unknown = true) {
    const tapOnce = async () => {
      const before = await isDone();
      if (before === result) return before;
      const place = await placeOf(thing);
      if (place) await touch(place);
      return isDone();
    };
    await expect.poll(tapOnce, { ...PATIENCE, interval: 1500 }).toBe(result);
  }

  return {
    placeOf,
    touch,
    tapUntil,
    window: window_,
    has: (resource: number) => page.evaluate((id) => window.game.has(id), resource),
    /** Ends when the window that comes of it has come to rest; until then taps go to what is behind it. */
    async open(thing: string, key: string | null) {
      await tapUntil(thing, window_, key);
      if (key) await page.waitForTimeout(5000);
    },
    async drag(from: Point, to: Point) {
      const finger = await page.context().newCDPSession(page);
      const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
        finger.send('Input.dispatchTouchEvent', { type, touchPoints });
      await move('touchStart', from);
      for (const way of [0.2, 0.4, 0.6, 0.8, 1])
        await move('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
      // Held for a moment, what is pulled doesn't run on.
      await page.waitForTimeout(200);
      await move('touchEnd');
      await finger.detach();
    },
  };
}
