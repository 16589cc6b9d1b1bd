import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const PAGE = '/tests/browser/pages/artGallery.html?points=300';

const state = () =>
  open.page.evaluate(() => {
    const { points, share, paidStages } = window.artGallery;
    return { points: points(), share: share(), paidStages: paidStages() };
  });

/** Scratches from the frame across the picture. `y` is -0.5 at its lower edge and 0.5 at the upper one. */
async function stroke(y: number) {
  const finger = await open.page.context().newCDPSession(open.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  const places = await open.page.evaluate(
    (y) => Array.from({ length: 50 }, (_, i) => window.artGallery.placeOf(i / 50 - 0.53, y)),
    y,
  );
  await touch('touchStart', [places[0]!]);
  for (const place of places.slice(1)) await touch('touchMove', [place]);
  await touch('touchEnd', []);
}

test('strokes uncover the picture and outlast a restart, and a tap on the gift explains the rewards', async () => {
  open = await openPage(PAGE);
  await open.page.waitForFunction(() => window.artGallery);
  let y = 0.46;
  await expect
    .poll(async () => {
      // A busy machine notices only some of the touches, and needs more strokes.
      if ((await state()).share < 0.25) await stroke(y);
      // From the top down. The second time, the strokes lie between the earlier ones.
      y = y > -0.44 ? y - 0.05 : 0.44;
      return (await state()).paidStages;
    })
    .toEqual([true, false, false]);
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/gallery.png` });
  const before = await state();
  expect(before.share).toBeGreaterThanOrEqual(0.25);
  await open.page.goto(`${open.page.url()}&again`);
  await open.page.waitForFunction(() => window.artGallery);
  const after = await state();
  // The last strokes are saved when the page closes. The picture costs 400 points, and is complete at 98%.
  expect(after.share).toBeGreaterThanOrEqual(before.share);
  expect(after.points).toBeCloseTo(300 - (after.share / 0.98) * 400, 1);
  expect(after.paidStages).toEqual([true, false, false]);
  await tapWhenStill(open.page, () => open.page.evaluate(() => window.artGallery.placeOfGift()));
  await expect
    .poll(() => open.page.evaluate(() => window.artGallery.window()))
    .toBe('artGallery2025TimerInfo');
  expect(open.errors).toEqual([]);
});
