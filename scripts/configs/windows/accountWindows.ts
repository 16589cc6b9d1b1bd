import type { TextKey } from '#assets/locales/TextKey';
import { FRIENDS_TABS } from '../constants/WindowConstants';
import type { GameWindow, Part } from './GameWindow';
import {
  button,
  character,
  controls,
  host,
  largeResource,
  layout,
  resource,
  type WindowRows,
  wideButton,
} from './parts';
import { settingsLayout } from './settingsLayout';
import { mustBeAnswered } from './templates';
import { windowEvents } from './windowEvents';

const invite = { content: layout('invite/content') };

const connect = (provider: 'Apple' | 'Google'): Part =>
  button(`signIn${provider}`, windowEvents.connectAccount, {
    prefab: 'resources/prefabs/interface/button-wide',
    width: 590,
  });

/** By build platform; a platform without a button of its own gets the first one. */
const connectButtons = { android: connect('Google'), ios: connect('Apple') };

const connectAccount: GameWindow = {
  parent: 'woodSmall',
  layouts: {
    header: { title: 'saveProgress' },
    content: layout('account/connect', { resource }),
    footer: controls(connectButtons, { controlAttachment: layout('account/reward-badge') }),
  },
};

/** The button for one step of deleting the saved game: the warning, the code to type, and the result. */
const resetStep = (key: string, label: TextKey, event: string, style: string) =>
  controls({ [key]: button(label, event, { style }) });

/** A tap outside only ends the text input and must not close the window. */
const writing = { outerClose: false };

/** The player, the account, and friends. */
export const accountWindows = {
  SETTINGS: { parent: 'wood', layouts: { header: { title: 'settingsTitle' }, content: settingsLayout } },
  SELECT_LANGUAGE: {
    parent: 'woodSmall',
    width: 1040,
    layouts: {
      header: { title: 'selectLanguageTitle' },
      content: layout('select-language/content', {
        controls: { languageButton: { prefab: 'resources/prefabs/interface/language-button' } },
      }),
    },
  },
  STUDIO_NAME: {
    parent: 'woodSmall',
    ...writing,
    layouts: {
      header: { title: 'studioNameTitle' },
      content: layout('studio-name/content'),
      footer: controls({ changeName: button('okay', 'changeName') }),
    },
  },
  RATING_WINDOW: {
    parent: 'woodSmall',
    width: 1320,
    height: 720,
    layouts: {
      header: { title: 'ratingTitle' },
      content: layout('rating/content'),
      character: layout('rating/character'),
    },
  },
  RESET_PROGRESS: {
    parent: 'woodSmall',
    ...writing,
    width: 1320,
    height: 720,
    layouts: {
      header: { title: 'resetProgressTitle' },
      content: layout('reset-progress/content', {
        confirm: resetStep('confirm', 'deleteGame', 'confirm', 'red'),
        reset: resetStep('reset', 'deleteGame', 'reset', 'red'),
        close: resetStep('close', 'close', 'closeGame', 'green'),
      }),
      character: character('sad'),
    },
  },

  ACCOUNT_CONNECT: connectAccount,
  /** Lists accounts that the player can disconnect, or connect again. */
  ACCOUNT_LINK: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'accountTitle' },
      content: layout('account/link', { button: layout('account/link-option') }),
    },
  },
  /** A choice of services to sign in with. No action opens it yet. */
  LOGIN_SOCIAL: {
    parent: 'woodSmall',
    height: 800,
    layouts: { header: { title: 'accountTitle' }, content: layout('account/login-social') },
  },
  USER_DATA_SELECTION: {
    parent: 'woodMedium',
    width: 1200,
    height: 900,
    buttonClose: false,
    layouts: {
      header: { title: 'attention' },
      content: layout('user-data-selection/content', {
        card: layout('user-data-selection/option-card', {
          label: 'currentProgressLabel',
          warning: 'currentProgressWarning',
          control: {
            prefab: 'resources/prefabs/interface/button',
            label: 'choose',
            style: 'green',
            // `ShowUserDataSelectionWindowAction` shows it later.
            active: false,
          },
        }),
      }),
    },
  },
  AUTH_REWARD_WINDOW: {
    parent: 'celebration',
    layouts: {
      content: layout('awards/content', { resource: largeResource }),
      character: host(),
      footer: controls({ okay: wideButton('receive', 'giveReward') }),
    },
  },

  FRIENDS: {
    parent: 'wood',
    layouts: {
      header: { title: 'friendsTitle' },
      content: layout('friends/content', {
        tabButton: layout('friends/tab-button'),
        defaultActiveTab: FRIENDS_TABS.FRIENDS,
        tabs: {
          [FRIENDS_TABS.FRIENDS]: {
            button: { label: 'friendsTab', icon: 'friends' },
            sidebar: { icon: 'friends' },
            content: layout('friends/list', {
              footerPrefab: layout('friends/invite-footer'),
              unavailablePrefab: layout('friends/invite-placeholder'),
              itemPrefabs: { user: layout('friends/user') },
            }),
          },
          [FRIENDS_TABS.MAIL]: {
            button: { label: 'mailTab', icon: 'mail' },
            sidebar: { icon: 'mail' },
            content: layout('friends/list', {
              footerPrefab: layout('friends/mail-footer'),
              emptyMessage: 'mailEmpty',
              itemPrefabs: {
                messageReceive: layout('friends/message-receive'),
                messageSend: layout('friends/message-send'),
              },
            }),
          },
        },
      }),
    },
  },
  INVITE: { parent: 'woodMedium', layouts: { header: { title: 'inviteTitle' }, ...invite } },
  INVITE_FULLSCREEN: {
    parent: 'fullscreenWithHeader',
    layouts: { header: { title: 'inviteTitle' }, ...invite },
  },
  GROUP_SUBSCRIPTION: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'groupSubscriptionTitle' },
      content: layout('group-subscription/content', { resource, button: button('subscribe', 'subscribe') }),
    },
  },
  SUPPORT_MESSAGE: {
    parent: 'wood',
    width: 1400,
    height: 800,
    ...mustBeAnswered,
    layouts: { content: layout('reward/content') },
  },
} satisfies WindowRows;
