import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

interface InstallDataGetter {
  get(): unknown;
}

/** Notes in a new record under which id the advertiser knows the device. */
export class AdjustDeviceIdUserManagerHandler extends UserManagerHandler {
  private readonly installData: InstallDataGetter;

  constructor({ userInstallDataGetter }: { userInstallDataGetter: InstallDataGetter }) {
    super();
    this.installData = userInstallDataGetter;
  }

  /** A player without that id is still a player. */
  override async beforeCreate(
    _manager: UserOperations,
    _all: Authorizations,
    record: UserData,
  ): Promise<void> {
    try {
      const data = (await this.installData.get()) as { adjustDeviceId?: string } | null;
      record.setAdjustDeviceId(data?.adjustDeviceId);
    } catch (error) {
      console.warn('The attribution id is unknown:', error);
    }
  }
}
