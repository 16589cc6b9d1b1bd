import type { Hand } from './Hand';

const WINDOW = 'Canvas/windows/window';
const SHOP = 'Canvas/panel/miniShop/frame';
const RECEIVE = `${WINDOW}/content/content/buttons/receive`;

/** Targets that lead on in the game. The first one that is visible counts. */
const ONWARD = [
  `${WINDOW}/content/content/tasks/view/rows/task/start/price/button`,
  `${WINDOW}/footer/footer/controls/button`,
  `${WINDOW}/content/content/buttons/next`,
  RECEIVE,
  'window/close',
  // In the windows of passes, `free` is the part of the screen that is clear of the notch.
  'window/free/close',
  'snowballFight/throw',
  `${SHOP}/onApply`,
  // The piece on trial may be locked. The first card isn't, as locked ones come last.
  `${SHOP}/strip/cards/card`,
  'Canvas/InterfaceComponent/openTasks',
  // Rooms of events show their next task directly.
  'Canvas/InterfaceComponent/interfaceTasks/content/task/start',
];
const EMPTY_SPOT = { x: 4, y: 120 };
/** More than any room needs. */
const MAX_STEPS = 400;
/** More than ever comes up at once. */
const MAX_WINDOWS = 40;

/** Listens to all talks and closes all windows until the player can act freely. */
export async function settle(hand: Hand): Promise<void> {
  const isFree = () => hand.page.evaluate(() => !window.game.isTalking() && window.game.window() === null);
  // Counts calm moments, as another window may open a little later.
  let freeChecks = 0;
  for (let step = 0; step < MAX_WINDOWS; step++) {
    await hand.hear();
    if (await isFree()) freeChecks++;
    else {
      await hand.tapFirst('window/free/close', RECEIVE, 'Take It', 'window/close');
      freeChecks = 0;
    }
    await hand.run(1.5);
    if (freeChecks === 3) return;
  }
  throw new Error(`Cannot close all windows and dialogs. On the screen: ${await hand.look()}`);
}

/** Listens, pays, furnishes and continues until the condition holds. */
export async function walk(
  hand: Hand,
  isThere: () => Promise<unknown>,
  atLine?: (line: string) => unknown,
): Promise<void> {
  for (let step = 0; step < MAX_STEPS; step++) {
    await hand.hear(atLine);
    if (await isThere()) return;
    // A late tap may have picked up some furniture. A tap beside it lets it go.
    if (!(await hand.tapFirst(...ONWARD))) await hand.tap(EMPTY_SPOT);
    await hand.run(2.5, 'game.isTalking()');
  }
  throw new Error(`Cannot get any further. On the screen: ${await hand.look()}`);
}
