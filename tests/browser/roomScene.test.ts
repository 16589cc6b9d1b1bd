import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const characters = () => open.page.evaluate(() => window.roomScene.characters());
const completed = () => open.page.evaluate(() => window.roomScene.completed());
const isClean = () => open.page.evaluate(() => window.roomScene.isClean());

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/roomScene-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])('the first room is entered, and two of its tasks are played at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/roomScene.html', { width, height });
  await open.page.waitForFunction(() => window.roomScene);
  await expect.poll(characters, { timeout: 20_000 }).toBe(2);
  await shoot('entered');
  await open.page.evaluate(() => window.roomScene.run(1));
  await expect.poll(completed, { timeout: 20_000 }).toEqual([1]);
  await open.page.evaluate(() => window.roomScene.run(2));
  await open.page.waitForTimeout(5000);
  await shoot('cleaning');
  await expect.poll(isClean, { timeout: 40_000 }).toBe(true);
  await expect.poll(completed, { timeout: 20_000 }).toEqual([1, 2]);
  // Three points for the garage door, four for the cleaning.
  await expect.poll(() => open.page.evaluate(() => window.roomScene.has(5)), { timeout: 20_000 }).toBe(7);
  const button = await open.page.evaluate(() =>
    window.roomScene.placeOf('Canvas/InterfaceComponent/openTasks'),
  );
  await shoot('clean');
  // The two are still pleased with their work, and nobody can tap before they are done.
  const tap = async () => {
    await open.page.touchscreen.tap(button.x, button.y);
    return open.page.evaluate(() => window.roomScene.asked);
  };
  await expect.poll(tap, { timeout: 30_000, interval: 500 }).toContain('showMetaTasksWindow');
  expect(open.errors).toEqual([]);
});
