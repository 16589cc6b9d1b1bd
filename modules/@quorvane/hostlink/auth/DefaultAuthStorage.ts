import type { AuthStorage } from './AuthStorage';
import { MemoryAuthStorage } from './MemoryAuthStorage';

/** Some kinds of sign-in always count; the others are kept in another storage. */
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
