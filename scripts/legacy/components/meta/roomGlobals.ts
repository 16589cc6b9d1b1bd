import type { Vec2 } from '@quorvane/stage';
import type { RoomState } from '../saved-data/SavedData';

declare module '@quorvane/stage' {
  /** What the parts of a room share. */
  interface Globals {
    /** The room's part of the player's record itself, not a copy. */
    currentRoom?: RoomState;
    /** Factor from the room's own units to those of the screen. */
    roomScale?: number;
    /** How far the room is shifted on the screen while the camera is zoomed in. */
    roomOffset?: Vec2;
    /** All characters are hidden: by the player, or while a window or the mini shop is open. */
    hideRoomCharacters?: boolean;
    /** The panel for a piece of furniture is open, opening or hidden for a drag, and keeps the interface away. */
    controlPanelOpen?: boolean;
    movingItemRightNow?: boolean;
    /** Run once the item that is being dragged has come to rest. Nothing adds any yet. */
    waitingForItemMoveCallbacks?: (() => void)[];
  }
}

export type Point = Readonly<Vec2>;
