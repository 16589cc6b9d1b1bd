import type { Hand } from './Hand';

const WINDOW = 'Canvas/windows/window';
const SHOP = 'Canvas/panel/miniShop/frame';
const RECEIVE = `${WINDOW}/content/content/buttons/receive`;

/** Where the game goes on, whatever else it shows: the first of these that is there. */
const ONWARD = [
  `${WINDOW}/content/content/tasks/view/rows/task/start/price/button`,
  `${WINDOW}/footer/footer/controls/button`,
  `${WINDOW}/content/content/buttons/next`,
  RECEIVE,
  'window/close',
  'window/free/close',
  'snowballFight/throw',
  `${SHOP}/onApply`,
  // What is offered first may be locked, and nothing then but to choose another one.
  `${SHOP}/strip/cards/card`,
  'Canvas/InterfaceComponent/openTasks',
  // Rooms of events have their next task in sight.
  'Canvas/InterfaceComponent/interfaceTasks/content/task/start',
];
const BESIDE = { x: 4, y: 120 };
/** More than any room needs. */
const MOST_STEPS = 400;
/** More than ever comes up at once. */
const MOST_WINDOWS = 40;

/** Lets everybody say and give what they want to, until the scene is the player's. */
export async function settle(hand: Hand): Promise<void> {
  const isFree = () => hand.page.evaluate(() => !window.game.isTalking() && window.game.window() === null);
  // Something may come up a moment later.
  let calm = 0;
  for (let step = 0; step < MOST_WINDOWS; step++) {
    await hand.hear();
    if (await isFree()) calm++;
    else {
      await hand.tapFirst('window/free/close', RECEIVE, 'Take It', 'window/close');
      calm = 0;
    }
    await hand.run(1.5);
    if (calm === 3) return;
  }
  throw new Error(`This doesn't go away:\n${await hand.look()}`);
}

/** Listens, pays, furnishes and goes on until he is there. */
export async function walk(
  hand: Hand,
  isThere: () => Promise<unknown>,
  atLine?: (line: string) => unknown,
): Promise<void> {
  for (let step = 0; step < MOST_STEPS; step++) {
    await hand.hear(atLine);
    if (await isThere()) return;
    // A tap that came too late has taken hold of some furniture: one beside it lets it go.
    if (!(await hand.tapFirst(...ONWARD))) await hand.tap(BESIDE);
    await hand.run(2.5, 'game.isTalking()');
  }
  throw new Error(`The way ends here:\n${await hand.look()}`);
}
