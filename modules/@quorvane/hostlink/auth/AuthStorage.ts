// Remembers the kinds of sign-in that the player has chosen.

export interface AuthStorage {
  getAuthorizedProviders(): Promise<string[]>;
  addAuthorizedProvider(type: string): Promise<void>;
  removeAuthorizedProvider(type: string): Promise<void>;
}

/** Keeps the types in memory, until the game is closed. */
export class MemoryAuthStorage implements AuthStorage {
  private readonly types = new Set<string>();

  async getAuthorizedProviders(): Promise<string[]> {
    return [...this.types];
  }
  async addAuthorizedProvider(type: string): Promise<void> {
    this.types.add(type);
  }
  async removeAuthorizedProvider(type: string): Promise<void> {
    this.types.delete(type);
  }
}

/** Always includes the default types and keeps the others in another storage. */
export class DefaultAuthStorage implements AuthStorage {
  private readonly defaults: readonly string[];

  constructor(
    defaultProviders: readonly (string | { getType(): string })[] = [],
    private readonly storage: AuthStorage = new MemoryAuthStorage(),
  ) {
    this.defaults = defaultProviders.map((one) => (typeof one === 'string' ? one : one.getType()));
  }

  async getAuthorizedProviders(): Promise<string[]> {
    return [...new Set([...this.defaults, ...(await this.storage.getAuthorizedProviders())])];
  }

  async addAuthorizedProvider(type: string): Promise<void> {
    if (!this.defaults.includes(type)) await this.storage.addAuthorizedProvider(type);
  }

  async removeAuthorizedProvider(type: string): Promise<void> {
    if (!this.defaults.includes(type)) await this.storage.removeAuthorizedProvider(type);
  }
}
