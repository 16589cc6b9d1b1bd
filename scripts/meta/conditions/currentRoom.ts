// The room in which the player is.

import { director, globals } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import { type Bounds, isWithin } from './bounds';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

export type RoomRecords = Pick<UserStorage, 'getParam' | 'getRoomByConfigId'>;

/** Which room a condition is about: the one in which the player is, or a certain one. */
export interface RoomChoice {
  userStorage: RoomRecords;
  isCurrentRoom?: boolean;
}

const getCurrentRoomId = (userStorage: Pick<UserStorage, 'getParam'>): number | undefined =>
  userStorage.getParam<number>('currentRoomConfigId');

/** The player's record of the room; empty before he has reached it. */
export function findRoom({ userStorage, isCurrentRoom }: RoomChoice, roomId?: number): Partial<RoomState> {
  const id = isCurrentRoom ? getCurrentRoomId(userStorage) : roomId;
  return (id !== undefined && userStorage.getRoomByConfigId(id)) || {};
}

interface CurrentRoomOptions {
  sceneFaderContext: Pick<SceneFaderContext, 'sceneIsChanging'>;
  userStorage: Pick<UserStorage, 'getParam'>;
  roomConfigId: number;
}

/** The player is in the room or on his way to it, as nothing tells `SceneFaderContext` of scene changes yet. */
export class CurrentRoomCondition extends ConditionWithOptions<CurrentRoomOptions> {
  override check(): boolean {
    const { sceneFaderContext, userStorage, roomConfigId } = this.options;
    return !sceneFaderContext.sceneIsChanging() && getCurrentRoomId(userStorage) === roomConfigId;
  }
}

/** The player is in a room that belongs to an event. */
export class CurrentRoomIsEventRoomCondition extends ConditionWithOptions<{
  userStorage: Pick<UserStorage, 'getParam'>;
}> {
  override check(): boolean {
    const id = getCurrentRoomId(this.options.userStorage);
    return id !== undefined && Boolean(config.meta.roomsConfig[id]?.eventRoom);
  }
}

interface CurrentRoomStoryOptions extends Bounds {
  userStorage: Pick<UserStorage, 'getCurrentRoom'>;
}

/** How far the story of the current room has come. Not used yet. */
export class CurrentRoomTutorialStepCondition extends ConditionWithOptions<CurrentRoomStoryOptions> {
  override check(): boolean {
    const { roomTutorialStep = Number.NaN } = this.options.userStorage.getCurrentRoom();
    return isWithin(roomTutorialStep, this.options);
  }
}

/**
 * The tasks window counts exactly this many tasks as done, in the room that the player saw last.
 * Not used yet.
 */
export class CurrentRoomCompletedTasksCountCondition extends MetaCondition {
  constructor(private readonly count: number) {
    super();
  }

  override check(): boolean {
    return globals.currentRoom?.completedTasksInTasksWindow?.length === this.count;
  }
}

interface LastPlacedMetaItemOptions {
  /** A group of furniture. A number and its text count as equal. */
  group: number;
  /** Whether the item must have been paid for, too. */
  applied?: boolean;
}

/**
 * The item placed last belongs to the group. On entering a room, its saved items are placed again.
 * Not used yet.
 */
export class LastPlacedMetaItemCondition extends ConditionWithOptions<LastPlacedMetaItemOptions> {
  override check(): boolean {
    const { group, applied } = this.options;
    const manager =
      director.scene?.getComponentInChildren<itemsManagerMetaComponent>('itemsManagerMetaComponent');
    const item = manager?.lastPlacedItem || undefined;
    if (!item?.config || String(item.config.group) !== String(group)) return false;
    return !applied || item.isApplied();
  }
}
