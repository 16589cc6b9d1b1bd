// Where the backend's records keep a player's id for each type of sign-in.

export const UserPlatformConstants = {
  DEVICE_PLATFORM_KEY: '_deviceId',
  GOOGLE_PLAY_GAMES_PLATFORM_KEY: '_googlePlayGamesId',
  SESSION_PLATFORM_KEY: '_sessionId',
  FB_INSTANT_PLATFORM_KEY: '_fbInstantId',
  ODNOKLASSNIKI_PLATFORM_KEY: '_okId',
  VKONTAKTE_PLATFORM_KEY: '_vkId',
  MS_START_PLATFORM_KEY: '_microsoftStartId',
  CRAZY_GAMES_PLATFORM_KEY: '_crazyGamesId',
  OAUTH_GOOGLE_PLATFORM_KEY: '_oauthGoogle',
  OAUTH_FACEBOOK_PLATFORM_KEY: '_oauthFacebook',
  OAUTH_MICROSOFT_PLATFORM_KEY: '_oauthMicrosoft',
  OAUTH_APPLE_PLATFORM_KEY: '_oauthApple',
  YANDEX_GAMES_PLATFORM_KEY: '_yandexGamesId',
  SAMSUNG_PLATFORM_KEY: '_samsungId',
} as const;

export interface UserPlatformOptions {
  /** The key from `UserPlatformConstants` for each type of sign-in. */
  keys: Record<string, string>;
  /** The type of sign-in by whose ids the records of friends are found. */
  default: string;
}

/** Tells where the backend's records keep a player's id for this build's types of sign-in. */
export class UserPlatform {
  constructor(private readonly platform: UserPlatformOptions) {}

  getPlatformAuthKeyByType(type: string): string | undefined {
    return Object.hasOwn(this.platform.keys, type) ? this.platform.keys[type] : undefined;
  }

  getDefaultPlatformAuthKey(): string | undefined {
    return this.getPlatformAuthKeyByType(this.platform.default);
  }
}

declare module '#scripts/common/services' {
  interface Services {
    UserPlatform: UserPlatform;
  }
}
