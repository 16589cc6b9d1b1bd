import type { ActionId } from '@quorvane/playrig';
import { Component, component, type Node } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { EventNames } from '#scripts/configs/event-games/EventNames';

declare module '@quorvane/playrig' {
  interface ActionIds {
    makeoverStatus: 'showMakeoverStatusWindow' | 'showMakeoverRudurStatusWindow';
  }
}

/** A star for each makeover that the player has finished. */
@component('MakeOverStatusMetaComponent')
export class MakeOverStatusMetaComponent extends Component {
  /** One for each of `_eventsNames`, in the same order. */
  _stars: Node[] = [];
  _eventsNames: string[] = [EventNames.MAKEOVER_1, EventNames.MAKEOVER_2, EventNames.MAKEOVER_3];
  _action: ActionId = 'showMakeoverStatusWindow';

  override onLoad(): void {
    const records = service('EventGameStorageAdapter');
    for (const [index, event] of this._eventsNames.entries()) {
      const star = this._stars[index];
      if (star && records.load(event).completed) star.active = true;
    }
  }

  /** The button calls it by name. */
  onClick(): void {
    void runAction(this._action);
  }
}
