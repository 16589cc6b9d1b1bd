import type { Page } from 'playwright-core';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { Finger, type Point } from '#tools/play/Finger';
import { PAGE_TIMEOUT } from '#tools/play/launchBrowser';

type Cell = readonly [row: number, col: number];

/**
 * The bottom right corner of a page of 844 × 390, with the button that continues a dialog and, later, the one
 * to the board.
 */
const ONWARD = { x: 755, y: 362 };
/** Buttons, by their paths in the scene. */
const BACK = 'Canvas/layout/topBlock/back';
const TO_BOARD = 'Canvas/InterfaceComponent/playMerge';
const TASKS = 'Canvas/InterfaceComponent/openTasks';
/** The item that gives others when it is tapped. */
const SOURCE = 'design-box-4';
/** Milliseconds that a hand needs for a move. */
const MOVE = 700;
/** Milliseconds after which a touch without effect is repeated. */
const RETRY_DELAY = 700;
/** Milliseconds between two checks whether a touch has had its effect. */
const CHECK_INTERVAL = 50;

/** Plays the game on the built page, with touches like a player's. */
export class Player {
  private readonly finger: Promise<Finger>;

  constructor(private readonly page: Page) {
    this.finger = Finger.on(page);
  }

  /** Waits until somebody's words can be read. They may begin while the curtain still hides them. */
  async waitsForSpeech(): Promise<void> {
    const canBeRead = () => window.game?.isTalking() && !window.game.isCovered();
    await this.page.waitForFunction(canBeRead, null, { polling: 50 });
    await this.page.evaluate(() => window.game.picturesShown());
  }

  async waitsForRoom(): Promise<void> {
    await this.page.waitForFunction(() => window.game?.scene() === 'main' && !window.game.isCurtainClosed());
  }

  /** Taps through the story's first dialogs, and then on the button to the board. */
  async goesToTheBoard(): Promise<void> {
    await this.tapsUntil('merge', async () => ONWARD);
    await this.waitsForBoard();
  }

  /** Plays the first two lessons: merges up to the first order, and takes one more item out of the box. */
  async playsFirstLessons(): Promise<void> {
    await this.drags([3, 5], [3, 4], 'design-box-2');
    await this.drags([3, 4], [3, 3], 'design-box-3');
    await this.drags([3, 3], [2, 4], 'design-box-4');
    // The only `design-tool-1` so far is under a web until another is merged with it. The box gives others.
    const [webbed] = await this.cellsOf('design-tool-1');
    await this.repeats(
      async () => this.tap(await this.pointOf([2, 4])),
      async () => (await this.cellsOf('design-tool-1')).length > 1,
    );
    await this.waitsForBoard();
    const free = (await this.cellsOf('design-tool-1')).find((cell) => String(cell) !== String(webbed))!;
    const [other] = await this.cellsOf('design-tool-2');
    await this.drags(free, webbed!, 'design-tool-2');
    await this.drags(webbed!, other!, 'design-tool-3');
    await this.repeats(
      () => this.tapNode('Canvas/layout/middle/leftBlock/ordersHand'),
      () => this.page.evaluate((id) => window.game.amountOf(id) > 0, resourcesEnum.money),
    );
    // The second lesson lets the player leave only after the box has given one more thing.
    const things = async () =>
      (await this.page.evaluate(() => window.game.board())).flat().filter(Boolean).length;
    const before = await things();
    await this.repeats(
      async () => this.tap(await this.pointOf([2, 4])),
      async () => (await things()) > before,
    );
  }

  goesBack(): Promise<void> {
    return this.tapsUntil('main', () => this.placeOf(BACK));
  }

  async returnsToBoard(): Promise<void> {
    await this.tapsUntil('merge', () => this.placeOf(TO_BOARD));
    await this.waitsForBoard();
  }

  /** Merges for this many milliseconds. When no two things are alike, he takes another one out of the box. */
  async merges(time: number): Promise<void> {
    const end = Date.now() + time;
    while (Date.now() < end) {
      const cells = new Map<string, Cell>();
      const board = await this.page.evaluate(() => window.game.board());
      let pair: [Cell, Cell] | undefined;
      for (const [row, items] of board.entries())
        for (const [col, item] of items.entries()) {
          const other = item && cells.get(item);
          if (other) pair = [[row, col], other];
          else cells.set(item, [row, col]);
        }
      if (pair) await (await this.finger).drag(await this.pointOf(pair[0]), await this.pointOf(pair[1]));
      else await this.tap(await this.pointOf(cells.get(SOURCE)!));
      await this.page.waitForTimeout(MOVE);
    }
  }

  async opensTasks(): Promise<void> {
    await this.repeats(
      () => this.tapNode(TASKS),
      () => this.page.evaluate(() => !!window.game.window()),
    );
  }

  /** Opens the window with the room's tasks, and waits for its pictures. */
  async loadsTasks(): Promise<void> {
    await this.opensTasks();
    await this.page.waitForFunction(() => window.game.isWindowShown());
  }

  async closesWindow(): Promise<void> {
    await this.repeats(
      () => this.tapNode('close'),
      () => this.page.evaluate(() => !window.game.window()),
    );
  }

  private scene(): Promise<string | undefined> {
    return this.page.evaluate(() => window.game.scene());
  }

  private placeOf(path: string): Promise<Point | null> {
    return this.page.evaluate((path) => window.game.placeOf(path), path);
  }

  private async tap({ x, y }: Point): Promise<void> {
    await this.page.touchscreen.tap(x, y);
  }

  private async tapNode(path: string): Promise<void> {
    const place = await this.placeOf(path);
    if (place) await this.tap(place);
  }

  /**
   * Taps until the next scene can be touched. The page itself checks for this, as questions from outside slow
   * it down more.
   */
  private async tapsUntil(next: string, where: () => Promise<Point | null>): Promise<void> {
    const end = Date.now() + PAGE_TIMEOUT;
    const isThere = () =>
      this.page
        .waitForFunction((next) => window.game.scene() === next, next, { timeout: RETRY_DELAY, polling: 100 })
        .then(
          () => true,
          () => false,
        );
    do {
      if (Date.now() > end) throw new Error(`The player cannot get to the scene "${next}"`);
      const place = await where();
      if (place) await this.tap(place);
    } while (!(await isThere()));
    await this.page.waitForFunction(() => !window.game.isCurtainClosed(), null, { polling: 100 });
  }

  /** Touches again until it has worked, as the game doesn't always listen. */
  private async repeats(touch: () => Promise<void>, isDone: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + PAGE_TIMEOUT;
    while (!(await isDone())) {
      if (Date.now() > end) throw new Error(`The player is stuck in the scene "${await this.scene()}"`);
      await touch();
      // Checked often, so that what the game does afterwards isn't measured.
      for (let waited = 0; waited < RETRY_DELAY && !(await isDone()); waited += CHECK_INTERVAL)
        await this.page.waitForTimeout(CHECK_INTERVAL);
    }
  }

  private async waitsForBoard(): Promise<void> {
    await this.page.waitForFunction(() => window.game.isBoardReady(), null, { polling: 100 });
  }

  private async cellsOf(type: string): Promise<Cell[]> {
    const board = await this.page.evaluate(() => window.game.board());
    return board.flatMap((items, row) =>
      items.flatMap((item, col): Cell[] => (item === type ? [[row, col]] : [])),
    );
  }

  private pointOf(cell: Cell): Promise<Point> {
    return this.page.evaluate(([row, col]) => window.game.cellAt(row, col), cell);
  }

  private async drags(from: Cell, to: Cell, result: string): Promise<void> {
    await this.repeats(
      async () => (await this.finger).drag(await this.pointOf(from), await this.pointOf(to)),
      async () => (await this.cellsOf(result)).some((cell) => String(cell) === String(to)),
    );
    await this.waitsForBoard();
  }
}
