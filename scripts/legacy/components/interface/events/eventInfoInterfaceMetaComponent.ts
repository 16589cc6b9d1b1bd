import {
  type Color,
  color,
  component,
  globalEvents,
  type Node,
  type ProgressBar,
  type Sprite,
  type SpriteFrame,
} from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { userStorage } from '../../saved-data/userStorage';
import { BarMotion } from '../BarMotion';
import { resourceInterfaceMetaComponent } from '../counters/resourceInterfaceMetaComponent';
import { interfaceItemComponent } from '../items/interfaceItemComponent';
import { showCountdown } from './countdown';
import { type EventLevelProgress, readLevelProgress } from './eventLevelProgress';
import { listenToEvents } from './listenToEvents';

/** How far the player is in a timed event, and how long it still runs. */
@component('eventInfoInterfaceMetaComponent', { menu: 'Ruzid/Main/Items/EventInfoInterfaceMetaComponent' })
export class eventInfoInterfaceMetaComponent extends resourceInterfaceMetaComponent {
  /** Tinted while the event doesn't run. */
  visibleNodes: Node[] = [];
  defaultColor: Readonly<Color> = color('#ffffff');
  darkColor: Readonly<Color> = color('#b4b4b4');
  /** Shown while `visibleNodes` are tinted. */
  lock: Node | null = null;
  levelIcon: Sprite | null = null;
  /** The pictures of the levels, from the first on. Higher levels have the last one. */
  eventLevels: SpriteFrame[] = [];
  progressBar: ProgressBar | null = null;
  timerNode: Node | null = null;
  timer: LocalisedLabel | null = null;
  /** The share of its length that the bar grows in one frame. */
  progressSpeed = 0.02;
  progressLabel: LocalisedLabel | null = null;
  /** If false, the element is already shown as soon as the event may start. */
  showOnlyIfEventActive = false;
  /** Number of the event; 1 is none. */
  event = 1;
  hasBattlePass = false;
  /** Number of the event's pass, if `hasBattlePass` is set. */
  battlePassEvent = 1;
  /** The first is shown if the next reward of the pass belongs to a level, the second if it is a safe. */
  battlePassLevelIcon: Node | null = null;
  battlePassSafeIcon: Node | null = null;
  /** Shown while the pass has rewards to collect. */
  battlePassAccentIcon: Node | null = null;
  baseAttentionIndicator: BaseAttentionIndicator | null = null;
  protected eventGame: EventGame | null = null;
  #battlePass: BattlePassEventGame | null = null;
  readonly #motion = new BarMotion();
  #isFirstLook = true;
  #hasAskedForChecks = false;
  #points: number | null = null;
  #isAccented = false;

  override onLoad(): void {
    // Not `super.onLoad()`: this bar doesn't answer the events that are meant for counters.
    listenToEvents(this, this.updateVisibility);
    this.eventGame = eventById(this.event);
    if (this.hasBattlePass) this.#battlePass = eventById<BattlePassEventGame>(this.battlePassEvent);
    this.updateVisibility();
  }

  override update(): void {
    if (this.progressBar) this.#motion.step(this.progressBar, { forward: this.progressSpeed });
  }

  updateVisibility(): void {
    if (this.eventGame) this.node.active = this.isShown(this.eventGame);
  }

  override updateState(): void {
    const event = this.eventGame;
    if (!event || !this.node.active) return;
    for (const node of this.visibleNodes) node.color = event.isActive ? this.defaultColor : this.darkColor;
    if (this.lock && this.visibleNodes.length > 0) this.lock.active = !event.isActive;
    this.updateTimer();
    this.updateProgress(this.#isFirstLook, () => this.notePoints());
    this.#isFirstLook = false;
    if (this.#battlePass) this.#showPass(this.#battlePass);
  }

  updateTimer(): void {
    const event = this.eventGame;
    if (!this.timerNode || !event) return;
    const isShown = showCountdown({
      node: this.timerNode,
      label: this.timer,
      milliseconds: event.isActive && this.timeLeft(event),
    });
    if (isShown || this.#hasAskedForChecks) return;
    // No time is left, or the event wasn't running in the first place: something may be due.
    this.#hasAskedForChecks = true;
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    userStorage.checkResourcesDepends();
  }

  /** With `force`, the bar jumps to its place. */
  updateProgress(force: boolean, done: () => void): void {
    if (!this.eventGame) return;
    const levelProgress = readLevelProgress(this.eventGame);
    this.showLevel(levelProgress);
    this.showPoints(levelProgress);
    this.moveBar(levelProgress.share, force, done);
  }

  animateProgress(target: number, done: () => void): void {
    if (this.isValid && this.progressBar) this.#motion.moveTo(this.progressBar, target, done);
  }

  /** Asks the bar beside the board to bring this element to the front, or lets it go back. */
  setAccent(isOn: boolean): void {
    if (isOn === this.#isAccented) return;
    this.#isAccented = isOn;
    const key = this.getComponent(interfaceItemComponent)?.id || this.node.name;
    globalEvents.emit(isOn ? InterfaceEvents.EVENT_BAR_ACCENT : InterfaceEvents.EVENT_BAR_RESET, key);
  }

  /** The button calls it by name. */
  override async onClick(): Promise<void> {
    const event = this.eventGame;
    if (!event || !this.canClick()) return;
    const { showEventExtensionWindowAction: extension, showEventWindowAction: window } = event.config;
    if (event.isAwaitingExtension && extension) await runAction(extension);
    else if (event.isAvailable && window)
      await runAction(window, { battlePassEventGameName: this.#battlePass?.eventName });
  }

  protected isShown({ isActive, isAvailable, config }: EventGame): boolean {
    const isThere = this.showOnlyIfEventActive ? isActive : isAvailable;
    return Boolean(isThere && config.levelResourceType && config.pointsResourceType);
  }

  /** Milliseconds, or false when there is no end to count to. */
  protected timeLeft(event: EventGame): number | false {
    return event.timeLeftForEnd;
  }

  protected showLevel({ level }: EventLevelProgress): void {
    showRaw(this.amountLabel, level + (this.showIncrementedAmount ? 1 : 0));
    const looks = this.eventLevels;
    const look = looks[Math.min(Math.max(level, 1), looks.length) - 1];
    if (this.levelIcon && look) this.levelIcon.spriteFrame = look;
  }

  protected moveBar(share: number, force: boolean, done: () => void): void {
    const bar = this.progressBar;
    if (bar && !force && bar.progress !== share) {
      this.animateProgress(share, done);
      return;
    }
    this.#motion.stop();
    if (bar) bar.progress = share;
    done();
  }

  /** Shakes the icon when points have come in, and announces every change of them. */
  protected notePoints(): void {
    const points = this.eventGame ? readLevelProgress(this.eventGame).points : 0;
    if (this.#points !== null && this.#points < points) this.wiggleIcon();
    if (this.#points !== points) globalEvents.emit(InterfaceEvents.RESOURCES_UPDATED);
    this.#points = points;
  }

  private showPoints({ isTop, gathered, needed }: EventLevelProgress): void {
    if (isTop) this.progressLabel?.setString('maxCounter');
    else showRaw(this.progressLabel, needed && this.eventGame?.isActive ? `${gathered} / ${needed}` : '');
  }

  #showPass(pass: BattlePassEventGame): void {
    const isSafe = pass.nextRewardCanBeSafe();
    const hasRewards = pass.hasAvailableRewards();
    if (this.battlePassSafeIcon) this.battlePassSafeIcon.active = isSafe;
    if (this.battlePassLevelIcon) this.battlePassLevelIcon.active = !isSafe;
    if (this.battlePassAccentIcon) {
      this.battlePassAccentIcon.active = hasRewards;
      this.setAccent(hasRewards);
    }
    this.baseAttentionIndicator?.showIndicator(hasRewards);
  }
}
