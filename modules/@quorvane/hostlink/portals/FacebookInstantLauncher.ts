import { withTimeout } from '../bridge';
import { PlatformLauncher } from './PlatformLauncher';
import { PlatformSDKLoader } from './PlatformSDKLoader';
import { pageGlobal } from './pageGlobal';

export const FBINSTANT_SDK_VERSION = '7.0';

export const FBINSTANT_PLATFORM = {
  IOS: 'IOS',
  ANDROID: 'ANDROID',
  WEB: 'WEB',
  MOBILE_WEB: 'MOBILE_WEB',
} as const;

interface FacebookInstantKit {
  initializeAsync(): Promise<void>;
  /** In percent. */
  setLoadingProgress(percent: number): void;
  startGameAsync(): Promise<void>;
  getPlatform(): string;
  canCreateShortcutAsync(): Promise<boolean>;
  createShortcutAsync(): Promise<void>;
}

interface Options {
  /** Platforms where no shortcut to the game is offered. */
  skipShortcutForPlatforms?: readonly string[];
  sdkVersion?: string;
  sdkAddress?: string;
}

/** Seconds to wait for the check, and then for the player's answer. Both hold up the first scene. */
const OFFER_TIMEOUT = 60;

const kit = (): FacebookInstantKit => pageGlobal('FBInstant');

export class FacebookInstantLauncher extends PlatformLauncher {
  static readonly FBINSTANT_SDK_VERSION = FBINSTANT_SDK_VERSION;

  private readonly options: Required<Options>;
  private completion: Promise<void> | null = null;

  constructor({
    skipShortcutForPlatforms = [],
    sdkVersion = FBINSTANT_SDK_VERSION,
    sdkAddress = 'https://connect.facebook.net/en_US',
  }: Options = {}) {
    super();
    this.options = { skipShortcutForPlatforms, sdkVersion, sdkAddress };
  }

  override async init(): Promise<void> {
    const { sdkAddress, sdkVersion } = this.options;
    await PlatformSDKLoader.loadSDK(`${sdkAddress}/fbinstant.${sdkVersion}.js`);
    await kit().initializeAsync();
  }

  /** Starts the game only once. After a failure, it can be tried again. */
  override async complete(): Promise<void> {
    this.completion ??= this.startGame();
    try {
      await this.completion;
    } catch (error) {
      this.completion = null;
      throw error;
    }
  }

  /** False, because the platform shows the progress on its own loading screen. */
  override hasLoadingProgress(): boolean {
    return false;
  }

  override setLoadingProgress(fraction: number): void {
    kit().setLoadingProgress(fraction * 100);
  }

  override async getContext(): Promise<string | undefined> {
    return kit().getPlatform();
  }

  private async startGame(): Promise<void> {
    await kit().startGameAsync();
    const platform = await this.getContext();
    if (platform && this.options.skipShortcutForPlatforms.includes(platform)) return;
    try {
      if (await withTimeout(kit().canCreateShortcutAsync(), OFFER_TIMEOUT, 'the check for shortcuts')) {
        // Fails if the player doesn't want a shortcut.
        await withTimeout(kit().createShortcutAsync(), OFFER_TIMEOUT, 'the shortcut offer').catch(() => {});
      }
    } catch (error) {
      console.error('Cannot offer a shortcut:', error);
    }
  }
}
