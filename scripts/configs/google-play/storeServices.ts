import { DI } from '@quorvane/corebits';
import {
  AdService,
  AppLovinMaxRewardedAdProvider,
  GooglePlayURLBuilder,
  MarketAppReviewManager,
  NativeAppUpdateManager,
  NativeDeviceInfo,
  NativePaymentProvider,
  NativePrivacyManager,
  NativeScreenProvider,
} from '@quorvane/hostlink';
import { ServerAppPaymentVerifier } from '#scripts/payment/AppPurchaseHandler';
import { settings } from '../settings';

const PACKAGE = 'com.quorvane.hearthmoor.merge';

/** Only satisfied players are asked for a review; the others can write to us. */
const mail = { isOpenMail: true, isRunAppReview: false };
const stars = { 1: mail, 2: mail, 3: mail, 4: mail, 5: { isOpenMail: false, isRunAppReview: true } };

/** Services of the phone and its store. */
export const storeServices = {
  AppReviewManager: DI.singleton(MarketAppReviewManager, DI.instance(GooglePlayURLBuilder, PACKAGE)),
  AppUpdateManager: DI.singleton(NativeAppUpdateManager),
  PaymentProvider: DI.instance(NativePaymentProvider, { providerType: 'google-play' }),
  PaymentVerifier: DI.instance(ServerAppPaymentVerifier),
  AdService: DI.singleton(AdService, DI.cfg('AdProvider'), {
    // Seconds before each new attempt.
    timeoutLoadAd: [1, 2, 4, 8, 16, 32, 64],
    hasTimeoutFirstLoad: false,
  }),
  AdProvider: DI.instance(AppLovinMaxRewardedAdProvider, { adUnitId: settings.rewardedAdUnitId }),
  // On phones there is no window whose mode could change.
  ScreenProvider: DI.instance(NativeScreenProvider, { enabled: false }),
  DeviceInfo: DI.singleton(NativeDeviceInfo),
  PrivacyManager: DI.instance(NativePrivacyManager),
  ShowResetProgressWindowAction: DI.from('DefaultShowResetProgressWindowAction', {
    showCloseGameButton: true,
  }),
  RateGameConfig: DI.value({ isActive: true, supportMail: settings.supportMail, stars }),
};
