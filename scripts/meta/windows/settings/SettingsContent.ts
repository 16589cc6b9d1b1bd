/** Which parts of the settings are shown. */
export interface ActiveElements {
  privacyAndTermsBlockActive?: boolean;
  notificationButtonActive?: boolean;
  rateButtonActive?: boolean;
  exitButtonActive?: boolean;
  /** The button that signs the player out. */
  logoutServiceActive?: boolean;
  /** Hides the button that switches full screen on and off. */
  forceDisableFullScreen?: boolean;
  socialButtonActive?: boolean;
  languagesButtonActive?: boolean;
  /** The button with which the player links an account, so that progress is kept. */
  connectButtonActive?: boolean;
}

/** Parts that are shown only if the device can sign out or show notifications. */
export interface ActiveElementsCondition extends ActiveElements {
  name: 'signOut' | 'notifications';
}

export interface ActiveElementsTable {
  default?: ActiveElements;
  /** By distribution platform, such as "google-play". */
  byPlatform?: Readonly<Record<string, ActiveElements & { condition?: ActiveElementsCondition }>>;
}

/** Names the look of the button that leads to the game's social network group, such as "facebook". */
export interface SocialButtonStyles {
  default?: string;
  /** By build platform, such as "android". */
  byPlatform?: Readonly<Record<string, string>>;
  byLanguage?: Readonly<Record<string, string>>;
}

/** Names the look of the button that signs the player out, such as "phone". */
export interface LogoutButtonStyles {
  default?: string;
  byAuthProvider?: Readonly<Record<string, string>>;
}

/** Everything that the settings show. */
export interface SettingsContent extends ActiveElements {
  fullScreenButtonActive: boolean;
  /** The button that leads to the linked accounts, where the player can unlink them. */
  accountButtonActive: boolean;
  policyLinkActive: boolean;
  termsLinkActive: boolean;
  /** Like the other styles, names a look of the button: "musicOn" or "musicOff". */
  musicButtonStyle: string;
  soundButtonStyle: string;
  notificationButtonStyle: string;
  fullScreenButtonStyle: string;
  socialButtonStyle: string;
  logoutButtonStyle: string;
  studioName: string;
  version: string;
  /** The player's id. */
  sdkId: string;
}
