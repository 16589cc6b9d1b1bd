import type { FurnishedRoom } from '#scripts/configs/meta/furnishedRooms';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import type { BundleRecipes, DrawnPicture } from '../recipe';
import { roomPicture, sceneOf } from './previews';

const SHAPE = 1424 / 420;
const DRAWN = 1140;

/** Of the frame around them, at the top. */
const CORNER = 48 / 1424;

/** How much of a room is seen, and how far above its middle. */
const views: Partial<Record<FurnishedRoom, readonly [width: number, y: number]>> = {
  frontYardHalloween: [1120, 85],
  gardenParty: [1060, 90],
  christmasCourtyard: [1060, 70],
  amusementPark: [1060, 70],
};
const VIEW = [1000, 55] as const;

/** With the upper corners of the frame that it stands in. */
function framed(scene: string, width: number, height: number, y: number): string {
  const shape = `<rect x="${-width / 2}" y="${-y - height / 2}" width="${width}" height="${2 * height}" rx="${CORNER * width}"/>`;
  return `<clipPath id="frame">${shape}</clipPath><g clip-path="url(#frame)">${scene}</g>`;
}

/** Where events take place, wide enough for their windows. */
export async function eventPlaceSets(sets: readonly BundleRecipes[]): Promise<BundleRecipes[]> {
  const pictures: Record<string, DrawnPicture> = {};
  for (const { room } of Object.values(eventScenes)) {
    const own = sets.find(({ bundle }) => bundle === `room-${room}`)?.pictures ?? {};
    const [width, y] = views[room] ?? VIEW;
    const height = width / SHAPE;
    const scene = framed(await sceneOf(room, own), width, height, y);
    pictures[`event-place/${room}`] ??= roomPicture(scene, { width, height, y, detail: DRAWN / width });
  }
  return [{ bundle: 'resources', pictures }];
}
