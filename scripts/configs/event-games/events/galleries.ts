import { DI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import type { Subject, TextKey } from '#assets/locales/TextKey';
import {
  ArtGalleryEventGameCompletionCondition,
  ArtGalleryStagesPaidCondition,
} from '#scripts/meta/conditions/eventRewards';
import { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { ACTIONS } from '../../constants/ActionConstants';
import { type TaskId, TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { type ResourceId, resourcesEnum } from '../../general/resourcesEnum';
import type { RewardRecord } from '../../general/rewardRecord';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import { all } from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import {
  type EventFacts,
  type EventPage,
  gameOf,
  hasLasted,
  isAnnounced,
  mayBegin,
  noOtherExclusive,
} from '../recipes/event';
import { crystals, DAY, type EventGameRecord, everyYear, gifts, roomsWithoutOffers } from '../recipes/record';
import { introTask } from '../recipes/scene';

export interface GalleryStage {
  /** The uncovered share of the picture at which the reward is paid. */
  progress: number;
  reward: readonly RewardRecord[];
}

export interface GalleryPainting {
  /** What the whole picture costs. */
  pointsRequiredForWin: number;
  rewards: readonly GalleryStage[];
  image?: string;
  headerTitle?: TextKey;
}

/**
 * Additional settings of events with pictures to scratch free. A single picture is described here, several in
 * `paintings`.
 */
export interface GalleryFields extends Partial<GalleryPainting> {
  /** Size of the layer that covers a picture, in pixels. */
  width: number;
  height: number;
  /** Several pictures, in the order in which they are shown. */
  paintings?: readonly GalleryPainting[];
  pointsResourceType: ResourceId;
  /** Points of a full progress bar. */
  pointPackDivider: number;
  shopCategoryKey: string;
  /** Lessons that are given again in every run. */
  tutorialKeys: readonly string[];
  /** Scenes that are played again in every run. At present, none has the second id. */
  introRewardWindowTaskId: TaskId;
  infoWindowTaskId: TaskId;
  showInfoWindowAction: ActionId;
  outOfResourceWindowAction: ActionId;
  showResourceInShopWindowAction: ActionId;
  showTimerInfoWindowAction?: ActionId;
}

export type GalleryConfig = Omit<BaseEventGameConfig, 'rewards'> & GalleryFields;
type GalleryRecord = Omit<EventGameRecord, 'rewards'> & GalleryFields;

/** The scene has marks at these shares, for the pictures of all galleries. */
const MARKS = [0.25, 0.63, 1];

const stages = (...rewards: readonly (readonly RewardRecord[])[]): GalleryStage[] =>
  rewards.map((reward, index) => ({ progress: MARKS[index]!, reward }));

const rewards = stages(
  gifts('energy-bar-1'),
  gifts(crystals(10), 'choice-item-box-1'),
  gifts('chest-1', 'money-case-1', 'energy-bar-2'),
);

/** `name` leads to both the image and the key of the title. */
const painting = (name: Subject<'PaintingTitle'>, pointsRequiredForWin: number): GalleryPainting => ({
  pointsRequiredForWin,
  rewards,
  image: `ui/art-gallery/${name}`,
  headerTitle: `${name}PaintingTitle`,
});

/** The room's buttons use the first of these, the board's buttons the second. */
const opening = (action: ActionId) => ({ openEventRoomAction: action, showEventWindowAction: action });

const common = {
  availableFromUserLevel: 7,
  requiredUserLevel: 7,
  durationAfterStarted: 7 * DAY,
  restartDelayAfterEnded: 30 * DAY,
  pointPackDivider: 100,
  // With more pixels, phones would stutter when the last ones are uncovered at once.
  width: 150,
  height: 100,
  eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
  disableEventOfferAutoShow: true,
};

/** An event in which points uncover a picture, whose stages pay rewards. */
const gallery = (name: EventName, record: GalleryRecord, introWindow: ActionId, introDialog: string) => {
  const event: EventFacts = { name, record };
  return {
    name,
    record,
    game: gameOf(ArtGalleryEventGame, event, {
      exclusive: true,
      availableCondition: isAnnounced(event),
      startCondition: mayBegin(event, noOtherExclusive(name)),
      completeCondition: DI.instance(ArtGalleryEventGameCompletionCondition, {
        di: DI.self(),
        eventName: name,
      }),
      endCondition: all(
        hasLasted(event),
        DI.instance(ArtGalleryStagesPaidCondition, { di: DI.self(), eventName: name }),
      ),
    }),
    tasks: { intro: introTask(record.introRewardWindowTaskId, event, introWindow, introDialog) },
  } satisfies EventPage;
};

export const artGallery = gallery(
  EventNames.ART_GALLERY,
  {
    ...common,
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
  ACTIONS.SHOW_ART_GALLERY_INTRO_WINDOW,
  'dialog_gallery_default_start',
);

export const artGallery2025 = gallery(
  EventNames.ART_GALLERY_2025,
  {
    ...common,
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
    rewardsListWindow: WINDOWS.ART_GALLERY_2025_TIMER_INFO_WINDOW,
    outOfResourceWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_2025_POINT_WINDOW,
    // This paint isn't in the main shop.
    showResourceInShopWindowAction: ACTIONS.SHOW_NO_ART_GALLERY_2025_POINT_WINDOW,
  },
  ACTIONS.SHOW_ART_GALLERY_2025_INTRO_WINDOW,
  'valentine25_start',
);

export const photoGallery = gallery(
  EventNames.PHOTO_GALLERY,
  {
    ...common,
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
  ACTIONS.SHOW_PHOTO_GALLERY_INTRO_WINDOW,
  'dialog_photo_default_start',
);
