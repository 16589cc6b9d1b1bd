import { DI, ValueGetter } from '@quorvane/corebits';
import { MockPaymentProvider, PaymentService } from '@quorvane/hostlink';
import { PurchaseStorage } from '@quorvane/playrig';
import { AppPaymentService } from '#scripts/payment/AppPaymentService';
import { AppPaymentVerifier, AppPurchaseHandler } from '#scripts/payment/AppPurchaseHandler';
import { PaymentHelper } from '#scripts/payment/PaymentHelper';
import { InputBlockerScreenLocker, ScreenPaymentProvider } from '#scripts/payment/paymentProviders';
import { config } from '../config';

/** The steps of a purchase: the store, the verification, and the shop that hands over the goods. */
export const PaymentDIConfig = {
  // Takes no money. The configuration for a store replaces it by the store's own provider.
  PaymentProvider: DI.instance(MockPaymentProvider),
  PaymentVerifier: DI.instance(AppPaymentVerifier),
  ScreenLocker: DI.singleton(InputBlockerScreenLocker),
  // Empty by default. A platform may write prices in its own way.
  PriceFormatterGetter: DI.instance(ValueGetter),
  // Without a backend, there is no list of what is for sale.
  PaymentService: config.backendUrl
    ? DI.singleton(
        AppPaymentService,
        DI.instance(ScreenPaymentProvider, {
          paymentProvider: DI.cfg('PaymentProvider'),
          screenLocker: DI.cfg('ScreenLocker'),
          screenManager: DI.cfg('ScreenManager'),
        }),
        DI.cfg('AppPurchaseHandler'),
        { priceFormatterGetter: DI.cfg('PriceFormatterGetter') },
      )
    : DI.singleton(PaymentService, [], DI.instance(MockPaymentProvider), DI.cfg('AppPurchaseHandler')),
  AppPurchaseHandler: DI.instance(AppPurchaseHandler, {
    paymentHelper: DI.cfg('PaymentHelper'),
    paymentVerifier: DI.cfg('PaymentVerifier'),
    ignorePurchaseTypes: ['xsolla'],
  }),
  PaymentHelper: DI.singleton(PaymentHelper, { di: DI.self() }),
  PurchaseStorage: DI.instance(PurchaseStorage, { storage: DI.cfg('Storage') }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    AppPurchaseHandler: AppPurchaseHandler;
    PaymentProvider: MockPaymentProvider;
    PaymentVerifier: AppPaymentVerifier;
    PriceFormatterGetter: ValueGetter<unknown>;
    ScreenLocker: InputBlockerScreenLocker;
  }
}
