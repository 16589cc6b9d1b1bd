import type { EventKey } from '@quorvane/corebits';
import type { Subject } from '#assets/locales/TextKey';
import { CollectionGameWindowConfig } from '../card-collection/CollectionGameWindowConfig';
import type { MergeItemName } from '../merge/mergeItemsEnum';
import { textKeys } from '../textKeys';
import type { Emblem } from './emblems';
import {
  championshipOver,
  entrance,
  eventPage,
  fail,
  firstGift,
  gift,
  intro,
  itemProgress,
  level,
  notice,
  opening,
  over,
  rewardsList,
  unavailable,
  win,
} from './families';
import type { GameWindow } from './GameWindow';
import { button, controls, largeResource, layout, purse, type WindowRows, wideButton } from './parts';
import { offerGroup, smallCards } from './shopParts';
import { mustBeAnswered } from './templates';

const goPlay = button('play', 'goPlay');
const toShop = (event: EventKey) => button('toShop', event, { style: 'blue' });

/** Shows the ordered item when a long order is done. */
const longOrderDone = (subject: Extract<Emblem, Subject<'Title'>>, item: MergeItemName): GameWindow => ({
  parent: 'celebration',
  layouts: {
    content: layout('long-order/complete', {
      title: `${subject}Title`,
      emblem: subject,
      itemLocale: textKeys.item(item),
      item,
    }),
  },
});

export const eventWindows = {
  OFFICE_PARTY_INFO: eventPage('officeParty'),
  OFFICE_PARTY_LEVEL: level('officeParty'),
  OFFICE_PARTY_INTRO: firstGift('officeParty'),
  OFFICE_PARTY_FINAL_WIN: win('officeParty'),
  OFFICE_PARTY_FINAL_FAIL: fail('officeParty'),
  OFFICE_PARTY_UNAVAILABLE: unavailable('officeParty'),

  OFFICE_PARTY_NEW_INFO: eventPage('officePartyNew'),
  OFFICE_PARTY_NEW_LEVEL: level('officePartyNew'),
  OFFICE_PARTY_NEW_INTRO: intro('officePartyNew'),
  OFFICE_PARTY_NEW_FINAL_WIN: win('officePartyNew'),
  OFFICE_PARTY_NEW_FINAL_FAIL: fail('officePartyNew'),
  OFFICE_PARTY_NEW_UNAVAILABLE: unavailable('officePartyNew'),
  OFFICE_PARTY_NEW_REWARDS: rewardsList('officePartyNew'),

  GARDEN_PARTY_INFO: eventPage('gardenParty'),
  GARDEN_PARTY_LEVEL: level('gardenParty'),
  GARDEN_PARTY_INTRO: opening('gardenParty'),
  GARDEN_PARTY_FINAL_WIN: win('gardenParty'),
  GARDEN_PARTY_FINAL_FAIL: fail('gardenParty'),
  GARDEN_PARTY_UNAVAILABLE: unavailable('gardenParty'),
  GARDEN_PARTY_REWARDS: rewardsList('gardenParty'),

  HALLOWEEN_INFO: eventPage('halloween'),
  HALLOWEEN_LEVEL: level('halloween'),
  HALLOWEEN_INTRO: opening('halloween'),
  HALLOWEEN_FINAL_WIN: win('halloween'),
  HALLOWEEN_FINAL_FAIL: fail('halloween'),

  XMAS_INFO: eventPage('xmas'),
  XMAS_LEVEL: level('xmas'),
  XMAS_INTRO: opening('xmas'),
  XMAS_FINAL_WIN: win('xmas'),
  XMAS_FINAL_FAIL: fail('xmas'),
  XMAS_NEW_REWARDS: rewardsList('xmas'),

  NEW_YEAR_INTRO: opening('newYear'),
  NEW_YEAR_FINAL_WIN: win('newYear'),
  NEW_YEAR_FINAL_FAIL: fail('newYear'),
  NO_SNOWFLAKES: notice('noSnowflakes', controls({ play: button('play', 'play') }), 'snow'),

  EASTER_INTRO: opening('easter'),
  EASTER_INFO: eventPage('easter'),
  EASTER_FAIL: fail('easter'),
  EASTER_WIN: win('easter'),
  EASTER_EVENT_PROGRESS: itemProgress('easter'),

  SWIM_DAY_MAIN: {
    parent: 'fullscreenWithHeader',
    layouts: { header: { title: 'swimDayTitle' }, content: layout('swim-day/content') },
  },
  SWIM_DAY_INFO: eventPage('swimDay'),
  SWIM_DAY_NEW_LEVEL: gift('swimDay', 'Level'),

  ART_GALLERY_INTRO: opening('artGallery'),
  ART_GALLERY_2025_INTRO: opening('artGallery'),
  ART_GALLERY_INFO: eventPage('artGallery'),
  ART_GALLERY_2025_INFO: eventPage('artGallery'),
  // Despite its name, it lists the rewards.
  ART_GALLERY_2025_TIMER_INFO_WINDOW: rewardsList('artGallery'),
  NO_ART_GALLERY_POINT: notice(
    'noArtGalleryPoint',
    controls({ goPlay, buyArtGalleryPoint: toShop('buyArtGalleryPoint') }),
    'art-gallery',
  ),
  NO_ART_GALLERY_2025_POINT: {
    parent: 'wood',
    layouts: {
      // A tap on the points opens this window, too, so the player may still have some.
      header: { title: 'galleryPointsTitle' },
      purse,
      content: layout('shop/layout-one-group', { defaultGroup: offerGroup(smallCards) }),
    },
  },
  ART_GALLERY_FAIL: over('artGallery', 'artGalleryFailText'),
  ART_GALLERY_STAGE_REWARD: {
    parent: 'celebration',
    layouts: { content: layout('art-gallery/picture-complete') },
  },
  ART_GALLERY_WIN: win('artGallery'),
  ART_GALLERY_2025_WIN: win('artGallery'),

  PHOTO_GALLERY_INTRO: opening('photoGallery'),
  PHOTO_GALLERY_INFO: eventPage('photoGallery'),
  NO_PHOTO_GALLERY_POINT: notice(
    'noPhotoGalleryPoint',
    controls({ goPlay, buyPhotoGalleryPoint: toShop('buyPhotoGalleryPoint') }),
    'photo-gallery',
  ),
  PHOTO_GALLERY_FAIL: over('photoGallery', 'photoGalleryFailText'),
  PHOTO_GALLERY_STAGE_REWARD: gift('photoGallery', 'Stage'),
  PHOTO_GALLERY_WIN: win('photoGallery'),

  LONG_ORDER_INTRO: firstGift('longOrder'),
  LONG_ORDER_COMPLETE: longOrderDone('longOrder', 'longorder-cattoy-10'),
  LONG_ORDER_EVENT_END: gift('longOrder', 'End'),
  RUDUR_LONG_ORDER_INTRO: firstGift('rudurLongOrder'),
  RUDUR_LONG_ORDER_COMPLETE: longOrderDone('rudurLongOrder', 'longorder-rudurscake-10'),
  RUDUR_LONG_ORDER_EVENT_END: gift('rudurLongOrder', 'End'),
  EVA_LONG_ORDER_INTRO: firstGift('evaLongOrder'),
  EVA_LONG_ORDER_COMPLETE: longOrderDone('evaLongOrder', 'longorder-evatoys-10'),
  EVA_LONG_ORDER_EVENT_END: gift('evaLongOrder', 'End'),

  EVENT_EXTENSION: {
    parent: 'wood',
    width: 1060,
    height: 930,
    layouts: {
      purse,
      content: layout('shop/layout-few-cards', { defaultGroup: offerGroup(smallCards) }),
    },
  },
  EVENT_EXTENSION_REJECT_CONFIRMATION: {
    parent: 'woodSmall',
    ...mustBeAnswered,
    layouts: { header: { title: 'eventExtensionRejectTitle' }, content: layout('event/extension-reject') },
  },
  EVENT_TEASER_WINDOW: {
    parent: 'event',
    layouts: {
      header: { title: 'eventSoonTitle' },
      content: layout('event/teaser', {
        // Keyed by the event's `teaserImage`, or by its name if it has none.
        eventImages: {
          'board-game': layout('event/teaser-images/board-game'),
          cashDash: layout('event/teaser-images/cash-dash'),
          preciseThrow: layout('event/teaser-images/precise-throw'),
        },
      }),
    },
  },

  CHAMPIONSHIP_START: entrance('championship', 'toTrophyRoom'),
  CHAMPIONSHIP_RESTART: eventPage('championship', 'championshipRestartText'),
  CHAMPIONSHIP_INFO: eventPage('championship'),
  CHAMPIONSHIP_LEADERBOARD: {
    parent: 'fullscreenWithHeader',
    layouts: {
      header: { title: 'championshipLeaderboardWindowHeader' },
      content: layout('championship/leaderboard', { listItem: layout('championship/place') }),
    },
  },
  CHAMPIONSHIP_FINISH: championshipOver,
  CHAMPIONSHIP_REWARD: {
    parent: 'wood',
    ...mustBeAnswered,
    layouts: { header: { title: 'championshipTitle' }, content: layout('championship/reward') },
  },

  BOARD_GAME_INFO: eventPage('boardGame'),
  BOARD_GAME_START_WINDOW: entrance('boardGame', 'play'),
  BOARD_GAME_NOT_FIRST_START_WINDOW: eventPage('boardGame', 'boardGameRestartText'),
  BOARD_GAME_NO_DICE_ROLLS: notice('noDiceRolls', controls({ okay: button('okay') }), 'dice'),
  BOARD_GAME_TASK_REWARD: {
    parent: 'celebration',
    layouts: {
      content: layout('board-game/task-reward', { resource: largeResource }),
      footer: controls({ receive: wideButton('receive', 'giveReward') }),
    },
  },
  BOARD_GAME_END: over('boardGame'),

  PRECISE_THROW_WINDOW: {
    parent: 'preciseThrowWindowTemplate',
    layouts: {
      header: { title: 'preciseThrowTitle' },
      content: layout('precise-throw/content'),
    },
  },
  PRECISE_THROW_START_WINDOW: entrance('preciseThrow', 'toTheFair'),
  PRECISE_THROW_INFO_WINDOW: eventPage('preciseThrow'),
  PRECISE_THROW_REWARDS_WINDOW: {
    parent: 'celebration',
    layouts: {
      content: layout('awards/content', {
        resource: largeResource,
        title: 'preciseThrowRewardHeader',
        text: 'preciseThrowRewardText',
      }),
      footer: controls({ okay: wideButton('receive', 'giveReward') }),
    },
  },
  PRECISE_THROW_COMPLETE_WINDOW: eventPage('preciseThrow', 'preciseThrowCompleteText'),
  PRECISE_THROW_END_WINDOW: over('preciseThrow'),
  PRECISE_THROW_END_REWARDS_WINDOW: {
    parent: 'celebration',
    layouts: {
      content: layout('precise-throw/end-rewards', { resource: largeResource }),
      footer: controls({ okay: wideButton('receive') }),
    },
  },

  /** The album of the card event. */
  COLLECTION_GAME_COLLECTIONS: CollectionGameWindowConfig.collectionGameCollections,
} satisfies WindowRows;
