// Asking players to rate the game in their store.

import { system } from '@quorvane/stage';
import { nativeBridge } from '../bridge';

/** Takes the player to where the game can be rated. */
export abstract class AppReviewManager {
  hasAppReview(): boolean {
    return true;
  }

  /** Rejects without a reason if it knows that no such place could be opened. */
  abstract runAppReview(): Promise<void>;
}

/** Opens a link outside the game. Only iOS tells whether that worked. */
export class DefaultURLHandler {
  async handle(url: string): Promise<void> {
    if (system.isNative && system.os === 'ios') await nativeBridge.Device.openURL(url);
    else system.openUrl(url);
  }
}

interface URLAppReviewOptions {
  urls?: readonly string[];
  urlHandler?: { handle(url: string): Promise<unknown> };
}

/**
 * Tries links in their order until one opens. `DefaultURLHandler` notices only in the iOS app that a link
 * doesn't open, so elsewhere no link after the first is tried.
 */
export class URLAppReviewManager extends AppReviewManager {
  private readonly urls: readonly string[];
  private readonly urlHandler: { handle(url: string): Promise<unknown> };

  constructor({ urls = [], urlHandler = new DefaultURLHandler() }: URLAppReviewOptions = {}) {
    super();
    this.urls = urls;
    this.urlHandler = urlHandler;
  }

  override hasAppReview(): boolean {
    return this.urls.length > 0;
  }

  override async runAppReview(): Promise<void> {
    for (const url of this.urls) {
      try {
        await this.urlHandler.handle(url);
        return;
      } catch (error) {
        console.error(`Error open URL ${url}:`, error);
      }
    }
    // Needs no reason: the error of each link is already logged.
    throw undefined;
  }
}

/** Builds links to the game's store page, in the order to try them. The base class knows no store. */
export class MarketURLBuilder {
  build(): string[] {
    return [];
  }
}

export class GooglePlayURLBuilder extends MarketURLBuilder {
  constructor(
    private readonly packageName: string,
    private readonly storeAddress = 'https://play.google.com',
  ) {
    super();
  }

  override build(): string[] {
    const id = encodeURIComponent(this.packageName);
    return [`market://details?id=${id}`, `${this.storeAddress}/store/apps/details?id=${id}`];
  }
}

export class MicrosoftStoreURLBuilder extends MarketURLBuilder {
  constructor(private readonly productId: string) {
    super();
  }

  override build(): string[] {
    return [`ms-windows-store://review/?ProductId=${encodeURIComponent(this.productId)}`];
  }
}

export class MarketAppReviewManager extends URLAppReviewManager {
  constructor(urlBuilder: MarketURLBuilder, urlHandler?: { handle(url: string): Promise<unknown> }) {
    super({ urls: urlBuilder.build(), urlHandler });
  }
}
