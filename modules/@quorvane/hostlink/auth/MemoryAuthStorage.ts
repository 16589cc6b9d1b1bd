import type { AuthStorage } from './AuthStorage';

/** For one run. */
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
