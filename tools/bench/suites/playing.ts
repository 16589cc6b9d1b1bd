import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { startBackend } from '#platform/backend/startBackend';
import { PAGE_TIMEOUT } from '#tools/play/launchBrowser';
import { buildPlayedPage } from '#tools/play/playedPage';
import { buildPage } from '#tools/run/build';
import { Line, type LineQuality } from '../Line';
import { measureSaves } from '../measureSaves';
import { Player } from '../Player';
import { median, type Suite } from '../suite';
import { weighRoomsInARow } from '../weighRoomsInARow';

/** A good and a bad mobile connection. */
const GOOD_LINE: LineQuality = { speed: 9e6 / 8, latency: 60 };
const BAD_LINE: LineQuality = { speed: 100_000, latency: 60 };
/** How many saves are measured, one after another. */
const SAVES = 20;
/** Seconds that the curtain takes for itself at each change of scene. */
const CURTAIN_TIME = 1.5;
const SCREEN = { width: 844, height: 390 };
/**
 * `slowdown` is how much slower the page runs than this machine, as on a mid-range phone. `look` is the
 * milliseconds that a player looks at his room before he does anything, `returns` how often he goes back to
 * the board, and `merging` the milliseconds for which he merges there. `sharpness` is the device's pixel
 * ratio.
 */
const whole = { slowdown: 4, look: 5000, returns: 3, merging: 60_000, sharpness: 1 };
const brief: typeof whole = { slowdown: 1, look: 500, returns: 1, merging: 500, sharpness: 0.25 };

declare global {
  interface Window {
    /** Milliseconds of each time when the page didn't respond. */
    stalls?: number[];
  }
}

/**
 * Plays the first minutes of a new player on the built page, and the daily routine of one who knows it. As
 * machines differ, most times are given as multiples of something else done on the same page.
 */
export const playing: Suite = {
  name: 'playing',
  async run({ browser, isBrief }) {
    const amounts = isBrief ? brief : whole;
    const folder = mkdtempSync(join(tmpdir(), 'hearthmoor-'));
    // Brief runs are part of the browser tests, for which `buildPlayedPage` has already built a page.
    const page = isBrief ? await buildPlayedPage() : await buildPlayersPage(join(folder, 'page'));
    const backend = await startBackend({ folder: join(folder, 'backend'), page });
    const line = await Line.to(backend.address);
    const phone = { viewport: SCREEN, hasTouch: true, deviceScaleFactor: amounts.sharpness };
    const context = await browser.newContext(phone);
    context.setDefaultTimeout(PAGE_TIMEOUT);
    try {
      // The first start of a new database takes longer than all that is measured.
      await backend.database.open();
      const tab = await context.newPage();
      await disablePainting(tab);
      const machine = await Machine.of(tab, amounts.slowdown);
      const beginning = await playFirstMinutes(tab, machine, line);
      const daily = await playDailyRoutine(tab, machine, line, amounts);
      await tab.close();
      const onlooker = await context.newPage();
      // Only slows the page down: its work isn't measured.
      await Machine.of(onlooker, amounts.slowdown);
      return {
        ...beginning,
        ...daily,
        standingFrames: await lookAtRoom(onlooker, backend.address, amounts.look),
        savedKilobytesAMinute: await measureSaves(browser, backend.address, phone, amounts.merging),
        cardMegabytes: await weighRoomsInARow(browser, isBrief),
      };
    } finally {
      await context.close();
      line.close();
      await backend.close();
      rmSync(folder, { recursive: true });
    }
  },
};

/** Builds the page as players get it, with `window.game` added for the measurements. */
async function buildPlayersPage(folder: string): Promise<string> {
  process.env.VITE_INSPECT = 'yes';
  await buildPage(folder);
  return folder;
}

type Devtools = Awaited<ReturnType<ReturnType<Page['context']>['newCDPSession']>>;

/** The processor on which the page runs. */
class Machine {
  private constructor(
    private readonly page: Page,
    private readonly devtools: Devtools,
  ) {}

  static async of(page: Page, slowdown: number): Promise<Machine> {
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return new Machine(page, devtools);
  }

  /** Milliseconds that the page works for `act`. Other work of the machine doesn't count. */
  async measureWork(act: () => Promise<unknown>): Promise<number> {
    const start = await this.worked();
    await act();
    return (await this.worked()) - start;
  }

  /** Returns the milliseconds of a fixed piece of work. Figures named `…ToYard` are multiples of it. */
  async measureYardstick(): Promise<number> {
    const times: number[] = [];
    for (let round = 0; round < 5; round++)
      times.push(await this.measureWork(() => this.page.evaluate(sortAndCopy)));
    return median(times);
  }

  private async worked(): Promise<number> {
    const { metrics } = await this.devtools.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  }
}

/** Runs on the page. */
function sortAndCopy(): number {
  const rows = Array.from({ length: 20_000 }, (_, i) => ({ id: (i * 7919) % 100_003, name: `row ${i}` }));
  rows.sort((a, b) => a.id - b.id);
  return JSON.parse(JSON.stringify(rows)).length;
}

async function measureSeconds(act: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await act();
  return (performance.now() - start) / 1000;
}

async function playFirstMinutes(page: Page, machine: Machine, line: Line) {
  line.quality = GOOD_LINE;
  const player = new Player(page);
  let firstWords = 0;
  const firstWork = await machine.measureWork(async () => {
    firstWords = await measureSeconds(async () => {
      // Returns early, so that `player` is watching before the game starts and doesn't hold it up.
      await page.goto(line.address, { waitUntil: 'commit' });
      await player.waitsForSpeech();
    });
  });
  const firstBytes = line.bytes;
  await noteStalls(page);
  await player.goesToTheBoard();
  const boardBytes = line.bytes - firstBytes;
  await player.playsFirstLessons();
  await player.goesBack();
  await player.opensTasks();
  const longestStall = await page.evaluate(() => Math.max(0, ...window.stalls!));
  const saves = await machine.measureWork(() =>
    page.evaluate(async (times) => {
      for (let time = 0; time < times; time++) await window.game.saved();
    }, SAVES),
  );
  const yardstick = await machine.measureYardstick();
  return {
    firstWordsMegabytes: firstBytes / 1e6,
    firstWordsToDownload: firstWords / (firstBytes / GOOD_LINE.speed),
    // Fewer bytes would make the ratio above worse, but not this one.
    firstWordsWorkToYard: firstWork / yardstick,
    boardMegabytes: boardBytes / 1e6,
    stallToYard: longestStall / yardstick,
    saveToYard: saves / SAVES / yardstick,
  };
}

/** A player who knows the story looks at the tasks of his room, then goes to the board and back. */
async function playDailyRoutine(page: Page, machine: Machine, line: Line, { look, returns }: typeof whole) {
  const player = new Player(page);
  // `calm` keeps the player's level, so that no event interrupts.
  await page.goto(`${line.address}/?screen=room&calm`);
  await player.waitsForRoom();
  line.quality = BAD_LINE;
  await page.waitForTimeout(look);
  const windowSeconds = await measureSeconds(() => player.loadsTasks());
  line.quality = GOOD_LINE;
  await player.closesWindow();
  await page.waitForTimeout(look);
  const firstReturn = await measureSeconds(() => player.returnsToBoard());
  await player.goesBack();
  const laterReturns: number[] = [];
  for (let round = 0; round < returns; round++) {
    laterReturns.push(await measureSeconds(() => player.returnsToBoard()));
    await player.goesBack();
  }
  const laterReturn = median(laterReturns);
  return {
    windowSeconds,
    firstToLaterWay: firstReturn / laterReturn,
    sceneChangeToYard: (1000 * (laterReturn - CURTAIN_TIME)) / (await machine.measureYardstick()),
  };
}

/** Returns the frames per second in a room where people only stand, with all the work of painting them. */
async function lookAtRoom(page: Page, address: string, time: number): Promise<number> {
  await page.goto(`${address}/?screen=room&room=officeStudio&done=5&calm`);
  await new Player(page).waitsForRoom();
  await page.waitForTimeout(time);
  await page.evaluate(() => window.game.picturesShown());
  return page.evaluate(async (time) => {
    const start = performance.now();
    let frames = 0;
    for (; performance.now() - start < time; frames++) await new Promise(requestAnimationFrame);
    return (1000 * frames) / (performance.now() - start);
  }, time);
}

/** Without a graphics card the processor paints, which takes longer than everything else together. */
export async function disablePainting(page: Page): Promise<void> {
  const card = await page.evaluate(() => {
    const gl = document.createElement('canvas').getContext('webgl2')!;
    const names = gl.getExtension('WEBGL_debug_renderer_info');
    return String(gl.getParameter(names?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER));
  });
  if (!/swiftshader|llvmpipe|software/i.test(card)) return;
  process.stderr.write('No graphics card found: the time for painting is left out.\n');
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
