import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

const ENERGY = 3;
const DARTS = 79;
const LEVEL = 82;

const amountOf = (resource: number) => open.page.evaluate((id) => window.balloons.amountOf(id), resource);
const board = () => open.page.evaluate(() => window.balloons.board());
const lesson = () =>
  open.page.evaluate(
    () => (window.balloons.state().tutorial as { currentStepIndex?: number })?.currentStepIndex,
  );

async function visit(query: string) {
  open = await openPage(`/tests/browser/pages/balloons.html?${query}`);
  await open.page.waitForFunction(() => window.balloons);
  await expect
    .poll(async () => {
      const { x, y } = await open.page.evaluate(() => window.balloons.button());
      await open.page.touchscreen.tap(x, y);
      await shoot('button');
      return open.page.evaluate(() => window.balloons.isReady());
    })
    .toBe(true);
}

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/${name}.png` });
}

/** Taps a balloon, unless it is moving or gone. */
async function tapBalloon(row: number, col: number) {
  const place = await open.page.evaluate(([r, c]) => window.balloons.balloonAt(r!, c!), [row, col]);
  if (place) await open.page.touchscreen.tap(place.x, place.y);
}

async function tapWindow(path: string) {
  const { x, y } = await open.page.evaluate((name) => window.balloons.placeOf(name), path);
  await open.page.touchscreen.tap(x, y);
}

/** Throws at balloons that hide a toy, one after another, until the player has reached this level. */
async function findToys(level: number) {
  await expect
    .poll(async () => {
      const rows = await board();
      const row = rows.findIndex((cells) => cells.includes('O'));
      if (row >= 0) await tapBalloon(row, rows[row]!.indexOf('O'));
      return amountOf(LEVEL);
    })
    .toBe(level);
}

test('a button announces the game before it begins', async () => {
  await visit('announced');
  expect(await open.page.evaluate(() => window.balloons.windows())).toEqual(['eventTeaserWindow']);
  expect(open.errors).toEqual([]);
});

test('the lesson leads into the first board, which ends with a present and a second board', async () => {
  await visit('lesson&darts=14');
  const taught = async (step: number, act: () => Promise<unknown>) => {
    await expect
      .poll(async () => {
        await act();
        return lesson();
      })
      .toBe(step);
    await shoot(`lesson-${step}`);
  };
  await taught(1, () => tapWindow('content/content/icon'));
  await taught(2, () => tapBalloon(0, 0));
  await taught(3, () => tapBalloon(1, 0));
  // A tap anywhere.
  await taught(4, () => open.page.touchscreen.tap(20, 200));
  await expect
    .poll(() => open.page.evaluate(() => window.balloons.windows()))
    .toEqual(['preciseThrowInfoWindow', 'preciseThrowWindow']);
  expect([await amountOf(DARTS), await amountOf(LEVEL)]).toEqual([12, 0]);
  await open.page.evaluate(() => window.balloons.closeTop());

  await findToys(1);
  await expect.poll(() => board()).toHaveLength(4);
  // The page's player began with 87, and the present gives 30. Some more has grown back, but less than
  // another present would give.
  const gained = (await amountOf(ENERGY)) - 87;
  expect([gained >= 30, gained < 60]).toEqual([true, true]);
  await shoot('second-board');
  const darts = await amountOf(DARTS);
  const place = () => open.page.evaluate(() => window.balloons.balloonAt(3, 3));
  await expect.poll(place).toBeTruthy();
  const { x, y } = (await place())!;
  // Taps fast, until two of the 16 balloons are gone. Touches that no longer hit a balloon are free.
  await expect
    .poll(async () => {
      for (let touch = 0; touch < 3; touch++) await open.page.touchscreen.tap(x, y);
      await tapBalloon(0, 0);
      return (await board()).join('').replaceAll('.', '').length;
    })
    .toBe(14);
  expect([(await board())[0]![0], (await board())[3]![3]]).toEqual(['.', '.']);
  expect(await amountOf(DARTS)).toBe(darts - 2);
  expect(open.errors).toEqual([]);
});
