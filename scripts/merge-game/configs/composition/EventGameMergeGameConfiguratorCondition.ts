import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { ConfiguratorCondition } from '../../../configurator/Configurator';
import { isForBoard } from './MergeGameConfiguratorContext';

export type BoardEvents = Pick<EventGameManager, 'getEventByName'>;

/** The event is active, and on this very board. */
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
