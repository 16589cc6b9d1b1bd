import { SetGeneralConfigConfigurator, type SetGeneralConfigOptions } from './SetGeneralConfigConfigurator';

interface Params {
  getParam(name: string): unknown;
}

/** The entries name fields of a record in the player's saved params. */
export class SetGeneralConfigFromUserSettingsConfigurator extends SetGeneralConfigConfigurator {
  private readonly userStorage: Params;
  private readonly paramKey: string;

  constructor({
    userStorage,
    paramKey = 'settings',
    ...options
  }: SetGeneralConfigOptions & { userStorage: Params; paramKey?: string }) {
    super(options);
    this.userStorage = userStorage;
    this.paramKey = paramKey;
  }

  protected override _getValue(name: unknown): unknown {
    const settings = this.userStorage.getParam(this.paramKey) as Record<string, unknown> | null | undefined;
    return settings?.[String(name)];
  }
}
