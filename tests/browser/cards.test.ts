import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import type { AlbumRecord } from '#scripts/card-collection/CollectionEventGameRepository';
import { cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import { cardSets } from '#scripts/configs/card-collection/cardSets';
import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { opens } from './opens';
import { type OpenPage, openHand, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const ENERGY = 3;

const windows = () => open.page.evaluate(() => window.cards.windows());
const cardCount = () => open.page.evaluate(() => window.cards.cardCount());
const energy = () => open.page.evaluate((id) => window.cards.amountOf(id), ENERGY);

async function visit(query = '', size = {}) {
  open = await openPage(`/tests/browser/pages/cards.html?${query}`, size);
  await open.page.waitForFunction(() => window.cards);
}

async function tap(path: string) {
  const place = () => open.page.evaluate((name) => window.cards.placeOf(name), path);
  await tapWhenStill(open.page, place);
}

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(2500);
  await open.page.screenshot({ path: `${process.env.SHOTS}/${name}-${open.page.viewportSize()!.width}.png` });
}

const isReady = () => open.page.waitForFunction(() => window.cards.isReady());

const SEASON = EventNames.TRAVEL_2025_COLLECTION;
const GAME = '?screen=merge';
/** The button with the items that wait beside the board. A tap opens a pack of cards. */
const STORAGE = 'Canvas/layout/middle/leftBlock/column/view/content/top/storage/bag';
const CONTENT = 'Canvas/windows/window/content/content';
const CLOSE = 'Canvas/windows/window/close';

/** A player in the middle of a card season, with an unopened pack. */
function collector(): SavedData {
  const player = readyPlayer(rooms.officeFrontYard, { money: 0 });
  const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  const run = { active: true, startedAt: day(-1), startDate: day(-1), endDate: day(12), params: {} };
  const { showStartWindow, showTutorial } = cardSeasons.travel2025.config.tasks;
  const seen = { executed: true, params: {} };
  const pack = { uid: 'pack', id: mergeItemsEnum['card-set-4'], place: config.merge.places.storage };
  Object.assign(player.mergeGames!.main!.items!, { pack: { ...pack, sortIndex: 1 } });
  const tasks = { [showStartWindow]: seen, [showTutorial]: seen };
  return { ...player, events: { [SEASON]: run }, tasks };
}

test('a pack from the storage is opened, and its cards are in the album once, also after a reload', async () => {
  const hand = await openHand(GAME, { session: { [GAME]: JSON.stringify(collector()) } });
  open = { page: hand.page, errors: hand.faults, close: () => hand.page.context().close() };
  /** Returns how many copies of each card are stored. */
  async function copies() {
    const album = (await hand.record()).events?.[SEASON]?.params as { state?: AlbumRecord } | undefined;
    return Object.values(album?.state?.cards ?? {}).map(({ count = 0 }) => count);
  }
  const sum = (counts: readonly number[]) => counts.reduce((all, count) => all + count, 0);

  await opens(hand, STORAGE, 'collectionGamePackOpen');
  // Each tap shortens the show.
  for (let taps = 0; taps < 10 && (await hand.tapFirst(CONTENT)); taps++) await hand.run(3);
  // The size of this pack.
  expect(sum(await copies())).toBe(4);
  const kinds = (await copies()).length;

  await hand.open(GAME);
  const waiting = Object.values((await hand.record()).mergeGames!.main!.items!).filter(
    ({ place }) => place === config.merge.places.storage,
  );
  expect(waiting).toEqual([]);
  await hand.tap('topBlock/back');
  await hand.waitFor('game.placeOf("eventIcons/travel2025CollectionInfo")');
  await hand.run(5);
  // Closes the offer of packs, if there is one today.
  await hand.tapFirst(CLOSE);
  await hand.run(3);
  await opens(hand, 'eventIcons/travel2025CollectionInfo', 'collectionGameCollections');
  await opens(hand, 'album/collections/page', 'collectionGameCards');
  let found = 0;
  for (const _page of cardSets.travel2025.collections) {
    for (let place = 0; place < 8; place++) {
      const card = `book/card${place}/card`;
      // Only cards that the player has show a plate. Looks at the first of them.
      if ((await hand.find(`${card}/plate`)) && found++ === 0) {
        await opens(hand, card, 'collectionGameCard');
        await hand.tap('Tap to close');
        await hand.waitFor(`game.window() === "collectionGameCards" && game.placeOf("${CONTENT}/forward")`);
      }
    }
    await hand.tap(`${CONTENT}/forward`);
    await hand.run(2);
  }
  expect(found).toBe(kinds);
  expect(sum(await copies())).toBe(4);
  expect(hand.faults).toEqual([]);
});

test('a full page pays once, however often the button is tapped', async () => {
  // Has just the cards of the first page.
  await visit('have=0.07', { width: 1024, height: 768 });
  const before = await energy();
  await open.page.evaluate(() => void window.cards.check());
  await isReady();
  await shoot('pageReward');
  const button = 'footer/footer/controls/button';
  await Promise.allSettled([tap(button), tap(button), tap(button)]);
  await expect.poll(energy).toBe(before + 100);
  await expect.poll(windows).toEqual([]);
  await open.page.evaluate(() => window.cards.saved());
  await open.page.reload();
  await open.page.waitForFunction(() => window.cards);
  await open.page.evaluate(() => window.cards.check());
  expect(await windows()).toEqual([]);
  expect(await energy()).toBe(before + 100);
});

test('the star store takes spare cards and gives packs for them, again and again', async () => {
  await visit('have=0.4&spare=4', { width: 1024, height: 768 });
  await open.page.evaluate(() => window.cards.open('ShowStarStoreWindow'));
  await isReady();
  await shoot('starStore');
  const buy = async () => {
    await tap('content/content/shelf/groups/group/cards/offers/offer/buy/button');
    return cardCount();
  };
  const before = await cardCount();
  await buy();
  await expect.poll(() => open.page.evaluate(() => window.cards.inStorage())).toContain('card-set-3');
  const left = await cardCount();
  expect(left).toBeLessThan(before);
  await expect.poll(buy).toBeLessThan(left);
});

test('in a full album that cannot begin again, no text covers another', async () => {
  await visit('have=1&paid&cycle=3');
  const texts = await open.page.evaluate(() =>
    window.shownTexts.byAction(
      { phone: { width: 844, height: 390 } },
      window.cards,
      'ShowCollectionsWindow',
      {},
    ),
  );
  const shown = Object.values(texts ?? {});
  expect(shown.map(({ text }) => text)).toContain('All cards are here!');
  expect(shown.filter(({ over }) => over.length > 0)).toEqual([]);
});
