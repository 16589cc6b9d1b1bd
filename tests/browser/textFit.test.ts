import type { Page } from 'playwright-core';
import { afterEach, expect, test } from 'vitest';
import english from '#assets/dialogs/form/english';
import { CollectionGameActions } from '#scripts/configs/card-collection/CollectionGameActions';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { languages } from '#scripts/configs/general/languages';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { roomTaskLists } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import { readTexts } from '#tools/texts/locales';
import { type OpenPage, openPage, setClock } from './page';
import type { Letters, ShownText, ShownTexts } from './pages/shownTexts';

/** The languages that players can choose. `LANGUAGES=pt,fr` tests others. */
const translated =
  process.env.LANGUAGES?.split(',') ??
  languages.availableLanguagesLocales.filter((locale) => locale !== 'en');
/** The smallest size of letters, as a share of the English one. */
const SMALLEST_SHARE = 0.85;
const screens = { phone: { width: 844, height: 390 }, tablet: { width: 1024, height: 768 } };

const pages: OpenPage[] = [];
afterEach(async () => {
  for (const open of pages.splice(0)) await open.close();
});

async function visit(page: string, language: string, query = '') {
  const open = await openPage(`/tests/browser/pages/${page}.html?language=${language}${query}`);
  pages.push(open);
  await open.page.waitForFunction((name) => name in window, page);
  return open.page;
}

/** Keyed by window, or by another thing that shows texts; null for one that doesn't open. */
type Seen = Record<string, ShownTexts | null>;

/** Windows whose texts depend on options, which the page `gameWindows` adds itself. */
const ofGame: readonly string[] = [
  'SHOW_FRIENDS_WINDOW',
  'SHOW_SETTINGS_WINDOW',
  'SHOW_JOURNAL_WINDOW',
  'SHOW_USER_DATA_SELECTION_WINDOW',
  'SHOW_COMPENSATION_WINDOW',
  'SHOW_SUPPORT_MESSAGE_WINDOW',
  'SHOW_INVITE_FULLSCREEN_WINDOW',
  'SHOW_MERGE_ITEM_LINE_WINDOW',
  'SHOW_CONFIRM_ITEM_SALE_WINDOW',
  'SHOW_SELECT_ITEM_WINDOW_ACTION',
  'SHOW_ACCOUNT_CONNECT_WITH_REWARD_WINDOW',
  'SHOW_GROUP_SUBSCRIPTION_WINDOW',
  'SHOW_TERMS_WINDOW',
  'SHOW_GAME_BIRTHDAY_WINDOW',
  'SHOW_META_TASKS_WINDOW',
  'SHOW_ROOM_PROGRESS_WINDOW',
  'SHOW_MAKEOVER_COMPLETED_WINDOW',
  'SHOW_SWIM_DAY_MAIN_WINDOW',
  'SHOW_SUMMERS_END_OFFER_WINDOW',
  // Opening the shop starts the offers.
  'SHOW_MAIN_SHOP_WINDOW',
  'SHOW_SWIM_DAY_OFFER_WINDOW',
  'SHOW_NO_ART_GALLERY_2025_POINT_WINDOW',
  'SHOW_GARDEN_PARTY_EVENT_EXTENSION_WINDOW',
  'event:showEasterProgress',
  'event:showWelcomeBack',
];
/** Windows that sell something. */
const ofShop: readonly string[] = [
  'SHOW_MAIN_SHOP_WINDOW',
  'SHOW_MAIN_MERGE_SHOP_WINDOW',
  'SHOW_MAIN_ENERGY_SHOP_WINDOW',
  'SHOW_BATTLE_PASS_MAIN_WINDOW',
  'SHOW_BATTLE_PASS_OFFER',
  'SHOW_BATTLE_PASS_INFO_WINDOW',
  'SHOW_ROOM_PACK_WINDOW',
  'SHOW_LIMITED_PACKS_WINDOW',
  'SHOW_STARTER_PACK_1_WINDOW',
  'SHOW_NO_RESOURCE_WINDOW',
];
/** Windows that need no options. The others need a page, a card or a pack, or lead to the shop. */
const WITHOUT_REQUEST = /^Show(Collections|LostR|Event|StarStore|AllC|HowTo)\w*Window$/;
const ofCards = Object.keys(CollectionGameActions).filter((name) => WITHOUT_REQUEST.test(name));

async function openAll(
  page: Page,
  name: 'gameWindows' | 'shop' | 'cards',
  actions: readonly string[],
  request = {},
): Promise<Seen> {
  const seen: Seen = {};
  for (const action of actions)
    seen[action] = await page.evaluate(
      ([sizes, pageName, id, options]) => window.shownTexts.byAction(sizes, window[pageName], id, options),
      [screens, name, action, request] as const,
    );
  return seen;
}

/** The album's window needs an album, and is tested with those of the cards. */
const windows = Object.values(WINDOWS).filter((key) => key !== WINDOWS.COLLECTION_GAME_COLLECTIONS);

const looks: Readonly<Record<string, (language: string) => Promise<Seen>>> = {
  async 'every window'(language) {
    const page = await visit('gameWindows', language);
    const seen: Seen = {};
    for (const key of windows)
      seen[key] = await page.evaluate(([on, id]) => window.shownTexts.byKey(on, id), [screens, key] as const);
    return seen;
  },
  async 'windows with their content'(language) {
    const request = { resource: resourcesEnum.crystal, price: 600, eventGameName: 'midSeasonBattlePass' };
    return {
      ...(await openAll(await visit('gameWindows', language), 'gameWindows', ofGame)),
      ...(await openAll(await visit('shop', language, '&pass=4'), 'shop', ofShop, request)),
      ...(await openAll(await visit('cards', language, '&have=0.4&spare=2'), 'cards', ofCards)),
    };
  },
  async 'what stands around a room and the board'(language) {
    const seen: Seen = {};
    for (const name of ['hud', 'panels']) {
      const page = await visit(name, language);
      // Timers on the board would change how it looks.
      await setClock(page, 'stop');
      seen[name] = await page.evaluate((on) => window.shownTexts.onScreen(on), screens);
    }
    return seen;
  },
};

/** Compares a text with the English one in the same place. `all` are the texts around it. */
function faultsOf(shown: ShownText, original: ShownText | undefined, all: ShownTexts): string[] {
  if (!original) return shown.isCut ? ['is cut'] : [];
  const share = Math.round((100 * shown.size) / original.size);
  const holder = original.within[0];
  return [
    ...(shown.isCut ? ['is cut'] : []),
    ...(share < 100 * SMALLEST_SHARE ? [`has ${share} % of the size of "${original.text}"`] : []),
    ...(holder === undefined || shown.within.includes(holder) ? [] : [`leaves "${holder || 'the screen'}"`]),
    ...shown.over
      .filter((other) => !original.over.includes(other))
      .map((other) => `runs into "${all[other]?.text}"`),
  ];
}

test.each(Object.keys(looks))(
  '%s: no text is cut, leaves its frame, runs into another or is much smaller than in English',
  async (name) => {
    const look = looks[name]!;
    const [originals, ...others] = await Promise.all(['en', ...translated].map(look));
    // Everything has opened.
    for (const seen of [originals!, ...others])
      expect(Object.keys(seen).filter((place) => !seen[place])).toEqual([]);
    const faults = others.flatMap((seen, index) =>
      Object.entries(seen).flatMap(([place, texts]) =>
        Object.entries(texts ?? {}).flatMap(([at, shown]) =>
          faultsOf(shown, originals![place]![at], texts!).map(
            (fault) => `${translated[index]}, ${place}: "${shown.text}" ${fault}`,
          ),
        ),
      ),
    );
    expect([...new Set(faults)]).toEqual([]);
  },
);

/** A place that shows one of many texts at a time. */
interface Crowd {
  page: string;
  query?: string;
  /** Brings the place into view, if it isn't there yet. */
  show?(page: Page): Promise<unknown>;
  place: string;
  /** What the keys stand for: texts of the interface, names of items, or lines of dialogs. */
  kind: 'plain' | 'item' | 'speech';
  keys: readonly string[];
}

const popUps = readTexts('merge', 'en').keys.filter((key) => key.startsWith('pop-up-'));

/** Tasks with a title of their own, such as "officeStudio.4". Others are called by their `name`. */
const ownTitles = readTexts('rooms', 'en').keys;
const roomTasks = Object.entries(roomTaskLists).flatMap(([room, { tasks }]) =>
  Object.entries(tasks).map(([id, { name }]) =>
    ownTitles.includes(`${room}.${id}`) ? `${room}.${id}` : name,
  ),
);

const crowds: Readonly<Record<string, Crowd>> = {
  'names of items': {
    page: 'panels',
    place: 'Canvas/items/design-tool-6/row/words/heading/title',
    kind: 'item',
    keys: Object.keys(mergeItemsEnum),
  },
  'names of room tasks': {
    page: 'gameWindows',
    query: '&open=SHOW_META_TASKS_WINDOW&in=officeChillout',
    show: (page) => page.waitForFunction(() => window.gameWindows?.isReady(), undefined, { polling: 50 }),
    place: 'Canvas/windows/window/content/content/tasks/view/rows/task/words/name',
    kind: 'plain',
    keys: [...new Set(roomTasks)],
  },
  'what bubbles say': {
    page: 'panels',
    async show(page) {
      // The message grows while time passes.
      await setClock(page, 'stop');
      await page.evaluate((text) => window.panels.say(text, 'inventory'), popUps[0]!);
    },
    place: 'Canvas/refusal/text',
    kind: 'plain',
    keys: [
      ...popUps,
      'noConnection',
      'notEnoughStars',
      'journalRoomLocked',
      'journalChapterLocked',
      'noFilmNow',
      'bagLocked',
    ],
  },
  'what people say': {
    page: 'dialog',
    async show(page) {
      await page.evaluate(() => window.dialog.words() || void window.dialog.play('dialog_room0_mailbox'));
      await page.waitForFunction(() => window.dialog.words() !== '', undefined, { polling: 50 });
    },
    place: 'CinematicManager/dialogManager/DialogBlock/textField/bubble/words',
    kind: 'speech',
    keys: Object.keys(english),
  },
};

test.each(Object.keys(crowds))(
  '%s: no text is cut, or much smaller than the smallest English one',
  async (name) => {
    const { page: path, query, show, place, kind, keys } = crowds[name]!;
    const page = await visit(path, 'en', query);
    const read = async (language: string): Promise<Letters[]> => {
      await setClock(page, 'goOn');
      await page.evaluate((language) => window.shownTexts.speak(language), language);
      await show?.(page);
      return page.evaluate(
        ([place, kind, keys]) => Object.values(window.shownTexts.inPlace(place, kind, keys)),
        [place, kind, keys] as const,
      );
    };
    const smallest = Math.min(...(await read('en')).map(({ size }) => size));
    const faults: string[] = [];
    for (const language of translated)
      for (const { text, size, isCut } of await read(language))
        if (isCut || size < smallest * SMALLEST_SHARE)
          faults.push(`${language}: "${text}" ${isCut ? 'is cut' : 'is too small'}`);
    expect(faults).toEqual([]);
  },
);
