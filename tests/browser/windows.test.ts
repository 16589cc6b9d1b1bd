import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type OpenPage, openPage } from './page';

const BOX = 'Canvas/windows/window';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

/** Taps a node, or a point beside its middle in design units. */
async function tap(path: string, x = 0, y = 0) {
  const place = await open.page.evaluate(([path, x, y]) => window.report.placeOf(path, x, y), [
    path,
    x,
    y,
  ] as const);
  await open.page.touchscreen.tap(place.x, place.y);
}

const windows = () => open.page.evaluate(() => window.report.windows());
const isDim = () => open.page.evaluate(() => window.report.isDim());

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

  await tap('Canvas/letter');
  await expect.poll(windows).toEqual(['letter']);
  await shoot('letter');
  // What lies behind a window is out of reach.
  await tap('Canvas/parcel');
  await tap(`${BOX}/close`);
  await expect.poll(isDim).toBe(false);
  expect(await windows()).toEqual([]);

  await tap('Canvas/parcel');
  await expect.poll(windows).toEqual(['parcel', 'question (hidden)']);
  await shoot('parcel');
  await tap(`${BOX}/footer/footer/controls/button`);
  await expect.poll(windows).toEqual(['question']);
  await shoot('question');

  await tap(`${BOX}/footer/footer/controls/button`);
  await expect.poll(windows).toEqual(['album', 'question (hidden)']);
  await shoot('album');
  await tap('Canvas/windows', -300, 0);
  expect(await windows()).toEqual(['album', 'question (hidden)']);
  await open.page.setViewportSize({ width: height, height: width });
  await shoot('album-turned');
  await open.page.setViewportSize({ width, height });
  expect(open.errors).toEqual([]);
});
