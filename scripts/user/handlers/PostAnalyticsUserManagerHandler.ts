import type { UserData } from '../UserData';
import type { Authorizations, UserOperations } from '../UserManagerHandler';
import { AnalyticsUserManagerHandler } from './AnalyticsUserManagerHandler';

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
