import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

const FIRST_BUTTON = 'footer/footer/controls/button';

let open: OpenPage;
afterEach(() => open.close());

/** Taps a node of the current window or of the scene, or a point beside its middle in design units. */
async function tap(path: string, x = 0, y = 0) {
  const look = () =>
    open.page.evaluate(([path, x, y]) => window.report.placeOf(path, x, y), [path, x, y] as const);
  await tapWhenStill(open.page, look);
}

const windows = () => open.page.evaluate(() => window.report.windows());
const isDim = () => open.page.evaluate(() => window.report.isDim());

/** The page learns its new size a moment later, and the stage lays everything out in the next frame. */
async function resize(width: number, height: number) {
  await open.page.setViewportSize({ width, height });
  await expect.poll(() => open.page.evaluate(() => window.report.width())).toBe(width);
  await open.page.evaluate(
    () => new Promise((seen) => requestAnimationFrame(() => requestAnimationFrame(seen))),
  );
}

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/window-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])('windows open, wait for each other and close under a finger at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/windows.html', { width, height });
  await open.page.waitForFunction(() => window.report);
  await shoot('room');

  await tap('letter');
  await expect.poll(windows).toEqual(['letter']);
  await shoot('letter');
  // What lies behind a window can't be tapped.
  await tap('parcel');
  await tap('close');
  await expect.poll(isDim).toBe(false);
  expect(await windows()).toEqual([]);

  await tap('parcel');
  await expect.poll(windows).toEqual(['parcel', 'question (hidden)']);
  await shoot('parcel');
  await tap(FIRST_BUTTON);
  await expect.poll(windows).toEqual(['question']);
  await shoot('question');

  await tap(FIRST_BUTTON);
  await expect.poll(windows).toEqual(['album', 'question (hidden)']);
  await shoot('album');
  await resize(height, width);
  await shoot('turned');
  await tap(FIRST_BUTTON);
  await expect.poll(windows).toEqual(['question']);
  await resize(width, height);

  // A tap on the window leaves it open, one beside it closes it.
  await tap('frame');
  expect(await windows()).toEqual(['question']);
  await tap('frame', 700);
  await expect.poll(isDim).toBe(false);
  expect(await windows()).toEqual([]);
  await tap('letter');
  await expect.poll(windows).toEqual(['letter']);
  expect(open.errors).toEqual([]);
});
