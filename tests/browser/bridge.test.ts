import { afterEach, beforeEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;

beforeEach(async () => {
  open = await openPage('/tests/browser/pages/bridge.html');
  await open.page.route('**/shop/products**', (route) =>
    route.fulfill({ json: { payload: { gems: { name: 'A few gems', price: 4.99, currency: 'USD' } } } }),
  );
  await open.page.waitForFunction(() => window.phone);
});
afterEach(() => open.close());

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/phone-${name}.png` });
}

/** Starts a purchase and answers the page's question. */
async function buy(answer: string) {
  const bought = open.page.evaluate(() => window.phone.InAppPurchase.purchase('gems').catch(String));
  await open.page.getByRole('button', { name: answer }).waitFor();
  await shoot('purchase');
  await open.page.getByRole('button', { name: answer }).tap();
  return bought;
}

test('what is bought stays, over a reload too, until the game has handed it over', async () => {
  const { page } = open;
  const offered = await page.evaluate(() => window.phone.InAppPurchase.getProducts(['gems', 'unknown']));
  expect(offered).toEqual([
    { productId: 'gems', currencyCode: 'USD', price: '$4.99', priceMicros: 4_990_000 },
  ]);
  expect(await buy('Not now')).toContain('cancelled');
  const bought = await buy('Buy');
  await page.reload();
  await page.waitForFunction(() => window.phone);
  const held = () => page.evaluate(() => window.phone.InAppPurchase.getPurchases());
  expect(await held()).toEqual([bought]);
  await page.evaluate(() => window.phone.InAppPurchase.consume('gems'));
  expect(await held()).toEqual([]);
  expect(open.errors).toEqual([]);
});

test('an ad is a short pause, and leaving it early costs the reward', async () => {
  const { page } = open;
  // The pause would be over before anybody has read how long it lasts.
  await page.evaluate(() => window.playClock!.stop());
  const watch = () =>
    page.evaluate(async () => {
      await window.phone.AppLovinMax.loadRewardedAd('unit');
      return window.phone.AppLovinMax.showRewardedAd('unit').then(() => 'watched', String);
    });
  const left = watch();
  await page.getByText('ready in 5 s').waitFor();
  await page.evaluate(() => window.playClock!.pass(1000));
  expect(await page.locator('dialog').textContent()).toContain('ready in 4 s');
  await shoot('ad');
  await page.keyboard.press('Escape');
  expect(await left).toContain('closed too early');
  await page.evaluate(() => window.playClock!.goOn());
  expect(await watch()).toBe('watched');
  expect(await page.locator('dialog').count()).toBe(0);
});

test('the device keeps its name', async () => {
  const name = () => open.page.evaluate(() => window.phone.Device.getDeviceId());
  const first = await name();
  await open.page.reload();
  await open.page.waitForFunction(() => window.phone);
  expect([first.id.length, await name()]).toEqual([36, first]);
});
