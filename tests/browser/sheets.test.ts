import sharp from 'sharp';
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

/** How different the colours of the page are: an empty one has next to none. */
async function contrast() {
  const { channels } = await sharp(await open.page.screenshot()).stats();
  return Math.round(channels.reduce((sum, { stdev }) => sum + stdev, 0));
}

test('pictures come when they are shown, and again when the graphics card has lost them', async () => {
  open = await openPage('/tests/browser/pages/room.html?bare', { hurries: false });
  await expect.poll(contrast).toBeGreaterThan(90);
  const before = await contrast();
  await open.page.evaluate(async () => {
    const card = document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    card.loseContext();
    await new Promise((resolve) => setTimeout(resolve, 200));
    card.restoreContext();
  });
  await expect.poll(contrast).toBeGreaterThan(before - 5);
  expect(open.errors).toEqual([]);
});
