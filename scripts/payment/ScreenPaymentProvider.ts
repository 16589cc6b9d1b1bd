import {
  type PaymentProvider,
  type Product,
  ProxyPaymentProvider,
  type Purchase,
  type ScreenManager,
} from '@quorvane/hostlink';
import type { ScreenLocker } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';

interface Options {
  paymentProvider: PaymentProvider;
  screenLocker: ScreenLocker;
  screenManager?: ScreenManager;
  toggleFullscreenOnPurchase?: boolean;
}

/** While set, nobody reloads the scene. */
const PAYMENT_FLAG = 'isPaymentProcess';
/** The store needs a moment to close before the game takes the full screen back. */
const RETURN_DELAY = 1000;

/** Keeps the player from touching the game while the store's own window is open. */
export class ScreenPaymentProvider extends ProxyPaymentProvider {
  private readonly screenLocker: ScreenLocker;
  private readonly screenManager: ScreenManager | null;
  private _fullScreenToggled = false;

  constructor({ paymentProvider, screenLocker, screenManager, toggleFullscreenOnPurchase }: Options) {
    super(paymentProvider);
    this.screenLocker = screenLocker;
    this.screenManager = (toggleFullscreenOnPurchase && screenManager) || null;
  }

  override async purchase(product: Product): Promise<Purchase> {
    globals[PAYMENT_FLAG] = true;
    try {
      await this.toggleFullScreen();
      await this.screenLocker.lock();
      return await super.purchase(product);
    } finally {
      globals[PAYMENT_FLAG] = false;
      await this.cleanUp();
    }
  }

  async toggleFullScreen(): Promise<void> {
    if (!this.screenManager?.isAvailable()) return;
    if (this._fullScreenToggled) {
      await new Promise((resolve) => setTimeout(resolve, RETURN_DELAY));
      await this.screenManager.toggleFullScreenWindowMode();
      this._fullScreenToggled = false;
    } else if (await this.screenManager.isFullScreenWindowMode()) {
      await this.screenManager.toggleFullScreenWindowMode();
      this._fullScreenToggled = true;
    }
  }

  /** Never fails: what is paid for is paid for. */
  private async cleanUp(): Promise<void> {
    try {
      await this.screenLocker.unlock();
      if (this._fullScreenToggled) await this.toggleFullScreen();
    } catch (error) {
      console.error('The screen could not be restored after a purchase:', error);
    }
  }
}
