import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { type ActionId, ConditionalAction } from '@quorvane/playrig';
import { opensDuring } from '#scripts/common/opensDuring';
import { type CallerRow, caller, currentWindowAction, windowAction } from '#scripts/configs/ConfigShortcuts';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { APP_DISTRIBUTION_PLATFORM } from '#scripts/configs/general/platformConfigConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { SceneName } from '#scripts/scene-manager/SceneName';
import {
  AnyCondition,
  CompositeCondition,
  MetaToActionConditionAdapter,
} from '../../conditions/CompositeCondition';
import { CurrentAppPlatformCondition, IsAdServiceAvailableCondition } from '../../conditions/device';
import { UserIsNotPayerCondition, UserLevelCondition } from '../../conditions/player';
import { LastOpenRoomRankCondition } from '../../conditions/roomsOfStory';
import { RoomPercentCondition } from '../../conditions/roomTasks';
import { SceneNameCondition, WindowInChainCondition } from '../../conditions/scenes';
import { HasRoomPackCondition } from '../../conditions/shop';
import {
  BattlePassShopOfferBuyButtonHandler,
  DefaultShopOfferBuyButtonHandler,
} from '../../windows/shop/content/buyButtonHandlers';
import { ShopExtraContentBuilder } from '../../windows/shop/content/ShopExtraContentBuilder';
import { MergeGameConditionalAction } from '../base/deciding';
import { windowFollowUps } from '../windows/windowFollowUps';
import { AnimateGroupOfferPurchaseAction } from './AnimateGroupOfferPurchaseAction';
import { RefreshOfferGroupAction } from './RefreshOfferGroupAction';
import { ScrollToShopGroupAction } from './ScrollToShopGroupAction';
import { ShowNoResourceWindowAction } from './ShowNoResourceWindowAction';
import { ShowNoRubyWindowAction } from './ShowNoRubyWindowAction';
import { ShowShopWindowAction } from './ShowShopWindowAction';
import { behavior, closing, content, sale, shopServices } from './saleWindow';
import { galleryPoints, itemsOf, offersOf, shopGroups } from './shopGroups';
import { shopLooks } from './shopLooks';
import { UpdateShopGroupAction } from './UpdateShopGroupAction';

const DAY = 86_400_000;
const userStorage = DI.cfg('userStorage');

/** Shared options of the main shop and the New Year shop. */
const wholeShop = {
  window: { key: WINDOWS.SHOP, options: shopLooks.wholeShop },
  ...shopServices,
  minShownGroups: 2,
  buyButtonHandlers: [
    DI.instance(BattlePassShopOfferBuyButtonHandler, {
      windowsHelper: DI.cfg('WindowsHelper'),
      actionManager: DI.cfg('ActionManager'),
    }),
    DI.instance(DefaultShopOfferBuyButtonHandler, shopServices),
  ],
  caller: caller([
    [ShowShopWindowAction.CALLER_REFRESH_GROUP, ACTIONS.REFRESH_OFFER_GROUP],
    [ShowShopWindowAction.CALLER_SHOW_MERGE_ITEM_LINE, ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW],
  ]),
};

const { Default, MicrosoftStart, Odnoklassniki, Vkontakte, YandexGames } = APP_DISTRIBUTION_PLATFORM;
const on = (...appPlatforms: readonly string[]) => DI.instance(CurrentAppPlatformCondition, { appPlatforms });
const all = (...conditions: readonly object[]) => DI.instance(CompositeCondition, { conditions });

/**
 * Tells the player that a purchase with real money turns off all ads that open by themselves for 30 days. How
 * early in the game the card appears depends on the store or portal; most never show it.
 */
const interstitialsDisabledCard = DI.instance(ShopExtraContentBuilder, {
  extraContentId: 'interstitialsDisabledCard',
  scrollable: true,
  showCondition: all(
    DI.instance(AnyCondition, {
      conditions: [
        on(YandexGames),
        all(
          on(Default),
          DI.instance(LastOpenRoomRankCondition, {
            roomMetaHelper: DI.cfg('metaHelper'),
            gte: DI.cfg('StartingRoomRankInterstitialTier1'),
          }),
        ),
        all(
          on(Odnoklassniki, Vkontakte, MicrosoftStart),
          // At least one of the room's 16 tasks is done.
          DI.instance(RoomPercentCondition, { userStorage, roomId: rooms.officeStudio, percentgte: 6 }),
        ),
      ],
    }),
    DI.instance(UserIsNotPayerCondition, { userStorage, lastPaymentTimeout: 30 * DAY }),
    DI.instance(IsAdServiceAvailableCondition, { adService: DI.cfg('InterstitialAdService') }),
  ),
});

/** The windows of both shops. The actions below derive from them, and a platform can replace them. */
export const shopWindows = {
  ShowMainShopWindowAction: DI.instance(
    ShowShopWindowAction,
    windowAction({
      ...wholeShop,
      defaultPurchaseBehaviorResolver: behavior({
        blockInputDuringAnimation: true,
        updateGroupAfterAnimation: true,
      }),
      contentProvider: content(
        {
          hardCurrencyPacks: shopGroups.crystals,
          dailyDeals: itemsOf('dailyDeals'),
          flashSale: itemsOf('flashSale'),
          boosters: itemsOf('boosters'),
          energyPacks: shopGroups.energyInShop,
          eventPacksArtGalleryPoints: galleryPoints('eventPacksArtGalleryPoints', EventNames.ART_GALLERY),
          eventPacksPhotoGalleryPoints: galleryPoints(
            'eventPacksPhotoGalleryPoints',
            EventNames.PHOTO_GALLERY,
          ),
        },
        { interstitialsDisabledCard },
      ),
      prioritizedGroups: ['hardCurrencyPacks'],
      highlightInterface: ['money', 'crystals', 'energy'],
    }),
  ),
  ShowMainEnergyShopWindowAction: sale(WINDOWS.ENERGY_SHOP, { energyPacks: shopGroups.energy }),
  NewYearShopWindowContentProvider: content({
    newYearDailyDeals: itemsOf('newYearDailyDeals'),
    hardCurrencyPacks: offersOf('hardCurrencyPacks'),
    newYearFlashSale: itemsOf('newYearFlashSale'),
    eventEnergyPacks: shopGroups.eventEnergy,
  }),
  ShowNewYearShopWindowAction: DI.instance(
    ShowShopWindowAction,
    windowAction({
      ...wholeShop,
      window: { key: WINDOWS.SHOP, options: shopLooks.newYearShop },
      contentProvider: DI.from('NewYearShopWindowContentProvider'),
      // This shop doesn't have the first two, so they change nothing.
      prioritizedGroups: ['eventPacksNewYearBattlePass', 'eventPacksNewYear', 'hardCurrencyPacks'],
      highlightInterface: ['snowflake', 'crystals', 'eventEnergy'],
    }),
  ),
  ShowNewYearEnergyShopWindowAction: sale(WINDOWS.ENERGY_SHOP, { eventEnergyPacks: shopGroups.eventEnergy }),
  /** What all windows that sell the packs of an event have in common. Not used yet: `sale` makes them. */
  ShowShopWindowActionTemplate: DI.instance(
    ShowShopWindowAction,
    windowAction({ ...shopServices, ...closing }),
  ),
};

type ShopOptions = OptionsOf<typeof ShowShopWindowAction>;
const mainShop = (options: ShopOptions = {}) => DI.from('ShowMainShopWindowAction', options);
const newYearShop = (options: ShopOptions = {}) => DI.from('ShowNewYearShopWindowAction', options);

/**
 * The groups that the main shop shows at once when it is opened from the merge board; the others wait behind
 * a button. The shop doesn't have the first and the last two, so these change nothing.
 */
const MERGE_GROUPS = [
  'roomPacks',
  'dailyDeals',
  'flashSale',
  'boosters',
  'energyPacks',
  'limitedTime',
  'starterPacks',
];
/**
 * Opens the shop at the packs of crystals, which are the rubies that the actions are named after. During some
 * sales, the checks of a room do this, too.
 */
const toRuby = {
  scrollToGroup: 'hardCurrencyPacks',
  ...opensDuring.roomUpdate,
};
/** Blocks purchases for a second, as the player may still be tapping what was there before the window. */
const locked = { purchaseEnabledDelay: 1 };

/** Runs the action of the current board. */
const byBoard = (main: ActionId, newYear: ActionId): InstanceBuilderDI => {
  const rows: CallerRow[] = [
    ['main', main],
    ['newYear', newYear],
  ];
  return DI.instance(MergeGameConditionalAction, { userStorage, caller: caller(rows) });
};

/** Adapts a condition for use by actions. */
const forActions = (condition: InstanceBuilderDI) => DI.instance(MetaToActionConditionAdapter, condition);

const hasRoomPack = (options: { checkOnEventRooms: boolean }) =>
  DI.instance(HasRoomPackCondition, { roomOffersModule: DI.cfg('RoomOffersModule'), ...options });

/** `ActionConfig` includes this table. */
export const ShopActionsConfig = {
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW]: mainShop(),
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW_FORCE]: mainShop(opensDuring.roomUpdate),
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_PAINT]: mainShop({
    scrollToGroup: 'eventPacksArtGalleryPoints',
  }),
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_FILM]: mainShop({
    scrollToGroup: 'eventPacksPhotoGalleryPoints',
  }),
  [ACTIONS.SHOW_MAIN_MERGE_SHOP_WINDOW]: mainShop({ prioritizedGroups: MERGE_GROUPS }),
  [ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_RUBY]: mainShop(toRuby),
  [ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW]: newYearShop(),
  [ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW_FORCE]: newYearShop(opensDuring.roomUpdate),
  [ACTIONS.SHOW_NEW_YEAR_MERGE_SHOP_WINDOW]: newYearShop(),
  [ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW_AND_SCROLL_TO_RUBY]: newYearShop(toRuby),
  [ACTIONS.SHOW_MAIN_ENERGY_SHOP_WINDOW]: DI.from('ShowMainEnergyShopWindowAction'),
  [ACTIONS.SHOW_MAIN_ENERGY_SHOP_WINDOW_WITH_LOCK]: DI.from('ShowMainEnergyShopWindowAction', locked),
  [ACTIONS.SHOW_NEW_YEAR_ENERGY_SHOP_WINDOW]: DI.from('ShowNewYearEnergyShopWindowAction'),
  [ACTIONS.SHOW_NEW_YEAR_ENERGY_SHOP_WINDOW_WITH_LOCK]: DI.from('ShowNewYearEnergyShopWindowAction', locked),

  [ACTIONS.SHOW_SHOP_WINDOW]: byBoard(ACTIONS.SHOW_MAIN_SHOP_WINDOW, ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW),
  [ACTIONS.SHOW_SHOP_WINDOW_FORCE]: byBoard(
    ACTIONS.SHOW_MAIN_SHOP_WINDOW_FORCE,
    ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW_FORCE,
  ),
  [ACTIONS.SHOW_MERGE_SHOP_WINDOW]: byBoard(
    ACTIONS.SHOW_MAIN_MERGE_SHOP_WINDOW,
    ACTIONS.SHOW_NEW_YEAR_MERGE_SHOP_WINDOW,
  ),
  [ACTIONS.SHOW_SHOP_WINDOW_AND_SCROLL_TO_RUBY]: byBoard(
    ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_RUBY,
    ACTIONS.SHOW_NEW_YEAR_SHOP_WINDOW_AND_SCROLL_TO_RUBY,
  ),
  [ACTIONS.SHOW_ENERGY_SHOP_WINDOW]: byBoard(
    ACTIONS.SHOW_MAIN_ENERGY_SHOP_WINDOW,
    ACTIONS.SHOW_NEW_YEAR_ENERGY_SHOP_WINDOW,
  ),
  [ACTIONS.SHOW_ENERGY_SHOP_WINDOW_WITH_LOCK]: byBoard(
    ACTIONS.SHOW_MAIN_ENERGY_SHOP_WINDOW_WITH_LOCK,
    ACTIONS.SHOW_NEW_YEAR_ENERGY_SHOP_WINDOW_WITH_LOCK,
  ),

  [ACTIONS.SHOW_SPECIAL_ENERGY_WINDOW]: sale(
    WINDOWS.SPECIAL_ENERGY_WINDOW,
    { specialEnergyPacks: shopGroups.specialEnergy },
    locked,
  ),
  [ACTIONS.SHOW_ROOM_PACK_WINDOW]: sale(
    WINDOWS.ROOM_PACK,
    { roomPacks: shopGroups.roomPacks },
    {
      window: { key: WINDOWS.ROOM_PACK, options: shopLooks.roomPack },
      ...opensDuring.checks,
    },
  ),
  [ACTIONS.TRY_SHOW_ROOM_PACK_WINDOW]: DI.instance(ConditionalAction, {
    condition: forActions(hasRoomPack({ checkOnEventRooms: false })),
    caller: caller([[ConditionalAction.CALLER_TRUE, ACTIONS.SHOW_ROOM_PACK_WINDOW]]),
  }),
  [ACTIONS.SHOW_STARTER_PACK_1_WINDOW]: sale(WINDOWS.STARTER_PACK_1, {
    starterPacks: shopGroups.starterPack('starteroffer1'),
  }),
  [ACTIONS.SHOW_STARTER_PACK_2_WINDOW]: sale(WINDOWS.STARTER_PACK_2, {
    starterPacks: shopGroups.starterPack('starteroffer2'),
  }),

  [ACTIONS.SHOW_LIMITED_PACKS_WINDOW]: sale(WINDOWS.LIMITED_PACKS, { limitedTime: offersOf('limitedTime') }),
  [ACTIONS.TRY_SHOW_DAILY_LIMITED_PACKS_OFFER]: DI.instance(ConditionalAction, {
    condition: forActions(
      DI.instance(UserLevelCondition, {
        userStorage,
        gte: EventConfig[EventNames.DAILY_LIMITED_PACKS]?.requiredUserLevel,
      }),
    ),
    caller: caller([[ConditionalAction.CALLER_TRUE, ACTIONS.SHOW_DAILY_LIMITED_PACKS_OFFER]]),
  }),

  [ACTIONS.SHOW_NO_RESOURCE_WINDOW]: DI.instance(ShowNoResourceWindowAction, {
    caller: caller([
      [resourcesEnum.crystal, ACTIONS.SHOW_NO_RUBY_WINDOW],
      [resourcesEnum.money, ACTIONS.SHOW_NO_MONEY_WINDOW],
      [resourcesEnum.snowflake, windowFollowUps.SHOW_NO_SNOWFLAKES],
    ]),
  }),
  [ACTIONS.SHOW_NO_RUBY_WINDOW]: DI.instance(
    ShowNoRubyWindowAction,
    windowAction({
      window: { key: WINDOWS.NO_RUBY, options: shopLooks.neededCrystals },
      ...shopServices,
      ...closing,
      ...locked,
      ...opensDuring.roomUpdate,
      contentProvider: content({ hardCurrencyPacks: shopGroups.neededCrystals }),
      mergeOrMainSceneCondition: DI.instance(AnyCondition, {
        conditions: {
          main: DI.instance(SceneNameCondition, { sceneName: SceneName.Main }),
          merge: DI.instance(SceneNameCondition, { sceneName: SceneName.Merge }),
        },
      }),
      hasRoomPackCondition: hasRoomPack({ checkOnEventRooms: true }),
      actions: [{ event: 'buyRuby', caller: 'buyRuby', once: true, closeWindow: true }],
      caller: caller([
        ['buyRuby', ACTIONS.SHOW_SHOP_WINDOW_OR_SCROLL_TO_RUBY],
        [ShowNoRubyWindowAction.CALLER_SHOW_ROOM_PACK, ACTIONS.SHOW_ROOM_PACK_WINDOW],
        [ShowNoRubyWindowAction.CALLER_SHOW_LIMITED_PACKS, ACTIONS.TRY_SHOW_DAILY_LIMITED_PACKS_OFFER],
      ]),
    }),
  ),
  [ACTIONS.SHOW_SHOP_WINDOW_OR_SCROLL_TO_RUBY]: DI.instance(ConditionalAction, {
    // A button in the window `NO_RUBY` runs this. If the player came there from the shop, the shop is behind
    // it, and scrolls once it is back in front.
    condition: forActions(DI.instance(WindowInChainCondition, DI.cfg('WindowsHelper'), WINDOWS.SHOP)),
    caller: caller([
      [ConditionalAction.CALLER_TRUE, ACTIONS.SCROLL_TO_RUBY],
      [ConditionalAction.CALLER_FALSE, ACTIONS.SHOW_SHOP_WINDOW_AND_SCROLL_TO_RUBY],
    ]),
  }),

  [ACTIONS.REFRESH_OFFER_GROUP]: DI.instance(RefreshOfferGroupAction, {
    config: DI.raw(config),
    caller: caller([
      [RefreshOfferGroupAction.ON_SUCCESS, ACTIONS.UPDATE_SHOP_GROUP_ACTION],
      [RefreshOfferGroupAction.ON_FAIL, ACTIONS.SHOW_NO_RUBY_WINDOW],
    ]),
  }),
  [ACTIONS.UPDATE_SHOP_GROUP_ACTION]: DI.instance(UpdateShopGroupAction, currentWindowAction()),
  [ACTIONS.SCROLL_TO_RUBY]: DI.instance(
    ScrollToShopGroupAction,
    currentWindowAction({ groupId: 'hardCurrencyPacks' }),
  ),
  [ACTIONS.ANIMATE_GROUP_OFFER_PURCHASE]: DI.instance(AnimateGroupOfferPurchaseAction, {}),
};
