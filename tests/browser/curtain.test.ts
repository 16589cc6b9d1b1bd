import { afterEach, expect, test } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { EMPTY_SCENE } from '#scripts/scene-manager/SceneName';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

const isClosed = () => open.page.evaluate(() => window.curtain.isClosed());
const scene = () => open.page.evaluate(() => window.curtain.scene());
const progress = () => open.page.evaluate(() => window.curtain.progress());

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/curtain-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])('a curtain covers the game while it starts or changes scenes at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/curtain.html', { width, height });
  await open.page.waitForFunction(() => window.curtain);
  await expect.poll(scene).toBe(EMPTY_SCENE);
  // The bar stops a little later, until `finishLoading`.
  await expect.poll(progress).toBeGreaterThan(0.55);
  const seen = await open.page.evaluate(() => [window.curtain.progress(), window.curtain.percent()] as const);
  expect(seen[1]).toBe(`${(seen[0] * 100).toFixed(2)}%`);
  await shoot('start');
  await open.page.evaluate(() => window.curtain.finishLoading());
  await expect.poll(isClosed).toBe(false);
  expect(await scene()).toBe('main');
  await shoot('main');

  for (const [name, room] of [
    ['merge', rooms.richladyGarden],
    ['main', rooms.castleBathroom],
  ] as const) {
    await open.page.evaluate(([name, room]) => window.curtain.go(name, room), [name, room] as const);
    await expect.poll(scene).toBe(EMPTY_SCENE);
    await expect.poll(progress).toBeGreaterThan(0.55);
    await shoot(`${name}-${room}`);
    await open.page.evaluate(() => window.curtain.finishLoading());
    await expect.poll(isClosed).toBe(false);
    expect(await scene()).toBe(name);
  }
  expect(open.errors).toEqual([]);
});
