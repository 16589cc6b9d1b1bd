// Where the player came from.

import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

export interface UtmProvider {
  getUtm(): Promise<Record<string, string>>;
}

/**
 * Notes which advertisement first brought the player, and which one led to the latest start. Not used yet.
 */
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

interface InstallDataGetter {
  get(): unknown;
}

/** Notes in a new record the device's id at Adjust, which measures what advertisements bring. */
export class AdjustDeviceIdUserManagerHandler extends UserManagerHandler {
  private readonly installData: InstallDataGetter;

  constructor({ userInstallDataGetter }: { userInstallDataGetter: InstallDataGetter }) {
    super();
    this.installData = userInstallDataGetter;
  }

  /** A failure doesn't matter: the player can do without that id. */
  override async beforeCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    try {
      const data = (await this.installData.get()) as { adjustDeviceId?: string } | null;
      record.setAdjustDeviceId(data?.adjustDeviceId);
    } catch (error) {
      console.warn('Cannot get the attribution id:', error);
    }
  }
}
