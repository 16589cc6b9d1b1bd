import type { Component } from '@quorvane/stage';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import type { RoomState } from '../../saved-data/SavedData';

/** The room as the checks see it. */
export interface CheckedRoom extends Component {
  /** The very record that is saved. */
  readonly room: RoomState;
  readonly roomConfig: RoomRecord;
  readonly itemsManager: itemsManagerMetaComponent | null;
  /** Touches are blocked while the checks run, except for the windows that they open. */
  setBlocked(isBlocked: boolean): void;
  /** Asks for another round of checks. */
  updateState(): void;
  /** Without a price nothing can be offered. */
  inAppsIsLoading(): boolean;
  /** A task has been paid in this round. */
  readonly hasPaidTask: boolean;
  notePaidTask(): void;
}

export type RoomCheck = (room: CheckedRoom) => unknown;
