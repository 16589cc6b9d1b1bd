import { Inject } from '@quorvane/corebits';
import type { DevConsoleComponent, DevConsoleItem } from '@quorvane/playrig/devconsole';
import { expect, test, vi } from 'vitest';
import { appRegistry } from '#scripts/AppDI';
import { service } from '#scripts/common/services';
import { createDevConsoleMenu } from '#scripts/devconsole/devConsoleMenu';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { install } from './devConsole';

test('what the team sets goes before the values from afar, until it is forgotten', async () => {
  vi.spyOn(userStorage, 'save').mockReturnValue();
  Inject.setRegistry(appRegistry);
  install();
  const values = service('RemoteConfigStorage');
  await values.sync();
  const before = values.getConfig()['hd-8841'];
  const { remoteConfig } = createDevConsoleMenu() as Record<string, DevConsoleItem>;
  const { set, reset } = remoteConfig!.items as Record<string, DevConsoleItem>;
  const panel: Pick<DevConsoleComponent, 'showEditbox'> = { showEditbox: async () => 'hd-8841: group-7' };
  set!.command!.setDevConsoleComponent(panel as DevConsoleComponent);
  await set!.command!.execute();
  await vi.waitFor(() => expect(values.getConfig()['hd-8841']).toBe('group-7'));
  await reset!.command!.execute();
  await vi.waitFor(() => expect(values.getConfig()['hd-8841']).toBe(before));
});
