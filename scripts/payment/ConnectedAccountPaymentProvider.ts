import { type PaymentProvider, type Product, ProxyPaymentProvider, type Purchase } from '@quorvane/hostlink';
import type { ActionId, ActionManager } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { AuthConfig } from '#scripts/user/AuthConfig';

interface Options {
  paymentProvider: PaymentProvider;
  actionManager: Pick<ActionManager, 'run'>;
  connectAction: ActionId;
  authTypesRequired: readonly string[];
  /** What the action calls a kind of sign-in, where that differs. */
  authTypesUsed?: Record<string, string>;
}

/** Sells only to players who have linked their accounts, and asks the others to. */
export class ConnectedAccountPaymentProvider extends ProxyPaymentProvider {
  private readonly options: Options;

  constructor(options: Options) {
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
