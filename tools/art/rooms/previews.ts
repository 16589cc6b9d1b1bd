import { withoutFigure } from '#assets/rooms/art/wardrobe';
import { type FurnishedRoom, furnishedRooms } from '#scripts/configs/meta/furnishedRooms';
import { roomPreviews } from '#scripts/configs/meta/roomPreviews';
import { rooms } from '#scripts/configs/meta/rooms';
import type { BundleRecipes, DrawnPicture } from '../recipe';
import { designedRooms, loadRoom } from '.';
import { roomScene } from './kit/scene';
import { stagedScene } from './kit/stagedScene';

/** The visible part of a room, in its units. */
interface View {
  width: number;
  height: number;
  /** How far the view's middle is above that of the room. */
  y?: number;
  /** Pixels per unit. */
  detail?: number;
}

const PREVIEW: View = { width: 1060, height: 530 };
/** Size of a room including everything that reaches beyond it. */
const WHOLE = { width: 2200, height: 1670 };
const FIRST_LOOK = 1;

const scenes = new Map<FurnishedRoom, string>();

/**
 * Returns a finished room without people. Each room is drawn only once, though several pictures show it.
 * `sets` are those of the rooms.
 */
export async function sceneOf(room: FurnishedRoom, sets: readonly BundleRecipes[]): Promise<string> {
  const scene = scenes.get(room) ?? (await drawScene(room, sets));
  scenes.set(room, scene);
  return scene;
}

async function drawScene(room: FurnishedRoom, sets: readonly BundleRecipes[]): Promise<string> {
  const bundle = `room-${room}`;
  const { pictures = {} } = sets.find((set) => set.bundle === bundle)!;
  if (!designedRooms().includes(room)) {
    const content = new URL(`../../../assets/${bundle}/content.ts`, import.meta.url);
    return stagedScene(room, await import(/* @vite-ignore */ content.href), pictures, FIRST_LOOK);
  }
  const { design } = await loadRoom(bundle);
  return roomScene(withoutFigure(design), pictures, FIRST_LOOK, []);
}

/** Returns a view of the scene. What lies around it is the `margin`, which is cut off after drawing. */
export function roomPicture(scene: string, { width, height, y = 0, detail = 1 }: View): DrawnPicture {
  const around = Math.max(WHOLE.width - width, WHOLE.height - height) / 2 + Math.abs(y);
  const [wide, high] = [width + 2 * around, height + 2 * around];
  const margin = Math.round(around * detail);
  const size = { width: Math.round(width * detail), height: Math.round(height * detail) };
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${size.width + 2 * margin}" height="${size.height + 2 * margin}" viewBox="${-wide / 2} ${-high / 2 - y} ${wide} ${high}">${scene}</svg>`;
  return { ...size, svg, margin };
}

/** Small pictures of the finished rooms without people, for the game's windows. */
export async function previewSets(sets: readonly BundleRecipes[]): Promise<BundleRecipes[]> {
  const pictures: Record<string, DrawnPicture> = {};
  // One after the other, as `stagedScene` replaces the source of all bundles.
  for (const room of furnishedRooms)
    pictures[`room-preview/${roomPreviews[rooms[room]]}`] = roomPicture(await sceneOf(room, sets), PREVIEW);
  return [{ bundle: 'resources', pictures }];
}
