import { eggs } from '#assets/merge/art/visits/spring';
import type { FurnishedRoom } from '#scripts/configs/meta/furnishedRooms';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import { drawLayer } from '../compose';
import type { BundleRecipes, DrawnPicture } from '../recipe';
import { roomPicture, sceneOf } from './previews';

/** Width divided by height, as in the frame of the events' windows. */
const SHAPE = 1424 / 420;
const PIXEL_WIDTH = 1140;

/** Radius of the frame's upper corners, relative to its width. */
const CORNER = 48 / 1424;

/** The visible width of a room, and how far the middle of the view is above that of the room. */
const views: Partial<Record<FurnishedRoom, readonly [width: number, y: number]>> = {
  frontYardHalloween: [1120, 85],
  gardenParty: [1060, 90],
  christmasCourtyard: [1060, 70],
  amusementPark: [1060, 70],
};
const DEFAULT_VIEW = [1000, 55] as const;

/** Where the painted eggs lie in the grass, with y down. Only Easter has them. */
const eggSpots = [
  [-216, 40],
  [-152, 58],
  [-92, 38],
  [30, 52],
  [108, 56],
] as const;

const easterEggs = (): string =>
  eggSpots
    .map(([x, y], i) => {
      const shade = '<ellipse cx="17" cy="28.5" rx="12" ry="3.5" fill="#2f6b34" opacity=".35"/>';
      const egg = drawLayer({ ...eggs[i % eggs.length]!, turn: i % 2 ? 14 : -12 }, `egg${i}-`);
      // An egg touches the ground at 16, 29 in its field of 32 × 32.
      return `<g transform="translate(${x - 24} ${y - 44}) scale(1.5)">${shade}${egg}</g>`;
    })
    .join('');

const decorations: Partial<Record<FurnishedRoom, () => string>> = { grannieGarden: easterEggs };

/** Rounds the upper corners of a scene like those of the window's frame. */
function framed(scene: string, width: number, height: number, y: number): string {
  const shape = `<rect x="${-width / 2}" y="${-y - height / 2}" width="${width}" height="${2 * height}" rx="${CORNER * width}"/>`;
  return `<clipPath id="frame">${shape}</clipPath><g clip-path="url(#frame)">${scene}</g>`;
}

/** Pictures of the rooms in which events take place, for the events' windows. */
export async function eventPlaceSets(sets: readonly BundleRecipes[]): Promise<BundleRecipes[]> {
  const pictures: Record<string, DrawnPicture> = {};
  for (const { room } of Object.values(eventScenes)) {
    const [width, y] = views[room] ?? DEFAULT_VIEW;
    const height = width / SHAPE;
    const decoration = decorations[room]?.() ?? '';
    const scene = framed((await sceneOf(room, sets)) + decoration, width, height, y);
    pictures[`event-place/${room}`] ??= roomPicture(scene, { width, height, y, detail: PIXEL_WIDTH / width });
  }
  return [{ bundle: 'resources', pictures }];
}
