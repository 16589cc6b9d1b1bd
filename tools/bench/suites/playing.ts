import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { startBackend } from '#platform/backend/startBackend';
import { buildPage } from '../../run/build';
import { Player } from '../Player';
import type { Suite } from '../suite';

/** A phone of the middle range, on a line as one has it on the way. */
const LINE = { offline: false, latency: 60, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const SLOWDOWN = 4;
const SAVES = 20;
const SCREEN = { width: 844, height: 390 };

declare global {
  interface Window {
    /** Milliseconds in which the page answered nobody. */
    stalls?: number[];
  }
}

/** The first minutes of a new player on the built page, from its address to his first window. */
export const playing: Suite = {
  name: 'playing',
  async run({ browser }) {
    const folder = mkdtempSync(join(tmpdir(), 'hearthmoor-'));
    const page = join(folder, 'page');
    process.env.VITE_INSPECT = 'yes';
    await buildPage(page);
    const backend = await startBackend({ folder: join(folder, 'backend'), page });
    const context = await browser.newContext({ viewport: SCREEN, hasTouch: true });
    try {
      const tab = await context.newPage();
      await leavePaintingOut(tab);
      const figures = await play(tab, backend.address);
      return { ...figures, sceneChange: await changeScenes(tab, `${backend.address}/?screen=merge`) };
    } finally {
      await context.close();
      await backend.close();
      rmSync(folder, { recursive: true });
    }
  },
};

async function play(page: Page, address: string): Promise<Record<string, number>> {
  const loaded = await slowDown(page);
  const player = new Player(page);
  const start = performance.now();
  await page.goto(address);
  await player.hearsFirstWords();
  const firstLoadSeconds = (performance.now() - start) / 1000;
  const firstLoadMegabytes = loaded();
  await noteStalls(page);
  await player.goesToTheBoard();
  const boardMegabytes = loaded() - firstLoadMegabytes;
  await player.mergesAndPays();
  await player.goesBack();
  await player.opensWindow();
  const longestStall = await page.evaluate(() => Math.max(0, ...window.stalls!));
  const save = await timeSaves(page);
  return { firstLoadMegabytes, firstLoadSeconds, boardMegabytes, longestStall, save };
}

async function timeSaves(page: Page): Promise<number> {
  const busy = await processorTime(page);
  const start = await busy();
  await page.evaluate(async (times) => {
    for (let time = 0; time < times; time++) await window.game.saved();
  }, SAVES);
  return ((await busy()) - start) / SAVES;
}

/** Milliseconds that the page has worked so far. Whatever else the machine does doesn't count. */
async function processorTime(page: Page): Promise<() => Promise<number>> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
}

/**
 * Somebody who knows the story goes to the board and back: each time from the touch until the other scene can be touched.
 * Counts what the processor does, not how long curtains take.
 */
async function changeScenes(page: Page, address: string): Promise<number> {
  const busy = await processorTime(page);
  const player = new Player(page);
  await page.goto(address);
  await player.seesScene('merge');
  await player.goesBack();
  const start = await busy();
  await player.playsOn();
  await player.goesBack();
  return (await busy()) - start;
}

/** What is answered counts the megabytes that have come over the line. */
async function slowDown(page: Page): Promise<() => number> {
  let bytes = 0;
  const devtools = await page.context().newCDPSession(page);
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', LINE);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return () => bytes / 1e6;
}

/** Without a graphics card the processor paints, which takes it longer than all the rest. */
async function leavePaintingOut(page: Page): Promise<void> {
  const card = await page.evaluate(() => {
    const gl = document.createElement('canvas').getContext('webgl2')!;
    const names = gl.getExtension('WEBGL_debug_renderer_info');
    return String(gl.getParameter(names?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER));
  });
  if (!/swiftshader|llvmpipe|software/i.test(card)) return;
  console.error('There is no graphics card here: the time for painting is left out.');
  await page.addInitScript(() => {
    const { prototype } = WebGL2RenderingContext;
    for (const paint of ['drawElements', 'drawArrays', 'generateMipmap'] as const)
      prototype[paint] = () => {};
  });
}

async function noteStalls(page: Page): Promise<void> {
  await page.evaluate(() => {
    const stalls: number[] = [];
    window.stalls = stalls;
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) stalls.push(duration);
    }).observe({ type: 'longtask' });
  });
}
