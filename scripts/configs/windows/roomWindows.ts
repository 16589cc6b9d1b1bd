import { gift, notice } from './families';
import type { GameWindow, Part } from './GameWindow';
import {
  button,
  controls,
  host,
  largeResource,
  layout,
  purse,
  resource,
  roomPicture,
  type WindowRows,
  wideButton,
} from './parts';
import { mustBeAnswered } from './templates';

const priceButton = button('', undefined, {
  prefab: 'resources/prefabs/interface/button-price',
  // `MetaTaskComponent` handles the taps.
  events: {},
});

const taskOptions: Part = {
  resource: layout('meta-tasks/reward'),
  button: priceButton,
  // For tasks that cost nothing.
  completeButton: { ...priceButton, label: 'start' },
};

const tasks: GameWindow = {
  parent: 'wood',
  width: 1620,
  layouts: {
    header: { title: 'metaTasksTitle' },
    content: layout('meta-tasks/content', {
      resource,
      roomImage: roomPicture,
      // The look of the rows: usually, for a single task, and for more tasks than fit without scrolling.
      task: layout('meta-tasks/task', taskOptions),
      onlyTask: layout('meta-tasks/only-task', taskOptions),
      oneOfMany: layout('meta-tasks/one-of-many', taskOptions),
    }),
  },
};

const roomCard = layout('journal/room-card', {
  image: roomPicture,
  character: layout('common/character-picture'),
  // The width of the filling, in pixels, with none and with all of the room's tasks done.
  progressBar: { lerpFrom: 10, lerpTo: 420 },
  unlockAnimationDuration: 0.6,
});

/** Pixels and seconds. `touchSlideDelta` is how far a finger must move to bring in the next card. */
const roomCardList = {
  cardOffset: 900,
  touchSlideDelta: 120,
  lazyInstantiate: true,
  animations: {
    move: { duration: 0.3, easing: 'cubicOut' },
    zoomIn: { duration: 0.2, easing: 'cubicOut', scale: 1 },
    zoomOut: { duration: 0.2, easing: 'cubicOut', scale: 0.8 },
  },
};

/** Brings the host to full size: in these windows, the entrance animation ends at a scale of 0.8. */
const growingHost = host({ scale: 1.25 });

/** Rooms, their tasks, and what the player has reached in them. */
export const roomWindows = {
  META_TASKS: tasks,
  NEW_YEAR_TASKS: tasks,
  ROOM_PROGRESS: {
    parent: 'celebration',
    layouts: { content: layout('awards/room-progress', { resource: largeResource }), character: growingHost },
  },
  NEW_LEVEL: {
    parent: 'celebration',
    layouts: {
      stage: layout('awards/place-behind'),
      content: layout('awards/new-level', { resource: largeResource }),
      character: growingHost,
      footer: controls({ okay: wideButton('receive', 'giveReward') }),
    },
  },
  PLAYER_LEVEL: {
    parent: 'wood',
    width: 1360,
    height: 920,
    layouts: {
      header: { title: 'playerLevelTitle' },
      content: layout('awards/player-level', { resource }),
    },
  },
  DAILY_TASKS_MAIN: {
    parent: 'fullscreenWithHeader',
    layouts: {
      header: { title: 'dailyTasksTitle' },
      // Rubies fly here. The room's counter would cover the close button.
      purse,
      content: layout('daily-tasks/content', {
        task: layout('daily-tasks/task', { reward: resource }),
        reward: resource,
      }),
    },
  },
  JOURNAL: {
    parent: 'fullscreenWithHeader',
    layouts: {
      header: { title: 'journalTitle' },
      content: layout('journal/content', {
        tabButton: layout('journal/chapter-button'),
        tabsLazyInstantiate: true,
        tabTemplate: { content: layout('journal/room-list', { roomCard, roomCardList }) },
      }),
    },
  },
  NEW_ROOM_AVAILABLE: {
    parent: 'wood',
    layouts: {
      header: { title: 'newRoomAvailableTitle' },
      content: layout('new-room/content', { image: roomPicture }),
    },
  },
  UNLOCK_ROOM_ITEM_WINDOW: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'unlockRoomItemTitle' },
      content: layout('unlock-room-item/content', {
        buyButton: layout('unlock-room-item/button'),
        buyButtonStyles: { ads: 'ads', crystal: 'green' },
        adsButtonLabel: 'free',
      }),
    },
  },
  /** The room itself is seen through it. */
  PHOTO_CAPTURE: {
    parent: 'celebration',
    buttonClose: true,
    layouts: { content: layout('photo/capture') },
  },
  PHOTO_SHARE: {
    parent: 'wood',
    layouts: { header: { title: 'photoShareTitle' }, content: layout('photo/share') },
  },

  CAPTAIN_JETTY_CHAPTER_COMPLETE: gift('captainJettyChapter', 'Complete'),
  CAPTAIN_JETTY_CHAPTER_NEXT: {
    parent: 'celebration',
    layouts: { content: layout('event/chapter-next'), character: host() },
  },
  SURFER_WEDDING_CHAPTER_COMPLETE: gift('surferWeddingChapter', 'Complete'),
  RUDUR_GALLERY_CHAPTER_COMPLETE: gift('rudurGalleryChapter', 'Complete'),
  OLD_THEATRE_CHAPTER_COMPLETE: gift('oldTheatreChapter', 'Complete'),
  MUSIC_BAR_CHAPTER_COMPLETE: gift('musicBarChapter', 'Complete'),
  SURFER_WEDDING_KISS: {
    parent: 'celebration',
    layouts: {
      content: layout('surfer-wedding/kiss'),
      footer: controls({ okay: wideButton('continue') }),
    },
  },

  BOOSTERS_RECEIVE: {
    parent: 'wood',
    ...mustBeAnswered,
    layouts: { header: { title: 'boostersRecieveWindowTitle' }, content: layout('reward/content') },
  },
  EARN_RUBIES: notice('earnRubies', controls({ okay: button('okay') }), 'crystal'),
} satisfies WindowRows;
