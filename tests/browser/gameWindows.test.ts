import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const CRYSTAL = 2;
const ENERGY = 3;
const FIRST_BUTTON = 'footer/footer/controls/button';

type Action = Parameters<typeof window.gameWindows.open>[0];

const windows = () => open.page.evaluate(() => window.gameWindows.windows());
const heard = () => open.page.evaluate(() => window.gameWindows.heard);
const amountOf = (resource: number) => open.page.evaluate((id) => window.gameWindows.amountOf(id), resource);

async function visit(action: Action, size = {}, query = '') {
  open = await openPage(`/tests/browser/pages/gameWindows.html?open=${action}${query}`, size);
  await open.page.waitForFunction(() => window.gameWindows?.isReady());
}

async function tap(path: string) {
  const place = () => open.page.evaluate((name) => window.gameWindows.placeOf(name), path);
  await tapWhenStill(open.page, place);
}

async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.evaluate(() => window.gameWindows.drawn());
  await open.page.waitForTimeout(2500);
  await open.page.screenshot({ path: `${process.env.SHOTS}/${name}-${open.page.viewportSize()!.width}.png` });
}

/** The last one pauses the game, so no other could open after it. */
const aboutTheGame: readonly Action[] = [
  'SHOW_META_TASKS_WINDOW',
  'SHOW_ROOM_PROGRESS_WINDOW',
  'SHOW_PLAYER_LEVEL_WINDOW',
  'SHOW_MERGE_ITEM_LINE_WINDOW',
  'SHOW_BREAK_BUBBLE_CONFIRMATION_WINDOW',
  'SHOW_SETTINGS_WINDOW',
  'SHOW_NO_MONEY_WINDOW',
  'SHOW_EXIT_GAME_WINDOW',
  'window:showNoSnowflakes',
  'SHOW_CONNECTION_ERROR_WINDOW',
  'SHOW_TERMS_WINDOW',
  'SHOW_MANY_TABS_WINDOW',
];

const aboutThePlayer: readonly Action[] = [
  'SHOW_STUDIO_NAME_WINDOW',
  'SHOW_SELECT_LANGUAGE_WINDOW',
  'SHOW_RATING_WINDOW',
  'SHOW_RESET_PROGRESS_WINDOW',
  'SHOW_ACCOUNT_CONNECT_WITH_REWARD_WINDOW',
  'SHOW_ACCOUNT_LINK_WINDOW',
  'SHOW_FRIENDS_WINDOW',
  'SHOW_INVITE_FULLSCREEN_WINDOW',
  'SHOW_GROUP_SUBSCRIPTION_WINDOW',
  'SHOW_EARN_RUBIES_WINDOW',
  'SHOW_SUPPORT_MESSAGE_WINDOW',
  'SHOW_COMPENSATION_WINDOW',
];

test.each([
  ['the game', aboutTheGame],
  ['the player', aboutThePlayer],
])('windows about %s load on demand and open one after the other', async (_, actions) => {
  await visit(actions[0]!, { width: 1024, height: 768 });
  await shoot(actions[0]!);
  for (const action of actions.slice(1)) {
    await open.page.evaluate(async (key) => {
      await window.gameWindows.open('CLOSE_ALL_WINDOWS');
      await window.gameWindows.open(key);
    }, action);
    expect(await windows(), action).toHaveLength(1);
    await shoot(action);
  }
  expect(open.errors).toEqual([]);
});

/** Windows with a gift or a question. */
const questions: readonly Action[] = [
  'SHOW_NEW_LEVEL_WINDOW',
  'SHOW_ROOM_PROGRESS_WINDOW',
  'SHOW_AUTH_REWARDS_WINDOW',
  'SHOW_TERMS_WINDOW',
  'SHOW_USER_DATA_SELECTION_WINDOW',
  'SHOW_MANY_TABS_WINDOW',
  'window:showTechIssues',
];

test('the back key does not close windows with gifts or questions', async () => {
  await visit(questions[0]!);
  for (const action of questions) {
    await open.page.evaluate(async (key) => {
      // Some windows pause the game.
      await window.gameWindows.open('PAUSE_DIRECTOR', { pause: false });
      await window.gameWindows.open('CLOSE_ALL_WINDOWS');
      await window.gameWindows.open(key);
      await window.gameWindows.pressBackKey();
    }, action);
    expect(await windows(), action).toHaveLength(1);
  }
  expect(open.errors).toEqual([]);
});

test('an item is sold only once, even if the button is tapped twice', async () => {
  await visit('SHOW_CONFIRM_ITEM_SALE_WINDOW');
  await shoot('SHOW_CONFIRM_ITEM_SALE_WINDOW');
  const taps = [tap(FIRST_BUTTON), tap(FIRST_BUTTON)];
  await Promise.allSettled(taps);
  await expect.poll(windows).toEqual([]);
  expect(await heard()).toEqual(['sold']);
});

test('the window for a new level pays the reward once and closes', async () => {
  await visit('SHOW_NEW_LEVEL_WINDOW');
  await shoot('SHOW_NEW_LEVEL_WINDOW');
  const before = await amountOf(ENERGY);
  // While the button is appearing, a tap on it has no effect.
  await expect
    .poll(async () => {
      await tap(FIRST_BUTTON).catch(() => {});
      return heard();
    })
    .toEqual(['level paid']);
  expect(await amountOf(ENERGY)).toBeGreaterThan(before);
  expect(await windows()).toEqual([]);
});

test('of several saved games the player keeps one', async () => {
  await visit('SHOW_USER_DATA_SELECTION_WINDOW');
  await shoot('SHOW_USER_DATA_SELECTION_WINDOW');
  const second = 'content/content/cards/card:1';
  // Its button lies on the lower edge of the card.
  const { x, y } = await open.page.evaluate((name) => window.gameWindows.placeOf(name), second);
  await expect
    .poll(async () => {
      await open.page.touchscreen.tap(x, y + 72);
      return heard();
    })
    .toEqual(['kept tablet']);
  await expect.poll(windows).toEqual([]);
  expect(open.errors).toEqual([]);
});

test('another slot of the bag costs crystals, and the next one more', async () => {
  await visit('SHOW_INVENTORY_WINDOW');
  await shoot('SHOW_INVENTORY_WINDOW');
  const before = await amountOf(CRYSTAL);
  // The first two slots that aren't the player's yet.
  await tap('content/content/slots/view/cards/card:5');
  await expect.poll(() => amountOf(CRYSTAL)).toBe(before - 40);
  // The next slot comes up in the same place, where a quick second tap buys nothing.
  await expect
    .poll(async () => {
      await tap('content/content/slots/view/cards/card:6');
      return amountOf(CRYSTAL);
    })
    .toBe(before - 40 - 50);
  expect(open.errors).toEqual([]);
});

test('the player types a name for the studio, which cannot contain quotation marks', async () => {
  await visit('SHOW_STUDIO_NAME_WINDOW');
  const name = () => open.page.evaluate(() => window.gameWindows.param('studioName'));
  // The player has the default name already, but the field is still empty.
  expect(await name()).toBe('My Design Studio');
  await tap('content/content/field');
  await open.page.keyboard.type('"');
  await tap(FIRST_BUTTON);
  expect([await name(), await windows()]).toEqual(['My Design Studio', ['playerNameMetaWindow']]);
  await tap('content/content/field');
  await open.page.keyboard.type('Quiet Corner');
  await tap(FIRST_BUTTON);
  await expect.poll(windows).toEqual([]);
  expect(await name()).toBe('Quiet Corner');
});

test('a friend’s present is taken once, however often it is tapped', async () => {
  await visit('SHOW_FRIENDS_WINDOW');
  const [friendButton, mailButton] = ['buttons/button', 'button'].map(
    (button) => `content/content/pages/tab/available/list/rows/row/${button}`,
  );
  // The list of friends is open first. The tap fails until it has loaded.
  await expect.poll(() => tap(friendButton).then(() => 'there')).toBe('there');
  // The closed tab is drawn below the page, so it comes first in the tree.
  await tap('content/content/strip/tab:0');
  const before = await amountOf(ENERGY);
  await Promise.all([tap(mailButton), tap(mailButton)]);
  await expect.poll(() => amountOf(ENERGY)).toBe(before + 10);
  await open.page.waitForTimeout(1000);
  await shoot('friends-mail');
  expect([await amountOf(ENERGY), await windows(), open.errors]).toEqual([before + 10, ['friends'], []]);
});

test('from the journal the player opens the next room', async () => {
  // Four rooms of the story are done.
  await visit('SHOW_JOURNAL_WINDOW', {}, '&done=4');
  await shoot('SHOW_JOURNAL_WINDOW');
  // The padlock jumps off first; before that, a tap doesn't open the room.
  await expect
    .poll(async () => {
      await tap('body/content/content/rooms/rooms/view/strip/cards/card:1').catch(() => {});
      return heard();
    })
    .toEqual(['sceneManagerChangeScene']);
  await expect.poll(windows).toEqual([]);
  expect(open.errors).toEqual([]);
});
