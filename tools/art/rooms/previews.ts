import { furnishedRooms } from '#scripts/configs/meta/furnishedRooms';
import { roomPreviews } from '#scripts/configs/meta/roomPreviews';
import { rooms } from '#scripts/configs/meta/rooms';
import type { BundleRecipes, DrawnPicture } from '../recipe';
import { designedRooms, loadRoom } from '.';
import { roomScene } from './kit/scene';
import { stagedScene } from './kit/stagedScene';

/** What is seen of the room, and how large a unit is drawn. Things hang out of it by up to the margin. */
const SEEN = { width: 1060, height: 530 };
const DETAIL = 1;
const MARGIN = 570;
/** The first look of everything. */
const LOOK = 1;

async function sceneOf(
  room: (typeof furnishedRooms)[number],
  pictures: NonNullable<BundleRecipes['pictures']>,
): Promise<string> {
  const bundle = `room-${room}`;
  if (!designedRooms().includes(room)) {
    const content = new URL(`../../../assets/${bundle}/content.ts`, import.meta.url);
    return stagedScene(room, await import(/* @vite-ignore */ content.href), pictures, LOOK);
  }
  const { design } = await loadRoom(bundle);
  return roomScene(design, pictures, LOOK, []);
}

function preview(scene: string): DrawnPicture {
  const [width, height] = [SEEN.width, SEEN.height].map((side) => Math.round(side * DETAIL)) as [
    number,
    number,
  ];
  const whole = { width: width + 2 * MARGIN, height: height + 2 * MARGIN };
  const [x, y] = [whole.width / -2 / DETAIL, whole.height / -2 / DETAIL];
  const box = `${x} ${y} ${whole.width / DETAIL} ${whole.height / DETAIL}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${whole.width}" height="${whole.height}" viewBox="${box}">${scene}</svg>`;
  return { width, height, svg, margin: MARGIN };
}

/** The small pictures by which windows show the rooms: finished, and without people. */
export async function previewSets(sets: readonly BundleRecipes[]): Promise<BundleRecipes[]> {
  const pictures: Record<string, DrawnPicture> = {};
  // One after the other: a room is laid out on the one stage.
  for (const room of furnishedRooms) {
    const name = roomPreviews[rooms[room]];
    const own = sets.find(({ bundle }) => bundle === `room-${room}`)?.pictures ?? {};
    if (name) pictures[`room-preview/${name}`] = preview(await sceneOf(room, own));
  }
  return [{ bundle: 'resources', pictures }];
}
