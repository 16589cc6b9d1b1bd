import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import { reportError } from '@quorvane/stage';
import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import type { UserStorageMockRemoteConfig } from '#scripts/remote-config/UserStorageMockRemoteConfig';
import { InputDevConsoleCommand, type InputOptions } from '../InputDevConsoleCommand';

interface Values {
  remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig' | 'sync'>;
}

interface Overrides extends Values {
  /** Values that override the remote ones. */
  mockRemoteConfig: Pick<UserStorageMockRemoteConfig, 'reset' | 'setProperty'>;
}

export class PrintRemoteConfigDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: Values) {
    super();
  }

  override async execute(): Promise<void> {
    console.debug(this.options.remoteConfigStorage.getConfig());
  }
}

export class ResetRemoteConfigDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: Overrides) {
    super();
  }

  override async execute(): Promise<void> {
    const { mockRemoteConfig, remoteConfigStorage } = this.options;
    mockRemoteConfig.reset();
    remoteConfigStorage.sync().catch(reportError);
  }
}

/**
 * Takes "name: value" and drops what follows a second colon. If `property` is given, the whole input is the
 * value.
 */
export class SetRemoteConfigPropertyDevConsoleCommand extends InputDevConsoleCommand {
  constructor(private readonly options: Overrides & InputOptions & { property?: string }) {
    super(options);
  }

  protected _onInput(text: string): void {
    const { mockRemoteConfig, remoteConfigStorage, property } = this.options;
    const [name, value] = property === undefined ? text.split(':') : [property, text];
    if (!name?.trim() || value === undefined) throw new Error('Expected "name: value"');
    mockRemoteConfig.setProperty(name.trim(), value.trim());
    remoteConfigStorage.sync().catch(reportError);
  }
}
