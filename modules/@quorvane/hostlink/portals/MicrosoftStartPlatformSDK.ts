import { pageGlobal } from './pageGlobal';

export const MSStartShowAdErrorCode = { ShowAdsFailure: 'SHOW_ADS_FAILURE' } as const;

export interface MicrosoftStartUser {
  playerId?: string;
  [field: string]: unknown;
}

export interface MicrosoftStartAd {
  instanceId: string;
  /** Resolves when the player has watched the ad. Missing until the ad is shown. */
  showAdsCompletedAsync?: Promise<unknown>;
}

/** The parts of the portal's SDK that the game uses. */
export interface MicrosoftStartKit {
  getSignedInUserAsync(): Promise<MicrosoftStartUser | null | undefined>;
  signInAsync(): Promise<MicrosoftStartUser | null | undefined>;
  getEntryPointInfo(): Record<string, unknown>;
  loadAdsAsync(isRewardedAd: boolean): Promise<MicrosoftStartAd>;
  showAdsAsync(instanceId: string): Promise<MicrosoftStartAd>;
  scheduleNotificationAsync(notification: {
    title: string;
    description: string;
    /** The game's own number for this reminder. */
    type: number;
    minDelayInSeconds: number;
  }): Promise<unknown>;
}

/** Holds the portal's error codes for failed ads. For everything else, adapters call `microsoftStartKit`. */
export class MicrosoftStartPlatformSDK {
  static readonly MSStartShowAdErrorCode = MSStartShowAdErrorCode;
}

export const microsoftStartKit = (): MicrosoftStartKit => pageGlobal('$msstart');
