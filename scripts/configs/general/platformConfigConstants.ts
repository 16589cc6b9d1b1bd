/** Where the program runs. These values are saved and sent to analytics. */
export const APP_BUILD_PLATFORM = {
  iOS: 'ios',
  Win32: 'win32',
  Android: 'android',
  Website: 'website',
  Other: 'default',
  FBInstant: 'fb-instant',
  FBWeb: 'fb-web',
  Odnoklassniki: 'odnoklassniki',
  Vkontakte: 'vkontakte',
  MicrosoftStart: 'ms-start',
  CafeBazaar: 'cafe-bazaar',
  Myket: 'myket',
  YandexGames: 'yandex-games',
  CrazyGames: 'crazy-games',
} as const;

/** The store or portal that distributes the game. */
export const APP_DISTRIBUTION_PLATFORM = {
  Default: 'default',
  Amazon: 'amazon',
  AppGallery: 'app-gallery',
  AppStore: 'app-store',
  AppStoreChina: 'app-store-china',
  Wechat: 'wechat',
  FBInstant: 'fb-instant',
  GooglePlay: 'google-play',
  MicrosoftStore: 'microsoft-store',
  Odnoklassniki: 'odnoklassniki',
  Vkontakte: 'vkontakte',
  Website: 'website',
  MicrosoftStart: 'ms-start',
  CafeBazaar: 'cafe-bazaar',
  Myket: 'myket',
  CrazyGames: 'crazy-games',
  YandexGames: 'yandex-games',
  Samsung: 'samsung',
} as const;

export type BuildPlatform = (typeof APP_BUILD_PLATFORM)[keyof typeof APP_BUILD_PLATFORM];
export type DistributionPlatform = (typeof APP_DISTRIBUTION_PLATFORM)[keyof typeof APP_DISTRIBUTION_PLATFORM];
