import type { Sdks } from '#scripts/sdks/sdks';
import { UserManagerHandler } from '../UserManagerHandler';

/** Base of the hooks that report what happens to records. Nothing waits for a report. */
export class AnalyticsUserManagerHandler extends UserManagerHandler {
  private readonly sdks: Pick<Sdks, 'analytics'>;

  constructor({ sdks }: { sdks: Pick<Sdks, 'analytics'> }) {
    super();
    this.sdks = sdks;
  }

  protected send(event: string, data?: object, extraData?: object): void {
    this.sdks.analytics.event(event, data, extraData);
  }
}
