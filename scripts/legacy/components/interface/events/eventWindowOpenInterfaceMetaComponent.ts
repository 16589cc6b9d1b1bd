import type { ActionId } from '@quorvane/playrig';
import { Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { GameEvents } from '#scripts/common/GameEvents';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { refreshInterface } from '#scripts/common/refreshInterface';
import { runAction } from '#scripts/common/runAction';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { takesTaps } from '../isGameBusy';
import { interfaceItemComponent } from '../items/interfaceItemComponent';
import { showCountdown } from './countdown';
import { listenToEvents } from './listenToEvents';

/** Opens a timed event, and shows how long it still runs. */
@component('eventWindowOpenInterfaceMetaComponent', { menu: 'Ruzid/Common/Interface/EventWindowOpen' })
export class eventWindowOpenInterfaceMetaComponent extends Component {
  timerBg: Node | null = null;
  timer: LocalisedLabel | null = null;
  /** Shown while the event isn't running, unless the player has completed it. */
  lock: Node | null = null;
  /** Shown while the event waits to be extended. */
  extensionLock: Node | null = null;
  /** Which level the player needs. */
  lockLabel: LocalisedLabel | null = null;
  /** Whether the node is hidden until the event runs. If not, it is shown as soon as the event may start. */
  showOnlyIfEventActive = false;
  accentIndicator: BaseAttentionIndicator | null = null;
  /** Number of the event; 1 is none. */
  event = 1;
  /** Seconds. */
  updateInterval = 1;
  protected eventGame: EventGame | null = null;
  #isBlocked = false;
  /** Whether time was left at the last look, so that its end is announced only once. */
  #hadTimeLeft = true;

  override onLoad(): void {
    listenToEvents(this, this.updateVisibility);
    globalEvents.on(GameEvents.LEVEL_UP, this.updateVisibility, this);
    this.eventGame = eventById(this.event);
    // Without an event, nothing would hide it later.
    if (!this.eventGame) this.node.active = false;
    this.updateVisibility();
  }

  override start(): void {
    this.updateState();
    this.schedule(() => this.updateState(), this.updateInterval);
  }

  updateVisibility(): void {
    if (!this.eventGame) return;
    const item = this.getComponent(interfaceItemComponent);
    this.appear(this.isShown(this.eventGame) && item?.isItemAvailable() === true);
  }

  updateState(): void {
    const event = this.eventGame;
    if (!event || !this.node.active) return;
    // A player who has completed the event still comes in to decorate.
    if (this.lock) this.lock.active = !event.isActive && !event.isCompleted;
    if (this.lock?.active) this.lockLabel?.setString('eventLevelLocked', [event.config.requiredUserLevel]);
    if (this.extensionLock) this.extensionLock.active = event.isAwaitingExtension === true;
    this.updateTimer();
    this.updateAccentIndicator();
  }

  updateTimer(): void {
    const event = this.eventGame;
    if (!event) return;
    const left = event.timeLeftForEnd;
    const isShown = this.showTime(this.isCounting(event) && left);
    if (!isShown) this.node.active = this.staysWithoutTime(event);
  }

  updateAccentIndicator(): void {
    this.accentIndicator?.showIndicator(this.eventGame?.needToShowAccentIndicator() === true);
  }

  canClick(): boolean {
    return !this.#isBlocked && takesTaps();
  }

  setBlocked(isBlocked: boolean): void {
    this.#isBlocked = isBlocked;
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    const event = this.eventGame;
    if (!event || !this.canClick()) return;
    const {
      unavailableLAction,
      showEventExtensionWindowAction: extension,
      openEventRoomAction,
      progressRoomAction: progress,
      relatedRoomConfigId,
    } = event.config;
    const isInItsRoom =
      relatedRoomConfigId !== undefined && relatedRoomConfigId === globals.currentRoom?.configId;
    if (!event.isActive && unavailableLAction) await this.runAlone(unavailableLAction);
    else if (event.isAwaitingExtension && extension) await runAction(extension);
    else if (isInItsRoom && progress) await runAction(progress);
    else if (openEventRoomAction && this.canEnter(event))
      await runAction(openEventRoomAction, this.entryOptions(event));
  }

  protected isShown({ isActive, isAvailable }: EventGame): boolean {
    return this.showOnlyIfEventActive ? isActive === true : isAvailable;
  }

  /** Whether to show the time that is left. */
  protected isCounting(event: EventGame): boolean {
    return this.isShown(event);
  }

  /** Whether the button stays in sight while no time is shown. */
  protected staysWithoutTime({ isAvailable, timeLeftForEnd }: EventGame): boolean {
    return isAvailable && Number(timeLeftForEnd) > 0;
  }

  protected canEnter({ isAvailable }: EventGame): boolean {
    return isAvailable;
  }

  protected entryOptions(eventGame: EventGame): object | undefined {
    return { eventGame };
  }

  protected appear(isShown: boolean): void {
    const wasShown = this.node.active;
    this.node.active = isShown;
    // Without time left it is hidden again before anybody sees it.
    if (isShown && !wasShown) this.updateState();
    if (this.node.active && !wasShown) refreshInterface();
  }

  /** Shows the time left. Returns whether there is any. */
  protected showTime(milliseconds: number | false | null | undefined): boolean {
    const isShown = showCountdown({ node: this.timer?.node ?? null, label: this.timer, milliseconds });
    if (this.timerBg) this.timerBg.active = isShown;
    this.noteTime(isShown);
    return isShown;
  }

  /** When the time has run out, the scene checks what comes next. */
  protected noteTime(isLeft: boolean): void {
    const wasLeft = this.#hadTimeLeft;
    this.#hadTimeLeft = isLeft;
    if (!isLeft && wasLeft) globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  }

  protected runAlone(action: ActionId, options?: object): Promise<void> {
    return this.alone(() => runAction(action, options));
  }

  /** Ignores further taps until the work is over. */
  protected async alone(work: () => Promise<unknown>): Promise<void> {
    if (this.#isBlocked) return;
    this.setBlocked(true);
    try {
      await work();
    } finally {
      this.setBlocked(false);
    }
  }
}
