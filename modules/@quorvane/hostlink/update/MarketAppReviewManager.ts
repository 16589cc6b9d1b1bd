import type { MarketURLBuilder } from './MarketURLBuilder';
import { URLAppReviewManager } from './URLAppReviewManager';

export class MarketAppReviewManager extends URLAppReviewManager {
  constructor(urlBuilder: MarketURLBuilder, urlHandler?: { handle(url: string): Promise<unknown> }) {
    super({ urls: urlBuilder.build(), urlHandler });
  }
}
