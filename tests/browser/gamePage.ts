import { expect } from 'vitest';
import type { Point } from './boardHand';
import type { OpenPage } from './page';

const MONEY = 1;

/** Returns helpers that play the whole game by touch. */
export function gamePage({ page }: OpenPage) {
  const scene = () => page.evaluate(() => window.game?.scene());
  const placeOf = (path: string) => page.evaluate((path) => window.game.placeOf(path), path);
  const money = () => page.evaluate((id) => window.game.amountOf(id), MONEY);
  const tap = ({ x, y }: Point) => page.touchscreen.tap(x, y);

  /** Taps the place that `findPlace` returns, if there is one, until the scene `next` is open. */
  async function tapUntil(next: string, findPlace: () => Promise<Point | null>) {
    const tapOnce = async () => {
      const place = await findPlace();
      if (place && (await scene()) !== next) await tap(place);
      return scene();
    };
    await expect.poll(tapOnce, { interval: 100 }).toBe(next);
  }

  /** Taps the button for the room's tasks, and returns the window that is open by then. */
  async function openTasks() {
    const button = await placeOf('Canvas/InterfaceComponent/openTasks');
    if (button) await tap(button);
    return page.evaluate(() => window.game.window());
  }

  async function shoot(name: string) {
    if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/game-${name}.png` });
  }

  return { scene, placeOf, money, tap, tapUntil, openTasks, shoot };
}
