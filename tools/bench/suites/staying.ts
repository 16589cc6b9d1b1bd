import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { CDPSession } from 'playwright-core';
import { rooms } from '#scripts/configs/meta/rooms';
import { Hand } from '#tools/play/Hand';
import { prepareGame } from '#tools/play/startSession';
import type { Suite } from '../suite';
import { disablePainting } from './playing';

/** Minutes of the game. */
const STAY = 120;
/** After this many minutes, everything that stays in memory has been loaded. */
const SETTLED = 10;
const BRIEF = { stay: 2, settled: 1 };
/** Seconds until a scene or a window must be there. */
const TIMEOUT = 40;
/** Seconds that somebody looks at something. */
const LOOK = 8;
/** Seconds until a closed window has gone. Nothing else can be tapped before. */
const CLOSING_TIME = 3;

/** The node that holds the buttons of a room. */
const BUTTONS = 'Canvas/InterfaceComponent';
/** All rooms except the first are opened only for this suite. */
const ROOMS = ['officeStudio', 'officeFrontYard', 'richladyGarden', 'hotelLobby'] as const;
/** A step that no room's story reaches, so that nobody speaks. */
const AFTER_STORY = 1_000_000;
/** Buttons of a room that open a window. */
const WINDOWS = ['settings', 'journal/button', 'shop', 'openTasks', 'counters/energy'];

declare global {
  interface Window {
    /** What the graphics card holds. */
    textures?: Set<WebGLTexture>;
  }
}

/** Two hours of play, in which nothing may pile up. The clock runs as fast as the machine can follow. */
export const staying: Suite = {
  name: 'staying',
  async run({ browser, isBrief }) {
    const folder = mkdtempSync(join(tmpdir(), 'hearthmoor-'));
    const { backend, builtPage } = await prepareGame(folder);
    const context = await browser.newContext({ viewport: { width: 844, height: 390 }, hasTouch: true });
    try {
      await context.addInitScript(countTextures);
      const hand = await Hand.at(builtPage, context, { isSeen: true });
      await disablePainting(hand.page);
      const devtools = await context.newCDPSession(hand.page);
      // `calm` keeps the player's level, so that no event interrupts.
      await hand.open('?screen=room&room=officeStudio&calm');
      const { stay, settled } = isBrief ? BRIEF : { stay: STAY, settled: SETTLED };
      await playUntil(hand, settled);
      const before = await measureMemory(hand, devtools);
      await playUntil(hand, stay);
      const after = await measureMemory(hand, devtools);
      return {
        heapToSettled: after.heap / before.heap,
        nodesToSettled: after.nodes / before.nodes,
        texturesToSettled: after.textures / before.textures,
      };
    } finally {
      await context.close();
      await backend.close();
      rmSync(folder, { recursive: true });
    }
  },
};

/** Goes to the board and back, and through all windows, until `minutes` have passed since the start. */
async function playUntil(hand: Hand, minutes: number): Promise<void> {
  const passed = () => hand.page.evaluate(() => window.playClock!.passed / 60_000);
  for (let turn = 1; (await passed()) < minutes; turn++) {
    for (const button of WINDOWS) await visitWindow(hand, `${BUTTONS}/${button}`);
    await goTo(hand, 'merge', `${BUTTONS}/playMerge`);
    await visitWindow(hand, 'rightBlock/inventory');
    await chooseRoom(hand, rooms[ROOMS[turn % ROOMS.length]!]);
    await goTo(hand, 'main', 'layout/topBlock/back');
  }
}

/** Sets the room to which the way back from the board leads. */
async function chooseRoom(hand: Hand, room: number): Promise<void> {
  await hand.page.evaluate(
    ([room, step]) => {
      const { userStorage } = window.hand!;
      const record = userStorage.getRoomByConfigId(room) || userStorage.addRoom(room, { opened: true });
      record.roomTutorialStep = step;
      userStorage.setParam('currentRoomConfigId', room);
    },
    [room, AFTER_STORY] as const,
  );
}

async function tap(hand: Hand, button: string): Promise<void> {
  await hand.waitFor(`game.placeOf('${button}')`, TIMEOUT);
  await hand.tap(button);
}

async function goTo(hand: Hand, scene: string, button: string): Promise<void> {
  await tap(hand, button);
  await hand.waitFor(`game.scene() === '${scene}' && !game.isCurtainClosed()`, TIMEOUT);
  await hand.run(LOOK);
}

async function visitWindow(hand: Hand, button: string): Promise<void> {
  await tap(hand, button);
  if (!(await hand.run(TIMEOUT, 'game.isWindowShown()')))
    throw new Error(`The button "${button}" opens no window`);
  await hand.run(LOOK);
  await tap(hand, 'close');
  await hand.waitFor('!game.window()', TIMEOUT);
  await hand.run(CLOSING_TIME);
}

/** Returns what is still in memory after everything unused has been cleared away. */
async function measureMemory(hand: Hand, devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize: heap } = await devtools.send('Runtime.getHeapUsage');
  const textures = await hand.page.evaluate(() => window.textures!.size);
  // A scene's class extends `Node`, whose instances are counted.
  const kind = 'Object.getPrototypeOf(Object.getPrototypeOf(hand.director.scene))';
  const { result } = await devtools.send('Runtime.evaluate', { expression: kind });
  const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! });
  const { result: count } = await devtools.send('Runtime.callFunctionOn', {
    objectId: objects.objectId!,
    functionDeclaration: 'function () { return this.length; }',
    returnByValue: true,
  });
  await devtools.send('Runtime.releaseObject', { objectId: objects.objectId! });
  return { heap, textures, nodes: Number(count.value) };
}

/** Runs in the page before anything else. */
function countTextures(): void {
  const textures = new Set<WebGLTexture>();
  window.textures = textures;
  const { prototype } = WebGL2RenderingContext;
  const { createTexture, deleteTexture } = prototype;
  prototype.createTexture = function () {
    const texture = createTexture.call(this);
    textures.add(texture);
    return texture;
  };
  prototype.deleteTexture = function (texture) {
    if (texture) textures.delete(texture);
    deleteTexture.call(this, texture);
  };
}
