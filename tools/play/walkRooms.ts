import { config } from '#scripts/configs/config';
import { Hand } from './Hand';
import { launchBrowser } from './launchBrowser';
import { setTable } from './startSession';
import { walk } from './walk';

/** Rooms played at the same time. */
const LANES = 4;
/** Enough for all furniture of any room. */
const COINS = 100_000;
const MONEY = 1;
/** The studio begins with a lamp, from under which somebody has to be led by hand. */
const beginnings: Readonly<Record<string, number>> = { officeStudio: 20 };

const storyRooms = Object.values(config.meta.roomsConfig)
  .filter(({ rank, available }) => rank && available)
  .sort((a, b) => a.rank! - b.rank!)
  .map(({ configId }) => String(config.meta.rooms[configId]));
const wishes = process.argv.slice(2);
const rooms = wishes.length > 0 ? wishes : storyRooms;

async function play(hand: Hand, room: string): Promise<void> {
  await hand.open(`?screen=room&room=${room}&step=${beginnings[room] ?? 0}&calm`);
  await hand.page.evaluate(([id, amount]) => window.hand!.userStorage.giveResource(id, amount), [
    MONEY,
    COINS,
  ] as const);
  await walk(hand, () =>
    hand.page.evaluate(() => {
      const tasks = Object.values(window.hand!.userStorage.getCurrentRoom().tasks ?? {});
      return tasks.length > 0 && tasks.every(({ completed }) => completed);
    }),
  );
}

const { backend, table } = await setTable('.cache/walk');

async function goThrough(): Promise<void> {
  const browser = await launchBrowser();
  for (let room = rooms.shift(); room; room = rooms.shift()) {
    const context = await browser.newContext({ viewport: { width: 844, height: 390 }, hasTouch: true });
    const hand = await Hand.at(table, context);
    const end = await play(hand, room).then(
      () => 'done',
      (error: unknown) => {
        process.exitCode = 1;
        return String(error);
      },
    );
    console.log([`${room}: ${end}`, ...hand.faults].join('\n  '));
    await context.close();
  }
  await browser.close();
}

await Promise.all(Array.from({ length: LANES }, goThrough));
await backend.close();
