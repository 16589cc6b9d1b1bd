import { expect } from 'vitest';
import { Finger } from '#tools/play/Finger';
import type { OpenPage } from './page';

export type { Point } from '#tools/play/Finger';
export type Place = readonly [row: number, col: number];

/** A finger on the game's merge board. */
export function boardHand({ page }: OpenPage) {
  const board = () => page.evaluate(() => window.game.board());
  const cellAt = (place: Place) => page.evaluate(([row, col]) => window.game.cellAt(row, col), place);
  /** Waits until nothing is playing that the player has to wait for. */
  const ready = () =>
    expect
      .poll(() => page.evaluate(() => window.game?.scene() === 'merge' && window.game.isBoardReady()))
      .toBe(true);

  async function placesOf(type: string): Promise<Place[]> {
    return (await board()).flatMap((items, row) =>
      items.flatMap((item, col): Place[] => (item === type ? [[row, col]] : [])),
    );
  }

  const finger = Finger.on(page);
  const drag = async (start: Place, end: Place) =>
    (await finger).drag(await cellAt(start), await cellAt(end));

  /**
   * Drags until an item of the type `result` lies at `to`. This may take several tries, as an item that is
   * still moving can't be dragged. Then waits until the board is ready for the next move.
   */
  async function dragTo(from: Place, to: Place, result: string) {
    const isThere = async () => (await placesOf(result)).some((place) => String(place) === String(to));
    const tryAgain = async () => {
      if (!(await isThere())) await drag(from, to);
      return isThere();
    };
    await expect.poll(tryAgain, { interval: 100 }).toBe(true);
    await ready();
  }

  async function tap(place: Place) {
    const { x, y } = await cellAt(place);
    await page.touchscreen.tap(x, y);
  }

  return { board, cellAt, placesOf, ready, dragTo, tap };
}
