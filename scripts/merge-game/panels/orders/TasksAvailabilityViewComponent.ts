import { Component, component, type Label, type Node } from '@quorvane/stage';
import { animateCardAppear } from '../../../common/animations/cardMotions';
import { localisedLabelOn } from '../../../common/LocalisedLabel';
import { service } from '../../../common/services';

/** Stands in the list while there are no orders, and says why. */
@component('TasksAvailabilityViewComponent', { menu: 'MergeGame/TasksAvailabilityViewComponent' })
export class TasksAvailabilityViewComponent extends Component {
  _label: Label | null = null;
  _allTasksCompletedStringId = '';
  _enoughMoneyStringId = '';
  _pulseNode: Node | null = null;

  override onLoad(): void {
    const isDone = service('metaHelper').isAllRoomsCompleted();
    const text = isDone ? this._allTasksCompletedStringId : this._enoughMoneyStringId;
    localisedLabelOn(this._label?.node)?.setString(text);
  }

  animateAppear(): Promise<void> {
    return animateCardAppear(this.node, this._pulseNode ?? this.node);
  }
}
