// Payment providers that stand between the player and the store.

import {
  type PaymentProvider,
  type Product,
  ProxyPaymentProvider,
  type Purchase,
  type ScreenManager,
} from '@quorvane/hostlink';
import { type ActionId, type ActionManager, ScreenLocker } from '@quorvane/playrig';
import { globalEvents, globals } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { pause } from '#scripts/common/waits';
import { AuthConfig } from '#scripts/user/AuthConfig';

/** Blocks touches, and shows the `visualNode` of `inputBlocker` meanwhile. */
export class InputBlockerScreenLocker extends ScreenLocker {
  override lock(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, true, true);
    return super.lock();
  }

  override unlock(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, false, true);
    return super.unlock();
  }
}

interface ScreenPaymentOptions {
  paymentProvider: PaymentProvider;
  screenLocker: ScreenLocker;
  screenManager?: ScreenManager;
  /** Whether to leave the full screen during a payment. Needs a `screenManager`. */
  toggleFullscreenOnPurchase?: boolean;
}

/** The global that keeps the board from being reloaded when the size of the screen changes. */
const PAYMENT_FLAG = 'isPaymentProcess';
/** Milliseconds. The store needs a moment to close before the game takes the full screen back. */
const RETURN_DELAY = 1000;
/**
 * Milliseconds. Some stores never say that the player has closed their window, or asked a parent. While it is
 * open, nobody can touch the game anyway.
 */
const LONGEST_LOCK = 30_000;

/** Keeps the player from touching the game while the store's own window is open. */
export class ScreenPaymentProvider extends ProxyPaymentProvider {
  private readonly screenLocker: ScreenLocker;
  private readonly screenManager: ScreenManager | null;
  private _fullScreenToggled = false;

  constructor({
    paymentProvider,
    screenLocker,
    screenManager,
    toggleFullscreenOnPurchase,
  }: ScreenPaymentOptions) {
    super(paymentProvider);
    this.screenLocker = screenLocker;
    this.screenManager = (toggleFullscreenOnPurchase && screenManager) || null;
  }

  override async purchase(product: Product): Promise<Purchase> {
    globals[PAYMENT_FLAG] = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let unlocking: Promise<void> | undefined;
    const unlock = (): Promise<void> => {
      // Only once: later, something else may have blocked the touches.
      unlocking ??= this.screenLocker.unlock();
      return unlocking;
    };
    try {
      await this.toggleFullScreen();
      await this.screenLocker.lock();
      timer = setTimeout(unlock, LONGEST_LOCK);
      return await super.purchase(product);
    } finally {
      clearTimeout(timer);
      globals[PAYMENT_FLAG] = false;
      await this.cleanUp(unlock);
    }
  }

  /** Leaves the full screen, or returns to it if the last call has left it. */
  async toggleFullScreen(): Promise<void> {
    if (!this.screenManager?.isAvailable()) return;
    if (this._fullScreenToggled) {
      await pause(RETURN_DELAY);
      await this.screenManager.toggleFullScreenWindowMode();
      this._fullScreenToggled = false;
    } else if (await this.screenManager.isFullScreenWindowMode()) {
      await this.screenManager.toggleFullScreenWindowMode();
      this._fullScreenToggled = true;
    }
  }

  /** Never fails, because the player may have paid already. */
  private async cleanUp(unlock: () => Promise<void>): Promise<void> {
    try {
      await unlock();
      if (this._fullScreenToggled) await this.toggleFullScreen();
    } catch (error) {
      console.error('The screen could not be restored after a purchase:', error);
    }
  }
}

interface ConnectedAccountOptions {
  paymentProvider: PaymentProvider;
  actionManager: Pick<ActionManager, 'run'>;
  connectAction: ActionId;
  authTypesRequired: readonly string[];
  /** The action's names for types of sign-in, where they differ. */
  authTypesUsed?: Record<string, string>;
}

/** Sells only to players who have linked their accounts, and asks the others to. Not used yet. */
export class ConnectedAccountPaymentProvider extends ProxyPaymentProvider {
  private readonly options: ConnectedAccountOptions;

  constructor(options: ConnectedAccountOptions) {
    super(options.paymentProvider);
    this.options = options;
  }

  override async purchase(product: Product): Promise<Purchase> {
    const { actionManager, connectAction, authTypesRequired, authTypesUsed } = this.options;
    const missing = authTypesRequired.find((type) => !isBound(type));
    if (missing === undefined) return super.purchase(product);
    console.debug(
      `Purchase pipeline canceled, trying to run action ${connectAction} with authType ${missing} for authorize player. Try purchase again later`,
    );
    await actionManager.run(connectAction, { authType: authTypesUsed?.[missing] ?? missing });
    throw new Error('Purchase pipeline canceled, require run action for authorize player.');
  }
}

const isBound = (type: string): boolean =>
  (service('userStorage').data.auth ?? []).some(
    (entry) => entry.type === type && entry.status === AuthConfig.BINDED_STATUS,
  );

/** For stores whose list of pending purchases may fail to load. It then counts as empty. Not used yet. */
export class PaymentProviderGetPurchasesFallbackDecorator extends ProxyPaymentProvider {
  override async getPurchases(): Promise<Purchase[]> {
    try {
      return await super.getPurchases();
    } catch (error) {
      console.warn("Can't get purchases", error);
      return [];
    }
  }
}
