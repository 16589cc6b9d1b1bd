import type { ButtonOptions } from '@quorvane/playrig';
import { FRIENDS_TABS } from '../constants/WindowConstants';
import { button, character, controls, largeButton, layout, resource, type WindowRows } from './parts';
import { settingsLayout } from './settingsLayout';
import { windowEvents } from './windowEvents';

const invite = { content: layout('invite/content') };

const connect = (provider: string): ButtonOptions => button(`signIn${provider}`, windowEvents.connectAccount);

/** By build platform; a platform without a button of its own gets the first one. */
const connectButtons = { android: connect('Google'), ios: connect('Apple') };

const connectAccount = {
  parent: 'wood',
  layouts: {
    header: { title: 'accountTitle' },
    content: layout('account/connect', { resource }),
    footer: controls(connectButtons, { controlAttachment: layout('account/reward-badge') }),
  },
};

const resetStep = (key: string, label: string, event: string) => controls({ [key]: button(label, event) });

/** The player, the account, and friends. */
export const accountWindows = {
  SETTINGS: { parent: 'wood', layouts: { header: { title: 'settingsTitle' }, content: settingsLayout } },
  SELECT_LANGUAGE: {
    parent: 'wood',
    layouts: {
      header: { title: 'selectLanguageTitle' },
      content: layout('select-language/content', {
        controls: { languageButton: { prefab: 'resources/prefabs/interface/language-button' } },
      }),
    },
  },
  STUDIO_NAME: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'studioNameTitle' },
      content: layout('studio-name/content'),
      footer: controls({ changeName: button('okay', 'changeName') }),
    },
  },
  RATING_WINDOW: {
    parent: 'wood',
    layouts: {
      header: { title: 'ratingTitle' },
      content: layout('rating/content'),
      character: layout('rating/character'),
    },
  },
  RESET_PROGRESS: {
    parent: 'wood',
    layouts: {
      header: { title: 'resetProgressTitle' },
      content: layout('reset-progress/content', {
        confirm: resetStep('confirm', 'continue', 'confirm'),
        reset: resetStep('reset', 'resetProgress', 'reset'),
        close: resetStep('close', 'close', 'closeGame'),
      }),
      character: layout('common/character-picture'),
    },
  },

  ACCOUNT_CONNECT: connectAccount,
  ACCOUNT_LINK: {
    parent: 'wood',
    layouts: {
      header: { title: 'accountTitle' },
      content: layout('account/link', { button: layout('account/link-option') }),
    },
  },
  LOGIN_SOCIAL: {
    parent: 'woodSmall',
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
          control: { prefab: 'resources/prefabs/interface/button', label: 'choose', style: 'green' },
        }),
      }),
    },
  },
  AUTH_REWARD_WINDOW: {
    parent: 'celebration',
    layouts: {
      content: layout('awards/content', { resource }),
      character: character('happy'),
      footer: controls({ okay: largeButton('receive', 'giveReward') }),
    },
  },

  FRIENDS: {
    parent: 'fullscreenWithHeader',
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
  INVITE: { parent: 'wood', layouts: { header: { title: 'inviteTitle' }, ...invite } },
  INVITE_FULLSCREEN: {
    parent: 'fullscreenWithHeader',
    layouts: { header: { title: 'inviteTitle' }, ...invite },
  },
  GROUP_SUBSCRIPTION: {
    parent: 'wood',
    layouts: {
      header: { title: 'groupSubscriptionTitle' },
      content: layout('group-subscription/content', { resource, button: button('subscribe', 'subscribe') }),
    },
  },
  PHOTO_CAPTURE: { parent: 'fullscreen', layouts: { content: layout('photo/capture') } },
  PHOTO_SHARE: {
    parent: 'wood',
    layouts: { header: { title: 'photoShareTitle' }, content: layout('photo/share') },
  },
  SUPPORT_MESSAGE: {
    parent: 'wood',
    buttonClose: false,
    layouts: { content: layout('reward/content') },
  },
} satisfies WindowRows;
