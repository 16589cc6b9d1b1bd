// Not used yet.

import { Component, component, type Node, record } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { EventEnums } from '#scripts/configs/event-games/EventEnums';

@record
export class EventNodesDecorations {
  constructor(
    /** The event's number in `EventEnums`; 1 is none. */
    public event = 1,
    public eventNodes: Node[] = [],
  ) {}
}

/** Shows the decorations of the events that are running, instead of the usual ones. */
@component('eventDecorationsSwitcherComponent', { menu: 'Ruzid/Common/EventDecorationsSwitcherComponent' })
export class eventDecorationsSwitcherComponent extends Component {
  _eventDecorations: EventNodesDecorations[] = [];
  _defaultNodes: Node[] = [];

  override onLoad(): void {
    const running = service('EventGameManager').getActiveEvents();
    const names = new Set(running.map(({ eventName }) => eventName));
    const shown = this._eventDecorations.filter(
      ({ event, eventNodes }) => names.has(String(EventEnums[event])) && eventNodes.length > 0,
    );
    for (const node of shown.flatMap(({ eventNodes }) => eventNodes)) node.active = true;
    if (shown.length > 0) for (const node of this._defaultNodes) node.active = false;
  }
}
