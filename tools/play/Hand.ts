import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { takeClock } from './clock';
import { Finger, type Point } from './Finger';
import { PAGE_TIMEOUT } from './launchBrowser';

/**
 * A node, by its path, the end of it or its text; a cell of the board, by row and column; or a place on the
 * page.
 */
export type Target = string | readonly [row: number, col: number] | Point;

/** The built page that a hand plays on: its address and its folder. */
interface BuiltPage {
  address: string;
  folder: string;
}

interface HandOptions {
  /** The game's time when it starts, like "2026-10-30T12:00". By default the real one. */
  date?: string;
  /** Loads pictures all the time, as for a player, and not only for a photo. */
  isSeen?: boolean;
}

/** Seconds that a new scene needs to build itself. */
const ARRIVAL_TIME = 3;
/** Seconds after which nothing more can be expected. */
const TIMEOUT = 60;
const DRAG_STEPS = 8;

/** Tells the page that nobody sees it. Runs before anything else does. */
export const markUnseen = (): void => {
  window.viewer = { isWatching: false };
};

/** Plays the built game. It stands still between the moves and hurries during them. */
export class Hand {
  readonly faults: string[] = [];

  private readonly finger: Promise<Finger>;

  private constructor(
    readonly page: Page,
    private readonly builtPage: BuiltPage,
  ) {
    this.finger = Finger.on(page, async () => {
      // One frame, in which the game handles the touch.
      await this.run(0.05);
    });
    page.on('pageerror', (error) => this.faults.push(String(error.stack)));
    page.on('console', (message) => {
      if (message.type() === 'error') this.faults.push(message.text());
    });
  }

  static async at(
    builtPage: BuiltPage,
    context: BrowserContext,
    { date = '', isSeen = false }: HandOptions = {},
  ): Promise<Hand> {
    // The tools are compiled with a helper that names functions, which no page has.
    await context.addInitScript('globalThis.__name = (it) => it');
    await context.addInitScript(takeClock, date);
    if (!isSeen) await context.addInitScript(markUnseen);
    const page = await context.newPage();
    page.setDefaultTimeout(PAGE_TIMEOUT);
    return new Hand(page, builtPage);
  }

  /** Starts the game, and kills a running one. `?screen=…` begins with a player who has come further. */
  async open(query = ''): Promise<string> {
    await this.page.goto(new URL(query, this.builtPage.address).href);
    await this.page.waitForFunction(() => ['main', 'merge'].includes(window.game?.scene() ?? ''));
    const commands = readdirSync(join(this.builtPage.folder, 'assets')).find((name) =>
      /^pageCommands-[\w-]+\.js$/.test(name),
    );
    await this.page.addScriptTag({ type: 'module', url: `/assets/${commands}` });
    await this.page.waitForFunction(() => window.hand);
    await this.page.evaluate(() => window.playClock!.stop());
    await this.run(ARRIVAL_TIME);
    await this.waitFor(
      '["main", "merge"].includes(game.scene()) && !hand.globals._loadingScene && !game.isCurtainClosed()',
    );
    await this.run(ARRIVAL_TIME);
    return this.look();
  }

  /** False until the game is opened. */
  hasGame(): Promise<boolean> {
    return this.page.evaluate(() => Boolean(window.hand));
  }

  /** Kills the game a second later, as if the player left in the middle of something, and starts it again. */
  async comeBack(query = ''): Promise<void> {
    await this.run(1);
    await this.open(query);
  }

  /** Runs the game for some seconds, or until this expression in the page holds. Returns whether it does. */
  run(seconds: number, until = 'false'): Promise<boolean> {
    return this.page.evaluate(
      ([seconds, until]) => window.hand!.run(seconds, new Function(`return ${until}`) as () => unknown),
      [seconds, until] as const,
    );
  }

  /** Lets the game run on until this expression in the page holds. */
  async waitFor(condition: string, seconds = TIMEOUT): Promise<void> {
    if (await this.run(seconds, condition)) return;
    throw new Error(
      `Timed out after ${seconds} s waiting for: ${condition}\nOn the screen: ${await this.look()}`,
    );
  }

  look(): Promise<string> {
    return this.page.evaluate(() => {
      const { game, hand } = window;
      return `scene ${game.scene()}, window ${game.window()}\n${hand!.look()}`;
    });
  }

  /** Returns the sounds played since the last call. */
  listen(): Promise<string[]> {
    return this.page.evaluate(() => window.hand!.listen());
  }

  async tap(target: Target): Promise<void> {
    const place = await this.find(target);
    if (!place) throw new Error(`"${target}" is not on the screen`);
    await (await this.finger).tap(place);
  }

  /** Taps on the first visible one of these targets and returns it. */
  async tapFirst(...targets: string[]): Promise<string | undefined> {
    for (const target of targets) {
      const place = await this.find(target);
      if (!place) continue;
      await this.tap(place);
      return target;
    }
    return undefined;
  }

  /** Repeats an action until it has worked, as somebody who talks may use up the tap. */
  async tryUntil(isDone: () => Promise<boolean>, act: () => Promise<unknown>): Promise<void> {
    for (let tries = 0; !(await isDone()); tries++) {
      if (tries === 20) throw new Error(`The action has no effect. On the screen: ${await this.look()}`);
      await act();
      await this.run(2);
    }
  }

  /** Presses a button in a dialog that the phone shows over the game, such as its store's. */
  async answer(button: string): Promise<void> {
    const isThere = `[...document.querySelectorAll("dialog button")].some((one) => one.textContent === ${JSON.stringify(button)})`;
    await this.waitFor(isThere);
    await this.page.getByRole('button', { name: button, exact: true }).click();
  }

  async drag(from: Target, to: Target): Promise<void> {
    const [start, end] = [await this.find(from), await this.find(to)];
    if (!start || !end) throw new Error(`"${start ? to : from}" is not on the screen`);
    await (await this.finger).drag(start, end, DRAG_STEPS);
  }

  /** Taps through a talk to its end, and returns what was said. */
  async hear(atLine: (line: string) => unknown = () => {}): Promise<string> {
    const { width, height } = this.page.viewportSize()!;
    /** Where a dialog has its button to continue. */
    const next = { x: width - 89, y: height - 28 };
    const lines: string[] = [];
    while (await this.page.evaluate(() => window.game.isTalking())) {
      // The first tap shows the whole sentence, the second one continues.
      await this.tap(next);
      const line = await this.page.evaluate(() => window.hand!.speech());
      if (line && line !== lines.at(-1)) {
        lines.push(line);
        await atLine(line);
      }
      // A sentence that a tap has completed stays for a moment.
      await this.run(0.3);
      // In a lesson, only a tap on the highlighted thing continues.
      const lit = await this.page.evaluate(() => {
        const layer = window.hand!.find('CinematicManager/tutorialFrontLayer');
        return layer?.children.find((thing) => thing.activeInHierarchy)?.name;
      });
      await this.tap((lit && (await this.find(`tutorialFrontLayer/${lit}`))) || next);
      // After the last words, somebody else may begin to speak a little later.
      await this.run(4, 'game.isTalking()');
    }
    return lines.join('\n');
  }

  /** Returns the merge board, row by row. */
  board(): Promise<string[][]> {
    return this.page.evaluate(() => window.game.board());
  }

  /** All that is saved of a player who was opened by `?screen=…`. */
  async record(): Promise<SavedData> {
    const text = await this.page.evaluate(async () => {
      await window.game.saved();
      return sessionStorage.getItem(location.search);
    });
    if (!text) throw new Error('Nothing is saved yet: let the game run for a few more seconds');
    return JSON.parse(text);
  }

  /** Closes the game, changes the record of a player who was opened by `?screen=…`, and opens it again. */
  async change(edit: (record: SavedData) => void): Promise<string> {
    const { pathname, search: key } = new URL(this.page.url());
    const record = await this.record();
    edit(record);
    // On this address the game can't overwrite the change.
    await this.page.goto(new URL('/icon.svg', this.builtPage.address).href);
    await this.page.evaluate(
      ([key, text]) => sessionStorage.setItem(key!, text!),
      [key, JSON.stringify(record)],
    );
    return this.open(pathname + key);
  }

  /** Sets the game's clock to this time, like "2026-11-02T10:05". The game isn't restarted. */
  async travelTo(date: string): Promise<void> {
    await this.page.evaluate((date) => {
      window.playClock!.passed += Date.parse(date) - Date.now();
    }, date);
  }

  /** Returns null as long as the target isn't visible. */
  async find(target: Target): Promise<Point | null> {
    if (typeof target === 'object' && 'x' in target) return target;
    return typeof target === 'string'
      ? this.page.evaluate((name) => window.game.placeOf(name) ?? window.game.placeOfWords(name), target)
      : this.page.evaluate(([row, col]) => window.game.cellAt(row, col), target);
  }

  async photograph(path?: string): Promise<Buffer> {
    await this.page.evaluate(() => window.hand!.paint());
    return this.page.screenshot({ path });
  }
}
