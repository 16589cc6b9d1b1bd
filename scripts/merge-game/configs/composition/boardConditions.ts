// Conditions for the board, the event and the room.

import type { EntityConfig } from '@quorvane/tesselix/engine';
import type { Configuration, ConfiguratorCondition } from '#scripts/configurator/Configurator';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';

/** The board for which a configuration is put together. */
export interface MergeGameConfiguratorContext {
  /** "main" or "newYear". */
  mergeGameKey: string;
}

const isForBoard = (context: unknown, key: string | null | undefined): boolean =>
  Boolean(key) && (context as MergeGameConfiguratorContext | undefined)?.mergeGameKey === key;

/** The definitions of what can stand on the board, by type. */
export const entitiesOf = (config: Configuration): Readonly<Record<string, EntityConfig>> =>
  (config as { entities?: Readonly<Record<string, EntityConfig>> }).entities ?? {};

export class CurrentGameMergeGameConfiguratorCondition implements ConfiguratorCondition {
  private readonly _mergeGameKey: string;

  constructor({ mergeGameKey }: { mergeGameKey: string }) {
    this._mergeGameKey = mergeGameKey;
  }

  check(context?: unknown): boolean {
    return isForBoard(context, this._mergeGameKey);
  }
}

export type BoardEvents = Pick<EventGameManager, 'getEventByName'>;

/** True if the event is active and belongs to this board. */
export class EventGameMergeGameConfiguratorCondition implements ConfiguratorCondition {
  private readonly _eventGameManager: BoardEvents;
  private readonly _eventName: string;

  constructor({ eventGameManager, eventName }: { eventGameManager: BoardEvents; eventName: string }) {
    this._eventGameManager = eventGameManager;
    this._eventName = eventName;
  }

  check(context?: unknown): boolean {
    const event = this._eventGameManager.getEventByName(this._eventName);
    return Boolean(event?.isActive) && isForBoard(context, event?.mergeGameKey);
  }
}

export interface OpenRooms {
  getLastOpenRoom(): { roomName: string } | null | undefined;
}

/** True if the last open room of the story has the given name, whatever the board. */
export class LastOpenRoomMergeGameConfiguratorCondition implements ConfiguratorCondition {
  private readonly _roomMetaHelper: OpenRooms;
  private readonly _roomName: string;

  constructor({ roomMetaHelper, roomName }: { roomMetaHelper: OpenRooms; roomName: string }) {
    this._roomMetaHelper = roomMetaHelper;
    this._roomName = roomName;
  }

  check(): boolean {
    return this._roomMetaHelper.getLastOpenRoom()?.roomName === this._roomName;
  }
}
