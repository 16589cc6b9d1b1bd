import { type DI, EventEmitter } from '@quorvane/corebits';
import { inTime, type PaymentService } from '@quorvane/hostlink';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError, SystemEvent, system } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import type { Services } from '#scripts/common/services';
import { pause, untilWindow } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';

/** Milliseconds for which goods wait for a quiet moment. */
const WINDOW_LIMIT = 10_000;
const STORE_LIMIT = 2000;
/** Seconds. A store that forgets to answer must not keep events from beginning, nor the shop from selling. */
const LONGEST_SYNC = 60;

/**
 * Hands over, once a run, what was paid for in an earlier run and never received. The player shall see it, so the
 * goods wait for the shop window, which the scenes open as soon as they have a quiet moment.
 */
export class PaymentHelper extends EventEmitter {
  static readonly EVENT_SYNC_END = 'syncEnd';

  private readonly _di: Pick<DI, 'create'>;
  private _syncStarted = false;
  private _syncEnded = false;
  private catchingUp: Promise<void> | null = null;
  /** Nothing that was paid for is left at the store. */
  private isSettled = false;
  private _shopWindow: Promise<void> | null = null;
  /** Says that the window was shown, or won't be. */
  private _openShopWindow: (() => void) | null = null;

  constructor({ di }: { di: Pick<DI, 'create'> }) {
    super();
    this._di = di;
  }

  /** True also before it has begun. */
  get purchasesSyncInProcess(): boolean {
    return !this._syncEnded;
  }

  get paymentService(): PaymentService {
    return this.service('PaymentService');
  }

  syncPurchasesOnce(): void {
    if (this._syncStarted) return;
    this._syncStarted = true;
    this.sync().catch(complain);
    system.events.on(SystemEvent.ONLINE, () => void this.catchUp());
  }

  /** Paid for and not handed over: it comes with the connection, or when the shop is opened. */
  notePending(): void {
    this.isSettled = false;
  }

  /** For whoever opens the shop. What the store sells must be known by then, but nobody is held up for long. */
  async waitForStore(): Promise<void> {
    const { paymentService } = this;
    void this.catchUp();
    if (paymentService.isReady) return;
    blockInput(true);
    await Promise.race([paymentService.init(), pause(STORE_LIMIT)]).finally(() => blockInput(false));
  }

  /** Without a line at the start there was nothing to buy, and nothing could be handed over. */
  catchUp(): Promise<void> {
    this.catchingUp ??= this.settle()
      .catch(complain)
      .finally(() => {
        this.catchingUp = null;
      });
    return this.catchingUp;
  }

  /** Goods wait for the window once, and not for ever: there may be a lesson, a reward or no window at all. */
  async waitShopWindow(): Promise<void> {
    if (this._syncEnded || this.service('WindowsHelper').getCurrentWindowKey() === WINDOWS.SHOP) return;
    this._shopWindow ??= this.askForShopWindow();
    await this._shopWindow;
  }

  /**
   * Opens the shop when goods wait for it, and ends when all are handed over. Whoever closes the window plays on:
   * a slow line must not bind his hands, and what comes later comes without it.
   */
  async consumeSyncedPurchases(): Promise<void> {
    const goOn = this._openShopWindow;
    if (!goOn) return;
    this._openShopWindow = null;
    const ended = new Promise<void>((resolve) => {
      this.once(PaymentHelper.EVENT_SYNC_END, () => resolve());
    });
    const closed = untilWindow(WindowComponent.EVENT_CLOSE, (options) =>
      this.service('ActionManager').run(ACTIONS.SHOW_SHOP_WINDOW_FORCE, options).finally(goOn),
    );
    await Promise.race([ended, closed.catch(reportError)]);
  }

  private askForShopWindow(): Promise<void> {
    return new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, WINDOW_LIMIT);
      this._openShopWindow = () => {
        clearTimeout(timer);
        resolve();
      };
      updateScenes();
    });
  }

  private async settle(): Promise<void> {
    if (!this.paymentService.isReady) await this.paymentService.init();
    const { isReady, hasUnreleased } = this.paymentService;
    if (this._syncEnded && isReady && (hasUnreleased || !this.isSettled)) await this.sync();
  }

  private async sync(): Promise<void> {
    try {
      await inTime(this.handOver(), LONGEST_SYNC, 'what the store still holds');
    } finally {
      this._syncEnded = true;
      try {
        await this.emit(PaymentHelper.EVENT_SYNC_END);
      } finally {
        updateScenes();
      }
    }
  }

  private async handOver(): Promise<void> {
    const { paymentService } = this;
    // What the store still holds can't be told before it has said what it sells.
    if (!paymentService.isReady) await paymentService.init();
    const { isReady } = paymentService;
    await paymentService.sync();
    this.isSettled = isReady;
  }

  private service<K extends keyof Services>(key: K): Services[K] {
    return this._di.create<Services[K]>(key);
  }
}

const complain = (error: unknown): void =>
  console.error('Pending purchases could not be handed over:', error);

function updateScenes(): void {
  globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
}

declare module '#scripts/common/services' {
  interface Services {
    PaymentHelper: PaymentHelper;
  }
}
