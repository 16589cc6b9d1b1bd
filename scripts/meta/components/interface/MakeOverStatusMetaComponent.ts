import { Component, component, type Node, reportError } from '@quorvane/stage';
import { EventNames } from '#scripts/meta/modules/events/EventNames';
import { service } from '../../../common/services';

/** A star for each makeover that the player has finished. */
@component('MakeOverStatusMetaComponent')
export class MakeOverStatusMetaComponent extends Component {
  /** In the order of the events. */
  _stars: Node[] = [];
  _eventsNames: string[] = [EventNames.MAKEOVER_1, EventNames.MAKEOVER_2, EventNames.MAKEOVER_3];
  _action = 'showMakeoverStatusWindow';

  override onLoad(): void {
    const records = service('EventGameStorageAdapter');
    for (const [index, event] of this._eventsNames.entries()) {
      const star = this._stars[index];
      if (star && records.load(event).completed) star.active = true;
    }
  }

  /** The button calls it by name. */
  onClick(): void {
    service('ActionManager').run(this._action).catch(reportError);
  }
}
