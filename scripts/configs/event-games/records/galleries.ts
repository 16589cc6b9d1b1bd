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

/** The scene has marks at these shares, for the pictures of all galleries. */
const MARKS = [0.25, 0.63, 1];

const stages = (...rewards: readonly (readonly RewardRecord[])[]): GalleryStage[] =>
  rewards.map((reward, index) => ({ progress: MARKS[index]!, reward }));

const rewards = stages(
  gifts('energy-bar-1'),
  gifts(crystals(10), 'choice-item-box-1'),
  gifts('chest-1', 'money-case-1', 'energy-bar-2'),
);

/** Seen by the name of its picture, and called by a text of the windows. */
const painting = (name: string, pointsRequiredForWin: number): GalleryPainting => ({
  pointsRequiredForWin,
  rewards,
  image: `ui/art-gallery/${name}`,
  headerTitle: `${name}PaintingTitle`,
});

/** Buttons of the room ask for a room, those of the board for a window. */
const opening = (action: ActionId) => ({ openEventRoomAction: action, showEventWindowAction: action });

const gallery = {
  availableFromUserLevel: 7,
  requiredUserLevel: 7,
  durationAfterStarted: 7 * DAY,
  restartDelayAfterEnded: 30 * DAY,
  pointPackDivider: 100,
  // More pixels would be felt on a phone when the last ones are uncovered at once.
  width: 150,
  height: 100,
  eventOfferWindowUnavailableInRooms: quietRooms,
};

export const galleries: Record<'artGallery' | 'artGallery2025' | 'photoGallery', GalleryRecord> = {
  [EventNames.ART_GALLERY]: {
    ...gallery,
    availableAfter: everyYear('09-01T10:00:00'),
    availableBefore: everyYear('09-12T10:00:00'),
    pointsRequiredForWin: 1200,
    rewards,
    image: 'ui/art-gallery/still-life',
    pointsResourceType: resourcesEnum.artGalleryPoint,
    introReward: gifts('paint-tin-1'),
    shopCategoryKey: 'eventPacksArtGalleryPoints',
    tutorialKeys: ['artGalleryStoragePaint', 'artGalleryCollectPalette'],
    introRewardWindowTaskId: TaskIds.SHOW_ART_GALLERY_INTRO_REWARD_WINDOW,
    infoWindowTaskId: TaskIds.SHOW_ART_GALLERY_INFO_WINDOW,
    ...opening(ACTIONS.START_ART_GALLERY_GAME),
    showEventOfferWindowAction: ACTIONS.SHOW_ART_GALLERY_OFFER,
    showEventFailWindowAction: ACTIONS.SHOW_ART_GALLERY_FAIL_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_PAINT,
  },
  [EventNames.ART_GALLERY_2025]: {
    ...gallery,
    availableAfter: everyYear('02-10T10:00:00'),
    availableBefore: everyYear('02-20T10:00:00'),
    paintings: [painting('picnic', 400), painting('harbour', 600), painting('evening', 800)],
    pointsResourceType: resourcesEnum.artGallery2025Point,
    introReward: gifts('artGallery2025-paint-tin-1'),
    shopCategoryKey: 'eventPacksArtGallery2025Points',
    tutorialKeys: ['artGallery2025StoragePaint', 'artGallery2025CollectPalette'],
    introRewardWindowTaskId: TaskIds.SHOW_ART_GALLERY_2025_INTRO_REWARD_WINDOW,
    infoWindowTaskId: TaskIds.SHOW_ART_GALLERY_2025_INFO_WINDOW,
    ...opening(ACTIONS.START_ART_GALLERY_2025_GAME),
    showEventOfferWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_OFFER,
    showEventFailWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_FAIL_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_INFO_WINDOW,
    showTimerInfoWindowAction: ACTIONS.SHOW_ART_GALLERY_2025_TIMER_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_2025_POINT_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_PAINT,
  },
  [EventNames.PHOTO_GALLERY]: {
    ...gallery,
    availableAfter: everyYear('05-11T10:00:00'),
    availableBefore: everyYear('05-21T10:00:00'),
    pointsRequiredForWin: 1200,
    rewards,
    image: 'ui/art-gallery/snapshot',
    pointsResourceType: resourcesEnum.photoGalleryPoint,
    introReward: gifts('photo-camera-1'),
    shopCategoryKey: 'eventPacksPhotoGalleryPoints',
    tutorialKeys: ['photoGalleryStorageCamera', 'photoGalleryCollectRoll'],
    introRewardWindowTaskId: TaskIds.SHOW_PHOTO_GALLERY_INTRO_REWARD_WINDOW,
    infoWindowTaskId: TaskIds.SHOW_PHOTO_GALLERY_INFO_WINDOW,
    ...opening(ACTIONS.START_PHOTO_GALLERY_GAME),
    showEventOfferWindowAction: ACTIONS.SHOW_PHOTO_GALLERY_OFFER,
    showEventFailWindowAction: ACTIONS.SHOW_PHOTO_GALLERY_FAIL_WINDOW,
    showInfoWindowAction: ACTIONS.SHOW_PHOTO_GALLERY_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_PHOTO_GALLERY_POINT_WINDOW,
    showResourceInShopWindowAction: ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_FILM,
  },
};
