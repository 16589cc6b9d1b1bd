import { expect } from 'vitest';
import type { OpenPage } from './page';

export type Point = { x: number; y: number };
export type Place = readonly [row: number, col: number];

/** Machines without a graphics card play slowly. */
export const PATIENCE = { timeout: 60_000, interval: 300 };

/** A finger on the game's merge board. */
export function boardHand({ page }: OpenPage) {
  const board = () => page.evaluate(() => window.game.board());
  const cellAt = (place: Place) => page.evaluate(([row, col]) => window.game.cellAt(row, col), place);
  /** Nothing plays that the player has to wait for. */
  const ready = () =>
    expect
      .poll(
        () => page.evaluate(() => window.game?.scene() === 'merge' && window.game.isBoardReady()),
        PATIENCE,
      )
      .toBe(true);

  async function placesOf(type: string): Promise<Place[]> {
    return (await board()).flatMap((items, row) =>
      items.flatMap((item, col): Place[] => (item === type ? [[row, col]] : [])),
    );
  }

  /** It takes its way, as a real finger does. */
  async function drag(start: Place, end: Place) {
    const [from, to] = [await cellAt(start), await cellAt(end)];
    const finger = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [point] : [] });
    await touch('touchStart', from);
    for (const way of [0.25, 0.5, 0.75, 1]) {
      await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
    }
    await touch('touchEnd');
    await finger.detach();
  }

  /** Takes hold again when the item was still on its way, and waits until everything has come to rest. */
  async function dragTo(from: Place, to: Place, result: string) {
    const isThere = async () => (await placesOf(result)).some((place) => String(place) === String(to));
    const tryAgain = async () => {
      if (!(await isThere())) await drag(from, to);
      return isThere();
    };
    await expect.poll(tryAgain, { ...PATIENCE, interval: 700 }).toBe(true);
    await ready();
  }

  async function tap(place: Place) {
    const { x, y } = await cellAt(place);
    await page.touchscreen.tap(x, y);
  }

  return { board, cellAt, placesOf, ready, dragTo, tap };
}
