import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const CRYSTAL = 2;
const ENERGY = 3;
/** The first "free" in a path is the part of the screen that is clear of the notch. */
const LEVELS = 'free/paper/rewardsContent/rewards/zoom/list/strip/levels';
const TICKET = 'content/content/zoom/tickets/ticket/offer/buy';

/**
 * In the query, `pass` is the player's level in each pass. It also starts the event with the chain of offers.
 */
async function visit(query: string, size = {}) {
  open = await openPage(`/tests/browser/pages/shop.html?${query}`, size);
  await open.page.waitForFunction(() => window.shop?.isReady());
}

async function tap(path: string, times = 1) {
  const place = () => open.page.evaluate((name) => window.shop.placeOfNode(name), path);
  await tapWhenStill(open.page, place, times);
}

/** The page's player begins with 480 crystals and 87 energy. */
const crystalsAndEnergy = () =>
  open.page.evaluate(([c, e]) => [window.shop.amountOf(c!), window.shop.amountOf(e!)], [CRYSTAL, ENERGY]);
const windows = () => open.page.evaluate(() => window.shop.windows());

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(2500);
  await open.page.screenshot({ path: `${process.env.SHOTS}/${name}-${open.page.viewportSize()!.width}.png` });
}

test('a pass pays a reward once, and a locked one leads to a ticket, which gives rubies, too', async () => {
  await visit('pass=4&open=SHOW_BATTLE_PASS_MAIN_WINDOW&of=midSeasonBattlePass');
  await shoot('pass');
  await tap(`${LEVELS}/level/free/reward`, 3);
  await expect.poll(crystalsAndEnergy).toEqual([485, 87]);
  await tap(`${LEVELS}/level/extra/reward`);
  await expect.poll(windows).toHaveLength(2);
  await open.page.waitForFunction(() => window.shop.isReady());
  await shoot('pass-offer');
  await tap(TICKET);
  await expect.poll(crystalsAndEnergy).toEqual([535, 187]);
  await expect.poll(windows).toEqual(['midSeasonBattlePassMain']);
  await shoot('pass-owned');
  await tap('free/content/frame/tasks');
  await shoot('pass-tasks');
  // The window can be closed once the locks have jumped off.
  const close = async () => {
    await tap('free/close');
    return windows();
  };
  await expect.poll(close, { interval: 100 }).toEqual([]);
  expect([await crystalsAndEnergy(), open.errors]).toEqual([[535, 187], []]);
});

test('a chain of offers goes on with each one that is taken', async () => {
  await visit('pass=4&open=SHOW_ENDLESS_ADVENTURE_OFFER_WINDOW', { width: 1024, height: 768 });
  await shoot('chain');
  const offers = 'content/chain/zoom/groups/group/cards/offers/offer';
  const buy = async (offerId: string) => {
    const { x, y } = await open.page.evaluate((id) => window.shop.placeOf(id), offerId);
    await open.page.touchscreen.tap(x, y);
  };
  // Only the first offer can be taken yet, and only by its button.
  await tap(offers);
  await buy('endlessadventureoffer02');
  await buy('endlessadventureoffer01');
  await expect.poll(crystalsAndEnergy).toEqual([480, 107]);
  await shoot('chain-next');
  // The next offer opens when this one has gone.
  const buyNext = async () => {
    if (String(await crystalsAndEnergy()) === '480,107') await buy('endlessadventureoffer02');
    return crystalsAndEnergy();
  };
  await expect.poll(buyNext, { interval: 300 }).toEqual([465, 167]);
  expect(open.errors).toEqual([]);
});
