import { button, controls, layout } from './parts';

const small = (icon: string, event = icon) =>
  button('', event, { prefab: 'resources/prefabs/interface/icon-button', style: icon });

const link = (label: string, event: string) =>
  button(label, event, { prefab: 'resources/prefabs/interface/text-button' });

/** What the settings window offers; the distribution platform decides which of it shows. */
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
    byPlatform: { 'google-play': { exitButtonActive: true, forceDisableFullScreen: true } },
  },
  socialButtonStyles: { default: 'facebook' },
  logoutButtonStyles: { default: 'default' },
  topControlsButtons: {
    spacingX: 24,
    spacingY: 24,
    controls: {
      changeStudioName: button('officeHouse', 'changeNameWindow'),
      socialButton: button('ourGroup', 'socialButton', { style: 'facebook' }),
      rateButton: button('rate', 'rateWindow', { style: 'blue' }),
      languagesButton: button('language', 'selectLanguageWindow', { style: 'blue' }),
      logoutButton: button('logout', 'logout', { style: 'default' }),
    },
  },
  smallButtons: controls({
    music: small('musicOn', 'music'),
    sound: small('soundOn', 'sound'),
    notifications: small('notificationsOn', 'notifications'),
    fullscreen: small('fullscreenOff', 'fullscreen'),
    exit: small('exit'),
  }),
  progress: controls({
    account: button('accountTitle', 'accountButton', { style: 'blue' }),
    connect: button('saveProgress', 'connect'),
  }),
  privacyAndTerms: controls({
    policy: link('privacyPolicy', 'policy'),
    terms: link('termsOfService', 'terms'),
    deleteProgress: link('deleteProgress', 'deleteProgress'),
  }),
});
