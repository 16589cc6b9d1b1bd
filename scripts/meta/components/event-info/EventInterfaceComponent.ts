import { Component, component, globalEvents } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { GameEvents } from '#scripts/common/GameEvents';
import { refreshInterface } from '#scripts/common/refreshInterface';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import type { EventGame } from '../../modules/events/EventGame';

/** Shows its node only while an event runs. */
@component('EventInterfaceComponent')
export class EventInterfaceComponent extends Component {
  /** The event's number. No event has the default one, so the node then stays hidden. */
  _event: number = EventIds.valentine;
  /** Seconds. */
  _updateInterval = 1;
  #eventGame: EventGame | null = null;

  override onLoad(): void {
    this.#eventGame = eventById(this._event);
    globalEvents.on(GameEvents.START_GAME_EVENT, this.#check, this);
    globalEvents.on(GameEvents.END_GAME_EVENT, this.#check, this);
    this.schedule(this.#check, this._updateInterval);
    this.#check();
  }

  #check(): void {
    const wasShown = this.node.active;
    this.node.active = this.#eventGame?.isActive === true;
    if (this.node.active && !wasShown) refreshInterface();
  }
}
