import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

export interface UtmProvider {
  getUtm(): Promise<Record<string, string>>;
}

/** Notes which advertisement brought the player: the first time, and the last. */
export class UtmUserManagerHandler extends UserManagerHandler {
  private readonly provider: UtmProvider;

  constructor({ utmProvider }: { utmProvider: UtmProvider }) {
    super();
    this.provider = utmProvider;
  }

  override async beforeCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    record.setUtm(await this.provider.getUtm());
  }

  override async afterSync(
    _manager: UserOperations,
    _all: Authorizations,
    _records: UserData[],
    chosen: UserData | null,
  ): Promise<void> {
    const utm = await this.provider.getUtm();
    chosen?.setLastUtm(utm);
  }
}
