// The names of bundles, and the paths of pictures and prefabs in them.

import { SpriteGroupHelper } from '@quorvane/tesselix/view';
import { config } from '#scripts/configs/config';
import { mergeHelper } from './mergeHelper';
import { mergeItemsSpriteLinks } from './mergeItemsSpriteLinks';

export const getResourceViewPath = (resource: number): string =>
  `${config.general.resourcesPath}/${config.general.resources[resource]}`;

export const getMergeItemsSpriteLinks = (): Readonly<Record<string, string>> => mergeItemsSpriteLinks;

/** The name of the item whose picture is shown. */
export const getMergeItemSpriteLink = (name: string): string => mergeItemsSpriteLinks[name] ?? name;

/** `variant` is for pictures in another size, which no item has at present. */
export function getMergeItemViewPath(item: number | string, variant?: string): string {
  const name = getMergeItemSpriteLink(mergeHelper.getMergeItemName(item));
  const folder = variant ? `sprites-${variant}` : 'sprites';
  return `${config.merge.itemsViewsPath}/${folder}/${SpriteGroupHelper.getSpriteGroup(name)}/${name}`;
}

export const getMetaTaskIconPath = (icon: string): string => `${config.meta.taskIconPath}/${icon}`;

/** Some rooms are furnished from another one's bundle. That may be the first room's, whose id is 0. */
export const bundleRoomId = (roomId: number): number =>
  config.meta.roomsConfig[roomId]?.useOtherRoomConfigId ?? roomId;

export const getRoomBundleName = (roomId: number): string =>
  `room-${config.meta.rooms[bundleRoomId(roomId)]}`;

/** The prefab that all items of a kind share, furniture or characters. Their pictures are in the views. */
export const getItemPath = (itemId: number): string => `item-${config.meta.itemsConfig[itemId]?.component}`;

export const getItemViewPath = (itemId: number): string => `items/${config.meta.items[itemId]}`;
