import { Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags, TAP_BLOCKERS } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import type { EventGame } from '../../modules/events/EventGame';
import type { BaseAttentionIndicator } from '../attention-indicators/BaseAttentionIndicator';
import { CountdownTimerComponent } from '../CountdownTimerComponent';
import type { ProgressBarValueView } from '../value-views/ProgressBarValueView';

export interface EventInfo {
  eventLevel: number;
  eventPoints: number;
  /** Since the level began. */
  currentPoints: number;
  /** False if there is nothing to reach: without levels, at the last one, or before the first goal is set. */
  neededPoints: number | false;
  /** Something waits for the player. */
  isAccented: boolean;
  isMaxLevel: boolean;
}

/** Shows how far the player is in a timed event. Prefabs can leave out any of its icons, labels and bars. */
@component('EventInfoComponent', { menu: 'Ruzid/Common/Components/EventInfo/EventInfoComponent' })
export class EventInfoComponent extends Component {
  /** Seconds. */
  _updateInterval = 1;
  /** Wiggles when the player gets points. */
  _icon: Node | null = null;
  _progressLabel: LocalisedLabel | null = null;
  _eventLevelLabel: LocalisedLabel | null = null;
  _progressView: ProgressBarValueView | null = null;
  _attentionIndicator: BaseAttentionIndicator | null = null;
  /** Until the end of the event. */
  _timer: CountdownTimerComponent | null = null;
  /** The event's number; 1 means none. */
  _event = 1;
  #eventGame: EventGame | null = null;
  #isAccented = false;
  #isIndicatorActive = false;
  #previousPoints: number | undefined;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.PAUSE_COUNTERS, this.#pause, this);
    // Without a running event this node is inactive, so its `schedule` is paused.
    globalEvents.on(GameEvents.START_GAME_EVENT, this.#tick, this);
    globalEvents.on(GameEvents.END_GAME_EVENT, this.#tick, this);
    this.setEventName(this._event);
    this.updateState({ force: true });
  }

  override start(): void {
    // Again, as subclasses go on loading after this class's `onLoad`.
    this.updateState({ force: true });
    this.schedule(this.#tick, this._updateInterval);
    this.#startCountdown();
  }

  protected get _eventGame(): EventGame | null {
    return this.#eventGame;
  }

  setEventName(eventId: number): void {
    this._event = eventId;
    this.#eventGame = eventById(eventId);
  }

  showIndicator(on: boolean): void {
    if (!this._attentionIndicator || (on && this.#isIndicatorActive)) return;
    this.#isIndicatorActive = on;
    this._attentionIndicator.showIndicator(on);
  }

  /** While the room's story plays a step, taps count only if it is showing a dialog. */
  canClick(): boolean {
    if (TAP_BLOCKERS.some((flag) => globals[flag])) return false;
    return !globals[GameFlags.CHECKING_TUTORIAL] || Boolean(globals[GameFlags.DIALOG_IS_ACTIVE]);
  }

  getEventInfo(): EventInfo {
    const event = this.#eventGame;
    const { levelResourceType, pointsResourceType } = event?.config ?? {};
    const amountOf = (resource?: number) => (resource ? service('userStorage').getResource(resource) : 0);
    const eventLevel = amountOf(levelResourceType);
    const eventPoints = amountOf(pointsResourceType);
    const neededPoints = Number(event?.getParam?.('pointsNeededForNextLevel') || 0) || false;
    return {
      eventLevel,
      eventPoints,
      currentPoints: eventPoints - Number(event?.getParam?.('pointsBeforeNewLevel') || 0),
      neededPoints,
      // Subclasses set this when something waits.
      isAccented: false,
      isMaxLevel: Boolean(event?.isActive) && eventLevel > 1 && neededPoints === false,
    };
  }

  /** With `force`, the progress bar changes without an animation. */
  updateState({ force = false }: { force?: boolean } = {}): void {
    this.node.active = this.#eventGame?.isActive === true;
    if (!this.node.active) return;
    const info = this.getEventInfo();
    this.setAccent(info.isAccented);
    this.showIndicator(info.isAccented);
    showRaw(this._eventLevelLabel, info.eventLevel);
    this.#showCounter(info);
    const before = this.#previousPoints;
    this.#previousPoints = info.currentPoints;
    if (before === info.currentPoints) return;
    this._progressView?.setValue(shareOf(info), { animate: !force && before !== undefined });
    if (before !== undefined && before < info.currentPoints) {
      service('metaHelper').wiggleIcon(this._icon, { initScale: 1, scaleTo: 1.1 });
    }
    globalEvents.emit(InterfaceEvents.RESOURCES_UPDATED);
  }

  /** Tells the event bar to bring this item to the front, or to let it go back. */
  setAccent(on: boolean): void {
    if (on === this.#isAccented) return;
    this.#isAccented = on;
    const id = this.getComponent<interfaceItemComponent>('interfaceItemComponent')?.id ?? this.node.name;
    globalEvents.emit(on ? InterfaceEvents.EVENT_BAR_ACCENT : InterfaceEvents.EVENT_BAR_RESET, id);
  }

  /** Called by the button, by name. Returns undefined if the event isn't available or has no window. */
  onClick(): Promise<void> | undefined {
    const event = this.#eventGame;
    if (!event || !this.canClick()) return Promise.resolve();
    const {
      showEventExtensionWindowAction: extension,
      showEventWindowAction: window,
      battlePass,
    } = event.config ?? {};
    if (event.isAwaitingExtension && extension) {
      return runAction(extension);
    }
    if (!event.isAvailable || !window) return undefined;
    // The winter fair has no window of its own, but that of its pass.
    return runAction(window, { eventGameName: battlePass ?? event.eventName });
  }

  #showCounter({ currentPoints, neededPoints, isMaxLevel }: EventInfo): void {
    if (isMaxLevel) this._progressLabel?.setString('maxCounter');
    else showRaw(this._progressLabel, neededPoints === false ? '' : `${currentPoints} / ${neededPoints}`);
  }

  #startCountdown(): void {
    const left = this.#eventGame?.timeLeftForEnd;
    const timer = this._timer;
    if (!timer || typeof left !== 'number') return;
    timer.events.on(CountdownTimerComponent.EVENT_TIMES_UP, () => {
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
      service('userStorage').checkResourcesDepends();
    });
    timer.setTargetDate(new Date(Date.now() + left));
  }

  /** Stops the updates while rewards fly, so that points aren't shown before they arrive. */
  #pause(on: boolean): void {
    this.unschedule(this.#tick);
    if (on) return;
    this.updateState();
    this.schedule(this.#tick, this._updateInterval);
  }

  #tick(): void {
    this.updateState();
  }
}

/** Returns how full the bar is: full at the last level, and empty before there is anything to reach. */
function shareOf({ currentPoints, neededPoints, isMaxLevel }: EventInfo): number {
  if (neededPoints === false) return isMaxLevel ? 1 : 0;
  return Math.min(currentPoints, neededPoints) / neededPoints;
}
