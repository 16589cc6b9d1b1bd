import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import type { Page, Request, Route } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { readTexts } from '#tools/texts/locales';
import { openPage } from './page';

const folder = mkdtempSync(join(tmpdir(), 'start-'));
let game: ChildProcess;
let address: string;

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, 'close');
  return port;
}

beforeAll(async () => {
  // Like `npm start`: without the variables that prepare other pages for tests.
  const { NODE_ENV: _, VITE_INSPECT: __, ...own } = process.env;
  const env = { ...own, PORT: `${await freePort()}`, BACKEND_FOLDER: folder };
  game = spawn(process.execPath, ['tools/run/start.mjs'], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  for await (const line of createInterface(game.stdout!)) {
    address = /Hearthmoor is at (\S+)/.exec(line)?.[1] ?? '';
    if (address) break;
  }
  // The database is ready, so a player who opens the page at once doesn't wait for the record.
  expect(existsSync(join(folder, 'database', 'PG_VERSION'))).toBe(true);
});
afterAll(async () => {
  game.kill();
  await once(game, 'exit');
  rmSync(folder, { recursive: true });
});

/** Returns how many room tasks the phone has stored. They are stored once a room is built. */
function tasksOnPhone(): number {
  const texts = Object.values({ ...localStorage }) as string[];
  const records = texts.flatMap((text) => (text.includes('"user-') ? Object.values(JSON.parse(text)) : []));
  const rooms = (records as { rooms?: object }[]).flatMap(({ rooms = {} }) => Object.values(rooms));
  return rooms.flatMap(({ tasks = {} }) => Object.keys(tasks)).length;
}

test('the page of npm start leads into the first room', async () => {
  const { page, errors, close } = await openPage(address, { hurries: false });
  await expect.poll(() => page.evaluate(tasksOnPhone)).toBeGreaterThan(0);
  // `window.game`, with which tests look into the game, isn't there for players.
  expect(await page.evaluate(() => 'game' in window)).toBe(false);
  if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/start.png` });
  // On a busy machine the backend may be late, so that the player starts without it.
  expect(errors.filter((error) => error !== 'INVALID USER ID')).toEqual([]);
  await close();
});

test('the page starts before the game has loaded, and asks for a new player’s first room meanwhile', async () => {
  const { page, close } = await openPage(`${address}/icon.svg`, { hurries: false });
  let letCome = () => {};
  await page.route(/\/game-[^/]+\.js$/, async (route) => {
    await new Promise<void>((resolve) => (letCome = resolve));
    await route.continue();
  });
  // On a busy machine, the game may come before the page knows which pictures to ask for.
  const pictureAsked = page.waitForRequest(
    (request) => request.resourceType() === 'fetch' && /room-officeFrontYard.*webp/.test(request.url()),
  );
  await page.route('**/room-officeFrontYard/index.json', async (route) => {
    if (route.request().resourceType() === 'xhr') await pictureAsked;
    await route.continue();
  });
  await page.goto(address);
  await expect.poll(() => page.locator('canvas').count()).toBe(1);
  letCome();
  await expect.poll(() => page.evaluate(tasksOnPhone)).toBeGreaterThan(0);
  const askersOf = (file: string) =>
    page.evaluate((file) => {
      const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      return entries.filter(({ name }) => name.match(file)).map(({ initiatorType }) => initiatorType);
    }, file);
  const firstAskers = async () => (await askersOf('room-officeFrontYard.*webp')).slice(0, 2);
  // The game itself would request all of these with `XMLHttpRequest`. The browser lists a file once it is there.
  await expect.poll(firstAskers).toEqual(['fetch', 'fetch']);
  expect(await askersOf('/(resources|fader|fonts)/index.json')).toEqual(['link', 'link', 'link']);
  await close();
});

test('a browser that doesn’t know "modulepreload" loads all code only once', async () => {
  const { page, close } = await openPage(`${address}/icon.svg`, { hurries: false });
  await page.addInitScript(() => {
    DOMTokenList.prototype.supports = () => false;
  });
  await page.goto(address);
  await expect.poll(() => page.evaluate(tasksOnPhone)).toBeGreaterThan(0);
  const fetched = await page.evaluate(() => {
    const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return entries.filter(({ name, initiatorType }) => initiatorType === 'fetch' && name.endsWith('.js'));
  });
  // Safari 16 would load them again to run them.
  expect(fetched.map(({ name }) => name)).toEqual([]);
  await close();
});

test('the page reports code that can’t load and tries again, and reports browsers that can’t run the game', async () => {
  const { page, close } = await openPage(address, { hurries: false });
  await page.route('**/assets/*.js', (route) => route.abort('internetdisconnected'));
  await page.reload();
  await expect.poll(() => page.getByRole('alert').textContent()).toContain('no connection');
  await page.unroute('**/assets/*.js');
  await expect.poll(() => page.locator('canvas').count()).toBe(1);

  const said = () => page.getByRole('alert').first().textContent();
  // Where the graphics card has broken down, each context is lost from the start.
  await page.addInitScript(() => {
    const { prototype } = HTMLCanvasElement;
    const get = prototype.getContext;
    prototype.getContext = function (this: HTMLCanvasElement, ...values: unknown[]) {
      const context = Reflect.apply(get, this, values);
      if (!sessionStorage.getItem('card')) context.getExtension?.('WEBGL_lose_context')?.loseContext();
      return context;
    };
  });
  await page.reload();
  await expect.poll(said).toContain('WebGL');
  await page.evaluate(() => sessionStorage.setItem('card', 'back'));
  await expect.poll(() => page.getByRole('alert').count()).toBe(0);
  await page.addInitScript(() => {
    Reflect.deleteProperty(Array.prototype, 'toSorted');
  });
  // Older browsers don't even understand all of the page's own scripts.
  await page.route(
    ({ pathname }) => pathname === '/',
    async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, body: (await response.text()).replaceAll('??', '? ?') });
    },
  );
  await page.reload();
  await expect.poll(said).toContain('too old');
  await close();
});

/** Opens an address without the game, whose clock the test can control. */
async function openClock() {
  const { page, close } = await openPage(`${address}/icon.svg`, { hurries: false });
  let starts = 0;
  page.on('framenavigated', () => starts++);
  await page.clock.install();
  return {
    page,
    close,
    starts: () => starts,
    countAlerts: () => page.getByRole('alert').count(),
    /**
     * Puts the phone away for ten minutes. Then each timer that is due fires once, and from now on time only
     * passes when the test says so.
     */
    async putPhoneAway() {
      await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 600_000);
    },
    /** Lets time pass until `look` returns the expected value. */
    waitFor: <Seen>(look: () => Seen, step = 1000) =>
      expect.poll(async () => {
        await page.clock.runFor(step);
        return look();
      }),
  };
}

const begin = (page: Page) => page.goto(address, { waitUntil: 'commit' });

test.each([
  ['is refused', 0, (route: Route) => route.abort()],
  // A longer step would also play the game that then starts, for minutes on a slow machine.
  ['gets lost', 5000, () => {}],
])('when one of the first files %s, the page reloads by itself', async (_, step, lose) => {
  const { page, close, starts, waitFor } = await openClock();
  // Safari treats a failed preload as missing until the file is requested in another way, even after the page
  // is reloaded.
  let isLost = true;
  let requestCount = 0;
  await page.route(/\/pageAndStage-[^/]+\.js/, (route) => {
    requestCount++;
    if (route.request().resourceType() === 'fetch') isLost = false;
    return isLost ? lose(route) : route.continue();
  });
  await begin(page);
  await expect.poll(() => requestCount).toBeGreaterThan(0);
  // The page notices a lost file by a minute of silence, which begins anew when another file arrives.
  await (step ? waitFor(starts, step) : expect.poll(starts)).toBeGreaterThan(1);
  await expect.poll(() => page.locator('canvas').count()).toBe(1);
  await close();
});

test('a tab that can’t store anything also tells the player within three minutes that a file got lost', async () => {
  const { page, close, countAlerts } = await openClock();
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('No room', 'QuotaExceededError');
    };
  });
  let isLost = false;
  // Each file that arrives would begin the silence anew.
  await page.route('**/assets/*', () => {
    isLost = true;
  });
  await begin(page);
  await expect.poll(() => isLost).toBe(true);
  await page.clock.runFor(180_000);
  expect(await countAlerts()).toBe(1);
  await close();
});

test('if the game’s texts get lost on their way, the page reloads by itself', async () => {
  const { page, close, starts, waitFor } = await openClock();
  let isLost = false;
  await page.route(/\/assets\/en-[^/]+\.js/, () => {
    isLost = true;
  });
  await begin(page);
  await expect.poll(() => isLost).toBe(true);
  await waitFor(starts, 10_000).toBeGreaterThan(1);
  await close();
});

test('if lost requests have taken all connections, the page reloads by itself', async () => {
  const { page, close, starts, waitFor } = await openClock();
  await page.route('**/art/**', () => {});
  // Until the page ends the lost requests, no other gets through.
  let isBlocked = true;
  await page.route(address, (route) => {
    if (route.request().method() !== 'HEAD' || !isBlocked) return route.continue();
    isBlocked = false;
    return route.abort();
  });
  await begin(page);
  const hasCode = () => page.evaluate(() => window.fetchAnew === undefined);
  await expect.poll(hasCode).toBe(true);
  await waitFor(starts, 10_000).toBeGreaterThan(1);
  await close();
});

/** Cuts off a file of the page in the middle, as long as `isCut` says so. */
async function cutOff(page: Page, name: string, isCut: (request: Request) => boolean) {
  await page.route(new RegExp(`/${name}-[^/]+\\.js$`), async (route) => {
    if (!isCut(route.request())) return route.fallback();
    const response = await route.fetch();
    const code = await response.text();
    await route.fulfill({ response, body: code.slice(0, code.length / 2) });
  });
}

test.each(['pageAndStage', 'game'])(
  'a "%s" file that was cut off is fetched again, even if the browser has cached it',
  async (name) => {
    const { page, close } = await openPage(`${address}/icon.svg`);
    await page.addInitScript(() => {
      const { fetch } = window;
      // The test can't see from outside whether the cached file would do, so it marks requests that bypass
      // the cache.
      window.fetch = (file, how) =>
        fetch(file, how?.cache === 'reload' ? { ...how, headers: { anew: 'yes' } } : how);
    });
    const isAnew = (request: Request) => 'anew' in request.headers();
    let isCached = true;
    await cutOff(page, name, (request) => {
      if (isAnew(request)) isCached = false;
      return isCached;
    });
    // The connection is lost while the file is fetched again, and is back once the page has checked it.
    let line: 'there' | 'lost' | 'back' = 'there';
    await page.route(`${address}/**`, (route) => {
      const request = route.request();
      if (isAnew(request) && line === 'there') line = 'lost';
      if (line !== 'lost') return route.fallback();
      if (request.method() === 'HEAD') line = 'back';
      return route.abort();
    });
    await begin(page);
    await expect.poll(() => page.evaluate(tasksOnPhone)).toBeGreaterThan(0);
    await close();
  },
);

test('if code stays unreadable, the page stops fetching it and says so', async () => {
  const { page, close } = await openPage(`${address}/icon.svg`);
  let starts = 0;
  page.on('framenavigated', () => starts++);
  await cutOff(page, 'pageAndStage', () => true);
  await begin(page);
  await expect.poll(() => page.getByRole('alert').textContent()).toContain('could not start');
  expect(starts).toBe(4);
  await close();
});

test('if a firewall refuses all code, the page restarts once, not for ever', async () => {
  const { page, close } = await openPage(`${address}/icon.svg`, { hurries: false });
  const requests: string[] = [];
  await page.route('**', (route) => {
    const isVisit = route.request().isNavigationRequest();
    requests.push(isVisit ? 'visit' : route.request().method());
    return isVisit ? route.continue() : route.fulfill({ status: 403, contentType: 'text/html' });
  });
  await page.goto(address);
  // The page asks each time whether a restart would help.
  await expect.poll(() => requests.filter((kind) => kind === 'HEAD').length).toBeGreaterThan(3);
  expect(requests.filter((kind) => kind === 'visit')).toHaveLength(2);
  expect(await page.getByRole('alert').textContent()).toContain('no connection');
  await close();
});

test('if the server goes on refusing a file of code, the page soon stops restarting until it is there', async () => {
  const { page, close, starts, waitFor } = await openClock();
  const file = /\/pageAndStage-[^/]+\.js/;
  const isPage = ({ pathname }: URL) => pathname === '/';
  await page.route(file, (route) => route.fulfill({ status: 404 }));
  // A network's login page is no newer version.
  await page.route(isPage, (route) =>
    route.request().isNavigationRequest()
      ? route.continue()
      : route.fulfill({ contentType: 'text/html', body: 'Please sign in' }),
  );
  await begin(page);
  await waitFor(starts).toBe(4);
  let looks = 0;
  await waitFor(() => ++looks).toBe(40);
  expect(starts()).toBe(4);
  // A newer version names other files.
  await page.route(isPage, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"/assets/', '"/assets/./') });
  });
  await waitFor(starts).toBe(5);
  await page.unroute(file);
  await waitFor(() => page.locator('canvas').count()).toBe(1);
  await close();
});

test('a slow connection may load files one by one, and gets more time after each failed start', async () => {
  const { page, close, starts, countAlerts, putPhoneAway, waitFor } = await openClock();
  await page.addInitScript(() => {
    window.files = 0;
    new PerformanceObserver((list) => {
      window.files += list.getEntries().length;
    }).observe({ type: 'resource' });
  });
  const waiting: Route[] = [];
  await page.route('**/assets/*', (route) => void waiting.push(route));
  await begin(page);
  await expect.poll(() => waiting.length).toBeGreaterThan(2);
  await putPhoneAway();
  // The first start waits a minute for each next file, the second one two minutes.
  for (const file of [1, 2, 3]) {
    await page.clock.runFor(50_000);
    await waiting.shift()!.continue();
    await expect.poll(() => page.evaluate(() => window.files)).toBe(file);
  }
  expect([starts(), await countAlerts()]).toEqual([1, 0]);
  await waitFor(starts).toBe(2);
  await page.clock.runFor(110_000);
  expect(await countAlerts()).toBe(0);
  await waitFor(countAlerts).toBe(1);
  await page.unroute('**/assets/*');
  await page.clock.resume();
  await expect.poll(() => page.locator('canvas').count()).toBe(1);
  // From now on the next start counts as the first.
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('silences'))).toBe('0');
  await close();
});

test('a connection counts as lost if it is silent, but not if it is slow or the phone was put away', async () => {
  const { page, close, countAlerts, putPhoneAway, waitFor } = await openClock();
  await page.addInitScript(() => {
    window.parts = 0;
    const { open } = XMLHttpRequest.prototype;
    XMLHttpRequest.prototype.open = function (...request: unknown[]) {
      this.addEventListener('progress', () => window.parts++);
      Reflect.apply(open, this, request);
    };
  });
  // A list that the game needs to start arrives letter by letter.
  let list: ServerResponse | undefined;
  const line = createServer((_, response) => {
    list = response.writeHead(200, { 'content-type': 'application/json' });
    list.flushHeaders();
  }).listen(0, '127.0.0.1');
  await once(line, 'listening');
  const { port } = line.address() as AddressInfo;
  const file = '/art/resources/index.json';
  await page.route(`**${file}`, (route) => route.continue({ url: `http://127.0.0.1:${port}${file}` }));
  const countParts = () => page.evaluate(() => window.parts);
  const comesOn = async () => {
    const before = await countParts();
    const sendMore = () => {
      list?.write(' ');
      return countParts();
    };
    await expect.poll(sendMore).toBeGreaterThan(before);
  };
  await begin(page);
  await comesOn();
  await putPhoneAway();
  // In all, this takes longer than the ten seconds of silence after which a list counts as lost.
  for (const _ of [1, 2, 3]) {
    await page.clock.runFor(4000);
    expect(await countAlerts()).toBe(0);
    await comesOn();
  }
  await waitFor(countAlerts).toBe(1);
  await close();
  line.closeAllConnections();
  line.close();
});

test('a blocked script of a third party does not stop the game', async () => {
  const { page, close } = await openPage(address, { hurries: false });
  await expect.poll(() => page.locator('canvas').count()).toBe(1);
  await page.route('https://sign-in.test/*', (route) => route.abort('blockedbyclient'));
  await page.evaluate(
    (src) =>
      new Promise((onerror) => {
        document.body.append(
          Object.assign(document.createElement('script'), { type: 'module', src, onerror }),
        );
      }),
    'https://sign-in.test/buttons.js',
  );
  expect(await page.getByRole('alert').count()).toBe(0);
  await close();
});

test('only an upright screen is to be turned, not a narrow window on a laptop', async () => {
  const { page, close } = await openPage(address, { width: 700, height: 900, hurries: false });
  // Not whether it is visible: after five seconds it isn't.
  const isAsked = () => page.locator('#turn').evaluate((words) => getComputedStyle(words).display !== 'none');
  await expect.poll(isAsked).toBe(true);
  const laptop = { screenWidth: 1440, screenHeight: 900, deviceScaleFactor: 1, mobile: false };
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setDeviceMetricsOverride', { width: 700, height: 900, ...laptop });
  await expect.poll(isAsked).toBe(false);
  await close();
});

test.each(['en-US', 'es-MX', 'de-DE', 'ja-JP'])(
  'without any code the page shows its texts in %s',
  async (locale) => {
    const { turnPhone, noConnectionYet } = readTexts('common', locale.slice(0, 2)).texts;
    // If time ran faster, the page would try again before its text could be read.
    const phone = { locale, width: 390, height: 844, hurries: false };
    const { page, close } = await openPage(`${address}/icon.svg`, phone);
    const context = page.context();
    await context.route('**/assets/*.js', (route) => route.abort('internetdisconnected'));
    const said = async () => {
      // The page tries again by itself, so each look uses a new page that nothing else navigates.
      const visit = await context.newPage();
      await visit.goto(address);
      const words = [
        await visit.locator('#turnWords').textContent(),
        await visit.getByRole('alert').innerText(),
      ];
      await visit.close();
      return words;
    };
    expect(await said()).toEqual([turnPhone, noConnectionYet]);
    // The language chosen in the game takes precedence.
    await context.addInitScript(() => localStorage.setItem('language', 'de'));
    expect(await said()).toEqual(['Dreh dein Handy', readTexts('common', 'de').texts['noConnectionYet']]);
    await close();
  },
);

declare global {
  interface Window {
    /** How many files have arrived since the page started. */
    files: number;
    /** How many parts of files have been reported. */
    parts: number;
  }
}
