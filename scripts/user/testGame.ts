import type { Authorization } from '#scripts/auth-service/Authorization';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig, UserAuthConfig } from './AuthConfig';
import { CompositeUserManagerHandler } from './CompositeUserManagerHandler';
import { BindUserManagerHandler } from './handlers/BindUserManagerHandler';
import {
  CreateUserManagerHandler,
  ResetUserManagerHandler,
  UpdateCounterUserManagerHandler,
} from './handlers/recordHandlers';
import { UserAdapter } from './UserAdapter';
import { UserBackendStorage, type UserBackendStorageOptions } from './UserBackendStorage';
import { UserDataDefaults } from './UserDataDefaults';
import { UserLocalStorage } from './UserLocalStorage';
import { UserManager } from './UserManager';

/** Numbers of resources. */
const [money, energy, level] = [1, 3, 4];

/**
 * Opens the player's record for tests, as a start of the game does, with the real code that keeps it on the
 * device and sends it to the backend.
 */
export async function startGame(
  backendRequester: UserBackendStorageOptions['backendRequester'],
  accounts: readonly Authorization[] = [],
) {
  const defaults = new UserDataDefaults({ resources: { [money]: 0, [energy]: 100, [level]: 1 } });
  const platform = 'google-play';
  const accountTypes = accounts.map(({ type }) => new AuthConfig({ type, canBind: true, canAutoBind: true }));
  const userManager = new UserManager({
    localStorage: new UserLocalStorage({ platform }),
    backendStorage: new UserBackendStorage({
      platform,
      backendRequester,
      appAnalyticsService: { getDeviceID: () => 'phone' },
    }),
    authService: { getAuthorizations: () => [...accounts] },
    handler: new CompositeUserManagerHandler([
      new ResetUserManagerHandler(defaults),
      new CreateUserManagerHandler(defaults),
      new BindUserManagerHandler(new UserAuthConfig(accountTypes)),
      new UpdateCounterUserManagerHandler(),
    ]),
  });
  // This record only lends its services.
  const { record: another, services } = await openRecord({ id: 'somebody else' });
  services['UserAdapter'] = new UserAdapter({ userManager });
  const record = new UserStorage();
  const di = another.getDI()!;
  // Looked up on each call, as tests replace services later.
  di.create = <T>(key: string) => services[key] as T;
  record.setDI(di);
  await record.load();
  await record.checkMigration();
  record.checkResourcesDepends();
  return { record, userManager, services };
}
