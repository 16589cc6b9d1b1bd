import type { AuthService } from '@quorvane/hostlink';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

const DEFAULT_LANGUAGE = 'en';

let locale = '';
// The player's current sign-in.
let userId: string | null = null;
let authProviderType: string | null = null;
let ref: unknown = null;
let isSignOutAvailable = false;
let authService: AuthService | null = null;

export const social = {
  async init(): Promise<void> {
    // Only creates the service, which others use.
    service('SocialService');
    locale = await service('LocaleResolver').getLocale();
  },

  /** If the social modules fail, the game goes on without them. */
  async afterUserLoad(): Promise<void> {
    try {
      const modules = ['RoomScreenshotModule', 'GroupSubscribeModule', 'ViralModule'] as const;
      await Promise.all(modules.map((key) => service(key).init()));
    } catch (error) {
      console.error('Social modules init error', error);
    }
  },

  /**
   * Returns the device's language if the game supports it, with its region if possible, or else the default
   * language.
   */
  getLanguage(): string {
    const [language, region] = locale.replace('_', '-').split('-');
    const combined = region ? `${language}_${region.toUpperCase()}` : '';
    const isKnown = (text?: string): text is string =>
      Boolean(text) && service('languageHelper').hasLocale(text!);
    return [combined, language].find(isKnown) ?? DEFAULT_LANGUAGE;
  },
  getDefaultLanguage: (): string => DEFAULT_LANGUAGE,

  getUserId: (): string | null => userId,
  setUserId(id: string | null): void {
    userId = id;
  },
  getCurrentAuthProviderType: (): string | null => authProviderType,
  setCurrentAuthProviderType(type: string | null): void {
    authProviderType = type;
  },
  /** What led the player to the game, if a portal reports it. Nothing uses it yet. */
  getRef: (): unknown => ref,
  setRef(value: unknown): void {
    ref = value;
  },
  getIsAvalibleSignOut: (): boolean => isSignOutAvailable,
  setIsAvalibleSignOut(isAvailable: boolean): void {
    isSignOutAvailable = isAvailable;
  },

  isTester: (): boolean => !config.isProduction,

  createAuthService(): void {
    authService ??= service('AuthService');
  },
  async initAuthService(): Promise<void> {
    await authService?.init();
  },
  getAuthService(): AuthService {
    if (!authService) throw new Error('Not auth service');
    return authService;
  },
};
