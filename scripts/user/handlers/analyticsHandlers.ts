// Reports of what happens to records.

import type { Sdks } from '#scripts/sdks/sdks';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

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

/** Its hooks run before those of all other handlers. */
export class PreAnalyticsUserManagerHandler extends AnalyticsUserManagerHandler {
  override async beforeLoad(): Promise<void> {
    this.send('user:beforeLoad');
  }
  override async beforeReset(): Promise<void> {
    this.send('user:beforeReset');
  }
  override async beforeDelete(): Promise<void> {
    this.send('user:beforeDelete');
  }
}

/** Its hooks run after those of all other handlers, when the record has all that they add. */
export class PostAnalyticsUserManagerHandler extends AnalyticsUserManagerHandler {
  override async afterSync(
    _manager: UserOperations,
    _all: Authorizations,
    _records: UserData[],
    chosen: UserData | null,
  ): Promise<void> {
    if (!chosen) return;
    const data = { userInnerId: chosen.id, utm: chosen.getLastUtm() };
    this.send('user:afterSync', data, { userCreatedAt: chosen.getCreatedAtServer() });
  }

  override async afterCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    const data = { userInnerId: record.id, utm: record.getUtm(), adjustDeviceId: record.getAdjustDeviceId() };
    this.send('user:afterCreate', data, { userCreatedAt: record.getCreatedAtServer() });
  }

  override async afterReset(): Promise<void> {
    this.send('user:afterReset');
  }
  override async afterDelete(): Promise<void> {
    this.send('user:afterDelete');
  }
}
