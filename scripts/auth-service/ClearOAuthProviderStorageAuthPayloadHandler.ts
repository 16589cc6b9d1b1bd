import { BaseSingleAuthHandler } from './BaseSingleAuthHandler';

interface SignInDataStorage {
  setData(type: string, data: unknown): Promise<unknown>;
}

/** Lets the next sign-in ask for the account again. */
export class ClearOAuthProviderStorageAuthPayloadHandler extends BaseSingleAuthHandler {
  private readonly storage: SignInDataStorage;

  constructor({ storage }: { storage: SignInDataStorage }) {
    super();
    this.storage = storage;
  }

  override async onSignOut(providerType: string): Promise<void> {
    await this.storage.setData(providerType, null);
  }
}
