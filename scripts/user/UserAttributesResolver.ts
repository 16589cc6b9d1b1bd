import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';

export interface UserAttributes {
  id: string | undefined;
  platform: string | undefined;
  /** ISO 8601, UTC. */
  createdAt: string;
}

/** Provides the attributes that feature flags may depend on. */
export class UserAttributesResolver {
  private readonly userStorage: { getId(): string | undefined; readonly data: SavedData };

  constructor({ userStorage }: { userStorage: UserAttributesResolver['userStorage'] }) {
    this.userStorage = userStorage;
  }

  /** Fails for a record without its time of creation. */
  getAttributes(): UserAttributes {
    const { _appPlatform: platform, createdAt } = this.userStorage.data;
    return { id: this.userStorage.getId(), platform, createdAt: new Date(createdAt!).toISOString() };
  }
}
