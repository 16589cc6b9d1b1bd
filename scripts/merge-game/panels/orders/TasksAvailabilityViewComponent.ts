import { Button, Component, component, globalEvents, type Label, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { animateCardAppear } from '#scripts/common/animations/cardMotions';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { textKeys } from '#scripts/configs/textKeys';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { AvailableMetaTasksInfoComponent } from '#scripts/meta/components/attention-indicators/AvailableMetaTasksInfoComponent';

/** Shown in the list while there are no orders. It says why, and leads to the room that can be decorated. */
@component('TasksAvailabilityViewComponent', { menu: 'MergeGame/TasksAvailabilityViewComponent' })
export class TasksAvailabilityViewComponent extends Component {
  _label: Label | null = null;
  _allTasksCompletedStringId: TextKey = 'allRoomsCompleted';
  _enoughMoneyStringId: TextKey = 'enoughMoneyForRoomTasks';
  _nextRoomStringId: TextKey = 'openNewRoomTask';
  /** A text with the name of a room. */
  _roomStringId: TextKey | '' = '';
  _pulseNode: Node | null = null;
  /** Each leads to a room that can be decorated. At most one is shown. The first is for the latest room. */
  rooms: AvailableMetaTasksInfoComponent[] = [];
  /** The latest room is done, and its list of tasks leads on to the next one. */
  #isNewRoomWaiting = false;

  override onLoad(): void {
    const metaHelper = service('metaHelper');
    const isStoryOver = metaHelper.isStoryOver();
    this.#isNewRoomWaiting = !isStoryOver && metaHelper.isNewRoomWaiting();
    const goOn = this.#isNewRoomWaiting ? this._nextRoomStringId : this._enoughMoneyStringId;
    localisedLabelOn(this._label?.node)?.setString(isStoryOver ? this._allTasksCompletedStringId : goOn);
    globalEvents.on(InterfaceEvents.META_TASK_INFO_SHOWN, this.#nameRoom, this);
    this.#nameRoom();
  }

  /** Called by name from the button. */
  onClick(): void {
    this.#way?.onClick();
  }

  animateAppear(): Promise<void> {
    return animateCardAppear(this.node, this._pulseNode ?? this.node);
  }

  get #way(): AvailableMetaTasksInfoComponent | undefined {
    const way = this.rooms.find(({ shownRoom }) => shownRoom);
    return way ?? (this.#isNewRoomWaiting ? this.rooms[0] : undefined);
  }

  /** Without a room this is only a text, not a button. */
  #nameRoom(): void {
    const way = this.#way;
    const button = this.getComponent(Button);
    if (button) button.interactable = way !== undefined;
    const room = way?.shownRoom;
    if (!room || !this._roomStringId) return;
    const label = localisedLabelOn(this._label?.node);
    const name = languageHelper.get(textKeys.roomTitle(room.configId));
    // Nothing is left to decorate in this room, so the text points to the next one.
    if (room.tasksComplete) label?.setString(this._nextRoomStringId);
    else label?.setString(this._roomStringId, [name]);
  }
}
