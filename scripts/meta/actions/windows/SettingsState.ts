import type { AuthService, LocalNotificationService, ScreenManager } from '@quorvane/hostlink';
import { storage } from '@quorvane/stage';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig, type UserAuthConfig } from '#scripts/user/AuthConfig';
import { format } from '#scripts/utils/helpers';
import type {
  ActiveElements,
  ActiveElementsCondition,
  ActiveElementsTable,
  SettingsContent,
} from '../../windows/settings/SettingsContent';
import type { SettingsWindowLayoutComponent } from '../../windows/settings/SettingsWindowLayoutComponent';

export interface SettingsServices {
  config: {
    readonly currentPlatform: string;
    readonly currentAppPlatform: string;
    readonly appVersion: string;
  };
  languageHelper: Pick<LanguageHelper, 'get'>;
  userStorage: Pick<UserStorage, 'data' | 'getId' | 'getParam'>;
  localNotificationService: Pick<LocalNotificationService, 'isAvailable'>;
  screenManager: Pick<
    ScreenManager,
    | 'isAvailable'
    | 'isFullScreenWindowMode'
    | 'isFullScreenWindowModeAvailable'
    | 'toggleFullScreenWindowMode'
  >;
  userAuthConfig: Pick<UserAuthConfig, 'config'>;
  authService: Pick<AuthService, 'getAuthorizations'>;
  sdks: {
    social: { getIsAvalibleSignOut(): boolean; getAuthService(): Pick<AuthService, 'signOut'> };
    push: { mute(isMuted: boolean): Promise<unknown> };
  };
}

type Conditions = Record<ActiveElementsCondition['name'], () => unknown>;

const toggled = (name: string, isOff: unknown): string => `${name}${isOff ? 'Off' : 'On'}`;

/** Reads what the settings have to show. */
export class SettingsState {
  /** The social button's style, as last read. With `GroupLink` added, the key of the group's address. */
  socialStyle = '';

  constructor(private readonly services: SettingsServices) {}

  async read(layout: SettingsWindowLayoutComponent): Promise<SettingsContent> {
    const { config, languageHelper, userStorage } = this.services;
    this.socialStyle = this.readSocialStyle(layout);
    const [elements, screen] = await Promise.all([
      this.readElements(layout.getActiveElemets()),
      this.readScreen(),
    ]);
    return {
      ...elements,
      ...screen,
      connectButtonActive: Boolean(elements.connectButtonActive) && this.canConnectAccount(),
      accountButtonActive: this.canLinkAccount(),
      socialButtonActive:
        Boolean(elements.socialButtonActive) && this.hasAddress(`${this.socialStyle}GroupLink`),
      policyLinkActive: this.hasAddress('privacyPolicyURL'),
      termsLinkActive: this.hasAddress('termsOfServiceURL'),
      musicButtonStyle: toggled('music', userStorage.getParam('muteMusic')),
      soundButtonStyle: toggled('sound', userStorage.getParam('muteSounds')),
      notificationButtonStyle: toggled('notifications', userStorage.getParam('LocalNotificationMuted')),
      socialButtonStyle: this.socialStyle,
      logoutButtonStyle: this.readLogoutStyle(layout),
      studioName: userStorage.getParam<string>('studioName') || languageHelper.get('officeHouse'),
      version: format(languageHelper.get('version'), config.appVersion),
      sdkId: String(userStorage.getId()),
    };
  }

  /** Whether the window for linked accounts is of use: the player has one of a kind that can be unlinked. */
  canLinkAccount(): boolean {
    const kinds = this.services.userAuthConfig.config;
    return this.accounts.some(({ type }) => kinds.some((kind) => kind.type === type && kind.canUnbind));
  }

  /** Whether no account of this platform belongs to the player's record yet. */
  canConnectAccount(): boolean {
    const { currentPlatform } = this.services.config;
    const { BINDED_STATUS } = AuthConfig;
    return !this.accounts.some(({ type, status }) => type === currentPlatform && status === BINDED_STATUS);
  }

  /** Whether the game's owner has provided the address. */
  private hasAddress(key: string): boolean {
    return this.services.languageHelper.get(key, '') !== '';
  }

  private get accounts() {
    return this.services.userStorage.data.auth ?? [];
  }

  private readSocialStyle(layout: SettingsWindowLayoutComponent): string {
    const styles = layout.getSocialButtonStyles();
    const ofPlatform = styles.byPlatform?.[this.services.config.currentPlatform];
    return ofPlatform ?? styles.byLanguage?.[storage.get('language') ?? ''] ?? styles.default ?? '';
  }

  private readLogoutStyle(layout: SettingsWindowLayoutComponent): string {
    const styles = layout.getLogoutButtonStyles();
    const provider = this.services.authService.getAuthorizations()[0]?.type ?? '';
    return styles.byAuthProvider?.[provider] ?? styles.default ?? '';
  }

  /** The platform's own settings override the general ones. */
  private async readElements({ default: general, byPlatform }: ActiveElementsTable): Promise<ActiveElements> {
    const { condition, ...own } = byPlatform?.[this.services.config.currentAppPlatform] ?? {};
    return { ...general, ...own, ...(condition && (await this.resolve(condition))) };
  }

  /** `signOut` adds its parts only if it is possible; `notifications` shows or hides those that it lists. */
  private async resolve({ name, ...elements }: ActiveElementsCondition): Promise<ActiveElements> {
    const conditions: Conditions = {
      signOut: () => this.services.sdks.social.getIsAvalibleSignOut(),
      notifications: () => this.services.localNotificationService.isAvailable(),
    };
    const isMet = Boolean(await conditions[name]());
    if (name === 'signOut') return isMet ? elements : {};
    return Object.fromEntries(Object.keys(elements).map((key) => [key, isMet]));
  }

  private async readScreen() {
    const { screenManager } = this.services;
    const isThere = screenManager.isAvailable();
    const [isOffered, isFull] = isThere
      ? await Promise.all([
          screenManager.isFullScreenWindowModeAvailable(),
          screenManager.isFullScreenWindowMode(),
        ])
      : [false, false];
    return { fullScreenButtonActive: isOffered, fullScreenButtonStyle: toggled('fullscreen', !isFull) };
  }
}
