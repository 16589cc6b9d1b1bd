import { Inject } from '@quorvane/corebits';
import type { ActionId, ActionManager } from '@quorvane/playrig';
import { Component, component, globalEvents, globals, reportError } from '@quorvane/stage';
import { TutorialComponent } from '@quorvane/tesselix/engine';
import { busy } from '#scripts/common/busy';
import { findShop } from '#scripts/common/findShop';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { untilPaid } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { isStoreLoading } from '#scripts/legacy/components/shop/products';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { offerEventPacks } from '#scripts/meta/modules/events/offerEventPacks';
import { relayNotices } from '#scripts/meta/modules/events/relayNotices';
import type { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';
import type { PaymentHelper } from '#scripts/payment/PaymentHelper';
import { isSceneFrozen } from '#scripts/scene-manager/freezeScene';
import type { MergeGameManager } from '../game/MergeGameManager';
import { findUnpaidLevel, getPlayerLevel, markLevelPaid } from './levelUpReward';

/** Seconds until a busy scene is checked again. */
const RETRY_DELAY = 0.3;

/** Seconds until the window of a new level opens, so that the player first sees the experience arrive. */
const LEVEL_UP_DELAY = 1;

const BUSY_FLAGS = [
  GameFlags.LOADING_SCENE,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.MERGE_GAME_ACTIONS_ACTIVE,
  GameFlags.WINDOW_IS_OPEN,
  GameFlags.BOOSTER_HINT_SHOWS,
];

/**
 * Checks whether anything is due whenever the board has come to rest: offers, a new level, timed events,
 * scripted scenes.
 */
@component('mergeManagerMergeComponent', { menu: 'Merge/MergeManager' })
export class mergeManagerMergeComponent extends Component {
  @Inject('EventGameManager') private readonly _eventGameManager!: EventGameManager;
  @Inject('TaskGameManager') private readonly _taskGameManager!: TaskGameManager;
  @Inject('MergeGameManager') private readonly _mergeGameManager!: Pick<MergeGameManager, 'getCurrentGame'>;
  @Inject('PaymentHelper') private readonly _paymentHelper!: PaymentHelper;
  @Inject('ActionManager') private readonly _actionManager!: Pick<ActionManager, 'run'>;
  private _shopManager: shopManagerComponent | null = null;
  /** Whether this component is blocking touches. */
  private _isBlocking = false;
  private readonly _retry = (): void => this.updateState();

  override onLoad(): void {
    globalEvents.on(GameEvents.MERGE_MANAGER_UPDATE_STATE, this._retry, this);
    this._shopManager = findShop();
    relayNotices(this, this._eventGameManager, this._taskGameManager);
  }

  override start(): void {
    // New players see only a few counters. `MergeGameScene` sends this again once the interface has loaded.
    if ((service('userStorage').getTutorial() ?? 0) > 0) {
      globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
    }
    this.updateStateAsync().then(() => globalEvents.emit(GameEvents.MERGE_UPDATE), reportError);
  }

  /** Leaves nothing blocked, however far the checks have got. */
  override onDestroy(): void {
    // Drops the listeners of the whole scene, also those of `relayNotices`. The next scene adds its own.
    this._eventGameManager.removeAll();
    this._taskGameManager.removeAll();
    this._setBlocked(false);
  }

  /**
   * Whether nothing else needs the player's attention. While he leaves, the game refuses windows, and an event
   * that ended then would do so without a word. The next scene's check does the rest.
   */
  get canCheck(): boolean {
    const isHere = this.isValid && !isSceneFrozen();
    return isHere && !BUSY_FLAGS.some((flag) => globals[flag]) && !this._isTutorialRunning;
  }

  /** Whether a tutorial guides the player, or may begin to as soon as the board is there. */
  private get _isTutorialRunning(): boolean {
    if (service('userStorage').getMergeTutorial().isComplete === true) return false;
    const world = this._mergeGameManager.getCurrentGame()?.getWorld();
    return world?.getComponent(TutorialComponent.KEY)?.isWaiting !== true;
  }

  get inAppsIsLoading(): boolean {
    return isStoreLoading();
  }

  /**
   * Starts the checks, or tries again later if the scene is busy. `done` is called after the checks, but only
   * if they could start at once; `_force` has no effect.
   */
  updateState(_force = false, done?: () => void): void {
    if (!this.isValid) return;
    if (!this.canCheck || globals[GameFlags.UPDATING_MERGE_STATE]) {
      this.unschedule(this._retry);
      this.scheduleOnce(this._retry, RETRY_DELAY);
      return;
    }
    this._runChecks(done).catch(reportError);
  }

  updateStateAsync(force = false): Promise<void> {
    return new Promise((resolve) => this.updateState(force, resolve));
  }

  trackSessionSceneOpenings(): Promise<unknown> {
    return this._actionManager.run(ACTIONS.TRACK_SESSION_SCENES_OPENED);
  }

  checkConsumeSyncedPurchases(): Promise<unknown> {
    return this._paymentHelper.consumeSyncedPurchases();
  }

  async checkStarterPack(): Promise<void> {
    if (this.inAppsIsLoading || !this._shopManager?.isStarterPackSaleAllowed()) return;
    await this._offer(ACTIONS.TRY_SHOW_STARTER_OFFER);
  }

  async checkLevelUpReward(): Promise<void> {
    const level = findUnpaidLevel();
    if (level === null) return;
    const isPaid = await busy.during(GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD, async () => {
      await new Promise<void>((resolve) => this.scheduleOnce(() => resolve(), LEVEL_UP_DELAY));
      return this._showLevel(level);
    });
    if (!isPaid) return;
    // More levels are waiting for their reward.
    if (level !== getPlayerLevel()) this.updateState();
    globalEvents.emit(GameEvents.LEVEL_UP);
  }

  checkEventPacks(): Promise<void> {
    return offerEventPacks((action, options) => this._offer(action, options));
  }

  checkEvents(): Promise<unknown> {
    return this._eventGameManager.check();
  }

  checkGameTasks(): Promise<unknown> {
    return this._taskGameManager.check();
  }

  private async _runChecks(done?: () => void): Promise<void> {
    const isComplete = await busy.during(GameFlags.UPDATING_MERGE_STATE, () => {
      this._setBlocked(true);
      return this._checkInTurn();
    });
    if (!this.isValid) return;
    this._setBlocked(false);
    done?.();
    if (!isComplete) this.updateState();
  }

  /** Returns false if something came up. A failed check must not keep the player from the board. */
  private async _checkInTurn(): Promise<boolean> {
    for (const check of [
      this.trackSessionSceneOpenings,
      this.checkConsumeSyncedPurchases,
      this.checkStarterPack,
      this.checkLevelUpReward,
      this.checkEventPacks,
      this.checkEvents,
      this.checkGameTasks,
    ]) {
      if (!this.canCheck) return false;
      try {
        await check.call(this);
      } catch (error) {
        reportError(error);
      }
    }
    return true;
  }

  /** Unblocks touches while the player needs them for the window. */
  private async _offer(action: ActionId, options?: object): Promise<void> {
    this._setBlocked(false);
    try {
      await this._actionManager.run(action, options);
    } finally {
      this._setBlocked(true);
    }
  }

  /**
   * Completes when the player has taken the reward. Returns false if the window didn't open or closed without
   * that; the level then stays unpaid.
   */
  private async _showLevel(rewardLevel: number): Promise<boolean> {
    let isPaid = false;
    const onPaid = (): void => {
      markLevelPaid(rewardLevel);
      isPaid = true;
    };
    this._setBlocked(false);
    try {
      await untilPaid(
        (callbackOptions) =>
          this._actionManager.run(ACTIONS.SHOW_NEW_LEVEL_WINDOW, {
            rewardLevel,
            ...opensDuring.levelUp,
            ...callbackOptions,
          }),
        onPaid,
      );
    } finally {
      this._setBlocked(true);
    }
    return isPaid;
  }

  private _setBlocked(isBlocked: boolean): void {
    if (isBlocked === this._isBlocking || (isBlocked && !this.isValid)) return;
    this._isBlocking = isBlocked;
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, isBlocked);
  }
}
