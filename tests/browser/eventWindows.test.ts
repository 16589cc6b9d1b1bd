import { afterEach, expect, test } from 'vitest';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

const RECEIVE = 'content/content/buttons/receive';
const LEAVE = 'content/content/buttons/leave';
const OKAY = 'footer/footer/controls/button';
const CLOSE = 'close';
/** What the page notes when a gift is taken: the payment, then the window's callback. */
const PAID = ['paid', 'taken'];
const PAID_AND_HOME = [...PAID, 'backToLastRoom'];

/** How the player leaves a window. */
interface Exit {
  /** What the player taps until the window is closed. */
  out: string;
  /** What `gameWindows.heard` must contain afterwards. */
  hears?: readonly string[];
}

const gift: Exit = { out: RECEIVE, hears: PAID };
const win: Exit = { out: RECEIVE, hears: PAID_AND_HOME };
const fail: Exit = { out: LEAVE, hears: ['taken', 'backToLastRoom'] };
const text: Exit = { out: OKAY };
const plain: Exit = { out: CLOSE };

const exits: Readonly<Record<string, Exit>> = {
  SHOW_HALLOWEEN_EVENT_INTRO_WINDOW: gift,
  SHOW_HALLOWEEN_EVENT_LEVEL_WINDOW: plain,
  SHOW_HALLOWEEN_EVENT_FINAL_WIN_WINDOW: win,
  SHOW_HALLOWEEN_EVENT_FINAL_FAIL_WINDOW: fail,
  'event:showHalloweenInfo': text,
  SHOW_XMAS_EVENT_INTRO_WINDOW: gift,
  SHOW_XMAS_EVENT_LEVEL_WINDOW: plain,
  SHOW_XMAS_EVENT_INFO_WINDOW: text,
  SHOW_XMAS_EVENT_FINAL_WIN_WINDOW: win,
  SHOW_XMAS_EVENT_FINAL_FAIL_WINDOW: fail,
  SHOW_NEW_YEAR_EVENT_INTRO_WINDOW: gift,
  SHOW_NEW_YEAR_EVENT_LEVEL_WINDOW: plain,
  SHOW_NEW_YEAR_EVENT_PHOTO_WINDOW: gift,
  'event:showNewYearInfo': text,
  'event:showNewYearFailWindow': fail,
  SHOW_OFFICE_PARTY_NEW_EVENT_INTRO_WINDOW: { out: 'content/content/start', hears: PAID },
  SHOW_OFFICE_PARTY_NEW_EVENT_FINAL_WIN_WINDOW: win,
  'event:showOfficePartyNewLevel': plain,
  'event:showOfficePartyNewInfo': text,
  'event:showOfficePartyNewFailWindow': fail,
  SHOW_GARDEN_PARTY_EVENT_INTRO_WINDOW: gift,
  SHOW_GARDEN_PARTY_EVENT_FINAL_WIN_WINDOW: win,
  'event:showGardenPartyLevel': plain,
  'event:showGardenPartyInfo': text,
  'event:showGardenPartyFailWindow': fail,
  'event:askBeforeEnd': { out: 'content/content/buttons/return' },
  SHOW_EASTER_INTRO_WINDOW: gift,
  SHOW_EASTER_WIN_WINDOW: gift,
  SHOW_EASTER_FAIL_WINDOW: { out: LEAVE, hears: ['taken'] },
  'event:showEasterProgress': plain,
  'event:showEasterInfo': text,
  SHOW_SWIM_DAY_MAIN_WINDOW: plain,
  'event:showSwimDayInfo': text,
  'event:showSwimDayNewLevel': gift,
  SHOW_EVENT_TEASER_WINDOW: plain,
  SHOW_EARN_RUBIES_WINDOW: text,

  SHOW_WINTER_BATTLE_PASS_START_WINDOW: text,
  SHOW_CHAMPIONSHIP_START_WINDOW: text,
  SHOW_BOARD_GAME_START_WINDOW: text,
  SHOW_BOARD_GAME_END_NO_REWARDS_WINDOW: text,
  SHOW_PRECISE_THROW_START_WINDOW: text,

  SHOW_CAPTAIN_JETTY_CHAPTER_COMPLETE_WINDOW: gift,
  SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW: { out: 'content/content/go' },
  SHOW_SURFER_WEDDING_CHAPTER_COMPLETE_WINDOW: gift,
  SHOW_SURFER_WEDDING_KISS_WINDOW: text,
  SHOW_RUDUR_GALLERY_CHAPTER_COMPLETE_WINDOW: gift,
  SHOW_OLD_THEATRE_CHAPTER_COMPLETE_WINDOW: gift,
  SHOW_MUSIC_BAR_CHAPTER_COMPLETE_WINDOW: gift,

  SHOW_LONG_ORDER_INTRO_WINDOW: gift,
  SHOW_LONG_ORDER_COMPLETE_WINDOW: { out: 'content/content/background' },
  SHOW_LONG_ORDER_END_WINDOW: gift,
  SHOW_RUDUR_LONG_ORDER_INTRO_WINDOW: gift,
  SHOW_RUDUR_LONG_ORDER_COMPLETE_WINDOW: { out: 'content/content/background' },
  SHOW_RUDUR_LONG_ORDER_END_WINDOW: gift,
  SHOW_EVA_LONG_ORDER_INTRO_WINDOW: gift,
  SHOW_EVA_LONG_ORDER_COMPLETE_WINDOW: { out: 'content/content/background' },
  SHOW_EVA_LONG_ORDER_END_WINDOW: gift,

  SHOW_MAKEOVER_EVENT_ROOM_1_INTRO_WINDOW: gift,
  SHOW_MAKEOVER_EVENT_ROOM_2_INTRO_WINDOW: gift,
  SHOW_MAKEOVER_EVENT_ROOM_3_INTRO_WINDOW: gift,
  SHOW_MAKEOVER_EVENT_ROOM_WIN_WINDOW: win,
  SHOW_MAKEOVER_3_WIN_WINDOW: win,
  SHOW_MAKEOVER_1_EVENT_LEVEL_WINDOW: plain,
  SHOW_MAKEOVER_EVENT_LEVEL_WINDOW: plain,
  SHOW_MAKEOVER_3_EVENT_LEVEL_WINDOW: plain,
  OPEN_MAKEOVER_2_ANNOUNCEMENT_SKIP_WINDOW: plain,
  OPEN_MAKEOVER_3_ANNOUNCEMENT_SKIP_WINDOW: plain,
  showMakeoverStatusWindow: plain,
  SHOW_MAKEOVER_COMPLETED_WINDOW: { out: OKAY, hears: PAID_AND_HOME },
  'event:showMakeoverInfo': text,
  'event:showMakeover1FailWindow': fail,
  SHOW_MAKEOVER_RUDUR_1_INTRO_WINDOW: gift,
  SHOW_MAKEOVER_RUDUR_2_INTRO_WINDOW: gift,
  SHOW_MAKEOVER_RUDUR_3_INTRO_WINDOW: gift,
  SHOW_MAKEOVER_RUDUR_3_WIN_WINDOW: win,
  SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW: fail,
  SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW: fail,
  SHOW_MAKEOVER_RUDUR_1_EVENT_LEVEL_WINDOW: plain,
  SHOW_MAKEOVER_RUDUR_2_EVENT_LEVEL_WINDOW: plain,
  SHOW_MAKEOVER_RUDUR_3_EVENT_LEVEL_WINDOW: plain,
  OPEN_MAKEOVER_RUDUR_2_ANNOUNCEMENT_SKIP_WINDOW: plain,
  OPEN_MAKEOVER_RUDUR_3_ANNOUNCEMENT_SKIP_WINDOW: plain,
  showMakeoverRudurStatusWindow: plain,
  SHOW_MAKEOVER_RUDUR_COMPLETED_WINDOW: { out: OKAY, hears: PAID_AND_HOME },
  'event:showMakeoverRudurInfo': text,

  SHOW_ART_GALLERY_INTRO_WINDOW: gift,
  SHOW_ART_GALLERY_2025_INTRO_WINDOW: gift,
  SHOW_PHOTO_GALLERY_INTRO_WINDOW: gift,
  SHOW_ART_GALLERY_INFO_WINDOW: text,
  SHOW_ART_GALLERY_2025_INFO_WINDOW: text,
  SHOW_PHOTO_GALLERY_INFO_WINDOW: text,
  SHOW_ART_GALLERY_FAIL_WINDOW: text,
  SHOW_ART_GALLERY_2025_FAIL_WINDOW: text,
  SHOW_PHOTO_GALLERY_FAIL_WINDOW: text,
  SHOW_ART_GALLERY_2025_TIMER_INFO_WINDOW: plain,
  SHOW_NO_ART_GALLERY_POINT_WINDOW: plain,
  SHOW_NO_PHOTO_GALLERY_POINT_WINDOW: plain,
  SHOW_NO_ART_GALLERY_2025_POINT_WINDOW: plain,
  SHOW_ART_GALLERY_WIN_WINDOW: win,
  SHOW_ART_GALLERY_2025_WIN_WINDOW: gift,
  SHOW_PHOTO_GALLERY_WIN_WINDOW: win,
  SHOW_ART_GALLERY_STAGE_REWARD_WINDOW: gift,
  SHOW_ART_GALLERY_2025_STAGE_REWARD_WINDOW: gift,
  SHOW_ART_GALLERY_2025_PAINTING_COMPLETE_WINDOW: gift,
  SHOW_PHOTO_GALLERY_STAGE_REWARD_WINDOW: gift,

  SHOW_COMPENSATION_WINDOW: { out: 'content/content/button', hears: PAID },
  SHOW_SUPPORT_MESSAGE_WINDOW: { out: 'content/content/button' },
  // This gift is paid by the action that opens the window.
  'event:showWelcomeBack': { out: 'content/content/button', hears: ['taken'] },
  SHOW_GAME_BIRTHDAY_WINDOW: { out: 'body/content/content/tap', hears: PAID },
  SHOW_REWARDS_LIST_WINDOW: plain,
};

const windows = () => open.page.evaluate(() => window.gameWindows.windows());

async function tap(path: string) {
  const { x, y } = await open.page.evaluate((name) => window.gameWindows.placeOf(name), path);
  await open.page.touchscreen.tap(x, y);
}

/** If `SHOTS` names a folder, saves a screenshot there once the window's animations are over. */
async function shoot(name: string) {
  if (!process.env.SHOTS) return;
  await open.page.waitForTimeout(name.includes('COMPLETED') ? 5000 : 1800);
  const { width } = open.page.viewportSize()!;
  await open.page.screenshot({ path: `${process.env.SHOTS}/${name.replace(':', '-')}-${width}.png` });
}

/**
 * Opens and closes a window. Returns what went wrong, if anything, and leaves an empty screen for the next
 * one.
 */
async function openAndLeave(name: string, { out, hears = [] }: Exit): Promise<string | undefined> {
  try {
    await open.page.evaluate((action) => {
      window.gameWindows.heard.length = 0;
      return window.gameWindows.open(action);
    }, name);
    expect(await windows()).toHaveLength(1);
    await shoot(name);
    // A player who taps too early, too late or too often gets the reward exactly once.
    const leave = async () => {
      await tap(out).catch(() => {});
      return windows();
    };
    await expect.poll(leave).toEqual([]);
    await expect.poll(() => open.page.evaluate(() => window.gameWindows.heard)).toEqual(hears);
    return undefined;
  } catch (error) {
    await open.page.evaluate(() => window.gameWindows.open('CLOSE_ALL_WINDOWS'));
    return String(error).slice(0, 300);
  }
}

/** `ONLY=PARTY,GALLERY` limits the test to windows with these words in their names. */
const only = process.env.ONLY?.split(',');
const wanted = Object.entries(exits).filter(([name]) => !only || only.some((part) => name.includes(part)));

test.each([
  ['a phone', { width: 844, height: 390 }],
  ['a tablet', { width: 1024, height: 768 }],
])('on %s every event window opens, pays once and can be closed', async (_, size) => {
  open = await openPage('/tests/browser/pages/gameWindows.html', size);
  await open.page.waitForFunction(() => window.gameWindows);
  const faults: string[] = [];
  for (const [name, exit] of wanted) {
    const fault = await openAndLeave(name, exit);
    if (fault) faults.push(`${name}: ${fault}`);
  }
  expect(faults).toEqual([]);
  // On a busy machine, flying rewards may time out. They are then moved to their targets at once.
  expect(open.errors.filter((error) => !error.includes('Animation timed out'))).toEqual([]);
});
