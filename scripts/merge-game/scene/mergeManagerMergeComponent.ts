import type { ActionId } from '@quorvane/playrig';
import { Component, component, globalEvents, globals, reportError } from '@quorvane/stage';
import { TutorialComponent } from '@quorvane/tesselix/engine';
import { busy } from '#scripts/common/busy';
import { findShop } from '#scripts/common/findShop';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { pauseWith, untilPaid } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { isStoreLoading } from '#scripts/legacy/components/shop/products';
import { offerEventPacks } from '#scripts/meta/modules/events/offerEventPacks';
import { relayNotices } from '#scripts/meta/modules/events/relayNotices';
import { SceneChecks } from '#scripts/meta/modules/events/SceneChecks';
import { isSceneFrozen } from '#scripts/scene-manager/freezeScene';
import { findUnpaidLevel, getPlayerLevel, markLevelPaid } from './levelUpReward';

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
  readonly #checks = new SceneChecks(this, () => this.canCheck);

  override onLoad(): void {
    globalEvents.on(GameEvents.MERGE_MANAGER_UPDATE_STATE, this.updateState, this);
    relayNotices(this, service('EventGameManager'), service('TaskGameManager'));
  }

  override start(): void {
    // New players see only a few counters. `MergeGameScene` sends this again once the interface has loaded.
    if ((service('userStorage').getTutorial() ?? 0) > 0) {
      globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
    }
    this.updateStateAsync().then(() => globalEvents.emit(GameEvents.MERGE_UPDATE), reportError);
  }

  override onDestroy(): void {
    // Drops the listeners of the whole scene, also those of `relayNotices`. The next scene adds its own.
    service('EventGameManager').removeAll();
    service('TaskGameManager').removeAll();
    this.#checks.end();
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
    const world = service('MergeGameManager').getCurrentGame()?.getWorld();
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
    this.#checks.run(
      [
        () => this.trackSessionSceneOpenings(),
        () => this.checkConsumeSyncedPurchases(),
        () => this.checkStarterPack(),
        () => this.checkLevelUpReward(),
        () => this.checkEventPacks(),
        () => this.checkEvents(),
        () => this.checkGameTasks(),
      ],
      done,
    );
  }

  updateStateAsync(force = false): Promise<void> {
    return new Promise((resolve) => this.updateState(force, resolve));
  }

  trackSessionSceneOpenings(): Promise<unknown> {
    return service('ActionManager').run(ACTIONS.TRACK_SESSION_SCENES_OPENED);
  }

  checkConsumeSyncedPurchases(): Promise<unknown> {
    return service('PaymentHelper').consumeSyncedPurchases();
  }

  async checkStarterPack(): Promise<void> {
    if (this.inAppsIsLoading || !findShop()?.isStarterPackSaleAllowed()) return;
    await this._offer(ACTIONS.TRY_SHOW_STARTER_OFFER);
  }

  async checkLevelUpReward(): Promise<void> {
    const level = findUnpaidLevel();
    if (level === null) return;
    const isPaid = await busy.during(GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD, async () => {
      await pauseWith(this, LEVEL_UP_DELAY);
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
    return service('EventGameManager').check();
  }

  checkGameTasks(): Promise<unknown> {
    return service('TaskGameManager').check();
  }

  private _offer(action: ActionId, options?: object): Promise<unknown> {
    return this.#checks.unblocked(() => service('ActionManager').run(action, options));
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
    await this.#checks.unblocked(() =>
      untilPaid(
        (callbackOptions) =>
          service('ActionManager').run(ACTIONS.SHOW_NEW_LEVEL_WINDOW, {
            rewardLevel,
            ...opensDuring.levelUp,
            ...callbackOptions,
          }),
        onPaid,
      ),
    );
    return isPaid;
  }
}
