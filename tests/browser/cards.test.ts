import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const ENERGY = 3;
/** Pictures of a window come when it is first wanted. */
const SOON = { timeout: 15000 };

const windows = () => open.page.evaluate(() => window.cards.windows());
const cardCount = () => open.page.evaluate(() => window.cards.cardCount());
const energy = () => open.page.evaluate((id) => window.cards.amountOf(id), ENERGY);

async function visit(query = '', size = {}) {
  open = await openPage(`/tests/browser/pages/cards.html?${query}`, size);
  await open.page.waitForFunction(() => window.cards);
}

async function tap(path: string) {
  const { x, y } = await open.page.evaluate((name) => window.cards.placeOf(name), path);
  await open.page.touchscreen.tap(x, y);
}

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(2500);
  await open.page.screenshot({ path: `${process.env.SHOTS}/${name}-${open.page.viewportSize()!.width}.png` });
}

const isReady = () => open.page.waitForFunction(() => window.cards.isReady());

test('a pack opens by touch, and its cards are in the album once, also after a reload', async () => {
  await visit();
  await open.page.evaluate(() => window.cards.takePack());
  await isReady();
  expect(await cardCount()).toBe(4);
  await expect
    .poll(async () => {
      await tap('content/content').catch(() => {});
      return windows();
    }, SOON)
    .toEqual([]);
  await open.page.evaluate(() => window.cards.saved());
  await open.page.reload();
  await open.page.waitForFunction(() => window.cards);
  expect(await cardCount()).toBe(4);
  expect(await open.page.evaluate(() => window.cards.inStorage())).toEqual([]);
  await open.page.evaluate(() => window.cards.open('ShowCollectionsWindow'));
  await isReady();
  await shoot('album');
  await tap('content/content/album/collections/page:0');
  await expect.poll(windows, SOON).toContain('collectionGameCards');
  expect(open.errors).toEqual([]);
});

test('a full page pays once, however often it is tapped', async () => {
  await visit('have=0.07', { width: 1024, height: 768 });
  const before = await energy();
  await open.page.evaluate(() => void window.cards.check());
  await isReady();
  await shoot('pageReward');
  const button = 'footer/footer/controls/button';
  await Promise.allSettled([tap(button), tap(button), tap(button)]);
  await expect.poll(energy, SOON).toBe(before + 100);
  await expect.poll(windows, SOON).toEqual([]);
  await open.page.evaluate(() => window.cards.saved());
  await open.page.reload();
  await open.page.waitForFunction(() => window.cards);
  await open.page.evaluate(() => window.cards.check());
  expect(await windows()).toEqual([]);
  expect(await energy()).toBe(before + 100);
});

test('the star store takes spare cards and gives packs for them', async () => {
  await visit('have=0.4&spare=2', { width: 1024, height: 768 });
  await open.page.evaluate(() => window.cards.open('ShowStarStoreWindow'));
  await isReady();
  await shoot('starStore');
  const before = await cardCount();
  await open.page.waitForTimeout(600);
  await tap('body/content/content/shelf/groups/group/cards/offers/offer/buy/button');
  await expect.poll(() => open.page.evaluate(() => window.cards.inStorage()), SOON).toContain('card-set-3');
  expect(await cardCount()).toBeLessThan(before);
});
