import { join } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { inject, TestRunner } from 'vitest';
import { takeClock } from '#tools/play/clock';
import { Hand } from '#tools/play/Hand';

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
  scale?: number;
  /** What the phone speaks, such as "es-MX". */
  locale?: string;
  /** On which the game believes to be played. */
  date?: string;
  /** The page can let its time pass faster. */
  hurries?: boolean;
  /** What the tab remembers from before. */
  session?: Readonly<Record<string, string>>;
}

/** Milliseconds until what never comes is given up. */
const PATIENCE = 180_000;

let browser: Browser | undefined;

/** Shows what stood on the screen when the test failed. */
async function photographFailure(context: BrowserContext): Promise<void> {
  const test = TestRunner.getCurrentTest();
  if (test?.result?.state !== 'fail') return;
  const name = test.name.replace(/[^\w]+/g, '-');
  for (const [index, page] of context.pages().entries()) {
    // Who hurries doesn't paint.
    await page.evaluate(() => window.hand?.paint()).catch(() => {});
    const path = join('.cache', 'failed', `${name}-${index}.png`);
    await page.screenshot({ path, timeout: 20_000 }).then(
      () => console.error(`What stood on the screen: ${path}`),
      (error) => console.error(`No photo of "${test.name}"`, error),
    );
  }
}

async function newContext(options: PageOptions): Promise<BrowserContext> {
  const { width = 844, height = 390, touch = true, scale = 1, locale = 'en-US', session = {} } = options;
  browser ??= await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-quic'],
  });
  const context = await browser.newContext({
    viewport: { width, height },
    hasTouch: touch,
    deviceScaleFactor: scale,
    locale,
  });
  context.setDefaultTimeout(PATIENCE);
  const close = context.close.bind(context);
  context.close = async () => {
    await photographFailure(context);
    await close();
  };
  await context.addInitScript((memory) => {
    for (const [key, text] of Object.entries(memory))
      if (sessionStorage.getItem(key) === null) sessionStorage.setItem(key, text);
  }, session);
  return context;
}

/** Opens a path of the game, or another address, in headless Chromium, at phone size unless told otherwise. */
export async function openPage(path: string, options: PageOptions = {}): Promise<OpenPage> {
  const context = await newContext(options);
  if (options.hurries) await context.addInitScript(takeClock, '');
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  page.on('pageerror', (error) => errors.push(String(error)));
  await page.goto(new URL(path, inject('address')).href);
  return { page, errors, close: () => context.close() };
}

/** For long roads: the game hurries, and waits for nobody. Its page has to be closed. */
export async function openHand(query: string, options: PageOptions = {}): Promise<Hand> {
  const table = { address: inject('address'), folder: inject('folder') };
  const hand = await Hand.at(table, await newContext(options), options.date);
  await hand.open(query);
  return hand;
}

/** Where something stands once it doesn't move any more. */
export async function restingPlace<Place>(page: Page, look: () => Promise<Place>): Promise<Place> {
  for (let before = ''; ; ) {
    const place = await look();
    if (JSON.stringify(place) === before) return place;
    before = JSON.stringify(place);
    await page.evaluate(async (frames) => {
      for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame);
    }, 12);
  }
}

export async function closeBrowser() {
  await browser?.close();
  browser = undefined;
}
