import { boardPlaces } from '#scripts/configs/meta/boardPlaces';
import { furnishedRooms } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import type { BundleRecipes, DrawnPicture } from '../recipe';
import { fieldAround } from '../ui/draw';
import { roomPicture, sceneOf } from './previews';

/** The part of a room that is behind the board. As it is blurred, 512 pixels are enough. */
const VIEW = { width: 1060, height: 596.25, detail: 512 / 1060 };
/** Standard deviation, in units of the room. */
const BLUR = 7;
/** Nothing beyond these corners is visible, but the renderer would blur it, too. */
const CORNERS = [-1, 1].map((side) => [(side * VIEW.width) / 2, (side * VIEW.height) / 2] as const);
/** A cream veil over the whole room, which softens the contrasts behind the board. */
const VEIL = '<rect x="-1100" y="-835" width="2200" height="1670" fill="#fff3d9" opacity="0.2"/>';

const outOfFocus = (scene: string): string =>
  `<filter id="far" ${fieldAround(CORNERS, 3 * BLUR + 1)}><feGaussianBlur stdDeviation="${BLUR}"/></filter><g filter="url(#far)">${scene}</g>${VEIL}`;

/** Pictures of all furnished rooms, finished, as they appear behind the merge board. */
export async function boardPlaceSets(sets: readonly BundleRecipes[]): Promise<BundleRecipes[]> {
  const pictures: Record<string, DrawnPicture> = {};
  for (const room of furnishedRooms)
    pictures[boardPlaces[rooms[room]]!] = roomPicture(outOfFocus(await sceneOf(room, sets)), VIEW);
  return [{ bundle: 'resources', pictures }];
}
