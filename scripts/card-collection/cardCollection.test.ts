import { Inject, Random } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CollectionGameActions } from '#scripts/configs/card-collection/CollectionGameActions';
import { cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import { cardSets } from '#scripts/configs/card-collection/cardSets';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { Records } from '#scripts/meta/modules/events/events.fixture';
import { CardSetsFilterRewardRequestHandler } from './CardSetsFilterRewardRequestHandler';
import { CollectionEventGame } from './CollectionEventGame';
import { CollectionEventGameEntityPoolSystemHandler } from './CollectionEventGameEntityPoolSystemHandler';
import { type AlbumRecord, CollectionEventGameRepository } from './CollectionEventGameRepository';
import { CollectionGameConvertResourcesAction } from './CollectionGameConvertResourcesAction';
import { PackStrategy } from './PackStrategy';

const { eventName, config } = cardSeasons.travel2025;
const { travel2025 } = cardSets;
const ENERGY = 3;
/** Places of items in the player's record. */
const [BOARD, STORAGE] = [1, 3];

const createAlbum = (state: AlbumRecord = {}, cycle = 0) => {
  const album = new CollectionEventGameRepository({ config: travel2025, localesPrefix: 'travel2025' });
  album.load(state, cycle);
  return album;
};

/** Creates a running season. Its windows close at once, without the player taking anything. */
async function play(state: unknown = {}) {
  const storage = new Records({ [eventName]: { active: true, params: { state } } });
  const items: Record<string, { id: number; place?: number; state?: object }> = {};
  const paid: { type: number; amount: number }[] = [];
  const actions: string[] = [];
  const repository = new CollectionEventGameRepository({ config: travel2025, localesPrefix: 'travel2025' });
  const run = async (action: string, options: object = {}): Promise<void> => {
    actions.push(action);
    if (action === ACTIONS.ADD_REWARD_TO_STORAGE) paid.push((options as { reward: (typeof paid)[0] }).reward);
    if (action !== CollectionGameActions.ConvertResources) return;
    const userStorage = {
      getMergeGames: () => ({ main: { inited: true, items } }),
    } as unknown as UserStorage;
    await new CollectionGameConvertResourcesAction({ eventGame: season, userStorage }).run();
  };
  const season: CollectionEventGame = new CollectionEventGame({
    eventName,
    config,
    repository,
    enabled: true,
    storageAdapter: storage,
    actionManager: { run },
    packStrategy: new PackStrategy({ repository, random: new Random('seed') }),
  });
  season.init();
  await season.onInitialized();
  return { season, items, paid, actions, stored: () => storage.events[eventName]?.params?.['state'] };
}

const fullPage = Object.fromEntries(travel2025.cards.slice(0, 8).map(({ id }) => [id, { count: 1 }]));

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  Inject.setRegistry({ getInject: () => ({ inOneSave: (work: () => unknown) => work() }) });
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
});

test.each([
  ['travel2025', [34, 28, 26, 20, 12]],
  ['hobby2025', [33, 25, 19, 24, 19]],
  ['summer2025', [43, 32, 26, 21, 13]],
] as const)('in %s, %j cards have one to five stars, and no page is empty', (name, amounts) => {
  const { cards, collections } = cardSets[name];
  expect([1, 2, 3, 4, 5].map((stars) => cards.filter((card) => card.stars === stars).length)).toEqual(
    amounts,
  );
  expect(new Set(cards.map(({ collectionId }) => collectionId))).toEqual(
    new Set(collections.map(({ id }) => id)),
  );
});

test('every pack has its guaranteed card, and no other with a probability of 0', () => {
  const repository = createAlbum();
  const draw = new PackStrategy({ repository, random: new Random('album') });
  for (const { id, stars, size, probabilities } of travel2025.packs) {
    for (let round = 0; round < 60; round++) {
      const starCounts = draw.getCards(repository.getPack(id)).map((card) => card.getStars());
      expect(starCounts).toHaveLength(size);
      expect(starCounts).toContain(stars);
      expect(starCounts.every((count) => count === stars || probabilities[count - 1]! > 0)).toBe(true);
    }
  }
});

test('spare cards are spent page by page, and the last copy stays', () => {
  const album = createAlbum({ cards: { 1: { count: 3 }, 120: { count: 2 }, 2: { count: 1, viewed: true } } });
  // Two spare copies with one star each, and on the last page one with five.
  expect(album.getDuplicateStarsCount()).toBe(7);
  expect(album.removeDuplicateCards(3)).toBe(7);
  expect(album.serialize()).toEqual({
    cards: { 1: { count: 1 }, 120: { count: 1 }, 2: { count: 1, viewed: true } },
  });
  expect(album.removeDuplicateCards(100)).toBe(0);
  expect(createAlbum().serialize()).toEqual({});
});

test('the album’s reward grows with each restart, and the last one repeats', () => {
  const energy = [0, 1, 2, 3, 9].map((cycle) => {
    const progress = createAlbum({}, cycle).getProgress();
    return [progress.getReward(), progress.getNextPrestigeReward()].map((list) => list[1]?.amount);
  });
  expect(energy).toEqual([
    [700, 900],
    [900, 1000],
    [1000, 1200],
    [1200, 1200],
    [1200, 1200],
  ]);
});

test('the active season opens packs from the storage; without one they go onto the board, like other items', async () => {
  const { season, stored } = await play();
  const hook = new CollectionEventGameEntityPoolSystemHandler({ eventGameGetter: { get: () => [season] } });
  expect(hook.handle('ruby-5')).toBe(false);
  expect(hook.handle('card-set-5')).toMatchObject({
    action: 'showPackOpenWindow',
    options: { eventGame: season },
  });
  const counts = Object.values((stored() as AlbumRecord).cards!).map(({ count }) => count!);
  // The album has the pack's four cards.
  expect(counts.reduce((sum, count) => sum + count)).toBe(4);
  season.isActive = false;
  expect(hook.handle('card-set-5')).toBe(false);
});

test('packs are left out of the rewards when no season is active', async () => {
  const { season } = await play();
  const filter = new CardSetsFilterRewardRequestHandler({
    collectionEventGamesGetter: { get: () => [season] },
    mergeHelper: { getMergeItemName: (id) => (id === mergeItemsEnum['card-set-1'] ? 'card-set-1' : 'cup-1') },
  });
  const packs = travel2025.prestigeStart.slice(0, 1);
  expect(filter.handle({ type: 'Raw' }, packs)).toEqual(packs);
  season.isActive = false;
  expect(filter.handle({ type: 'Raw' }, packs)).toEqual([]);
});

test('unpaid rewards, unopened packs and spare cards are paid at the end of the season, once', async () => {
  const { season, items, paid, actions } = await play({ cards: { ...fullPage, 9: { count: 4 } } });
  Object.assign(items, {
    closed: { id: mergeItemsEnum['card-set-2'], place: STORAGE },
    // Without a cell, as an opened pack stays in the record until its board is saved.
    openedJustNow: { id: mergeItemsEnum['card-set-2'], place: BOARD },
    cup: { id: 1, place: BOARD, state: { x: 1, y: 1 } },
  });
  await season.onUpdate();
  expect(actions).toContain(CollectionGameActions.ShowCollectionRewardWindow);
  expect(paid).toEqual([]);
  vi.spyOn(paid, 'push').mockImplementationOnce(() => {
    throw new Error('not now');
  });
  await expect(season.onBeforeEnd()).rejects.toThrow('not now');
  await season.onBeforeEnd();
  // The page's reward; then, at a quarter for each star and rounded up, three spare cards with one star each
  // and the closed pack, which is worth three.
  expect(paid.map(({ type, amount }) => [type, amount])).toEqual([
    [ENERGY, 100],
    [ENERGY, 2],
  ]);
  expect(Object.keys(items)).toEqual(['openedJustNow', 'cup']);
  await season.onBeforeEnd();
  expect(paid).toHaveLength(2);
});

test('an album that can’t be read is kept beside the new one', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const broken = { cards: { 1: null } };
  const { season } = await play(broken);
  expect(season.getParam(CollectionEventGame.PARAM_UNREADABLE_STATE)).toBe(broken);
  expect(season.getRepository().getProgress().getProgressNumbers()).toEqual([0, 120]);
});
