import type { RoomItemDefinition } from '#scripts/configs/meta/roomRecord';
import type { RoomItemState } from '../../saved-data/SavedData';
import type { Point } from '../roomGlobals';

/** How an item stands in its room, as it is saved. */
export interface RoomItemRecord extends RoomItemState {
  position?: Point;
  /** If set, the item always stands here, whatever `position` says. */
  startingPosition?: Point;
  /** Negative: mirrored. */
  scaleX?: number;
  scaleY?: number;
  /** How large it looks from where it stands. */
  scaleRatio?: number;
  /** In degrees, like `rotationY`: how the item leans where it stands. */
  rotationX?: number;
  rotationY?: number;
  /** Its place in the depth order of its layer. */
  index?: number;
  lockedData?: LockedData;
}

/** What the story has locked about a character, so that a scene survives leaving the room. */
export interface LockedData {
  isInitPositionLocked?: boolean;
  lockedInitPosition?: Point;
  isInitScaleLocked?: boolean;
  lockedInitScale?: number;
  isInitAnimationLocked?: boolean;
  lockedInitAnimation?: { name: string; loop?: boolean };
  isAnimationLocked?: boolean;
  isRandomAnimationLocked?: boolean;
  isLookingLocked?: boolean;
  isMovingLocked?: boolean;
  lockedSkin?: string;
}

export interface RoomItemConfig extends RoomItemDefinition {
  /** Shown and highlighted together with it. */
  children?: number[];
  /** The item that a touch on this one acts on. */
  parent?: number;
}
