import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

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
])('the player enters the first room and does two of its tasks at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/roomScene.html', { width, height });
  await open.page.waitForFunction(() => window.roomScene);
  await expect.poll(characters).toBe(2);
  await shoot('entered');
  await open.page.evaluate(() => window.roomScene.run(1));
  await expect.poll(completed).toEqual([1]);
  await open.page.evaluate(() => window.roomScene.run(2));
  await shoot('cleaning');
  await expect.poll(isClean).toBe(true);
  await expect.poll(completed).toEqual([1, 2]);
  // Three points for the garage door, four for the cleaning.
  await expect.poll(() => open.page.evaluate(() => window.roomScene.experience())).toBe(7);
  await shoot('clean');
  // The two designers are still happy about their work, and taps have no effect before they are done.
  const askForTasks = async () => {
    const { x, y } = await open.page.evaluate(() =>
      window.roomScene.placeOf('Canvas/InterfaceComponent/openTasks'),
    );
    await open.page.touchscreen.tap(x, y);
    return open.page.evaluate(() => window.roomScene.asked);
  };
  await expect.poll(askForTasks, { interval: 100 }).toContain('showMetaTasksWindow');
  expect(open.errors).toEqual([]);
});
