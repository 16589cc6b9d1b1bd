import { join } from 'node:path';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { inject, TestRunner } from 'vitest';
import { takeClock } from '#tools/play/clock';
import { Hand, markUnseen } from '#tools/play/Hand';
import { launchBrowser, PAGE_TIMEOUT } from '#tools/play/launchBrowser';
import '#tools/run/reportWaiting';

export interface OpenPage {
  page: Page;
  /** Console errors and uncaught faults since the page opened. */
  errors: string[];
  close(): Promise<void>;
}

export interface PageOptions {
  width?: number;
  height?: number;
  touch?: boolean;
  /** Physical pixels per pixel of the page. */
  scale?: number;
  /** The phone's language, such as "es-MX". */
  locale?: string;
  /** The game's time when it starts, like "2026-10-30T12:00". Only for `openHand`. */
  date?: string;
  /**
   * Lets the game's time run faster than real time, without drawing. Only for `openPage`, by default true;
   * tests that look at the screen turn it off.
   */
  hurries?: boolean;
  /** Loads pictures as for a player. For `openHand`; needed for photos while the connection is down. */
  isSeen?: boolean;
  /** What the tab has stored before. A page with `?screen=…` finds its player there, under its own query. */
  session?: Readonly<Record<string, string>>;
}

/** `LINE=2` limits each page to 2 MB a second. */
const line = Number(process.env.LINE ?? 0) * 1e6;

let browser: Promise<Browser> | undefined;

// The process that started the tests has ended, so nobody waits for them. The browser ends with this process.
process.once('disconnect', () => process.kill(process.pid));

/** All tests of a process share the browser, which ends with them. */
function getBrowser(): Promise<Browser> {
  browser ??= launchBrowser().then((found) => found.on('disconnected', () => (browser = undefined)));
  return browser;
}

/** Milliseconds until a photo is taken even if pictures are still missing. */
const LONGEST_WAIT = 20_000;

/** Draws a page that hasn't been drawn so far. */
async function paint(page: Page): Promise<void> {
  await page.evaluate(async (longest) => {
    const { hand, playClock: clock, viewer, countArriving } = window;
    if (hand) return hand.paint();
    if (!clock || !viewer || !countArriving) return;
    viewer.isWatching = true;
    clock.stop();
    const end = performance.now() + longest;
    // Frames request the pictures that they show. Draws fifty more after the last picture has come, in hardly
    // any of the game's time.
    for (let left = 50; left > 0 && performance.now() < end; left--) {
      clock.pass(1);
      await clock.rest();
      if (countArriving() > 0) left = 50;
    }
  }, LONGEST_WAIT);
}

/** Saves a photo of what was on the screen when the test failed. */
async function photographFailure(context: BrowserContext): Promise<void> {
  const test = TestRunner.getCurrentTest()!;
  const name = test.name.replace(/[^\w]+/g, '-');
  for (const [index, page] of context.pages().entries()) {
    await paint(page).catch(() => {});
    const path = join('.cache', 'failed', `${name}-${index}.png`);
    await page.screenshot({ path, timeout: 20_000 }).then(
      () => console.error(`What stood on the screen: ${path}`),
      (error) => console.error(`No photo of "${test.name}"`, error),
    );
  }
}

async function newContext(options: PageOptions): Promise<BrowserContext> {
  const { width = 844, height = 390, touch = true, scale = 1, locale = 'en-US', session = {} } = options;
  const context = await (await getBrowser()).newContext({
    viewport: { width, height },
    hasTouch: touch,
    deviceScaleFactor: scale,
    locale,
  });
  context.setDefaultTimeout(PAGE_TIMEOUT);
  const close = context.close.bind(context);
  context.close = async () => {
    if (TestRunner.getCurrentTest()?.result?.state === 'fail') await photographFailure(context);
    await close();
  };
  await context.addInitScript((memory) => {
    for (const [key, text] of Object.entries(memory))
      if (sessionStorage.getItem(key) === null) sessionStorage.setItem(key, text);
  }, session);
  return context;
}

async function throttleNetwork(page: Page): Promise<void> {
  if (!line) return;
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  const speed = { downloadThroughput: line, uploadThroughput: line };
  const setOffline = async (offline: boolean) => {
    await devtools.send('Network.emulateNetworkConditions', { offline, latency: 40, ...speed });
  };
  await setOffline(false);
  // The context's own method would leave this connection as it is.
  page.context().setOffline = setOffline;
}

/**
 * Opens a path of the game, or another address, in headless Chromium, at phone size unless told otherwise.
 */
export async function openPage(path: string, options: PageOptions = {}): Promise<OpenPage> {
  const { hurries = true } = options;
  const context = await newContext(options);
  if (hurries) {
    await context.addInitScript(takeClock, '');
    // Tests that save photos, in the folder `SHOTS`, need the pictures.
    if (!process.env.SHOTS) await context.addInitScript(markUnseen);
  }
  const page = await context.newPage();
  await throttleNetwork(page);
  const errors: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  page.on('pageerror', (error) => errors.push(String(error)));
  await page.goto(new URL(path, inject('address')).href);
  return { page, errors, close: () => context.close() };
}

/** Opens the game, whose time then passes only with calls of the hand. The test has to close the page. */
export async function openHand(query: string, options: PageOptions = {}): Promise<Hand> {
  const builtPage = { address: inject('address'), folder: inject('folder') };
  const context = await newContext(options);
  const hand = await Hand.at(builtPage, context, options);
  await throttleNetwork(hand.page);
  try {
    await hand.open(query);
  } catch (error) {
    // The test doesn't have it yet, and so can't close it.
    await photographFailure(context);
    await context.close();
    throw error;
  }
  return hand;
}

/** Frames between two looks at something that may be moving. */
const STILL_FRAMES = 12;

/** Taps something once it has stopped moving, unless it isn't there. */
export async function tapWhenStill(
  page: Page,
  look: () => Promise<{ x: number; y: number } | null>,
  times = 1,
): Promise<void> {
  let place = await look();
  for (let before = ''; JSON.stringify(place) !== before; place = await look()) {
    before = JSON.stringify(place);
    await page.evaluate(async (frames) => {
      window.playClock?.goOn();
      for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame);
      // Keeps what is about to disappear in place until it has been tapped.
      window.playClock?.stop();
    }, STILL_FRAMES);
  }
  if (place) for (let tap = 0; tap < times; tap++) await page.touchscreen.tap(place.x, place.y);
  // If the tap has led to another page, that one has a clock of its own.
  await page.evaluate(() => window.playClock?.goOn()).catch(() => {});
}

/**
 * Stops or restarts the clock. While a dialog writes a sentence letter by letter, only a stopped clock gives
 * a slow machine the time to look and to tap.
 */
export const setClock = (page: Page, order: 'stop' | 'goOn') =>
  page.evaluate((order) => window.playClock![order](), order);

/** Moves the stopped clock on by one frame. */
export const passFrame = (page: Page) => page.evaluate(() => window.playClock!.pass(50));
