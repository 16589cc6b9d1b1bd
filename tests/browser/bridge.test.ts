import { afterEach, beforeEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;

beforeEach(async () => {
  // Marathi has its own digits, which the game's font lacks, so prices don't use them.
  open = await openPage('/tests/browser/pages/bridge.html', { locale: 'mr-IN' });
  await open.page.route('**/v1/products**', (route) =>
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

test('a purchase is kept, even after a reload, until the game consumes it', async () => {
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
  // Otherwise the pause would be over before its length can be read.
  await page.evaluate(() => window.playClock!.stop());
  const watch = () =>
    page.evaluate(async () => {
      await window.phone.AppLovinMax.loadRewardedAd('unit');
      return window.phone.AppLovinMax.showRewardedAd('unit').then(() => 'watched', String);
    });
  const cutShort = watch();
  await page.getByText('ready in 5 s').waitFor();
  await page.evaluate(() => window.playClock!.pass(1000));
  expect(await page.locator('dialog').textContent()).toContain('ready in 4 s');
  await shoot('ad');
  await page.keyboard.press('Escape');
  expect(await cutShort).toContain('closed too early');
  await page.evaluate(() => window.playClock!.goOn());
  expect(await watch()).toBe('watched');
  expect(await page.locator('dialog').count()).toBe(0);
});

test('the device keeps its id, even if the page loses it, until the player deletes his data', async () => {
  const { page } = open;
  const ID_ADDRESS = '**/api/v1/device-id';
  const answerTo = (method: string) =>
    page.waitForResponse((reply) => reply.url().endsWith('device-id') && reply.request().method() === method);
  const idAfter = async (loss: () => unknown) => {
    await page.evaluate(loss);
    await page.reload();
    await page.waitForFunction(() => window.phone);
    return (await page.evaluate(() => window.phone.Device.getDeviceId())).id;
  };
  const loseAll = () => localStorage.clear();
  const loseNothing = () => {};

  const isKept = answerTo('PUT');
  const first = await idAfter(loseAll);
  await isKept;
  expect([first.length, await idAfter(loseNothing), await idAfter(loseAll)]).toEqual([32, first, first]);

  // An id that was made up because the backend didn't answer is replaced by the older one.
  await page.route(ID_ADDRESS, (route) => route.abort());
  expect(await idAfter(loseAll)).not.toBe(first);
  await page.unroute(ID_ADDRESS);
  expect(await idAfter(loseNothing)).toBe(first);

  // The next id is a new one, and stays although the backend didn't answer when it was made up.
  const isForgotten = answerTo('DELETE');
  await page.evaluate(() => window.playerLeaves());
  await isForgotten;
  await page.route(ID_ADDRESS, (route) => route.abort());
  const second = await idAfter(loseAll);
  await page.unroute(ID_ADDRESS);
  expect(second).not.toBe(first);
  expect(await idAfter(loseNothing)).toBe(second);
});

test('a game that starts while another tab deletes the old one keeps its id', async () => {
  const { page } = open;
  const idHere = async () => (await page.evaluate(() => window.phone.Device.getDeviceId())).id;
  const id = await idHere();
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.waitForFunction(() => window.phone);
  const isForgotten = other.waitForResponse((reply) => reply.request().method() === 'DELETE');
  await other.evaluate(() => {
    localStorage.clear();
    window.playerLeaves();
  });
  await isForgotten;
  await page.evaluate(() => window.gameLoads());
  await page.reload();
  await page.waitForFunction(() => window.phone);
  expect(await idHere()).toBe(id);
});
