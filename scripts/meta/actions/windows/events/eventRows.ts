import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { opensDuring } from '#scripts/common/opensDuring';
import { type CallerRow, caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS, type WindowKey } from '#scripts/configs/constants/WindowConstants';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { RoomKey } from '#scripts/configs/meta/rooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { OpenEventRoom } from '../../rooms/OpenEventRoom';
import { BaseWindowAction } from '../BaseWindowAction';
import { CompletionWindowAction, type CompletionWindowActionOptions } from './CompletionWindowAction';
import { ProgressWindowAction } from './ProgressWindowAction';

export const userStorage = DI.cfg('userStorage');
export const eventGameManager = DI.cfg('EventGameManager');

/** Builds a window that needs no action class of its own. */
export const plain = (
  window: WindowKey,
  options: OptionsOf<typeof BaseWindowAction> = {},
): InstanceBuilderDI => DI.instance(BaseWindowAction, windowAction({ window: WINDOWS[window], ...options }));

const pays: CallerRow = [CompletionWindowAction.CALLER_REWARD, ACTIONS.GIVE_REWARD];
const leaves: CallerRow = [CompletionWindowAction.CALLER_BACK_TO_LAST_ROOM, ACTIONS.BACK_TO_LAST_ROOM];

/** Builds a window that only its own buttons can close. */
export const completion = (
  window: WindowKey,
  followUps: readonly CallerRow[],
  options: OptionsOf<typeof CompletionWindowAction> = {},
  Window: typeof CompletionWindowAction<CompletionWindowActionOptions> = CompletionWindowAction,
): InstanceBuilderDI =>
  DI.instance(
    Window,
    windowAction({
      window: WINDOWS[window],
      handleEventClose: false,
      caller: caller(followUps),
      ...opensDuring.checks,
      ...options,
    }),
  );

/** Builds a window with a gift, after which the player stays in the scene. */
export const gift = (
  window: WindowKey,
  options: OptionsOf<typeof CompletionWindowAction> = {},
): InstanceBuilderDI => completion(window, [pays], options);

interface WinOptions {
  /** If given, the player leaves this room for the one where he was before. */
  room?: RoomKey;
  share?: ActionId;
}

/** Builds the window with the final reward of an event, which the player can also share. */
export const win = (
  window: WindowKey,
  { room, share = ACTIONS.PUBLICATION }: WinOptions = {},
): InstanceBuilderDI =>
  completion(window, [pays, [CompletionWindowAction.CALLER_SHARE, share], ...(room ? [leaves] : [])], {
    viralModule: DI.cfg('ViralModule'),
    ...(room && { eventRoomId: rooms[room] }),
  });

/** As `win`, for events that pass their `eventRoomId` when they open the window. */
export const leavingWin = (window: WindowKey): InstanceBuilderDI =>
  completion(window, [pays, [CompletionWindowAction.CALLER_SHARE, ACTIONS.PUBLICATION], leaves], {
    viralModule: DI.cfg('ViralModule'),
    // Otherwise the curtain falls before the gifts have flown.
    standartBehaviour: true,
  });

/** Builds the window that says that the time is up and the event was lost. */
export const fail = (window: WindowKey, room?: RoomKey): InstanceBuilderDI =>
  completion(window, room ? [leaves] : [], room && { eventRoomId: rooms[room] });

interface Level {
  event: EventName;
  room: RoomKey;
  info: ActionId;
  openRoom: ActionId;
  /** What the window shows of this event, if several events share it. */
  options?: object;
}

/** Builds the window with the player's progress in an event that has a room. */
export const level = (
  window: WindowKey,
  { event, room, info, openRoom, options }: Level,
): InstanceBuilderDI =>
  DI.instance(
    ProgressWindowAction,
    windowAction({
      window: options ? { key: WINDOWS[window], options } : WINDOWS[window],
      eventGameManager,
      userStorage,
      eventName: event,
      eventRoomId: rooms[room],
      caller: caller([
        [ProgressWindowAction.CALLER_EVENT_INFO, info],
        [ProgressWindowAction.CALLER_OPEN_ROOM, openRoom],
      ]),
    }),
  );

/** Builds the action that brings the player into the event's room. */
export const openRoom = (room: RoomKey): InstanceBuilderDI =>
  DI.instance(OpenEventRoom, {
    userStorage,
    eventGameManager,
    eventRoomId: rooms[room],
    caller: caller([
      [OpenEventRoom.CALLER_LOAD_SCENE, SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE],
    ]),
  });
