import type { TextKey } from '#assets/locales/TextKey';
import { button, controls, layout } from './parts';

const small = (label: TextKey, icon: string, event = icon) =>
  button(label, event, { prefab: 'resources/prefabs/interface/icon-button', style: icon });

const link = (label: TextKey, event: string) =>
  button(label, event, { prefab: 'resources/prefabs/interface/text-button' });

/** For equal choices, which get the same width. */
const wide = (label: TextKey, event: string, style = 'blue') =>
  button(label, event, { prefab: 'resources/prefabs/interface/button-wide', style });

/** What the settings window offers. The distribution platform decides what is shown. */
export const settingsLayout = layout('settings/content', {
  activeElements: {
    default: {
      privacyAndTermsBlockActive: true,
      notificationButtonActive: true,
      rateButtonActive: true,
      exitButtonActive: false,
      logoutServiceActive: false,
      forceDisableFullScreen: false,
      socialButtonActive: true,
      languagesButtonActive: true,
      connectButtonActive: true,
    },
    byPlatform: {
      'google-play': {
        exitButtonActive: true,
        // Only hides the button that switches full screen on and off.
        forceDisableFullScreen: true,
        // The game uses the phone's account from the start, and there is no other.
        connectButtonActive: false,
      },
    },
  },
  // Styles could differ by platform, language or sign-in service, but so far none does.
  socialButtonStyles: { default: 'facebook' },
  logoutButtonStyles: { default: 'default' },
  topControlsButtons: {
    spacingX: 24,
    spacingY: 24,
    controls: {
      changeStudioName: wide('officeHouse', 'changeNameWindow'),
      socialButton: wide('ourGroup', 'socialButton', 'facebook'),
      rateButton: wide('rate', 'rateWindow'),
      // The sign leads back from a language that the player can't read.
      languagesButton: { ...wide('language', 'selectLanguageWindow'), iconKey: 'globe' },
      logoutButton: wide('logout', 'logout', 'default'),
    },
  },
  smallButtons: controls({
    music: small('switchMusic', 'musicOn', 'music'),
    sound: small('switchSound', 'soundOn', 'sound'),
    notifications: small('switchNews', 'notificationsOn', 'notifications'),
    fullscreen: small('switchScreen', 'fullscreenOff', 'fullscreen'),
    exit: small('leave', 'exit'),
  }),
  progress: controls({
    account: wide('accountTitle', 'accountButton'),
    connect: wide('saveProgress', 'connect', 'green'),
  }),
  privacyAndTerms: controls({
    policy: link('privacyPolicy', 'policy'),
    terms: link('termsOfService', 'terms'),
    deleteProgress: button('deleteProgress', 'deleteProgress', {
      prefab: 'resources/prefabs/interface/button-small',
      style: 'red',
    }),
  }),
});
