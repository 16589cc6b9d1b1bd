import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { readyPlayer } from '#platform/page/readyPlayer';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { isFurnished } from '#scripts/configs/meta/furnishedRooms';
import type { RoomState, SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { Hand } from '#tools/play/Hand';
import { prepareGame } from '#tools/play/startSession';

/** How many rooms, and real milliseconds in each. */
const whole = { count: 15, look: 5000 };
const brief: typeof whole = { count: 1, look: 0 };
/** `calm` keeps the player's level, so that no event interrupts. */
const QUERY = '?screen=room&calm';

declare global {
  interface Window {
    /** Returns the bytes of all textures. */
    cardBytes?: () => number;
  }
}

/** Returns the megabytes of textures on the graphics card after a player has looked through many rooms. */
export async function weighRoomsInARow(browser: Browser, isBrief: boolean): Promise<number> {
  const { count, look } = isBrief ? brief : whole;
  const rooms = firstRooms(count);
  const folder = mkdtempSync(join(tmpdir(), 'hearthmoor-'));
  const { backend, builtPage } = await prepareGame(folder);
  const context = await browser.newContext({ viewport: { width: 844, height: 390 }, hasTouch: true });
  try {
    const hand = await Hand.at(builtPage, context, { isSeen: true });
    await context.addInitScript(weighTextures);
    // With `?screen=…`, the game loads the player that is stored in the tab under the query.
    await context.addInitScript(([key, record]) => sessionStorage.setItem(key, record), [
      QUERY,
      JSON.stringify(ownerOf(rooms)),
    ] as const);
    await hand.open(QUERY);
    for (const room of rooms) {
      // In spite of its name, `eventRoomId` can be any room.
      await hand.page.evaluate(([action, id]) => void window.hand!.runAction(action, { eventRoomId: id }), [
        ACTIONS.OPEN_ROOM,
        room,
      ] as const);
      await hand.waitFor(
        `game.scene() === 'main' && game.room() === ${room} && !hand.globals._loadingScene && !game.isCurtainClosed()`,
      );
      const end = performance.now() + look;
      do await hand.run(1);
      while (performance.now() < end);
    }
    return (await hand.page.evaluate(() => window.cardBytes!())) / 1e6;
  } finally {
    await context.close();
    await backend.close();
    rmSync(folder, { recursive: true });
  }
}

/** Returns the first rooms of the story. */
const firstRooms = (count: number): number[] =>
  Object.values(config.meta.roomsConfig)
    .filter(({ configId, rank }) => rank !== undefined && isFurnished(configId))
    .sort((a, b) => a.rank! - b.rank!)
    .slice(0, count)
    .map(({ configId }) => configId);

function finished(room: number): RoomState {
  const done = Object.keys(config.meta.roomsConfig[room]!.tasks).length;
  const state = readyPlayer(room, { money: 0, done }).rooms!['ready']!;
  const uid = `room-${room}`;
  const items = Object.values(state.items ?? {}).map((item) => [item.uid, { ...item, roomUid: uid }]);
  return { ...state, uid, items: Object.fromEntries(items), tasksComplete: true, completed: true };
}

const ownerOf = (rooms: readonly number[]): SavedData => ({
  ...readyPlayer(rooms[0]!, { money: 0, staysAtLevel: true }),
  rooms: Object.fromEntries(rooms.map(finished).map((room) => [room.uid, room])),
});

/** Runs in the page before anything else. */
function weighTextures(): void {
  const sizes = new Map<WebGLTexture, number>();
  window.cardBytes = () => [...sizes.values()].reduce((sum, size) => sum + size, 0);
  const { prototype } = WebGL2RenderingContext;
  const bound = (gl: WebGL2RenderingContext): WebGLTexture => gl.getParameter(gl.TEXTURE_BINDING_2D);
  const { texStorage2D, generateMipmap, deleteTexture } = prototype;
  const texImage2D = prototype.texImage2D as (...values: unknown[]) => void;
  const BYTES_PER_PIXEL = 4;
  prototype.texStorage2D = function (target, levels, format, width, height) {
    sizes.set(bound(this), width * height * BYTES_PER_PIXEL);
    texStorage2D.call(this, target, levels, format, width, height);
  };
  prototype.texImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
    const [, level] = values;
    const isOfImage = values.length === 6;
    const { width, height } = (isOfImage ? values[5] : { width: values[3], height: values[4] }) as ImageData;
    if (level === 0) sizes.set(bound(this), width * height * BYTES_PER_PIXEL);
    texImage2D.apply(this, values);
  };
  prototype.generateMipmap = function (target) {
    const texture = bound(this);
    // All the smaller copies together add a third of the picture's size.
    sizes.set(texture, ((sizes.get(texture) ?? 0) * 4) / 3);
    generateMipmap.call(this, target);
  };
  prototype.deleteTexture = function (texture) {
    if (texture) sizes.delete(texture);
    deleteTexture.call(this, texture);
  };
}
