import { afterAll, afterEach, expect, test } from 'vitest';
import { PATIENCE, type Point } from './boardHand';
import { closeBrowser, type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const WORDS = 'CinematicManager/dialogManager/DialogBlock/textField/bubble/words';
const WINDOW = 'Canvas/windows/window';
const NAME_WINDOW = 'playerNameMetaWindow';
const LONG = { timeout: 180_000, interval: 400 };

const placeOf = (path: string) => open.page.evaluate((path) => window.game.placeOf(path), path);
const texts = (path?: string) => open.page.evaluate((path) => window.game.texts(path), path);
const currentWindow = () => open.page.evaluate(() => window.game?.window());
const tap = ({ x, y }: Point) => open.page.touchscreen.tap(x, y);

async function enter(room: string, query: string) {
  open = await openPage(`/?screen=room&room=${room}&${query}`);
  await expect.poll(() => open.page.evaluate(() => window.game?.scene()), PATIENCE).toBe('main');
}

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/stories-${name}.png` });
}

const START = `${WINDOW}/content/content/tasks/view/rows/task/start`;
/** Where the game goes on, whatever else it shows: the first of these that is there. */
const ONWARD = [
  `${WINDOW}/footer/footer/controls/button`,
  `${WINDOW}/content/content/buttons/next`,
  `${WINDOW}/close`,
  'Canvas/panel/miniShop/frame/onApply',
  'Canvas/InterfaceComponent/openTasks',
];

interface Line {
  text: string;
  /** Whether the one who is watched stands in the room. */
  isHere: boolean;
}

/** A player who taps on, and sees who is there at each line. */
function listener(character: string) {
  const lines: Line[] = [];
  let looks = 0;
  const person = `Canvas/room/room/furniture/items/${character}`;
  return async () => {
    const [text] = await texts(WORDS);
    if (text) {
      const line = { text: text.trim(), isHere: Boolean(await placeOf(person)) };
      // It is written letter by letter.
      if (lines.length > 0 && line.text.startsWith(lines.at(-1)!.text)) lines.pop();
      lines.push(line);
      const { width, height } = open.page.viewportSize()!;
      await tap({ x: width - 89, y: height - 28 });
      return lines;
    }
    // The list is there before its rows, and stays empty when all is done.
    const isWaiting = (await currentWindow()) === 'tasksList' && !(await placeOf(START));
    looks = isWaiting ? looks + 1 : 0;
    if (isWaiting && looks < 5) return lines;
    const ways = [START, ...ONWARD];
    for (const path of ways) {
      const place = await placeOf(path);
      if (!place) continue;
      await tap(place);
      break;
    }
    return lines;
  };
}

/** When somebody came and went, without the lines in between. */
const comings = (lines: readonly Line[]) =>
  lines.map(({ isHere }) => isHere).filter((isHere, i, all) => isHere !== all[i - 1]);

test('the doorplate is hung, and the name that the player types stands on it', async () => {
  await enter('officeFrontYard', 'done=5');
  const goOn = listener('Character_Doravi');
  const askForName = async () => {
    if ((await currentWindow()) !== NAME_WINDOW) await goOn();
    return currentWindow();
  };
  await expect.poll(askForName, LONG).toBe(NAME_WINDOW);
  await expect.poll(() => placeOf(`${WINDOW}/content/content/field`), PATIENCE).toBeTruthy();
  await open.page.waitForTimeout(1000);
  await tap((await placeOf(`${WINDOW}/content/content/field`))!);
  await open.page.keyboard.press('Control+A');
  await open.page.keyboard.type('Nest & Nail');
  await tap((await placeOf(`${WINDOW}/footer/footer/controls/button`))!);
  await expect.poll(currentWindow, PATIENCE).not.toBe(NAME_WINDOW);
  await expect.poll(() => texts('Canvas/room'), PATIENCE).toContain('Nest & Nail');
  await shoot('doorplate');
  expect(open.errors).toEqual([]);
}, 300_000);

test('the doorbell rings, Ravadu comes in with the third line and is gone with the tenth', async () => {
  await enter('officeStudio', 'done=8');
  const goOn = listener('Character_Ravadu');
  const heard = async () => (await goOn()).length;
  // Two lines about the half of the room come before the eleven of the visit.
  await expect.poll(heard, LONG).toBe(13);
  const lines = (await goOn()).slice(2, 13);
  expect(lines.flatMap(({ isHere }, i) => (isHere ? [i + 1] : []))).toEqual([3, 4, 5, 6, 7, 8, 9]);
  expect(open.errors).toEqual([]);
}, 300_000);

test('the last lantern ends the garden, and in the next room Rudur comes and goes while they talk', async () => {
  await enter('richladyGarden', 'done=17&step=60');
  const goOn = listener('Character_Rudur');
  await expect.poll(async () => comings(await goOn()), LONG).toEqual([false, true, false]);
  await shoot('chillout');
  expect(open.errors).toEqual([]);
}, 300_000);
