import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Route } from 'playwright-core';
import sharp from 'sharp';
import { afterEach, expect, inject, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import type { FurnishedRoom } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand, openPage, tapWhenStill } from './page';

let hand: Hand;
afterEach(() => hand?.page.context().close());

const QUERY = '?screen=room&room=officeStudio';
/** A page without the game, on which a test prepares what the game will meet. */
const EMPTY_PAGE = '/icon.svg';

/** Returns a pattern for the address of the room's code. The build lists it behind the path of its source. */
function contentOf(room: FurnishedRoom): RegExp {
  const folder = join(inject('folder'), 'assets');
  const texts = readdirSync(folder).map((name) =>
    name.endsWith('.js') ? readFileSync(join(folder, name), 'utf8') : '',
  );
  const [, name] = new RegExp(`room-${room}/content\\.ts.*?(content-[\\w-]+\\.js)`).exec(texts.join('\n'))!;
  return new RegExp(name!);
}

/** Returns the record of a player who has finished the studio and can open the next room. */
function leaver() {
  const player = readyPlayer(rooms.officeStudio, { money: 0, done: 17, staysAtLevel: true });
  Object.assign(player.rooms!['ready']!, {
    tasksHalfAwardReceived: true,
    tasksAwardReceived: true,
    tasksComplete: true,
    completed: true,
    openNewRoomTaskCompleted: true,
  });
  return JSON.stringify(player);
}

/** Looks at the pixels, as the curtain could cover the open window. */
async function seesGreenButton() {
  await hand.waitFor('game.window() === "connectionError"');
  await hand.run(2);
  const { x, y } = (await hand.find('controls/button'))!;
  const { SHOTS } = process.env;
  const picture = sharp(await hand.photograph(SHOTS && `${SHOTS}/connection.png`)).removeAlpha();
  // The middle of the button is covered by its words.
  const [red, green, blue] = await picture
    .extract({ left: x, top: y + 14, width: 1, height: 1 })
    .raw()
    .toBuffer();
  expect(green).toBeGreaterThan(1.2 * Math.max(red!, blue!));
}

test('a room that cannot be loaded offline can be entered once the connection is back', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: leaver() }, isSeen: true });
  await settle(hand);
  await opens(hand, 'journal/button', 'journal');
  await hand.page.context().setOffline(true);
  await hand.tap('Open it!');
  await seesGreenButton();
  await hand.page.context().setOffline(false);
  await hand.tap('Try Again');
  await hand.waitFor(`game.room() === ${rooms.richladyGarden} && game.scene() === 'main'`);
  await settle(hand);
  await opens(hand, 'Canvas/InterfaceComponent/openTasks', 'tasksList');
});

test('if a new version has replaced the next room’s code, the page reloads, but only once by itself', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: leaver() } });
  await settle(hand);
  await opens(hand, 'journal/button', 'journal');
  const { page } = hand;
  const code = contentOf('richladyGarden');
  let starts = 0;
  const answerPage = async (route: Route) => {
    // The game requests the page to find out which version is the newest.
    if (!route.request().isNavigationRequest())
      return route.fulfill({ body: '<script type="module" src="/assets/next.js"></script>' });
    starts++;
    // Only the second page names files that are there.
    if (starts === 2) await page.unroute(code);
    return route.continue();
  };
  let refusals = 0;
  await page.route(code, (route) => {
    refusals++;
    return route.fulfill({ status: 404 });
  });
  await page.route(({ pathname }) => pathname === '/', answerPage);
  await hand.tap('Open it!');
  await page.evaluate(() => window.playClock!.goOn());
  // The files are still missing, and the server still names another version.
  await expect.poll(() => page.evaluate(() => window.game?.window())).toBe('connectionError');
  expect(starts).toBe(1);
  // A file that the server no longer has stays missing. After other failures the game requests it 16 times.
  expect(refusals).toBeLessThan(16);
  await tapWhenStill(page, () => page.evaluate(() => window.game.placeOfWords('Try Again')));
  await expect.poll(() => page.evaluate(() => window.game.room())).toBe(rooms.richladyGarden);
});

test('"Try Again" leads to the question of a bot protection that refuses everything else', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: leaver() } });
  await settle(hand);
  await opens(hand, 'journal/button', 'journal');
  const { page } = hand;
  let isAnswered = false;
  await page.route('**', (route) => {
    // Only a page that the player opens can ask him.
    isAnswered ||= route.request().isNavigationRequest();
    return isAnswered ? route.continue() : route.fulfill({ status: 403, contentType: 'text/html' });
  });
  await hand.tap('Open it!');
  await page.evaluate(() => window.playClock!.goOn());
  await expect.poll(() => page.evaluate(() => window.game?.window())).toBe('connectionError');
  await tapWhenStill(page, () => page.evaluate(() => window.game.placeOfWords('Try Again')));
  await expect.poll(() => isAnswered).toBe(true);
  await expect.poll(() => page.evaluate(() => window.game?.room())).toBe(rooms.richladyGarden);
});

test.each([
  [
    'has blocked all storage',
    () => {
      const refuse = {
        get: () => {
          throw new DOMException('Not here', 'SecurityError');
        },
      };
      Object.defineProperties(window, { sessionStorage: refuse, localStorage: refuse });
    },
  ],
  [
    'has a full phone',
    () => {
      Storage.prototype.setItem = () => {
        throw new DOMException('No room', 'QuotaExceededError');
      };
    },
  ],
  ['plays without https', () => Reflect.deleteProperty(Crypto.prototype, 'randomUUID')],
])(
  'a player who %s can play and is registered, even if requests for a font and his room get lost',
  async (_, harm) => {
    const { page, close } = await openPage(EMPTY_PAGE);
    await page.addInitScript(harm);
    // A repeated request has a query in its address.
    const isFirst = new RegExp(`${contentOf('officeFrontYard').source}$`);
    for (const lost of [isFirst, /\/nunito-[^/]+$/]) await page.route(lost, () => {});
    const registration = page.waitForResponse(
      (answer) => answer.url().endsWith('/users/create') && answer.ok(),
    );
    // The browser's `load` event would wait for the fonts.
    await page.goto(inject('address'), { waitUntil: 'commit' });
    await expect.poll(() => page.evaluate(() => window.game?.isTalking())).toBe(true);
    await registration;
    await close();
  },
);

test('without any texts the game restarts, as no window could show a message', async () => {
  const { page, close } = await openPage(EMPTY_PAGE);
  let starts = 0;
  page.on('framenavigated', () => starts++);
  const words = /\/(en|english)-[^/]+\.js/;
  await page.route(words, (route) => route.abort());
  await page.goto(inject('address'));
  await expect.poll(() => starts).toBeGreaterThan(1);
  await page.unroute(words);
  await expect.poll(() => page.evaluate(() => window.game?.isTalking())).toBe(true);
  await close();
});

test('a player whose browser refuses the Japanese letters reads those of his phone', async () => {
  const { page, close } = await openPage(EMPTY_PAGE, { locale: 'ja' });
  await page.route(/\/art\/fonts\/\w+\.woff2$/, (route) => route.fulfill({ body: 'cut off' }));
  await page.goto(inject('address'));
  await expect.poll(() => page.evaluate(() => window.game?.isTalking())).toBe(true);
  await close();
});

test('a language that was chosen offline loads by itself when the connection is back', async () => {
  hand = await openHand(QUERY);
  await settle(hand);
  await opens(hand, 'InterfaceComponent/settings', 'settings');
  await opens(hand, 'Language', 'selectLanguage');
  await hand.page.context().setOffline(true);
  await hand.tap('Deutsch');
  await hand.run(3);
  await hand.page.context().setOffline(false);
  await hand.waitFor('game.texts().includes("Spielen")');
});

const loseCardForGood = () =>
  document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!.loseContext();

test('if the graphics context never comes back, the game restarts once and keeps its progress', async () => {
  hand = await openHand(QUERY);
  await settle(hand);
  const { page } = hand;
  const starts: string[] = [];
  page.on('framenavigated', (frame) => starts.push(frame.url()));
  const before = await hand.record();
  await page.evaluate(loseCardForGood);
  await page.context().setOffline(true);
  // The game tries to restart every ten seconds.
  await hand.run(25);
  // Without a connection, a restart would leave only the browser's own error page.
  expect(starts).toHaveLength(0);
  await page.context().setOffline(false);
  await page.evaluate(() => window.playClock!.goOn());
  await expect.poll(() => starts.length).toBe(1);
  await expect.poll(() => page.evaluate(() => window.game?.scene()).catch(() => '')).toBe('main');
  expect((await hand.record()).rooms).toEqual(before.rooms);
  await page.evaluate(loseCardForGood);
  await page.evaluate(() => {
    const { passed } = window.playClock!;
    window.isLater = () => window.playClock!.passed > passed + 25_000;
  });
  // By this time the page would have restarted again.
  await page.waitForFunction(() => window.isLater());
  expect(starts).toHaveLength(1);
  expect(await page.getByRole('alert').count()).toBe(1);
});

test('the game also restarts if the graphics context was lost before the game had loaded', async () => {
  const { page, close } = await openPage(EMPTY_PAGE);
  let starts = 0;
  page.on('framenavigated', () => starts++);
  await page.route(
    /\/assets\/game-/,
    async (route) => {
      // The canvas gets its size once the context is there.
      await page.waitForFunction(() => document.querySelector('canvas')?.width === innerWidth);
      await page.evaluate(loseCardForGood);
      await route.continue();
    },
    { times: 1 },
  );
  await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
  await expect.poll(() => starts).toBe(2);
  await close();
});

declare global {
  interface Window {
    isLater: () => boolean;
  }
}
