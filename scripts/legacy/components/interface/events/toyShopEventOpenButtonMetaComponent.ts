import { Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { opensDuring } from '#scripts/common/opensDuring';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { RoomEvents } from '../../meta/RoomEvents';
import type { RoomState } from '../../saved-data/SavedData';
import { isGameBusy } from '../isGameBusy';
import { playSound } from '../playSound';

/** Parameters of the event: the player has seen the shop, and has seen it with its last group of toys. */
const OPENED = 'isToyShopOpened';
const EXTRA_OPENED = 'isToyShopExtraOpened';

/**
 * Shows the button of the shop for an event's decorations, in the event's own room. A mark on it says that
 * there are new ones.
 */
@component('toyShopEventOpenButtonMetaComponent')
export class toyShopEventOpenButtonMetaComponent extends Component {
  /** Number of the event; 1 is none. */
  event = 1;
  button: Node | null = null;
  iconNew: BaseAttentionIndicator | null = null;
  /** Seconds. */
  updateInterval = 0.5;
  #eventGame: EventGame | null = null;
  #room: RoomState | undefined;

  override onLoad(): void {
    this.#eventGame = eventById(this.event);
    this.#room = globals.currentRoom;
    if (this.button) this.button.active = false;
  }

  override start(): void {
    this.updateState();
    this.schedule(() => this.updateState(), this.updateInterval);
  }

  updateState(): void {
    const event = this.#eventGame;
    if (!event || !this.button) return;
    const isHere = event.isActive && this.#room?.configId === event.config.relatedRoomConfigId;
    const isOpen = isHere === true && this.#isDone(event.config.toyGroups?.[0]?.availableAfterTask);
    if (isOpen) this.iconNew?.showIndicator(this.#hasNews(event));
    this.button.active = isOpen;
  }

  canClick(): boolean {
    return !isGameBusy();
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    const event = this.#eventGame;
    if (!event?.isActive || !this.canClick()) return;
    playSound('buttonClick');
    if (!event.getParam(OPENED)) event.setParam(OPENED, true);
    if (this.#hasExtra(event) && !event.getParam(EXTRA_OPENED)) event.setParam(EXTRA_OPENED, true);
    this.updateState();
    if (globals.controlPanelOpen) globalEvents.emit(RoomEvents.SHOW_PANEL, false, false);
    await runAction(ACTIONS.SHOW_TOY_SHOP_WINDOW, {
      eventGameName: event.eventName,
      // `canClick` also allows taps while the story decides what comes next.
      ...opensDuring.lesson,
    });
  }

  #hasNews(event: EventGame): boolean {
    return !event.getParam(OPENED) || (this.#hasExtra(event) && !event.getParam(EXTRA_OPENED));
  }

  /** Whether the last group of toys is on sale. */
  #hasExtra({ config }: EventGame): boolean {
    return this.#isDone(config.toyGroups?.at(-1)?.availableAfterTask);
  }

  #isDone(taskId: number | undefined): boolean {
    return taskId !== undefined && this.#room?.tasks?.[taskId]?.completed === true;
  }
}
