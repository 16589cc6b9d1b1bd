import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import {
  type Button,
  component,
  ease,
  fadeOut,
  globalEvents,
  jumpBy,
  type Node,
  parallel,
  run,
  type Sprite,
  type SpriteFrame,
  sequence,
  tween,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import type { BattlePassResourcesLayoutComponent } from './BattlePassResourceComponent';

export enum BattlePassRewardStatus {
  /** Needs the pass. */
  Locked = 0,
  /** Needs a higher level. */
  Available = 1,
  Earned = 2,
  Received = 3,
}

export interface BattlePassRewardContent {
  rewards: readonly ShownReward[];
  status: BattlePassRewardStatus;
  /** For owners of the pass. */
  isExtra: boolean;
  /** The level's index. */
  index: number;
  /**
   * Whether the player has seen the lock fall off. Until then it is shown, even if he has the pass. Missing
   * for rewards that everybody gets.
   */
  unlockIsAnimated?: boolean;
}

interface ResourcesOptions extends LayoutOptions {
  maxItems: number;
}

export interface BattlePassRewardOptions extends LayoutOptions {
  /** The first layout with room for all rewards is used. */
  resourceLayouts?: readonly ResourcesOptions[];
  receivedOpacity?: number;
}

const { Locked, Earned, Received } = BattlePassRewardStatus;
const RECEIVED_OPACITY = 120;
/** Seconds. */
const CHANGE_TIME = 0.3;
const LOCK_FALL_TIME = 0.5;

/** The rewards of one level, which the player takes with a tap. */
@component('BattlePassRewardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassRewardComponent',
})
export class BattlePassRewardComponent extends WindowLayoutComponent {
  /** The player has tapped a reward that can be taken. Emitted with its component. */
  static readonly EVENT_RECEIVE_EARNED = Symbol();
  /** The player has tapped a reward that needs the pass. Emitted with its component. */
  static readonly EVENT_RECEIVE_LOCKED = Symbol();

  _wrap: Node | null = null;
  _lock: Node | null = null;
  /** The look of the button. */
  _buttonView: Node | null = null;
  _check: Node | null = null;
  _resourcesLayoutRoot: Node | null = null;
  _receiveButton: Button | null = null;
  _bg: Sprite | null = null;
  _bgVariants: SpriteFrame[] = [];
  #opacity = 255;
  #receivedOpacity = RECEIVED_OPACITY;
  #content: BattlePassRewardContent | null = null;
  #icons: BattlePassResourcesLayoutComponent | null = null;
  #isTaken = false;
  #isUnlocking = false;

  override initialize(options: BattlePassRewardOptions = {}): void {
    super.initialize(options);
    this.#receivedOpacity = this.#options.receivedOpacity || RECEIVED_OPACITY;
    this.#opacity = this._wrap?.opacity ?? 255;
  }

  override setContent(content: BattlePassRewardContent): void {
    const { status, isExtra, index, unlockIsAnimated } = content;
    const isWaiting = unlockIsAnimated === false;
    if (this._wrap) this._wrap.opacity = status === Received ? this.#receivedOpacity : this.#opacity;
    if (this._lock) this._lock.active = status === Locked || isWaiting;
    if (this._buttonView) this._buttonView.active = status === Earned && !isWaiting;
    if (this._check) this._check.active = status === Received;
    if (this._receiveButton) {
      this._receiveButton.interactable = status === Earned || (status === Locked && isExtra);
      // It offers the pass. Quick taps that began on something in front of it, such as words, don't count.
      this._receiveButton.careful = status === Locked;
    }
    if (this._bg && this._bgVariants.length > 0) {
      this._bg.spriteFrame = this._bgVariants[index % this._bgVariants.length]!;
    }
    this.#showRewards(content.rewards);
    this.#content = content;
  }

  getContent(): BattlePassRewardContent | null {
    return this.#content;
  }

  getAnimatedRewards(isPrioritized = true): AnimatedReward[] {
    return this.#icons?.getAnimatedRewards(isPrioritized) ?? [];
  }

  handleReceiveClick(): void {
    const { EVENT_RECEIVE_EARNED, EVENT_RECEIVE_LOCKED } = BattlePassRewardComponent;
    const { status, isExtra } = this.#content ?? {};
    if (status === Locked && isExtra) this.tellWindow(EVENT_RECEIVE_LOCKED, this);
    if (status !== Earned || this.#isTaken || this.#isUnlocking) return;
    this.#isTaken = true;
    if (this._receiveButton) this._receiveButton.interactable = false;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
    this.tellWindow(EVENT_RECEIVE_EARNED, this);
  }

  async animateHideButton(seconds: number): Promise<void> {
    const buttonView = this._buttonView;
    if (!buttonView) return;
    const { scaleX, scaleY } = buttonView;
    await tween(buttonView)
      .to(seconds, { scaleX: 0, scaleY: 0 })
      .set({ active: false, scaleX, scaleY })
      .start().finished;
  }

  async animateShowButton(seconds: number): Promise<void> {
    await grow(this._buttonView, seconds);
  }

  async animateShowCheck(seconds: number): Promise<void> {
    await grow(this._check, seconds);
  }

  async animateOpacity(seconds: number): Promise<void> {
    if (this._wrap) await tween(this._wrap).to(seconds, { opacity: this.#receivedOpacity }).start().finished;
  }

  /** The lock shakes and jumps out of the cell. */
  async animateHideLock(seconds: number): Promise<void> {
    const lock = this._lock;
    const wiggle = service('metaHelper').wiggleIcon(lock, { dontRun: true, initScale: lock?.scaleX });
    if (!lock || !wiggle) return;
    const leap = ease(jumpBy(seconds, { x: 150, y: -400 }, 150, 1), 'sineIn');
    await run(lock, sequence(wiggle, parallel(leap, fadeOut(seconds))));
  }

  async animateConsume(): Promise<void> {
    await Promise.all([
      this.animateHideButton(CHANGE_TIME),
      this.animateShowCheck(CHANGE_TIME),
      this.animateOpacity(CHANGE_TIME),
    ]);
  }

  async animateUnlock(): Promise<void> {
    this.#isUnlocking = true;
    try {
      await this.animateHideLock(LOCK_FALL_TIME);
      if (this.#content?.status === Earned) await this.animateShowButton(CHANGE_TIME);
    } finally {
      this.#isUnlocking = false;
    }
  }

  get #options(): BattlePassRewardOptions {
    return this.getOptions() as BattlePassRewardOptions;
  }

  #showRewards(rewards: readonly ShownReward[]): void {
    const options = this.#options.resourceLayouts?.find(({ maxItems }) => maxItems >= rewards.length);
    if (!options) throw new Error(`No configured layout for ${rewards.length} rewards`);
    if (!this._resourcesLayoutRoot) return;
    const resources = rewards.map((reward) => ({ reward }));
    this.#icons = this._instantiateLayout(this._resourcesLayoutRoot, options, { resources });
  }
}

async function grow(node: Node | null, seconds: number): Promise<void> {
  if (!node) return;
  const { scaleX, scaleY } = node;
  await tween(node).set({ active: true, scaleX: 0, scaleY: 0 }).to(seconds, { scaleX, scaleY }).start()
    .finished;
}
