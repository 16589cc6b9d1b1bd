import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, passFrame, setClock } from './page';

const BOX = 'tray/7/item';
const CUP = 'tray/8/item';

let open: OpenPage;
afterEach(() => open.close());

async function tap(path: string) {
  const { x, y } = await open.page.evaluate((path) => window.tutorial.placeOf(path), path);
  await open.page.touchscreen.tap(x, y);
}

const tapAnywhere = () => open.page.touchscreen.tap(20, 20);

const screen = () =>
  open.page.evaluate(() => {
    const { isDim, hasHand, speaker, words } = window.tutorial;
    return { isDim: isDim(), hasHand: hasHand(), speaker: speaker(), words: words() };
  });

async function nextFrame() {
  await passFrame(open.page);
  return screen();
}

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/tutorial-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])('a tutorial is played by hand from start to end at %i × %i', async (width, height) => {
  open = await openPage('/tests/browser/pages/tutorial.html', { width, height });
  await open.page.waitForFunction(() => window.tutorial);

  const request = { speaker: 'Doravi', words: expect.stringMatching(/inside!$/) };
  await expect.poll(screen).toMatchObject({ isDim: true, hasHand: true, ...request });
  await shoot('box');
  // Nothing else reacts to touches.
  await tap(CUP);
  // The lesson reacts a moment after the hand has appeared.
  const openBox = async () => {
    if ((await screen()).hasHand) await tap(BOX);
    return screen();
  };
  await expect
    .poll(openBox, { interval: 100 })
    .toMatchObject({ hasHand: false, words: expect.stringMatching(/^Oh, .*set!$/) });
  await shoot('surprise');
  await setClock(open.page, 'stop');
  // Here, too, the first tap may come too early.
  const leadOn = async () => {
    if ((await screen()).speaker === 'Doravi') await tapAnywhere();
    return nextFrame();
  };
  await expect.poll(leadOn).toMatchObject({ speaker: 'Rirov' });
  // All words come at once, as touches only count after the last one.
  expect(await screen()).toMatchObject({ words: expect.stringMatching(/^Put .* Shall we\?$/) });
  await setClock(open.page, 'goOn');
  await shoot('advice');
  const end = async () => {
    await tapAnywhere();
    return open.page.evaluate(() => window.tutorial.ended);
  };
  await expect.poll(end).toBe(true);
  expect(await screen()).toEqual({ isDim: false, hasHand: false, speaker: null, words: null });
  await tap(CUP);
  // The cup reacts only now, however often the box was tapped.
  const touched = () => open.page.evaluate(() => [...new Set(window.tutorial.touched)]);
  await expect.poll(touched).toEqual(['box', 'cup-4']);
  await shoot('end');
  expect(open.errors).toEqual([]);
});
