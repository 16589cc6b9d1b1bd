import { type DI, EventEmitter } from '@quorvane/corebits';
import { type PaymentService, withTimeout } from '@quorvane/hostlink';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError, SystemEvent, system } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import type { Services } from '#scripts/common/services';
import { pause, untilWindow } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { giveMovedPurchases } from './AppPurchaseHandler';

/** Milliseconds that goods wait for the shop window, and the shop window for the store. */
const WINDOW_LIMIT = 10_000;
const STORE_LIMIT = 2000;
/** Milliseconds until goods that couldn't be handed over are tried again. */
const RETRY_DELAY = 60_000;
/** Seconds. A store that never answers must not keep events from starting or the shop from selling. */
const LONGEST_SYNC = 60;

/**
 * Hands over what was paid for but never received: once after the start, and again when a connection or the
 * player is back, the shop opens or a minute has passed. After the start, the player should see it, so the goods
 * wait for the shop window, which the scenes open at the next quiet moment.
 */
export class PaymentHelper extends EventEmitter {
  static readonly EVENT_SYNC_END = 'syncEnd';

  private readonly _di: Pick<DI, 'create'>;
  private _syncStarted = false;
  private _syncEnded = false;
  private catchingUp: Promise<void> | null = null;
  /** Whether the player has everything that he has paid for, as far as the last sync could tell. */
  private isSettled = false;
  /** Whether goods couldn't be handed over since the last sync began, which may not know of them. */
  private hasNewPending = false;
  private retry?: ReturnType<typeof setTimeout>;
  private _shopWindow: Promise<void> | null = null;
  /** Ends the wait for the shop window. Null unless goods are waiting for it. */
  private endWindowWait: (() => void) | null = null;

  constructor({ di }: { di: Pick<DI, 'create'> }) {
    super();
    this._di = di;
  }

  /** True from the start of the game until its first sync has ended. Later ones don't count. */
  get purchasesSyncInProcess(): boolean {
    return !this._syncEnded;
  }

  get paymentService(): PaymentService {
    return this.service('PaymentService');
  }

  syncPurchasesOnce(): void {
    if (this._syncStarted) return;
    this._syncStarted = true;
    void this.sync()
      .catch(logError)
      .finally(() => this.retryLater());
    // The ticket of a pass that was paid for in another game waits for the next run.
    globalEvents.on(GameEvents.START_GAME_EVENT, giveMovedPurchases);
    system.events.on(SystemEvent.ONLINE, () => void this.catchUp());
    system.events.on(SystemEvent.SHOW, () => void this.lookAgain());
  }

  /**
   * Notes that something was paid for but not handed over, or may have been. The store is asked again when
   * the connection or the player is back or the shop opens, and after a while: maybe only the backend was away.
   */
  notePending(): void {
    this.isSettled = false;
    this.hasNewPending = true;
    this.retryLater();
  }

  /** Called before the shop opens, when the store's products must be known. Doesn't wait for long. */
  async waitForStore(): Promise<void> {
    const { paymentService } = this;
    void this.catchUp();
    if (paymentService.isReady) return;
    blockInput(true);
    await Promise.race([paymentService.init(), pause(STORE_LIMIT)]).finally(() => blockInput(false));
  }

  /**
   * Makes up for what failed without a connection: loads the store's products, hands over what was paid for,
   * and has the store release it.
   */
  catchUp(): Promise<void> {
    this.catchingUp ??= this.settle()
      .catch(logError)
      .finally(() => {
        this.catchingUp = null;
        this.retryLater();
      });
    return this.catchingUp;
  }

  /**
   * Lets goods wait for the shop window, but only once and not forever: there may be a tutorial, a reward or
   * no window at all.
   */
  async waitShopWindow(): Promise<void> {
    if (this._syncEnded || this.service('WindowsHelper').getCurrentWindowKey() === WINDOWS.SHOP) return;
    this._shopWindow ??= this.askForShopWindow();
    await this._shopWindow;
  }

  /**
   * Opens the shop if goods are waiting for it, and completes when all are handed over. It also completes
   * when the player closes the window, so that a slow connection doesn't block the game; later goods come
   * without the window.
   */
  async consumeSyncedPurchases(): Promise<void> {
    const endWait = this.endWindowWait;
    if (!endWait) return;
    this.endWindowWait = null;
    const ended = new Promise<void>((resolve) => {
      this.once(PaymentHelper.EVENT_SYNC_END, () => resolve());
    });
    const closed = untilWindow(WindowComponent.EVENT_CLOSE, (options) =>
      this.service('ActionManager').run(ACTIONS.SHOW_SHOP_WINDOW_FORCE, options).finally(endWait),
    );
    await Promise.race([ended, closed.catch(reportError)]);
  }

  private askForShopWindow(): Promise<void> {
    return new Promise<void>((resolve) => {
      const endWait = (): void => {
        clearTimeout(timer);
        this.endWindowWait = null;
        resolve();
      };
      const timer = setTimeout(endWait, WINDOW_LIMIT);
      this.endWindowWait = endWait;
      updateScenes();
    });
  }

  /** Payments may be completed outside the game, hours later: by a parent, in cash or with a new card. */
  async lookAgain(): Promise<void> {
    if (!this.paymentService.isReady) return this.catchUp();
    try {
      const found = await withTimeout(this.paymentService.sync(), LONGEST_SYNC, 'looking for payments');
      if (found.length > 0) updateScenes();
    } catch (error) {
      logError(error);
      this.notePending();
    }
  }

  /** Also when nothing is known to be missing: purchases can't be listed before the products have loaded. */
  private retryLater(): void {
    clearTimeout(this.retry);
    if (!this.isSettled) this.retry = setTimeout(() => void this.catchUp(), RETRY_DELAY);
  }

  private async settle(): Promise<void> {
    if (!this.paymentService.isReady) await this.paymentService.init();
    const { isReady, hasUnreleased } = this.paymentService;
    if (this._syncEnded && isReady && (hasUnreleased || !this.isSettled)) await this.sync();
  }

  private async sync(): Promise<void> {
    try {
      await withTimeout(this.deliverPurchases(), LONGEST_SYNC, 'delivering pending purchases');
    } finally {
      this._syncEnded = true;
      try {
        await this.emit(PaymentHelper.EVENT_SYNC_END);
      } finally {
        updateScenes();
      }
    }
  }

  private async deliverPurchases(): Promise<void> {
    const { paymentService } = this;
    // Pending purchases can't be listed before the store's products are known.
    if (!paymentService.isReady) await paymentService.init();
    const { isReady } = paymentService;
    this.hasNewPending = false;
    await paymentService.sync().finally(giveMovedPurchases);
    this.isSettled = isReady && !this.hasNewPending;
  }

  private service<K extends keyof Services>(key: K): Services[K] {
    return this._di.create<Services[K]>(key);
  }
}

const logError = (error: unknown): void => console.error('Cannot deliver pending purchases:', error);

/** Makes the scenes open the shop if goods wait for it, and start events that waited for the sync. */
function updateScenes(): void {
  globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
}

declare module '#scripts/common/services' {
  interface Services {
    PaymentHelper: PaymentHelper;
  }
}
