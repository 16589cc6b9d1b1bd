import { pageObject } from './pageObject';

export const MSStartShowAdErrorCode = { ShowAdsFailure: 'SHOW_ADS_FAILURE' } as const;

export interface MicrosoftStartUser {
  playerId?: string;
  [field: string]: unknown;
}

export interface MicrosoftStartAd {
  instanceId: string;
  /** Ends when the player has seen the ad. */
  showAdsCompletedAsync?: Promise<unknown>;
}

/** The portal's kit in the page, as far as the game uses it. */
export interface MicrosoftStartKit {
  getSignedInUserAsync(): Promise<MicrosoftStartUser | null | undefined>;
  signInAsync(): Promise<MicrosoftStartUser | null | undefined>;
  getEntryPointInfo(): Record<string, unknown>;
  loadAdsAsync(isRewardedAd: boolean): Promise<MicrosoftStartAd>;
  showAdsAsync(instanceId: string): Promise<MicrosoftStartAd>;
  scheduleNotificationAsync(notification: {
    title: string;
    description: string;
    type: number;
    minDelayInSeconds: number;
  }): Promise<unknown>;
}

/** The one thing the portal's adapters don't ask the kit itself for: how it calls a failed ad show. */
export class MicrosoftStartPlatformSDK {
  static readonly MSStartShowAdErrorCode = MSStartShowAdErrorCode;
}

export const microsoftStartKit = (): MicrosoftStartKit => pageObject('$msstart');
