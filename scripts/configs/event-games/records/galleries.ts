import type { ActionId } from '@quorvane/playrig';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { type ResourceId, resourcesEnum } from '../../general/resourcesEnum';
import type { RewardRecord } from '../../general/rewardRecord';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import { crystals, DAY, type EventGameRecord, everyYear, gifts, quietRooms } from './entry';

export interface GalleryStage {
  /** The share of the picture at which it pays. */
  progress: number;
  reward: readonly RewardRecord[];
}

export interface GalleryPainting {
  /** What the whole picture costs. */
  pointsRequiredForWin: number;
  rewards: readonly GalleryStage[];
  image?: string;
  headerTitle?: string;
}

/** What an event with pictures to scratch free needs besides. */
export interface GalleryFields extends Partial<GalleryPainting> {
  /** Of a picture, in pixels. */
  width: number;
  height: number;
  /** In the order in which they are shown; without them there is one picture. */
  paintings?: readonly GalleryPainting[];
  pointsResourceType: ResourceId;
  /** Points are sold in packs of so many. */
  pointPackDivider: number;
  shopCategoryKey: string;
  /** To be learnt anew in every run. */
  tutorialKeys: readonly string[];
  introRewardWindowTaskId: string;
  infoWindowTaskId: string;
  showInfoWindowAction: ActionId;
  outOfResourceWindowAction: ActionId;
  showResourceInShopWindowAction: ActionId;
  showTimerInfoWindowAction?: ActionId;
}

export type GalleryConfig = Omit<BaseEventGameConfig, 'rewards'> & GalleryFields;
export type GalleryRecord = Omit<EventGameRecord, 'rewards'> & GalleryFields;

const stages = (...rewards: readonly (readonly RewardRecord[])[]): GalleryStage[] =>
  rewards.map((reward, index) => ({ progress: (index + 1) / rewards.length, reward }));

const rewards = stages(
  gifts('energy-bar-1'),
  gifts(crystals(10)),
  gifts('choice-item-box-1', 'money-case-1'),
  gifts('chest-1', 'energy-bar-2'),
);

const gallery = {
  ...{ availableFromUserLevel: 7, requiredUserLevel: 7 },
  ...{ durationAfterStarted: 7 * DAY, restartDelayAfterEnded: 30 * DAY, pointPackDivider: 100 },
  ...{ width: 256, height: 192 },
  eventOfferWindowUnavailableInRooms: quietRooms,
};

export const galleries: Record<'artGallery' | 'artGallery2025' | 'photoGallery', GalleryRecord> = {
  [EventNames.ART_GALLERY]: {
    ...gallery,
    ...{ availableAfter: everyYear('09-01T10:00:00'), availableBefore: everyYear('09-12T10:00:00') },
    ...{ pointsRequiredForWin: 3000, rewards },
    pointsResourceType: resourcesEnum.artGalleryPoint,
    introReward: gifts('paint-tin-1'),
    shopCategoryKey: 'eventPacksArtGalleryPoints',
    tutorialKeys: ['artGalleryStoragePaint', 'artGalleryCollectPalette'],
    introRewardWindowTaskId: TaskIds.SHOW_ART_GALLERY_INTRO_REWARD_WINDOW,
    infoWindowTaskId: TaskIds.SHOW_ART_GALLERY_INFO_WINDOW,
    openEventRoomAction: ACTIONS.START_ART_GALLERY_GAME,
    showEventOfferWindowAction: ACTIONS.SHOW_ART_GALLERY_OFFER,
    showEventFailWindowAction: ACTIONS.SHOW_ART_GALLERY_FAIL_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_PAINT,
  },
  [EventNames.ART_GALLERY_2025]: {
    ...gallery,
    ...{ availableAfter: everyYear('02-10T10:00:00'), availableBefore: everyYear('02-20T10:00:00') },
    paintings: [1500, 2000, 2500].map((pointsRequiredForWin) => ({ pointsRequiredForWin, rewards })),
    pointsResourceType: resourcesEnum.artGallery2025Point,
    introReward: gifts('artGallery2025-paint-tin-1'),
    shopCategoryKey: 'eventPacksArtGallery2025Points',
    tutorialKeys: ['artGallery2025StoragePaint', 'artGallery2025CollectPalette'],
    introRewardWindowTaskId: TaskIds.SHOW_ART_GALLERY_2025_INTRO_REWARD_WINDOW,
    infoWindowTaskId: TaskIds.SHOW_ART_GALLERY_2025_INFO_WINDOW,
    openEventRoomAction: ACTIONS.START_ART_GALLERY_2025_GAME,
    showEventOfferWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_OFFER,
    showEventFailWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_FAIL_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_INFO_WINDOW,
    showTimerInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_TIMER_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_2025_POINT_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_PAINT,
  },
  [EventNames.PHOTO_GALLERY]: {
    ...gallery,
    ...{ availableAfter: everyYear('05-11T10:00:00'), availableBefore: everyYear('05-21T10:00:00') },
    ...{ pointsRequiredForWin: 3000, rewards },
    pointsResourceType: resourcesEnum.photoGalleryPoint,
    introReward: gifts('photo-camera-1'),
    shopCategoryKey: 'eventPacksPhotoGalleryPoints',
    tutorialKeys: ['photoGalleryStorageCamera', 'photoGalleryCollectRoll'],
    introRewardWindowTaskId: TaskIds.SHOW_PHOTO_GALLERY_INTRO_REWARD_WINDOW,
    infoWindowTaskId: TaskIds.SHOW_PHOTO_GALLERY_INFO_WINDOW,
    openEventRoomAction: ACTIONS.START_PHOTO_GALLERY_GAME,
    showEventOfferWindowAction: ACTIONS.SHOW_PHOTO_GALLERY_OFFER,
    showEventFailWindowAction: ACTIONS.SHOW_PHOTO_GALLERY_FAIL_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_PHOTO_GALLERY_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_PHOTO_GALLERY_POINT_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_FILM,
  },
};
