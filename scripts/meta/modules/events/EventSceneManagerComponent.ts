import { Inject } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import { Component, globalEvents, globals, reportError } from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import type { PaymentHelper } from '#scripts/payment/PaymentHelper';
import type { TaskGameManager } from '../tasks/TaskGameManager';
import type { EventGameManager } from './EventGameManager';
import { offerEventPacks } from './offerEventPacks';
import { relayNotices } from './relayNotices';

/** Seconds until a busy scene is looked at again. */
const RETRY_DELAY = 0.3;

/** Checks what is due in an event's scene: purchases, timed events with their rewards, scripted scenes. */
export abstract class EventSceneManagerComponent extends Component {
  @Inject('EventGameManager') private readonly _eventGameManager!: EventGameManager;
  @Inject('TaskGameManager') private readonly _taskGameManager!: TaskGameManager;
  @Inject('PaymentHelper') private readonly _paymentHelper!: PaymentHelper;
  @Inject('ActionManager') private readonly _actionManager!: Pick<ActionManager, 'run'>;
  private _stopRelaying: (() => void) | null = null;
  private _isBlocking = false;
  private readonly _retry = (): void => this.updateState();

  override onLoad(): void {
    globalEvents.on(GameEvents.MERGE_MANAGER_UPDATE_STATE, this.updateState, this);
    this._stopRelaying = relayNotices(this, this._eventGameManager, this._taskGameManager);
  }

  override start(): void {
    this.updateState();
  }

  /** Leaves nothing locked, however far the checks have come. */
  override onDestroy(): void {
    this._stopRelaying?.();
    this._setBlocked(false);
  }

  canCheck(): boolean {
    return this.isValid && !globals[GameFlags.LOADING_SCENE] && !globals[GameFlags.WINDOW_IS_OPEN];
  }

  /** Starts the checks, or tries again a little later if the scene is busy. */
  updateState(): void {
    if (!this.isValid) return;
    if (!this.canCheck() || globals[GameFlags.UPDATING_MERGE_STATE]) {
      this.unschedule(this._retry);
      this.scheduleOnce(this._retry, RETRY_DELAY);
      return;
    }
    this._runChecks().catch(reportError);
  }

  private async _runChecks(): Promise<void> {
    const isComplete = await busy.during(GameFlags.UPDATING_MERGE_STATE, () => {
      this._setBlocked(true);
      return this._checkInTurn();
    });
    if (!this.isValid) return;
    this._setBlocked(false);
    if (isComplete) this.onChecked();
    else this.updateState();
  }

  /** Called after all checks, when the player's input is free again. */
  protected onChecked(): void {}

  /**
   * Returns false if the scene became busy in between. After a check that fails, the others still run, so
   * that the player can go on.
   */
  private async _checkInTurn(): Promise<boolean> {
    const checks = [
      () => this._paymentHelper.consumeSyncedPurchases(),
      () => this._noteOffers(),
      () => this._eventGameManager.check(),
      () => this._taskGameManager.check(),
    ];
    for (const check of checks) {
      if (!this.canCheck()) return false;
      try {
        await check();
      } catch (error) {
        reportError(error);
      }
    }
    return true;
  }

  /** Offers only open in the rooms. Here the action just notes that the player has left those. */
  private _noteOffers(): Promise<void> {
    return offerEventPacks(async (action, options) => {
      // Should a window open after all, the player must be able to touch it.
      this._setBlocked(false);
      try {
        await this._actionManager.run(action, options);
      } finally {
        this._setBlocked(true);
      }
    });
  }

  private _setBlocked(isBlocked: boolean): void {
    if (isBlocked === this._isBlocking || (isBlocked && !this.isValid)) return;
    this._isBlocking = isBlocked;
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, isBlocked);
  }
}
