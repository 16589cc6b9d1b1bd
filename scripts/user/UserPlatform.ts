export interface UserPlatformOptions {
  /** Kind of sign-in to the key of `UserPlatformConstants`. */
  keys: Record<string, string>;
  default: string;
}

/** Tells where the backend's records keep a player's id of this build's kinds of sign-in. */
export class UserPlatform {
  constructor(private readonly platform: UserPlatformOptions) {}

  getPlatformAuthKeyByType(type: string): string | undefined {
    return Object.hasOwn(this.platform.keys, type) ? this.platform.keys[type] : undefined;
  }

  getDefaultPlatformAuthKey(): string | undefined {
    return this.getPlatformAuthKeyByType(this.platform.default);
  }
}
