import { writeFileSync } from 'node:fs';
import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, passFrame, setClock } from './page';

let open: OpenPage;
afterEach(() => open.close());

async function tap(path: string) {
  const place = await open.page.evaluate((path) => window.kit.placeOf(path), path);
  await open.page.touchscreen.tap(place.x, place.y);
}

const isSeen = (path: string) => open.page.evaluate((path) => window.kit.isSeen(path), path);

/** Checks every frame, as the node is visible only for a moment. */
const appears = (path: string) =>
  expect
    .poll(async () => {
      await passFrame(open.page);
      return isSeen(path);
    })
    .toBe(true);

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(350);
  await open.page.screenshot({ path: `${process.env.SHOTS}/kit-${name}.png` });
}

test('while rewards fly, their button spins; a blocked one says why; loader and photo appear', async () => {
  open = await openPage('/tests/browser/pages/kit.html');
  await open.page.waitForFunction(() => window.kit);
  await shoot('room');

  await setClock(open.page, 'stop');
  await tap('take');
  await appears('take/spinner');
  await shoot('flight');
  // The rewards have left their place above the button.
  expect(await open.page.evaluate(() => window.kit.gifts())).toBe(0);
  await setClock(open.page, 'goOn');
  await expect.poll(() => isSeen('take/spinner')).toBe(false);

  await setClock(open.page, 'stop');
  await tap('blocked');
  await appears('hint');
  await shoot('hint');
  await setClock(open.page, 'goOn');
  await open.page.evaluate(() => window.kit.load());
  await shoot('loader');
  expect(await isSeen('backdrop-cat-loader/loader')).toBe(true);
  const photo = Buffer.from((await open.page.evaluate(() => window.kit.photo())).split(',')[1]!, 'base64');
  // A JPEG begins with these two bytes. An empty picture of this size would be much smaller.
  expect([photo.readUInt16BE(0), photo.length > 10_000]).toEqual([0xffd8, true]);
  if (process.env.SHOTS) writeFileSync(`${process.env.SHOTS}/kit-photo.jpg`, photo);
  expect(open.errors).toEqual([]);
});
