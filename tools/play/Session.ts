import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { type RunningBackend, startBackend } from '#platform/backend/startBackend';
import { buildPage } from '../run/build';
import { findChromium } from '../run/chromium.mjs';
import { takeClock } from './clock';

export interface SessionOptions {
  /** On which the game believes to be played, like "2026-10-30T12:00". */
  date: string;
  width: number;
  height: number;
}

type Point = { x: number; y: number };
/** A node by its path or the end of it, a cell of the board by row and column, or a place on the page. */
type Target = string | readonly [row: number, col: number] | Point;

const FOLDER = '.cache/play';
const EYE = 'tools/play/eye.ts';
/** Seconds until the first curtain has gone, and until the last one must have. */
const ARRIVAL = 3;
const LONGEST_WAY = 30;
const FINGER_STEPS = 8;

/** The built game in a browser. It stands still between the player's moves and hurries during them. */
export class Session {
  readonly faults: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly browser: Browser,
    private readonly backend: RunningBackend,
    private readonly finger: CDPSession,
  ) {
    page.on('pageerror', (error) => this.faults.push(String(error.stack)));
    page.on('console', (message) => {
      if (message.type() === 'error') this.faults.push(message.text());
    });
  }

  static async start({ date, width, height }: SessionOptions): Promise<Session> {
    process.env.VITE_INSPECT = 'yes';
    rmSync(FOLDER, { recursive: true, force: true });
    const folder = join(FOLDER, 'page');
    await buildPage(folder, { build: { rolldownOptions: { input: ['index.html', EYE] } } });
    const backend = await startBackend({ folder: FOLDER, page: folder });
    const browser = await chromium.launch({
      executablePath: findChromium(),
      args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--mute-audio'],
    });
    const context = await browser.newContext({ viewport: { width, height }, hasTouch: true });
    // What runs the tools gives names to functions by a helper that no page has.
    await context.addInitScript('globalThis.__name = (it) => it');
    await context.addInitScript(takeClock, date);
    const page = await context.newPage();
    return new Session(page, browser, backend, await context.newCDPSession(page));
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.backend.close();
  }

  /** Starts the game, or kills it and starts it again; `?screen=…` begins with a player who has come further. */
  async open(query = ''): Promise<string> {
    await this.page.goto(`${this.backend.address}/${query}`);
    await this.page.waitForFunction(() => ['main', 'merge'].includes(window.game?.scene() ?? ''));
    const eye = readdirSync(join(FOLDER, 'page/assets')).find((name) => /^eye-[\w-]+\.js$/.test(name));
    await this.page.addScriptTag({ type: 'module', url: `/assets/${eye}` });
    await this.page.waitForFunction(() => window.hand);
    await this.page.evaluate(() => {
      window.playClock!.isStopped = true;
    });
    await this.run(ARRIVAL);
    await this.run(LONGEST_WAY, '["main", "merge"].includes(game.scene()) && !hand.globals._loadingScene');
    await this.run(ARRIVAL);
    return this.look();
  }

  /** Seconds of the game. `until` is an expression in the page that ends them earlier. */
  async run(seconds: number, until = 'false'): Promise<void> {
    await this.page.evaluate(
      ([seconds, until]) => window.hand!.run(seconds, new Function(`return ${until}`) as () => unknown),
      [seconds, until] as const,
    );
  }

  look(): Promise<string> {
    return this.page.evaluate(() => {
      const { game, hand } = window;
      return `scene ${game.scene()}, window ${game.window()}\n${hand!.look()}`;
    });
  }

  async tap(target: Target): Promise<void> {
    const place = await this.placeOf(target);
    await this.touch('touchStart', place);
    await this.touch('touchEnd');
  }

  async drag(from: Target, to: Target): Promise<void> {
    const [start, end] = [await this.placeOf(from), await this.placeOf(to)];
    await this.touch('touchStart', start);
    for (let step = 1; step <= FINGER_STEPS; step++) {
      const way = step / FINGER_STEPS;
      await this.touch('touchMove', {
        x: start.x + (end.x - start.x) * way,
        y: start.y + (end.y - start.y) * way,
      });
    }
    await this.touch('touchEnd');
  }

  /** Taps a talk through to its end, and says what was said. */
  async hear(): Promise<string> {
    const { width, height } = this.page.viewportSize()!;
    const lines = new Set<string>();
    while (await this.page.evaluate(() => window.game.isTalking())) {
      // The first tap shows all of what is being said, the second leads on.
      await this.tap({ x: width - 89, y: height - 28 });
      lines.add(await this.page.evaluate(() => window.hand!.speech()));
      await this.tap({ x: width - 89, y: height - 28 });
      await this.run(4, 'game.isTalking()');
    }
    return [...lines].join('\n');
  }

  /** Of the merge board, by rows. */
  board(): Promise<string[][]> {
    return this.page.evaluate(() => window.game.board());
  }

  async shot(name: string): Promise<string> {
    mkdirSync(join(FOLDER, 'shots'), { recursive: true });
    const path = resolve(FOLDER, 'shots', `${name}.png`);
    await this.page.evaluate(() => window.hand!.paint());
    await this.page.screenshot({ path });
    return path;
  }

  /** Changes the saved record of a player who was opened by `?screen=…`, while the game is closed. */
  async change(edit: (record: Record<string, unknown>) => void): Promise<string> {
    const key = new URL(this.page.url()).search;
    const text = await this.page.evaluate((key) => sessionStorage.getItem(key), key);
    if (!text) throw new Error('Nothing is saved yet: run on for some seconds');
    const record = JSON.parse(text);
    edit(record);
    // From there the game can't save over it.
    await this.page.goto(`${this.backend.address}/icon.svg`);
    await this.page.evaluate(
      ([key, text]) => sessionStorage.setItem(key!, text!),
      [key, JSON.stringify(record)],
    );
    return this.open(key);
  }

  private async placeOf(target: Target): Promise<Point> {
    if (typeof target === 'object' && 'x' in target) return target;
    const place =
      typeof target === 'string'
        ? await this.page.evaluate((path) => window.hand!.placeOf(path), target)
        : await this.page.evaluate(([row, col]) => window.game.cellAt(row, col), target);
    if (!place) throw new Error(`"${target}" is not to be seen`);
    return place;
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point): Promise<void> {
    await this.finger.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [point] : [] });
    await this.run(0.05);
  }
}
