import type { MetaTask } from '#scripts/configs/meta/roomRecord';
import type { Point } from '../roomGlobals';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { RoomItemRecord } from './RoomItemRecord';

/** The control panel shows an item's buttons, or the strip of variants that could stand in its place. */
export type PanelFace = 'controls' | 'miniShop';

export interface PlacementOptions {
  /** A saved item comes back as the room loads: nothing makes way for it, and touches aren't blocked. */
  force?: boolean;
  /** On trial: nothing is paid yet, and a cancel brings back what the item displaces. */
  fitting?: boolean;
  /** Bought at once; with `force` or `fitting` it has been bought before. */
  applied?: boolean;
  /** Puts the item at a random point of a suitable surface, if the room's design has no place for it. */
  findSuitablePlace?: boolean;
  /** The item that this one replaces. */
  placeItemInStorage?: RoomItemRecord | false;
  /** The task that asks for the item. It may name the point at which the item appears. */
  taskConfig?: MetaTask;
  /** Where an item that can't be moved stands from now on. */
  setStartingPosition?: Point;
  /** Replaces the position and the scale that the item would get. `scaleRatio` multiplies both scales. */
  updatePosition?: { position: Point; scale: { x: number; y: number; scaleRatio?: number } };
  dontShowControlsPanel?: boolean;
  /** What the control panel shows for an item that isn't bought yet; by default the mini shop. */
  panel?: PanelFace;
  animate?: boolean;
  /** Has no effect: items always appear without particles. */
  skipParticle?: boolean;
  /** Gets nothing when nothing was placed. */
  onEnd?: (item?: baseItemMetaComponent) => void;
}

export interface RemovalOptions {
  animate?: boolean;
  /** With `animate`, the item's money flies to its counter. Not used yet. */
  sale?: boolean;
  /** Something else takes its place right away. */
  fitting?: boolean;
  /** Deletes the item's record, too. */
  fullRemove?: boolean;
  onEnd?: () => void;
}

export interface StorageOptions {
  /** Also forgets where the item stood. True by default. */
  fullReset?: boolean;
  animate?: boolean;
  /** Something else takes its place right away. */
  fitting?: boolean;
  onEnd?: () => void;
}
