import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const CRYSTAL = 2;
const ENERGY = 3;

async function visit(action: string, size = {}) {
  open = await openPage(`/tests/browser/pages/shop.html?open=${action}`, size);
  await open.page.waitForFunction(() => window.shop?.isReady());
}

/** Returns the player's rubies and energy: at first 480 and 87. */
const has = () =>
  open.page.evaluate(([c, e]) => [window.shop.amountOf(c!), window.shop.amountOf(e!)], [CRYSTAL, ENERGY]);

async function buy(offerId: string, taps = 1) {
  const place = () => open.page.evaluate((id) => window.shop.placeOf(id), offerId);
  await tapWhenStill(open.page, place, taps);
}

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.screenshot({ path: `${process.env.SHOTS}/${name}-${open.page.viewportSize()!.width}.png` });
}

test('rubies can be bought for money, and the free offer of the day can be taken only once', async () => {
  await visit('SHOW_MAIN_SHOP_WINDOW');
  await shoot('shop');
  await buy('hardcurrencyoffer1');
  await expect.poll(has).toEqual([580, 87]);
  await open.page.evaluate(() => window.shop.open('CLOSE_ALL_WINDOWS'));
  await open.page.evaluate(() => window.shop.open('SHOW_MAIN_MERGE_SHOP_WINDOW'));
  await open.page.waitForFunction(() => window.shop.isReady());
  await buy('dailyoffer1', 3);
  // Long enough for a second present to arrive.
  await open.page.waitForTimeout(1500);
  const [crystals, energy] = await has();
  // The present is 5 rubies, 15 energy or an item.
  expect([
    [585, 87],
    [580, 102],
    [580, 87],
  ]).toContainEqual([crystals, energy]);
  await shoot('deals');
  expect(open.errors).toEqual([]);
});

test('three quick taps buy energy only once, and the window closes', async () => {
  await visit('SHOW_MAIN_ENERGY_SHOP_WINDOW', { width: 1024, height: 768 });
  await shoot('energy');
  await buy('energyOffer1', 3);
  await expect.poll(has).toEqual([470, 187]);
  await expect.poll(() => open.page.evaluate(() => window.shop.windows())).toEqual([]);
  expect([await has(), open.errors]).toEqual([[470, 187], []]);
});

test('exchanging the offers of the flash sale costs rubies, and a window without offers does not open', async () => {
  await visit('SHOW_MAIN_MERGE_SHOP_WINDOW');
  const offers = () => open.page.evaluate(() => window.shop.offersOf('flashSale'));
  const before = await offers();
  await open.page.evaluate(() => window.shop.refresh('flashSale'));
  await expect.poll(has).toEqual([470, 87]);
  expect(await offers()).not.toEqual(before);
  await open.page.evaluate(async () => {
    await window.shop.open('CLOSE_ALL_WINDOWS');
    await window.shop.open('SHOW_XMAS_EVENT_OFFER_WINDOW');
  });
  expect([await open.page.evaluate(() => window.shop.windows()), open.errors]).toEqual([[], []]);
});
