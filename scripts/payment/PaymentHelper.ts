import { type DI, EventEmitter } from '@quorvane/corebits';
import type { PaymentService } from '@quorvane/hostlink';
import { type WindowComponent, WindowManager } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { Services } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';

/**
 * Hands over, once a run, what was paid for in an earlier run and never received. The player shall see it, so the
 * goods wait for the shop window, which the scenes open as soon as they have a quiet moment.
 */
export class PaymentHelper extends EventEmitter {
  static readonly EVENT_SYNC_END = 'syncEnd';

  private readonly _di: Pick<DI, 'create'>;
  private _syncStarted = false;
  private _syncEnded = false;
  private _needOpenShopWindow = false;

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
    this.sync().catch((error) => console.error('Pending purchases could not be handed over:', error));
  }

  async waitShopWindow(): Promise<void> {
    if (this._syncEnded || this.service('WindowsHelper').getCurrentWindowKey() === WINDOWS.SHOP) return;
    this._needOpenShopWindow = true;
    const windows = this.service('WindowManager');
    const opened = new Promise<void>((resolve) => {
      const hear = ({ key }: WindowComponent): void => {
        if (key !== WINDOWS.SHOP) return;
        windows.remove(WindowManager.EVENT_SHOW, hear);
        this._needOpenShopWindow = false;
        resolve();
      };
      windows.on(WindowManager.EVENT_SHOW, hear);
    });
    updateScenes();
    await opened;
  }

  /** Opens the shop when goods wait for it, and ends when all are handed over. */
  async consumeSyncedPurchases(): Promise<void> {
    if (!this._needOpenShopWindow) return;
    const ended = new Promise<void>((resolve, reject) => {
      this.once(PaymentHelper.EVENT_SYNC_END, () => resolve());
      this.service('ActionManager').run(ACTIONS.SHOW_SHOP_WINDOW_FORCE).catch(reject);
    });
    try {
      await ended;
    } catch (error) {
      // The scene goes on and asks again at its next check.
      console.error('The shop did not open for pending purchases:', error);
    }
  }

  private async sync(): Promise<void> {
    try {
      await this.paymentService.sync();
    } finally {
      this._syncEnded = true;
      try {
        await this.emit(PaymentHelper.EVENT_SYNC_END);
      } finally {
        updateScenes();
      }
    }
  }

  private service<K extends keyof Services>(key: K): Services[K] {
    return this._di.create<Services[K]>(key);
  }
}

function updateScenes(): void {
  globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
}

declare module '#scripts/common/services' {
  interface Services {
    PaymentHelper: PaymentHelper;
  }
}
