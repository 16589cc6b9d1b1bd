import type { MetaTask } from '#scripts/configs/meta/roomRecord';
import type { Point } from '../roomGlobals';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { RoomItemRecord } from './RoomItemRecord';

/** The faces of the control panel. */
export type PanelFace = 'controls' | 'miniShop';

export interface PlacementOptions {
  /** A saved item comes back at the start of the scene: nothing is displaced, blocked or moved. */
  force?: boolean;
  /** On trial: displaced items step aside, and nothing is paid yet. */
  fitting?: boolean;
  /** Bought at once; with `force` or `fitting` it has been bought before. */
  applied?: boolean;
  /** Puts the item at a random point of a suitable surface, if the room's design has no place for it. */
  findSuitablePlace?: boolean;
  /** The item that this one replaces. */
  placeItemInStorage?: RoomItemRecord | false;
  taskConfig?: MetaTask;
  /** Where an item that can't be moved stands from now on. */
  setStartingPosition?: Point;
  /** Replaces the position and the scale that the item would get otherwise. */
  updatePosition?: { position: Point; scale: { x: number; y: number; scaleRatio?: number } };
  dontShowControlsPanel?: boolean;
  /** The face with which the control panel opens. */
  panel?: PanelFace;
  animate?: boolean;
  skipParticle?: boolean;
  /** Gets nothing when nothing was placed. */
  onEnd?: (item?: baseItemMetaComponent) => void;
}

export interface RemovalOptions {
  animate?: boolean;
  /** The item's money flies to its counter. */
  sale?: boolean;
  /** Something else takes its place right away. */
  fitting?: boolean;
  /** Deletes the item's record, too. */
  fullRemove?: boolean;
  onEnd?: () => void;
}

export interface StorageOptions {
  /** Also forgets where the item stood. */
  fullReset?: boolean;
  animate?: boolean;
  fitting?: boolean;
  onEnd?: () => void;
}
