import { DI } from '@quorvane/corebits';
import { CanvasTexturePacker } from '@quorvane/playrig';
import {
  ActivationInputHandler,
  UpdateSelectableEntityProbabilityInputHandler,
} from '@quorvane/tesselix/engine';
import { opensDuring } from '#scripts/common/opensDuring';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { TestScreenshotRenderer } from '../../components/interface/TestScreenshotRenderer';
import { GiveScreenshotRewardAction } from '../rewards/GiveScreenshotRewardAction';
import { ToggleRoomCharactersAction } from '../rooms/ToggleRoomCharactersAction';
import { ScreenshotAction } from '../sharing/ScreenshotAction';
import { ShareImageAction } from '../sharing/ShareImageAction';
import { CompleteDailyTasksAction } from '../tasks/CompleteDailyTasksAction';
import { ShowDailyTasksWindowAction } from './ShowDailyTasksWindowAction';
import { ShowJournalWindowAction } from './ShowJournalWindowAction';
import { ShowNewRoomAvailableWindowAction } from './ShowNewRoomAvailableWindowAction';
import { ShowPhotoCaptureWindowAction } from './ShowPhotoCaptureWindowAction';
import { ShowPhotoShareWindowAction } from './ShowPhotoShareWindowAction';
import { ShowSelectItemWindowAction } from './ShowSelectItemWindowAction';
import { ShowToyShopWindowAction } from './ShowToyShopWindowAction';
import { UnlockRoomItemWindowAction } from './UnlockRoomItemWindowAction';
import { windowFollowUps } from './windowFollowUps';

const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;
const userStorage = DI.cfg('userStorage');
const metaHelper = DI.cfg('metaHelper');
const photoModule = DI.cfg('RoomScreenshotModule');
const eventGameManager = DI.cfg('EventGameManager');
const { INPUT_TYPE_UPDATE_ENTITY_PROBABILITY } = UpdateSelectableEntityProbabilityInputHandler;
const PHOTO_SIZE = { width: 1280, height: 720 };
const dailyTasks = {
  eventGameManager,
  eventGameName: EventNames.DAILY_TASKS,
};

/** Windows around rooms and what the player does every day. `ActionConfig` includes this table. */
export const RoomWindowActionsConfig = {
  [ACTIONS.SHOW_JOURNAL_WINDOW]: DI.instance(
    ShowJournalWindowAction,
    windowAction({
      window: WINDOWS.JOURNAL,
      roomMetaHelper: metaHelper,
      charactersConfig: DI.cfg('JournalCharactersConfig'),
      // A room that is entered for the first time is saved as opened.
      caller: caller([
        [ShowJournalWindowAction.CALLER_OPEN_ROOM, ACTIONS.OPEN_ROOM, { writeToStorage: true }],
      ]),
    }),
  ),
  [windowFollowUps.SHOW_NEW_ROOM_AVAILABLE]: DI.instance(
    ShowNewRoomAvailableWindowAction,
    windowAction({
      window: WINDOWS.NEW_ROOM_AVAILABLE,
      userStorage,
      roomMetaHelper: metaHelper,
      caller: caller([
        [ShowNewRoomAvailableWindowAction.CALLER_LOAD_SCENE, SCENE_MANAGER_CHANGE_SCENE],
        // The room's checks, which announce the new room, are still running.
        [
          ShowNewRoomAvailableWindowAction.CALLER_SHOW_TASKS_WINDOW,
          ACTIONS.SHOW_META_TASKS_WINDOW,
          opensDuring.checks,
        ],
      ]),
    }),
  ),
  [ACTIONS.SHOW_UNLOCK_ROOM_ITEM_WINDOW]: DI.instance(
    UnlockRoomItemWindowAction,
    windowAction({
      window: WINDOWS.UNLOCK_ROOM_ITEM_WINDOW,
      config: DI.raw(config),
      userStorage,
      adService: DI.cfg('AdService'),
      // The player is trying out the item in the room.
      ...opensDuring.placing,
      caller: caller([[UnlockRoomItemWindowAction.CALLER_NO_RESOURCE, ACTIONS.SHOW_NO_RESOURCE_WINDOW]]),
    }),
  ),
  [windowFollowUps.SHOW_DAILY_TASKS]: DI.instance(
    ShowDailyTasksWindowAction,
    windowAction({
      userStorage,
      ...dailyTasks,
      caller: caller([
        [ShowDailyTasksWindowAction.CALLER_COMPLETE_TASK, windowFollowUps.COMPLETE_DAILY_TASKS],
      ]),
    }),
  ),
  [windowFollowUps.COMPLETE_DAILY_TASKS]: DI.instance(CompleteDailyTasksAction, {
    metaHelper,
    ...dailyTasks,
    actionManager: DI.cfg('ActionManager'),
  }),

  [ACTIONS.SHOW_PHOTO_CAPTURE_WINDOW]: DI.instance(
    ShowPhotoCaptureWindowAction,
    windowAction({
      window: WINDOWS.PHOTO_CAPTURE,
      module: photoModule,
      caller: caller([
        [ShowPhotoCaptureWindowAction.CALLER_TOGGLE_CHARACTERS, windowFollowUps.TOGGLE_ROOM_CHARACTERS],
        [ShowPhotoCaptureWindowAction.CALLER_TAKE_PHOTO, windowFollowUps.TAKE_PHOTO],
      ]),
    }),
  ),
  [windowFollowUps.TOGGLE_ROOM_CHARACTERS]: DI.instance(ToggleRoomCharactersAction, {}),
  [windowFollowUps.TAKE_PHOTO]: DI.instance(ScreenshotAction, {
    renderer: DI.instance(TestScreenshotRenderer),
    ...PHOTO_SIZE,
    caller: caller([[ScreenshotAction.CALLER_ON_SUCCESS, windowFollowUps.SHOW_PHOTO_SHARE]]),
  }),
  [windowFollowUps.SHOW_PHOTO_SHARE]: DI.instance(
    ShowPhotoShareWindowAction,
    windowAction({
      window: WINDOWS.PHOTO_SHARE,
      module: photoModule,
      shareLabel: 'roomPhoto.message',
      caller: caller([
        [ShowPhotoShareWindowAction.CALLER_SHARE, windowFollowUps.SHARE_PHOTO],
        [ShowPhotoShareWindowAction.CALLER_GIVE_REWARD, windowFollowUps.GIVE_PHOTO_REWARD],
      ]),
    }),
  ),
  [windowFollowUps.SHARE_PHOTO]: DI.instance(ShareImageAction, {
    socialService: DI.cfg('SocialService'),
    texturePacker: DI.instance(CanvasTexturePacker, {}),
  }),
  [windowFollowUps.GIVE_PHOTO_REWARD]: DI.instance(GiveScreenshotRewardAction, { module: photoModule }),

  [ACTIONS.SHOW_SELECT_ITEM_WINDOW_ACTION]: DI.instance(
    ShowSelectItemWindowAction,
    windowAction({
      window: WINDOWS.SELECT_ITEM,
      // Forced, because the board still waits for the window when the first choice arrives.
      caller: caller([
        [
          ShowSelectItemWindowAction.CALLER_SELECT_ITEM,
          windowFollowUps.BOARD_INPUT,
          { inputType: INPUT_TYPE_UPDATE_ENTITY_PROBABILITY, force: true },
        ],
        [
          ShowSelectItemWindowAction.CALLER_SELECT_CONFIRMED,
          windowFollowUps.BOARD_INPUT,
          { inputType: ActivationInputHandler.INPUT_TYPE_ACTIVATE, force: true },
        ],
        // The board opened the window, so it is the only one.
        [ShowSelectItemWindowAction.CALLER_CLOSE_CURRENT_WINDOW, ACTIONS.CLOSE_ALL_WINDOWS],
      ]),
    }),
  ),

  [ACTIONS.SHOW_TOY_SHOP_WINDOW]: DI.instance(
    ShowToyShopWindowAction,
    windowAction({
      userStorage,
      eventGameManager,
      eventGameName: EventNames.NEW_YEAR,
      caller: caller([[ShowToyShopWindowAction.CALLER_NO_RESOURCE, ACTIONS.SHOW_NO_RESOURCE_WINDOW]]),
    }),
  ),
};
