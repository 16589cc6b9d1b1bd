import type { Analytics } from '#scripts/legacy/components/services/neighbours';
import { UserManagerHandler } from '../UserManagerHandler';

/** Base of the hooks that report what happens to records. Nothing waits for a report. */
export class AnalyticsUserManagerHandler extends UserManagerHandler {
  private readonly sdks: { analytics: Analytics };

  constructor({ sdks }: { sdks: { analytics: Analytics } }) {
    super();
    this.sdks = sdks;
  }

  protected send(event: string, data?: object, extraData?: object): void {
    this.sdks.analytics.event(event, data, extraData);
  }
}
