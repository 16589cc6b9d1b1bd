import { DI, type OptionsOf } from '@quorvane/corebits';
import { ConditionalAction } from '@quorvane/playrig';
import { opensDuring } from '#scripts/common/opensDuring';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { SceneNameCondition } from '../../conditions/scenes';
import { GetMergeItemFromInventoryAction } from '../board/GetMergeItemFromInventoryAction';
import { MergeGameInputAction } from '../board/MergeGameInputAction';
import { MoveNodeToTopLayout } from '../interface/screen';
import { MarkMergeItemAwardedAction } from '../rewards/MarkMergeItemAwardedAction';
import { ToggleMusicAction } from '../scenes/sounds';
import { MergeUserDataAction } from '../user-connect/userData';
import { BaseWindowAction } from './BaseWindowAction';
import { CloseAllWindowsAction } from './CloseAllWindowsAction';
import { ConnectionErrorWindowAction } from './ConnectionErrorWindowAction';
import { ExecuteDialog } from './ExecuteDialog';
import { ShowAuthAwardsWindowAction } from './ShowAuthAwardsWindowAction';
import { ShowAwardsWindowAction } from './ShowAwardsWindowAction';
import { ShowBreakBubbleConfirmationWindowAction } from './ShowBreakBubbleConfirmationWindowAction';
import { ShowConfirmItemSaleWindowAction } from './ShowConfirmItemSaleWindowAction';
import { ShowInventoryWindowAction } from './ShowInventoryWindowAction';
import { ShowManyTabsWindowAction } from './ShowManyTabsWindowAction';
import { ShowMergeItemLineWindowAction } from './ShowMergeItemLineWindowAction';
import { ShowMetaTasksWindowAction } from './ShowMetaTasksWindowAction';
import { ShowPlayerLevelWindowAction } from './ShowPlayerLevelWindowAction';
import { ShowTechIssuesWindowAction } from './ShowTechIssuesWindowAction';
import { ShowUserDataSelectionWindowAction } from './ShowUserDataSelectionWindowAction';
import { ShowWebViewWindowAction } from './ShowWebViewWindowAction';
import { windowFollowUps } from './windowFollowUps';

const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;
const userStorage = DI.cfg('userStorage');
const mergeGameManager = DI.cfg('MergeGameManager');
const game = { config: DI.raw(config), userStorage };

const awardsCaller = caller([
  [ShowAwardsWindowAction.CALLER_GIVE_REWARD, ACTIONS.GIVE_REWARD],
  [ShowAwardsWindowAction.CALLER_TOGGLE_MUSIC, windowFollowUps.TOGGLE_MUSIC],
  [ShowAwardsWindowAction.CALLER_PLAY_SOUND, ACTIONS.PLAY_SOUND],
  [ShowAwardsWindowAction.CALLER_SHOW_PHOTO_CAPTURE, ACTIONS.SHOW_PHOTO_CAPTURE_WINDOW],
  [ShowAwardsWindowAction.CALLER_WAIT_WINDOW, ACTIONS.WAIT_CLOSE_WINDOWS],
]);

/** The player can't just go back: the window needs an answer, or has to stay. */
const ignoreClose = { handleEventClose: false };

/** Returns the options of a window that celebrates and pays. */
export const awards = (window: string, options: OptionsOf<typeof ShowAuthAwardsWindowAction> = {}) =>
  windowAction<OptionsOf<typeof ShowAuthAwardsWindowAction>>({
    window,
    ...game,
    caller: awardsCaller,
    ...ignoreClose,
    ...options,
  });

/** Returns the action for a window that sends the player to the board to earn what he is short of. */
const earnMore = (window: string) =>
  DI.instance(
    BaseWindowAction,
    windowAction({
      window,
      // The player may tap a price while the room's story plays a step.
      ...opensDuring.lesson,
      actions: [{ event: 'play', caller: 'play', once: true }],
      caller: caller([['play', ACTIONS.CLOSE_ALL_WINDOWS_AND_PLAY_MERGE]]),
    }),
  );

const followUps = {
  [windowFollowUps.TOGGLE_MUSIC]: DI.instance(ToggleMusicAction, {}),
  [windowFollowUps.MOVE_NODE_TO_TOP]: DI.instance(MoveNodeToTopLayout, {
    topNodeLayoutManager: DI.cfg('TopNodeLayoutManager'),
  }),
  [windowFollowUps.KEEP_USER_DATA]: DI.instance(MergeUserDataAction, { userManager: DI.cfg('UserManager') }),
  [windowFollowUps.GET_ITEM_FROM_INVENTORY]: DI.instance(GetMergeItemFromInventoryAction, { userStorage }),
  [windowFollowUps.MARK_ITEM_AWARDED]: DI.instance(MarkMergeItemAwardedAction, { userStorage }),
  [windowFollowUps.BOARD_INPUT]: DI.instance(MergeGameInputAction, { mergeGameManager }),
  [windowFollowUps.PLAY_MERGE]: DI.instance(ConditionalAction, {
    condition: DI.instance(SceneNameCondition, { sceneName: SceneName.Merge }),
    caller: caller([
      [ConditionalAction.CALLER_FALSE, SCENE_MANAGER_CHANGE_SCENE, { sceneName: SceneName.Merge }],
    ]),
  }),
};

/** The windows' part of the game's table of actions. */
export const WindowActionsConfig = {
  ...followUps,
  [ACTIONS.CLOSE_ALL_WINDOWS]: DI.instance(CloseAllWindowsAction, { windowsHelper: DI.cfg('WindowsHelper') }),
  [ACTIONS.CLOSE_ALL_WINDOWS_AND_PLAY_MERGE]: DI.from('RunActions', {
    actions: [{ key: ACTIONS.CLOSE_ALL_WINDOWS }, { key: windowFollowUps.PLAY_MERGE }],
  }),
  [ACTIONS.EXECUTE_DIALOG]: DI.instance(ExecuteDialog, {}),

  [ACTIONS.SHOW_META_TASKS_WINDOW]: DI.instance(
    ShowMetaTasksWindowAction,
    windowAction({
      window: WINDOWS.META_TASKS,
      metaTasksManager: DI.cfg('MetaTasksManager'),
      caller: caller([
        [ShowMetaTasksWindowAction.CALLER_NO_RESOURCE, ACTIONS.SHOW_NO_RESOURCE_WINDOW],
        [
          ShowMetaTasksWindowAction.CALLER_CHANGE_SCENE,
          SCENE_MANAGER_CHANGE_SCENE,
          { sceneName: SceneName.Main },
        ],
      ]),
    }),
  ),
  [ACTIONS.SHOW_NO_MONEY_WINDOW]: earnMore(WINDOWS.NO_MONEY),
  [windowFollowUps.SHOW_NO_SNOWFLAKES]: earnMore(WINDOWS.NO_SNOWFLAKES),

  [ACTIONS.SHOW_NEW_LEVEL_WINDOW]: DI.instance(ShowAwardsWindowAction, awards(WINDOWS.NEW_LEVEL)),
  [ACTIONS.SHOW_ROOM_PROGRESS_WINDOW]: DI.instance(
    ShowAwardsWindowAction,
    awards(WINDOWS.ROOM_PROGRESS, { module: DI.cfg('RoomScreenshotModule') }),
  ),
  [ACTIONS.SHOW_AUTH_REWARDS_WINDOW]: DI.instance(
    ShowAuthAwardsWindowAction,
    awards(WINDOWS.AUTH_REWARD_WINDOW, { animationManager: DI.cfg('AnimationManager') }),
  ),
  [ACTIONS.SHOW_PLAYER_LEVEL_WINDOW]: DI.instance(
    ShowPlayerLevelWindowAction,
    windowAction({ window: WINDOWS.PLAYER_LEVEL, ...game }),
  ),

  [ACTIONS.SHOW_CONFIRM_ITEM_SALE_WINDOW]: DI.instance(
    ShowConfirmItemSaleWindowAction,
    windowAction({ window: WINDOWS.CONFIRM_ITEM_SALE, config: DI.raw(config) }),
  ),
  [ACTIONS.SHOW_BREAK_BUBBLE_CONFIRMATION_WINDOW]: DI.instance(
    ShowBreakBubbleConfirmationWindowAction,
    windowAction({
      window: WINDOWS.BREAK_BUBBLE_CONFIRMATION_WINDOW,
      config: DI.raw(config),
      caller: caller([
        [ShowBreakBubbleConfirmationWindowAction.CALLER_MERGE_INPUT, windowFollowUps.BOARD_INPUT],
      ]),
    }),
  ),
  [ACTIONS.SHOW_INVENTORY_WINDOW]: DI.instance(
    ShowInventoryWindowAction,
    windowAction({
      window: WINDOWS.INVENTORY,
      userStorage,
      mergeGameManager,
      metaHelper: DI.cfg('metaHelper'),
      caller: caller([
        [ShowInventoryWindowAction.CALLER_GET_ITEM, windowFollowUps.GET_ITEM_FROM_INVENTORY],
        [ShowInventoryWindowAction.CALLER_BUY_SLOT, ACTIONS.BUY_INVENTORY_SLOT],
        [ShowInventoryWindowAction.CALLER_ITEM_INFO, ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW],
      ]),
    }),
  ),
  [ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW]: DI.instance(
    ShowMergeItemLineWindowAction,
    windowAction({
      window: WINDOWS.MERGE_ITEM_LINE,
      userStorage,
      mergeGameManager,
      mergeHelper: DI.cfg('mergeHelper'),
      metaHelper: DI.cfg('metaHelper'),
      defaultLegacyOfferGroupContentBuilder: DI.cfg('FlashSaleOfferGroupContentBuilder'),
      newYearLegacyOfferGroupContentBuilder: DI.cfg('NewYearFlashSaleOfferGroupContentBuilder'),
      contextBuilder: DI.cfg('LegacyShopWindowContextBuilder'),
      caller: caller([
        [ShowMergeItemLineWindowAction.CALLER_GIVE_REWARD, ACTIONS.GIVE_REWARD],
        [ShowMergeItemLineWindowAction.CALLER_AFTER_REWARD, windowFollowUps.MARK_ITEM_AWARDED],
        [ShowMergeItemLineWindowAction.SHOW_MERGE_ITEM_LINE_WINDOW, ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW],
        [ShowMergeItemLineWindowAction.CALLER_PLAY_SOUND, ACTIONS.PLAY_SOUND],
        [ShowMergeItemLineWindowAction.CALLER_MERGE_INPUT, windowFollowUps.BOARD_INPUT],
        [ShowMergeItemLineWindowAction.CALLER_CLOSE_ALL_WINDOWS, ACTIONS.CLOSE_ALL_WINDOWS],
      ]),
    }),
  ),

  [ACTIONS.SHOW_SETTINGS_WINDOW]: DI.from('ShowSettingsWindowAction'),
  [ACTIONS.SHOW_EXIT_GAME_WINDOW]: DI.instance(
    BaseWindowAction,
    windowAction({
      window: WINDOWS.EXIT_GAME,
      actions: [{ event: 'exit', caller: 'exit', once: true }],
      caller: caller([['exit', ACTIONS.EXIT_GAME]]),
    }),
  ),

  [ACTIONS.SHOW_CONNECTION_ERROR_WINDOW]: DI.instance(
    ConnectionErrorWindowAction,
    windowAction({
      window: WINDOWS.CONNECTION_ERROR,
      caller: caller([
        [ConnectionErrorWindowAction.CALLER_MOVE_NODE_TO_TOP, windowFollowUps.MOVE_NODE_TO_TOP],
        [ConnectionErrorWindowAction.CALLER_RELOAD_GAME, ACTIONS.RESTART_GAME],
      ]),
    }),
  ),
  [ACTIONS.SHOW_USER_DATA_SELECTION_WINDOW]: DI.instance(
    ShowUserDataSelectionWindowAction,
    windowAction({
      window: WINDOWS.USER_DATA_SELECTION,
      ...ignoreClose,
      caller: caller([
        [ShowUserDataSelectionWindowAction.CALLER_SELECT_USER_DATA, windowFollowUps.KEEP_USER_DATA],
        [ShowUserDataSelectionWindowAction.CALLER_MOVE_NODE_TO_TOP, windowFollowUps.MOVE_NODE_TO_TOP],
      ]),
    }),
  ),
  [ACTIONS.SHOW_MANY_TABS_WINDOW]: DI.instance(
    ShowManyTabsWindowAction,
    windowAction({
      window: WINDOWS.MANY_TABS,
      ...ignoreClose,
      caller: caller([
        [ShowManyTabsWindowAction.CALLER_MOVE_NODE_TO_TOP, windowFollowUps.MOVE_NODE_TO_TOP],
        [ShowManyTabsWindowAction.CALLER_PAUSE, ACTIONS.PAUSE_DIRECTOR, { pause: true }],
        [ShowManyTabsWindowAction.CALLER_RESTART, ACTIONS.RESTART_GAME],
      ]),
    }),
  ),
  [windowFollowUps.SHOW_TECH_ISSUES]: DI.instance(
    ShowTechIssuesWindowAction,
    windowAction({
      window: WINDOWS.TECH_ISSUES,
      ...ignoreClose,
      userStorage,
      caller: caller([[ShowTechIssuesWindowAction.CALLER_PAUSE, ACTIONS.PAUSE_DIRECTOR, { pause: true }]]),
    }),
  ),
  [windowFollowUps.SHOW_WEB_VIEW]: DI.instance(
    ShowWebViewWindowAction,
    windowAction({ window: WINDOWS.WEB_VIEW }),
  ),
};
