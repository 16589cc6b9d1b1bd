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
  findSuitablePlace?: boolean;
  /** The item that this one replaces. */
  placeItemInStorage?: RoomItemRecord | false;
  taskConfig?: MetaTask;
  setStartingPosition?: Point;
  updatePosition?: { position: Point; scale: { x: number; y: number; scaleRatio?: number } };
  dontShowControlsPanel?: boolean;
  panel?: PanelFace;
  animate?: boolean;
  skipParticle?: boolean;
  /** Gets nothing when nothing was placed. */
  onEnd?: (item?: baseItemMetaComponent) => void;
}

export interface RemovalOptions {
  animate?: boolean;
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
