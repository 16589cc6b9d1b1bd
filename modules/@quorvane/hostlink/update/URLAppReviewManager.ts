import { AppReviewManager } from './AppReviewManager';
import { DefaultURLHandler } from './DefaultURLHandler';

interface Options {
  urls?: readonly string[];
  urlHandler?: { handle(url: string): Promise<unknown> };
}

/** Tries links in their order until one opens. */
export class URLAppReviewManager extends AppReviewManager {
  private readonly urls: readonly string[];
  private readonly urlHandler: { handle(url: string): Promise<unknown> };

  constructor({ urls = [], urlHandler = new DefaultURLHandler() }: Options = {}) {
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
    throw undefined;
  }
}
