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
  /** Multiplies both scales, as things look larger in front. */
  scaleRatio?: number;
  /** In degrees, like `rotationY`: how the item leans where it stands. */
  rotationX?: number;
  rotationY?: number;
  /** Its place in the depth order of its layer. */
  index?: number;
  lockedData?: LockedData;
}

/**
 * What the story has locked about a character, so that a scene survives leaving the room. What is called
 * `Init` applies when the player enters the room again.
 */
export interface LockedData {
  isInitPositionLocked?: boolean;
  lockedInitPosition?: Point;
  isInitScaleLocked?: boolean;
  lockedInitScale?: number;
  isInitAnimationLocked?: boolean;
  /** With `isAnimationLocked`, it plays whenever the character appears. */
  lockedInitAnimation?: { name: string; loop?: boolean };
  isAnimationLocked?: boolean;
  /** The character idles without the variants and small movements that otherwise come by chance. */
  isRandomAnimationLocked?: boolean;
  isLookingLocked?: boolean;
  isMovingLocked?: boolean;
  lockedSkin?: string;
}

export interface RoomItemConfig extends RoomItemDefinition {
  /** Meta item ids of furniture that pulses together with it, on trial. No item has any yet. */
  children?: number[];
  /** Meta item id of the item that a tap on this one selects. No item has one yet. */
  parent?: number;
}
