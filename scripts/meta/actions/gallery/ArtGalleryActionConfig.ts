import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { type ActionId, PublicationAction } from '@quorvane/playrig';
import { type CallerRow, caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS, type WindowKey } from '#scripts/configs/constants/WindowConstants';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { payItem } from '#scripts/configs/general/rewardRecord';
import type { Publication } from '#scripts/configs/textKeys';
import { SceneManagerChangeSceneAction } from '#scripts/scene-manager/actions/SceneManagerChangeSceneAction';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { SetEventGameContextAction } from '../../modules/events/SetEventGameContextAction';
import {
  DefaultShopOfferBuyButtonHandler,
  GoPlayBuyButtonHandler,
} from '../../windows/shop/content/buyButtonHandlers';
import { GoPlayOfferCardContentBuilder } from '../../windows/shop/content/specialCards';
import { ArtGalleryShowShopWindowAction } from '../shop/ArtGalleryShowShopWindowAction';
import { packs, staying } from '../shop/packWindows';
import { ShowShopWindowAction } from '../shop/ShowShopWindowAction';
import { behavior, content, sale, shopServices } from '../shop/saleWindow';
import { eventOffers, galleryPoints } from '../shop/shopGroups';
import { shopLooks } from '../shop/shopLooks';
import { ArtGalleryCompletionWindowAction } from '../windows/events/ArtGalleryCompletionWindowAction';
import { CompletionWindowAction } from '../windows/events/CompletionWindowAction';
import { completion, eventGameManager, gift, plain } from '../windows/events/eventRows';
import { ShowRewardsListWindowAction } from '../windows/events/ShowRewardsListWindowAction';
import { CheckArtGalleryEventGameRewardAction } from './CheckArtGalleryEventGameRewardAction';

const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;

/** Opens the gallery with the pictures of the given event. All events with pictures share this scene. */
const start = (eventGameName: EventName): InstanceBuilderDI =>
  DI.from('SequenceAction', {
    builders: DI.raw([
      DI.instance(SetEventGameContextAction, {
        eventGameContext: DI.cfg('ArtGalleryEventGameContext'),
        eventGameManager,
        eventGameName,
      }),
      DI.instance(SceneManagerChangeSceneAction, {
        sceneManager: DI.cfg('SceneManager'),
        sceneName: SceneName.ArtGallery,
      }),
    ]),
  });

const publication = (key: Publication): InstanceBuilderDI =>
  DI.instance(PublicationAction, {
    publicationManager: DI.cfg('PublicationManager'),
    socialService: DI.cfg('SocialService'),
    type: PublicationAction.TYPE_SHARE,
    key,
  });

const { CALLER_REWARD, CALLER_SHARE, CALLER_BACK_TO_LAST_ROOM } = CompletionWindowAction;
const pays: CallerRow = [CALLER_REWARD, ACTIONS.GIVE_REWARD];
/**
 * When the player takes the final reward, he has left the gallery already. If he is on the main board or in
 * an older room, this takes him to the newest room.
 */
const leaves: CallerRow = [CALLER_BACK_TO_LAST_ROOM, ACTIONS.BACK_TO_LAST_ROOM];
const viral = { viralModule: DI.cfg('ViralModule') };

const toBoard: CallerRow = ['goPlay', SCENE_MANAGER_CHANGE_SCENE, { sceneName: SceneName.Merge }];
const goPlay = { event: 'goPlay', caller: 'goPlay', once: true };

/**
 * The window for a player without points, who can earn them on the board or buy them. `buy` is the event of
 * the button that opens `shop`.
 */
const noPoints = (window: WindowKey, buy: string, shop: ActionId): InstanceBuilderDI =>
  plain(window, {
    actions: [{ event: buy, caller: buy, once: true, closeWindow: true }, goPlay],
    caller: caller([[buy, shop], toBoard]),
  });

/**
 * A card that sells nothing: its button leads to the board, where the paint tin on the card brings points. It
 * comes before the offers for sale.
 */
const playCard = {
  offerId: 'goPlay',
  position: 'prepend',
  builder: DI.instance(GoPlayOfferCardContentBuilder, {
    cardContent: {
      offerId: 'goPlay',
      title: 'earnGalleryPoints',
      layout: { items: [{ reward: payItem('artGallery2025-paint-tin-1') }] },
      buyButton: {
        style: 'default',
        label: 'play',
        accent: false,
        interactable: true,
        icon: { spinner: false },
      },
    },
  }),
};

const { CALLER_SHOW_FINAL_REWARD_WINDOW, CALLER_SHOW_PAINTING_COMPLETE_WINDOW, CALLER_GIVE_STAGE_REWARD } =
  CheckArtGalleryEventGameRewardAction;
/** Builds the action that pays the stages of a gallery's pictures. */
const stages = (
  followUps: readonly CallerRow[],
  options: OptionsOf<typeof CheckArtGalleryEventGameRewardAction> = {},
): InstanceBuilderDI =>
  DI.instance(CheckArtGalleryEventGameRewardAction, {
    actionManager: DI.cfg('ActionManager'),
    caller: caller(followUps),
    ...options,
  });

/** Like `staying`, keeps the window open after a purchase, but blocks touches until the goods have landed. */
const stayingOpen = {
  defaultPurchaseBehaviorResolver: behavior({
    blockInputDuringAnimation: true,
    updateGroupAfterAnimation: true,
  }),
};

/** Actions of the events in which the player scratches pictures free. `ActionConfig` includes this table. */
export const ArtGalleryActionConfig = {
  [ACTIONS.START_ART_GALLERY_GAME]: start(EventNames.ART_GALLERY),
  [ACTIONS.START_ART_GALLERY_2025_GAME]: start(EventNames.ART_GALLERY_2025),
  [ACTIONS.START_PHOTO_GALLERY_GAME]: start(EventNames.PHOTO_GALLERY),

  [ACTIONS.SHOW_ART_GALLERY_OFFER]: packs(
    WINDOWS.ART_GALLERY_OFFER,
    'eventPacksArtGallery',
    EventNames.ART_GALLERY,
  ),
  [ACTIONS.SHOW_ART_GALLERY_2025_OFFER]: sale(
    WINDOWS.ART_GALLERY_2025_OFFER,
    { eventPacksArtGallery2025: eventOffers(EventNames.ART_GALLERY_2025) },
    { window: { key: WINDOWS.ART_GALLERY_2025_OFFER, options: shopLooks.event }, ...stayingOpen },
    ArtGalleryShowShopWindowAction,
  ),
  [ACTIONS.SHOW_PHOTO_GALLERY_OFFER]: packs(
    WINDOWS.PHOTO_GALLERY_OFFER,
    'eventPacksPhotoGallery',
    EventNames.PHOTO_GALLERY,
    staying,
  ),

  [ACTIONS.SHOW_ART_GALLERY_INTRO_WINDOW]: gift('ART_GALLERY_INTRO'),
  [ACTIONS.SHOW_ART_GALLERY_2025_INTRO_WINDOW]: gift('ART_GALLERY_2025_INTRO'),
  [ACTIONS.SHOW_PHOTO_GALLERY_INTRO_WINDOW]: gift('PHOTO_GALLERY_INTRO'),

  [ACTIONS.SHOW_ART_GALLERY_INFO_WINDOW]: plain('ART_GALLERY_INFO'),
  [ACTIONS.SHOW_ART_GALLERY_2025_INFO_WINDOW]: plain('ART_GALLERY_2025_INFO'),
  [ACTIONS.SHOW_PHOTO_GALLERY_INFO_WINDOW]: plain('PHOTO_GALLERY_INFO'),
  [ACTIONS.SHOW_ART_GALLERY_FAIL_WINDOW]: plain('ART_GALLERY_FAIL'),
  [ACTIONS.SHOW_ART_GALLERY_2025_FAIL_WINDOW]: plain('ART_GALLERY_FAIL'),
  [ACTIONS.SHOW_PHOTO_GALLERY_FAIL_WINDOW]: plain('PHOTO_GALLERY_FAIL'),
  // Lists the stages of all pictures. Each picture has three, which are numbered from 1 to 3.
  [ACTIONS.SHOW_ART_GALLERY_2025_TIMER_INFO_WINDOW]: DI.instance(
    ShowRewardsListWindowAction,
    windowAction({ window: WINDOWS.ART_GALLERY_2025_TIMER_INFO_WINDOW, indexModulo: 3 }),
  ),

  [ACTIONS.SHOW_NO_ART_GALLERY_POINT_WINDOW]: noPoints(
    'NO_ART_GALLERY_POINT',
    'buyArtGalleryPoint',
    ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_PAINT,
  ),
  [ACTIONS.SHOW_NO_PHOTO_GALLERY_POINT_WINDOW]: noPoints(
    'NO_PHOTO_GALLERY_POINT',
    'buyPhotoGalleryPoint',
    ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_FILM,
  ),
  [ACTIONS.SHOW_NO_ART_GALLERY_2025_POINT_WINDOW]: DI.instance(
    ShowShopWindowAction,
    windowAction({
      window: { key: WINDOWS.NO_ART_GALLERY_2025_POINT, options: shopLooks.untitled },
      ...shopServices,
      contentProvider: content({
        eventPacksArtGallery2025Points: galleryPoints(
          'eventPacksArtGallery2025Points',
          EventNames.ART_GALLERY_2025,
          { extraCards: [playCard] },
        ),
      }),
      buyButtonHandlers: [
        DI.instance(GoPlayBuyButtonHandler),
        DI.instance(DefaultShopOfferBuyButtonHandler, shopServices),
      ],
      ...stayingOpen,
      actions: [goPlay],
      caller: caller([toBoard]),
    }),
  ),

  [ACTIONS.SHOW_ART_GALLERY_WIN_WINDOW]: completion(
    'ART_GALLERY_WIN',
    [pays, [CALLER_SHARE, ACTIONS.ART_GALLERY_WIN_PUBLICATION], leaves],
    viral,
  ),
  [ACTIONS.SHOW_ART_GALLERY_2025_WIN_WINDOW]: completion(
    'ART_GALLERY_2025_WIN',
    [pays, [CALLER_SHARE, ACTIONS.ART_GALLERY_2025_WIN_PUBLICATION]],
    viral,
  ),
  [ACTIONS.SHOW_PHOTO_GALLERY_WIN_WINDOW]: completion(
    'PHOTO_GALLERY_WIN',
    [pays, [CALLER_SHARE, ACTIONS.PHOTO_GALLERY_WIN_PUBLICATION], leaves],
    viral,
  ),
  [ACTIONS.SHOW_ART_GALLERY_STAGE_REWARD_WINDOW]: gift('ART_GALLERY_STAGE_REWARD'),
  [ACTIONS.SHOW_ART_GALLERY_2025_STAGE_REWARD_WINDOW]: gift('ART_GALLERY_STAGE_REWARD'),
  [ACTIONS.SHOW_PHOTO_GALLERY_STAGE_REWARD_WINDOW]: gift('PHOTO_GALLERY_STAGE_REWARD', {
    noInputBlock: true,
  }),
  [ACTIONS.SHOW_ART_GALLERY_2025_PAINTING_COMPLETE_WINDOW]: completion(
    'ART_GALLERY_STAGE_REWARD',
    [pays],
    {},
    ArtGalleryCompletionWindowAction,
  ),

  // Shares an invitation to the game. Events without a text of their own use it when the player has won.
  [ACTIONS.PUBLICATION]: publication('invitePublication'),
  [ACTIONS.ART_GALLERY_WIN_PUBLICATION]: publication('artGalleryWinPublication'),
  [ACTIONS.ART_GALLERY_2025_WIN_PUBLICATION]: publication('artGalleryWinPublication'),
  [ACTIONS.PHOTO_GALLERY_WIN_PUBLICATION]: publication('photoGalleryWinPublication'),

  // Pays in both art galleries, so both show the windows of 2025. Nothing runs `SHOW_ART_GALLERY_WIN_WINDOW`
  // or the actions `SHOW_ART_GALLERY_…STAGE_REWARD_WINDOW` yet.
  [ACTIONS.CHECK_ART_GALLERY_EVENT_GAME_REWARD]: stages([
    [CALLER_SHOW_FINAL_REWARD_WINDOW, ACTIONS.SHOW_ART_GALLERY_2025_WIN_WINDOW],
    [CALLER_SHOW_PAINTING_COMPLETE_WINDOW, ACTIONS.SHOW_ART_GALLERY_2025_PAINTING_COMPLETE_WINDOW],
    [CALLER_GIVE_STAGE_REWARD, ACTIONS.GIVE_REWARD],
  ]),
  [ACTIONS.CHECK_PHOTO_GALLERY_EVENT_GAME_REWARD]: stages(
    [
      [CALLER_GIVE_STAGE_REWARD, ACTIONS.SHOW_PHOTO_GALLERY_STAGE_REWARD_WINDOW],
      [CALLER_SHOW_FINAL_REWARD_WINDOW, ACTIONS.SHOW_PHOTO_GALLERY_WIN_WINDOW],
    ],
    { showsStagesInWindow: true },
  ),
};
