import { type Browser, chromium, type Page } from 'playwright-core';
import { inject } from 'vitest';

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
  /** What the tab remembers from before. */
  session?: Readonly<Record<string, string>>;
}

let browser: Browser | undefined;

/** Opens a path of the game, or another address, in headless Chromium, at phone size unless told otherwise. */
export async function openPage(path: string, options: PageOptions = {}): Promise<OpenPage> {
  const { width = 844, height = 390, touch = true, scale = 1, session = {} } = options;
  browser ??= await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-quic'],
  });
  const context = await browser.newContext({
    viewport: { width, height },
    hasTouch: touch,
    deviceScaleFactor: scale,
  });
  await context.addInitScript((memory) => {
    for (const [key, text] of Object.entries(memory))
      if (sessionStorage.getItem(key) === null) sessionStorage.setItem(key, text);
  }, session);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  page.on('pageerror', (error) => errors.push(String(error)));
  await page.goto(new URL(path, inject('address')).href);
  return { page, errors, close: () => context.close() };
}

export async function closeBrowser() {
  await browser?.close();
  browser = undefined;
}
